/*
 * Builds the marathon's page and refreshes it: a hero with a countdown and a stage, rows of steps
 * with their rewards, and a button that starts a run. Build wires it once and sets the fields, so
 * Show must come after it; Show then refills what may have changed, such as buttons, prizes and
 * track. Claims from the rows and from the video both go through the track, which is handed
 * Marathon.Claim. LongWay calls Text too, to name the next prize after a run.
 */
namespace Laneway;

/// <summary>The long way of the marathon: a board on it, a runner at its end.</summary>
public sealed class MarathonChallengePopup : UIBaseScreen
{
    const string Name = "MarethonPopup";
    EventHero hero = null!;
    StepTrack track = null!;
    Node goBtn = null!;

    // the prizes stand in their own rows
    readonly Node board = new("Picture");
    /// <summary>
    /// Made with the object, since Build hands it to the rows before ShowPrizes first fills it.
    /// </summary>
    readonly Node runner = new("Picture");

    /// <summary>Says why nobody can run now.</summary>
    Node lockBtn = null!;
    Label why = null!;

    static MarathonChallengeDatas Marathon => MarathonChallengeDatas.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;

    public override void Show()
    {
        base.Show();
        ShowWay();
        hero.Time.End = MarathonChallengeDatas.End;
        ShowPrizes();
        track.Begin();
        Marathon.clickMarathon = hero.Friends.freshFriendHeadItems(Marathon.clickMarathon, Player.marathonFriendItems);
        // Has to come after ShowWay, which is given goBtn and IsOpen: the lesson starts only while
        // the button to run is there.
        if (MarathonChallengeDatas.firstShowHowToPlay && goBtn.Active)
            StartRoutine(HowToPlaypopup.Teach(this, HowToPlaypopup.Page.Marathon));
    }

    void ShowWay() => EventPage.ShowWay(goBtn, lockBtn, why, MarathonChallengeDatas.IsOpen);

    void ShowPrizes()
    {
        board.Put(PictureOf(MarathonChallengeDatas.BoardStep));
        runner.Put(PictureOf(MarathonChallengeDatas.RunnerStep));
        // Without prizes the two pictures in the rows are set all the same, but the hero keeps the
        // part and stage it had.
        if (Marathon.Prizes is not { } prizes)
            return;
        hero.Part = Strings.Get(Characters.characterData[prizes.runner].name);
        hero.Stage.Put(
            Kit.Board(Helmets.helmData[prizes.board].helmModelName!, new(-78, -34, 0), 16, -16),
            Kit.Box("podium/orange", new(-190, -128, 0), new(210, 66)),
            Kit.Runner(prizes.runner.ToString(), new(-190, -122, 0), 19, "proud"));
    }

    /// <summary>
    /// Looks at the first reward only, so a step must have one. A board or a runner as reward needs
    /// Prizes to be set; other types get their icon.
    /// </summary>
    static Node PictureOf(int step) =>
        Marathon.RewardsOf(step)[0].Type switch
        {
            RewardType.bp_helmet => Kit.Board(Helmets.helmData[Marathon.Prizes!.board].helmModelName!, default, 12),
            RewardType.bp_role => Kit.Runner(Marathon.Prizes!.runner.ToString(), new(0, -56, 0), 9, "idle"),
            var other => Kit.Box(RewardIcons.GetIconByRewardType(other), default, new(110)),
        };

    /// <summary>Prizes by their names.</summary>
    public static StepText Text(int step)
    {
        var need = Marathon.Ladder.RewardsScore[step];
        var rewards = Marathon.RewardsOf(step);
        // The first three patterns fit a list of exactly one reward. A single (keys, 5) on the
        // board's step becomes the filled key text; on an ordinary step, or beside a second
        // reward, it falls to the last case.
        return rewards switch
        {
            [(RewardType.keys, var keys)] when step is MarathonChallengeDatas.BoardStep or MarathonChallengeDatas.RunnerStep =>
                new(need.Short(), [("icon/key", Strings.Fill(LanguageKey.CELEBRATION_POPUP_KEYS_AMOUNT, keys))]),
            [(RewardType.bp_helmet, _)] =>
                new(need.Short(), [("icon/hoverboard", Strings.Get(Helmets.helmData[Marathon.Prizes!.board].name))]),
            [(RewardType.bp_role, _)] =>
                new(need.Short(), [("icon/character", Strings.Get(Characters.characterData[Marathon.Prizes!.runner].name))]),
            _ => new(need, rewards),
        };
    }

    /// <summary>The template "Prefabs/popups/MarethonPopup".</summary>
    public static Node Build()
    {
        var popup = new MarathonChallengePopup();
        var wallet = CoinBoxSizer.Build(out var purse, funds: true);
        var hero = EventHero.Build(out popup.hero, EventMode.Marathon.View);
        // IsOpen may change while the page stays open, so the buttons are chosen again when the
        // time is over.
        popup.hero.Time.Over = popup.ShowWay;
        // The track is still null here. This lambda and those of the rows read the field only when
        // called, and the track itself needs the rows first.
        var video = new CheckRewardVideo("marathon", "marathon") { Rewarded = () => popup.track.Claim(ScoreLadder.ForVideo) };
        var steps = EventPage.Rows(
            out var rows, out var view, MarathonChallengeDatas.Steps, static step => Marathon.Ladder.RewardsScore[step],
            step => popup.track.Claim(step), video,
            step =>
                step switch
                {
                    MarathonChallengeDatas.BoardStep => popup.board, MarathonChallengeDatas.RunnerStep => popup.runner, _ => null,
                });
        popup.track = EventPage.Track(
            static () => Marathon.Ladder, popup.hero, rows, view, purse, Text, static step => Marathon.Claim(step));
        popup.goBtn = Kit.Button(out var go, LanguageKey.TAP_TO_PLAY, "Play", "sun", default, new(440, 112), 50, "play").Beckons();
        // Run closes all popups, this page too, and asks IsOn again: a press that comes too late
        // brings a message and no run.
        go.Click = static _ => CrazyRunnerLoading.Run(EventMode.Marathon);
        popup.lockBtn = Kit.Button(out _, out popup.why, "Over", "steel", default, new(440, 100), 40);
        popup.hero.Help.Click = static _ => HowToPlaypopup.Open(HowToPlaypopup.Page.Marathon);
        return EventPage.Build(Name, LanguageKey.EVENT_MARATHON_TITLE, popup, hero, steps, view, wallet, popup.goBtn, popup.lockBtn)
            .With(popup.track);
    }
}
