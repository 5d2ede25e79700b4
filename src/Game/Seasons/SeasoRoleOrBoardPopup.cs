/*
 * Presents the runner or board named by the shared OffersDatas, which must therefore be filled
 * before Show. Show calls fresh, which clears the former model, puts in the new one and lets Face
 * settle NowState and the button. OnClickButton then acts on NowState: it equips and redraws in
 * place, or closes the popup and buys or opens another screen. Step turns a board for as long as
 * helmTransform holds one.
 */
using static Laneway.Characters;
using static Laneway.SeasoRoleOrBoardPopup.State;

namespace Laneway;

/// <summary>Shows a runner or a board of the season, and sells it, puts it to use or leads to where it is won.</summary>
public sealed partial class SeasoRoleOrBoardPopup : UIBaseScreen
{
    const string Popup = "SeasoRoleOrBoardPopup";
    const float DegreesASecond = 30;
    public required Label nameLabel;
    public required Label daibiNum;
    public required Countdown seasonTime;
    public required SkillCell scoreSkill;
    public required UnlockButton button;
    public required Node helmetParent;

    /// <summary>The board that turns there; none for a runner.</summary>
    Node? helmTransform;
    /// <summary>
    /// In degrees, kept below 360. It is not reset with a new board, which goes on from the angle
    /// of the last.
    /// </summary>
    float turn;

    /// <summary>
    /// Selected at first, so a click before the first fresh does nothing.
    /// </summary>
    public State NowState { get; private set; } = Selected;

    static PlayerInfo Player => PlayerInfo.Instance;
    static HelmetManager Boards => HelmetManager.Instance;
    static OffersDatas Offers => OffersDatas.Instance;
    static UIScreenController Screens => UIScreenController.Instance;

    static bool IsBoard => Offers.A_prop == RewardType.bp_helmet;

    public override void Show()
    {
        base.Show();
        fresh();
    }

    /// <summary>
    /// Dropping the reference along with the board also stops the turning in Step.
    /// </summary>
    public override void Hide()
    {
        UIModelController.Instance.ClearTutorialPopup();
        helmTransform.OrNone()?.Destroy();
        helmTransform = null;
        base.Hide();
    }

    protected override void Step()
    {
        if (helmTransform is not null)
        {
            // Half a second adds 15 degrees, so 350 becomes 365 and wraps to 5.
            turn = (turn + DegreesASecond * Clock.RealDelta) % 360;
            helmetParent.LocalRotation = Angles.ToQuaternion(new(0, turn, 0));
        }
    }

    /// <summary>
    /// Runs again after a choice while the popup is open, so it first undoes what an earlier call
    /// left: without the Destroy a second board would hang beside the first. The skill cell is
    /// hidden here because ShowCharacter only ever turns it on.
    /// </summary>
    void fresh()
    {
        scoreSkill.Node.Active = false;
        daibiNum.Text = Player.amountOfDaibi.Grouped();
        helmTransform.OrNone()?.Destroy();
        helmTransform = null;
        if (IsBoard)
            ShowBoard(Offers.A_helmType);
        else
            ShowCharacter(Offers.A_characterType);
        NowState = Face(button, Offers.A_prop, Offers.A_characterType, Offers.A_helmType);
        // Needs the NowState set just above: what the player owns shows no countdown, nor does
        // anything outside the battle pass.
        seasonTime.Node.Active = NowState is not (Select or Selected) && BattlePassManager.Instance.IsInBattlePass();
        seasonTime.End = BattlePassManager.ToUtc(BattlePassManager.Instance.endPackTime);
    }

    void ShowBoard(Helmets.HelmType board)
    {
        var model = Helmets.helmData[board];
        nameLabel.Text = Strings.Get(model.name);
        helmetParent.Add(helmTransform = Kit.Board(model.helmModelName!, default, 24));
    }

    void ShowCharacter(CharacterType who)
    {
        var model = characterData[who];
        nameLabel.Text = Strings.Get(model.name);
        UIModelController.Instance.SeasonRoleModel(who, 0);
        // A bonus of 5 reads "+5"; with zero or less the cell stays hidden.
        if (model.ScoreMultiple(who) is > 0 and var bonus)
            scoreSkill.Show("burst", "+" + bonus, -304, 608, LanguageKey.UI_POPUP_PLAYER_LEVEL_SCORE_MULTIPLE);
    }

    public void OnClickButton()
    {
        if (isLeaving || NowState == Selected)
            return;
        var who = Offers.A_characterType;
        if (NowState == Select)
        {
            if (IsBoard)
                Player.currentHelmet = Offers.A_helmType;
            else
                CharacterScreenManager.Instance.SelectCharacter(who, 0, isInRunning: false);
            // The popup stays open, and the button is worked out anew from what is now in use.
            fresh();
            return;
        }
        // Closes before the outcome is known, so a purchase that fails closes it too. Hide leaves
        // NowState alone, and the switch can still read it.
        onclose();
        switch (NowState)
        {
            case DaibiBuy or CoinBuy or KeyBuy:
                // Only a purchase that succeeds puts the runner to use.
                if (CharacterScreenManager.Instance.PurchaseCharacter(who, 0))
                    CharacterScreenManager.Instance.SelectCharacter(who, 0, isInRunning: false);
                break;
            case BattlePassView:
                BattlePassPopup.Open(Offers.A_prop);
                break;
            case SuperRunnerView:
                Screens.PushPopup("CrazyRunnerPopup");
                break;
            case Look when IsBoard:
                Screens.PushScreen("HelmScreen");
                break;
            case Look:
                // Both are static and set before the push, so that they are in place when the
                // screen comes up.
                CharacterScreen.forceCenterOnCurrentlyBondSystemCharacter = true;
                CharacterScreen.bondtype = who;
                Screens.PushScreen("CharacterScreen");
                break;
        }
    }

    public static void onclose() => Screens.ClosePopupplus(Popup);

    /// <summary>The template "Prefabs/popups/SeasoRoleOrBoardPopup".</summary>
    public static Node Build()
    {
        var skill = new Node("Skill", Canvas.At(360, 800)) { SkillCell.Build(out var score) };
        // The button's callback needs the popup and the popup needs the button, so the variable
        // comes first and is filled below.
        SeasoRoleOrBoardPopup? popup = null;
        var button = UnlockButton.Build(out var face, Canvas.At(360, 934), new(608, 108), () => popup!.OnClickButton());
        var ribbon = Kit.Ribbon(out var name, Canvas.At(360, 204), new(470, 90), 46);
        var time = Countdown.Build(out var seasonTime, Canvas.At(550, 292), 200);
        var wallet = new Node("EventCoins", Canvas.At(130, 292))
        {
            Kit.Icon("event-coin", default, 56), Kit.Text(out var coins, new(40, 0, 0), 30, room: 130, align: 0),
        };
        // Stays empty until ShowBoard hangs a model in it; Step turns this node, not the model.
        var board = new Node("Board", Canvas.At(360, 520));
        popup = new()
        {
            nameLabel = name, daibiNum = coins, seasonTime = seasonTime, scoreSkill = score, button = face, helmetParent = board,
        };
        return Kit.Popup(
            Popup, popup,
            [
                Kit.Panel(Kit.In(24, 200, 672, 830), new(672, 830), 56),
                Kit.Box("view/night", Canvas.At(360, 502), new(608, 474)),
                Kit.Box("podium/grape", Canvas.At(360, 676), new(290, 84)),
                CharacterScaler.Build(CharacterScaler.ScaleAnchorType.TutorialPupupAnchor, Canvas.At(360, 672), 1.15f, room: 350),
                board, time, wallet, ribbon, skill, button,
                Kit.Close(out _, Canvas.At(676, 216)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup),
            ]).With(CoinBoxSizer.Build());
    }
}
