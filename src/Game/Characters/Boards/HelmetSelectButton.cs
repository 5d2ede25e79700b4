/*
 * Turns the board on show into a button face and acts on a tap. UpdateSelectState has to run
 * first: it stores the board, derives activeState from ownership and the way of unlocking, and
 * paints the face, price, clock and trial nodes. OnClick trusts that stored state instead of
 * deriving it again, so a new level or a purchase shows only after another UpdateSelectState. A
 * tap then equips the board, buys and equips it, or opens the popup that leads to it. OnTryClick
 * is a path of its own that touches only the loan.
 */
using static Laneway.HelmetSelectButton.State;
using static Laneway.Helmets;

namespace Laneway;

/// <summary>Chooses or sells the board that the screen shows, or leads to where it is won; and lends the board of the day.</summary>
public sealed partial class HelmetSelectButton : Component
{
    public required UnlockButton face;

    /// <summary>The board is lent to the player today.</summary>
    public required Node trying;

    /// <summary>He has chosen his own; a tap lends it again.</summary>
    public required Node canTry;
    /// <summary>
    /// Its End stays at default for a board without a season and for one that the player already
    /// has.
    /// </summary>
    public required Countdown timeLbl;

    /// <summary>What it will cost once the player's level is high enough.</summary>
    public required Node levelPrice;
    public required Sprite levelCoinSprite;
    public required Label levelPriceLbl;
    HelmType currentHelmtype;

    /// <summary>
    /// Set only in UpdateSelectState; until then it reads buy, the member with value zero.
    /// </summary>
    public State activeState { get; private set; }

    /// <summary>It is the one that he rides.</summary>
    public bool IsChosen => currentHelmtype == Manager.CurrentlyEquippedHelmet;

    static PlayerInfo Player => PlayerInfo.Instance;
    static HelmetManager Manager => HelmetManager.Instance;
    static UIScreenController Screens => UIScreenController.Instance;

    /// <summary>The board at the end of the gift that is on offer for some days.</summary>
    bool inDayGift => currentHelmtype == HelmType.Elephant && InDayGiftManager.Instance.IsOpen;

    /// <summary>
    /// The board must be a key of helmData, or the indexer below throws after the manager and
    /// currentHelmtype have already changed.
    /// </summary>
    public void UpdateSelectState(HelmType board)
    {
        Manager.currentlyDisplayedHelmet = board;
        currentHelmtype = board;
        // ShowTrial and StateOf both read currentHelmtype, so they come after it is set.
        ShowTrial();
        var record = helmData[board];
        activeState = StateOf(record);
        // Whatever is not unlocked with coins shows a key, so a board in state pay has its price
        // beside a key too.
        var currency = record.unlockType == UnlockType.coins ? "coin" : "key";
        switch (activeState)
        {
            // The guarded case has to stand before the plain one, which would otherwise take the
            // chosen board as well.
            case select when IsChosen:
                face.ShowChosen(LanguageKey.HOVERBOARD_SELCTECT_BUTTON_SELECTED);
                break;
            case select:
                face.Show("sun", Strings.Get(LanguageKey.HOVERBOARD_SELCTECT_BUTTON_SELECT));
                break;
            case buy or pay:
                face.Show("leaf", record.price.Grouped(), currency);
                break;
            case level:
                face.Show(
                    "steel", Strings.Fill(LanguageKey.UI_SCREEN_CHARACTER_SELECT_BUTTON_LEVELLOCK, record.level), "lock", isOff: true);
                break;
            case collect:
                face.Show(record.price, CollectUpgradeManager.GetHelmCollect(board));
                break;
            case sign:
                face.Show("sky", Strings.Get(LanguageKey.UI_TOP_TIP__CHARACTER_UNLOCK_DAILY_7), "calendar");
                break;
            // This state has two sources, the battle pass and the day gift; inDayGift picks the
            // words and the icon here and the popup in OnClick.
            case battlepass:
                face.Show("sky", Strings.Get(inDayGift ? LanguageKey.UI_ROLE_VIEW : LanguageKey.BP_NAME), inDayGift ? "gift" : "crown");
                break;
            case crazy:
                face.Show("sky", Strings.Get(LanguageKey.EVENT_CRAZY_RUNNER_TITLE), "ticket");
                break;
            case marathonOpen or marathonUnOpen:
                face.Show("sky", Strings.Get(LanguageKey.EVENT_MARATHON_TITLE), "trophy", isOff: activeState == marathonUnOpen);
                break;
        }
        // In state buy the price is on the button itself; in state level the button names the
        // level, so the price moves above the board.
        levelPrice.Active = activeState == level;
        levelCoinSprite.Name = "icon/" + currency;
        levelPriceLbl.Text = record.price.Grouped();
        var isSeasonal = record.hasOnlineSettings && !Manager.isHelmetUnlocked(board);
        // The manager gives the time that is left, and the clock wants a moment: with two days
        // left, End is now plus 48 hours.
        timeLbl.End = isSeasonal ? Clock.UtcNow + Manager.HelmetExpirationTimespan(board) : default;
    }

    /// <summary>
    /// Ownership beats everything else, then the unlock type decides. The day gift is asked only
    /// for types without an arm of their own, and before the level. For the rest, a board of level
    /// 10 gives level to a player at 9 and buy to one at 10. The record must be that of
    /// currentHelmtype, as both are read.
    /// </summary>
    State StateOf(Helm record) =>
        Manager.isHelmetUnlocked(currentHelmtype) ? select
        : record.unlockType switch
        {
            UnlockType.collect => collect,
            UnlockType.pay => pay,
            UnlockType.sign => sign,
            UnlockType.superRunner => crazy,
            UnlockType.marathon =>
                MarathonChallengeDatas.IsOpen && currentHelmtype == MarathonChallengeDatas.CurrentBigRewardHelmType
                    ? marathonOpen
                    : marathonUnOpen,
            UnlockType.battlepass => battlepass,
            _ when inDayGift => battlepass,
            _ => Player.amountOfLevel < record.level ? level : buy,
        };

    public void OnClick()
    {
        // The face may refuse the tap, which ends it here; it is handed a way to paint this button
        // anew.
        if (!face.IsRight(() => UpdateSelectState(currentHelmtype)))
            return;
        switch (activeState)
        {
            case select when IsChosen:
                UISliderInController.Found?.OnErrorMessage(Strings.Get(LanguageKey.UI_TOP_TIP_HAD_SELECT));
                break;
            case select:
                AudioPlayer.Found?.PlaySound("ui_buy", restart: true);
                OnSelected(currentHelmtype);
                break;
            // The purchase is made inside the guard, while the cases are being tested. When it
            // returns false no later case fits, so nothing is equipped and the tap ends quietly.
            case buy or collect when PurchaseHandler.Instance.PurchaseHelmetTheme(currentHelmtype):
            case pay when PurchaseHandler.Instance.PurchaseHelmetPack(currentHelmtype):
                OnSelected(currentHelmtype);
                break;
            case level:
                UISliderInController.Found?.OnNeedEnoughLevel(helmData[currentHelmtype].level);
                break;
            case sign:
                Screens.PushPopup("DailyRewardsPopup");
                break;
            case battlepass when inDayGift:
                Screens.PushPopup("InDayGiftPopup");
                break;
            case battlepass:
                BattlePassPopup.Open(RewardType.bp_helmet);
                break;
            case crazy:
                Screens.PushPopup("CrazyRunnerPopup");
                break;
            // There is no case for marathonUnOpen, so a tap on that greyed face does nothing.
            case marathonOpen:
                Screens.PushPopup("MarethonPopup");
                break;
        }
    }

    /// <summary>The player rides it from now on, and none that is lent to him.</summary>
    public void OnSelected(HelmType board)
    {
        var old = Manager.CurrentlyEquippedHelmet;
        Player.currentHelmet = board;
        // PrepareHelmet loads whatever board the manager reports as equipped, so the new choice is
        // stored before this call.
        HelmetModelPreviewFactory.Instance.PrepareHelmet(old);
        Player.SaveIfImmediatelyDirty();
        Manager.SelectHelmet();
    }

    /// <summary>
    /// Leaves currentHelmet as it is, so the player's own choice is still there after the loan.
    /// </summary>
    public void OnTryClick()
    {
        Player.OnTryingHelmet = true;
        Manager.SelectHelmet();
    }

    /// <summary>
    /// On the trial day, for the lent board and only while it is not owned, exactly one of the two
    /// nodes is on; otherwise both are off.
    /// </summary>
    void ShowTrial()
    {
        var isTrial = Manager.IsTrialDay && currentHelmtype == Manager.Tried && !Manager.isHelmetUnlocked(currentHelmtype);
        trying.Active = isTrial && Player.OnTryingHelmet;
        canTry.Active = isTrial && !Player.OnTryingHelmet;
    }

    /// <summary>How the board is to be had.</summary>
    public enum State
    {
        buy = 0,

        /// <summary>The player has it.</summary>
        select = 1,
        level = 2,
        collect = 3,
        pay = 4,
        sign = 5,
        /// <summary>
        /// Also given to the board of the day gift while inDayGift holds.
        /// </summary>
        battlepass = 6,
        crazy = 7,
        marathonOpen = 8,
        marathonUnOpen = 9,
    }
}
