/*
 * Fills one panel with what the weekday brings: a picture, a title, a line of text, an offer and a
 * "View" button. Build makes the panel inactive, so its owner has to activate the node and call
 * Show, which picks the day's case; Hide empties the stage again. Each case fills the stage or
 * turns on finds, writes the words with Say, and sets the offer and look, the action behind the
 * button. Step turns the board while one is on show.
 */
namespace Laneway;

/// <summary>What the day of the week brings: a runner who scores more, chests of gold, a board to try, or things to find.</summary>
public sealed class ActivityHelper : Component
{
    const float DegreesASecond = 30;

    /// <summary>Somebody or something of the day stands there.</summary>
    readonly Node stage = new("Stage");
    readonly Node finds = WeekendActivityInof.Build(new(0, 40, 0));
    Label day = null!;
    Label title = null!;
    Label descripe = null!;
    Countdown timeLbl = null!;
    SkillCell skill = null!;
    Node? board;

    /// <summary>Shows more of it.</summary>
    Action? look;
    float turn;

    /// <summary>The button has led to the runner or the board: the news of the menu make room.</summary>
    public Action? Viewed;

    public bool IsShowing { get; private set; }

    static PlayerInfo Player => PlayerInfo.Instance;
    static HelmetManager Boards => HelmetManager.Instance;
    static UIScreenController Screens => UIScreenController.Instance;
    /// <summary>
    /// The remainder keeps a too large index inside the list: with 10 runners, index 12 gives
    /// runner 2.
    /// </summary>
    static Characters.CharacterType Runner => Game.characterTypes[Player.characterOrHelmetIndex % Game.characterTypes.Length];

    public void Show()
    {
        // A second call without Hide would add another set of nodes to the stage.
        if (IsShowing)
            return;
        IsShowing = true;
        // The running game's day wins over the clock, so the panel agrees with the game after
        // midnight; without a game, the UTC day counts.
        var dayOfWeek = Game.Found?.dayOfWeek ?? Clock.UtcNow.DayOfWeek;
        // The key is made from the enum's English name, such as "UI_POPUP_ACTIVITY_Monday", so the
        // string table needs one for each day.
        day.Text = Strings.Get("UI_POPUP_ACTIVITY_" + dayOfWeek);
        // in a game that stays open the day lasts until the next run
        timeLbl.End = dayOfWeek == Clock.UtcNow.DayOfWeek ? Clock.UtcNow.Date.AddDays(1) : default;
        // Hidden first, because Hide leaves it as it was and the default case alone turns it on.
        finds.Active = false;
        switch (dayOfWeek)
        {
            case DayOfWeek.Monday or DayOfWeek.Thursday:
                ShowRunner();
                break;
            case DayOfWeek.Tuesday or DayOfWeek.Friday:
                stage.Add([Kit.Box("podium/sky", new(0, -112, 0), new(280, 78)), Kit.Chest(ChestType.Gold, new(0, -84, 0), 15)]);
                Say(
                    Strings.Get(LanguageKey.UI_POPUP_ACTIVITY_SUPER_BOX_TITLE1),
                    Strings.Get(LanguageKey.UI_POPUP_ACTIVITY_SUPER_BOX_TITLE2));
                OfferChest(ChestType.Gold);
                break;
            case DayOfWeek.Wednesday:
                ShowBoard();
                break;
            // Saturday and Sunday, the days that the cases above leave over.
            default:
                finds.Active = true;
                Say(
                    Strings.Get(LanguageKey.UI_POPUP_ACTIVITY_COLLECT_PROP_TITLE1),
                    Strings.Get(LanguageKey.UI_POPUP_ACTIVITY_COLLECT_PROP_TITLE2));
                OfferChest(ChestType.Free);
                break;
        }
    }

    public void Hide()
    {
        IsShowing = false;
        // Stops the turning in Step before the stage lets go of the board.
        board = null;
        stage.Put();
    }

    protected override void Step()
    {
        if (board is not null)
        {
            // At 30 degrees a second, a full turn takes 12 seconds, and the remainder keeps the
            // angle below 360. The angle is not reset, so the next board goes on from it.
            turn = (turn + DegreesASecond * Clock.RealDelta) % 360;
            board.LocalRotation = Angles.ToQuaternion(new(0, turn, 0));
        }
    }

    void ShowRunner()
    {
        var model = Characters.characterData[Runner];
        stage.Add([Kit.Box("podium/sky", new(0, -118, 0), new(280, 78)), Kit.Runner(model.modelName!, new(0, -112, 0), 18, "proud")]);
        Say(
            Strings.Fill(LanguageKey.UI_POPUP_ACTIVITY_SCORE_MULTIPLE_TITLE1, Strings.Get(model.name)),
            Strings.Fill(LanguageKey.UI_POPUP_ACTIVITY_SCORE_MULTIPLE_TITLE2, Characters.Model.BonusOfTheDay));
        Offer("burst", Strings.Fill(LanguageKey.UI_POPUP_TRY_HOVERBOARD_SKILL1_H, model.ScoreMultiple(Runner)));
        look = LookAtRunner;
    }

    void ShowBoard()
    {
        var model = Helmets.helmData[Boards.Tried];
        // The board gets a node of its own, so Step can turn it while the podium stands still.
        board = new("Board", new(0, 4, 0)) { Kit.Board(model.helmModelName!, default, 15) };
        stage.Add([Kit.Box("podium/sky", new(0, -118, 0), new(280, 78)), board]);
        Say(Strings.Get(LanguageKey.UI_POPUP_ACTIVITY_TRY_BOARD_TITLE1), Strings.Get(LanguageKey.UI_POPUP_ACTIVITY_TRY_BOARD_TITLE2));
        var (icon, text) = model.Skill;
        // A board without a skill has an empty icon; icon and text then fall back together, to the
        // plain hoverboard and the board's name.
        Offer(icon == "" ? "hoverboard" : icon, Strings.Get(icon == "" ? model.name : text));
        look = LookAtBoard;
    }

    void Say(string title, string descripe)
    {
        this.title.Text = title;
        this.descripe.Text = descripe;
    }

    void OfferChest(ChestType chest)
    {
        // Cuts "icon/" off the path, since Offer takes the bare icon name; a chest without a
        // template gets the NULL key as its text.
        Offer(
            dailyChestCell.IconOf(chest)["icon/".Length..],
            Strings.Get(ChestsData.GetChestTemplate(chest)?.description ?? LanguageKey.NULL));
        look = () => BoxPreviewInfoPopup.Open(chest);
    }

    void Offer(string icon, string text) => skill.Show(icon, text, -304, 400);

    void LookAtRunner()
    {
        Leave();
        // Set before the push, so that the screen finds the flag when it opens.
        CharacterScreen.forceCenterOnCurrentlyActivityCharacter = true;
        Screens.PushScreen("CharacterScreen");
    }

    void LookAtBoard()
    {
        Leave();
        HelmScreen.forceCenterOnForceSelectedHelmet = true;
        Screens.PushScreen("HelmScreen");
    }

    /// <summary>
    /// Tells the owner first and then closes the popup, so both are done before the caller pushes
    /// the next screen. Without a Viewed action it just closes.
    /// </summary>
    void Leave()
    {
        Viewed?.Invoke();
        Screens.ClosePopup();
    }

    /// <param name="at">The middle of the picture; below it the words take another 250 units.</param>
    public static Node Build(out ActivityHelper helper, Vector3 at)
    {
        helper = new();
        // A lambda cannot capture an out parameter, so the click holds this local instead.
        var self = helper;
        var view = Kit.Button(out var press, LanguageKey.UI_ROLE_VIEW, "View", "sky", new(208, -330, 0), new(192, 80), 36);
        // Reads look at the click, so the button follows whichever day Show has set last.
        press.Click = _ => self.look?.Invoke();
        return new("Activity", at, active: false)
        {
            Kit.Box("view/day", default, new(608, 300)),
            self.stage,
            self.finds,
            Kit.Text(out self.day, new(-284, 116, 0), 36, room: 190, align: 0),
            Countdown.Build(out self.timeLbl, new(192, 116, 0)),
            Kit.Text(out self.title, new(0, -188, 0), 34, TextStyle.Dark, 590),
            Kit.Text(out self.descripe, new(0, -241, 0), 25, TextStyle.Soft, 590, 2),
            new Node("Skill", new(0, -326, 0)) { SkillCell.Build(out self.skill) },
            view,
            helper,
        };
    }
}
