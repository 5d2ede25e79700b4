/*
 * Chooses which buttons pay for the next turn of the wheel and starts the turn once one of them
 * has paid. Reload sets the buttons and their places from the player's data, and Rest puts them
 * out of use while the wheel turns, so Reload has to follow when it stops. Between the two, Step
 * counts down to the next free turn and calls Reload when it has come. The three ways to pay end
 * in OnButtonClick, which Build receives as spin.
 */
namespace Laneway;

/// <summary>Says how the next turn of the wheel is paid: not at all, by a cheer or with coins. After a run only cheers count.</summary>
public sealed class LotteryButtonHelp : Component
{
    static readonly Vector3 alone = new(0, -76, 0);
    /// <summary>
    /// Both the charge and the figure on the button come from here, so they cannot differ.
    /// </summary>
    static readonly Price amount = new(InAppData.DataType.Coin, 500);

    /// <summary>Turns the wheel.</summary>
    public required Action OnButtonClick;
    public required Node free;
    public required ButtonFace freeFace;
    public required Node watchVideo;
    public required Label freeVideoLabel;
    public required Node usePay;
    public required Node nextFreeTimeGo;
    public required Label timeLbl;

    /// <summary>The wheel was opened after a run.</summary>
    bool force;
    bool canFree;
    double next;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>Shows what there is now.</summary>
    public void Reload(bool forced)
    {
        force = forced;
        canFree = !forced && Player.CheckIfLotteryCanFree();
        var turns = GameStats.Instance.gameOverPlayLotteryCount;
        // After a run, cheers last until turns reaches TurnsAfterRun, and then no button is left.
        // Otherwise a cheer is offered when there is no free turn and the player may still watch.
        var canWatch = forced ? turns < WheelSurfPopup.TurnsAfterRun : !canFree && Player.CheckIfLotteryCanWatchFreeView();
        freeVideoLabel.Text = Strings.Get(
            forced && turns > 0 ? LanguageKey.UI_POPUP_LOTTERY_BUTTON_SPIN_FREE_AGAIN : LanguageKey.UI_POPUP_LOTTERY_AD_SPIN_TIP);
        free.Active = canFree;
        watchVideo.Active = canWatch;
        usePay.Active = !forced && !canFree;
        nextFreeTimeGo.Active = usePay.Active;
        freeFace.Off = false;
        // a button alone stands in the middle of their room
        free.LocalPosition = alone;
        watchVideo.LocalPosition = forced ? alone : default;
        // With a cheer above it, the coin button goes to -131 and the timer to -215; without one
        // they move up to -76 and -158.
        usePay.LocalPosition = canWatch ? new(0, -131, 0) : alone;
        nextFreeTimeGo.LocalPosition = new(0, canWatch ? -215 : -158, 0);
        // Lets the next step write the waiting time at once instead of up to a quarter of a second
        // later.
        next = 0;
    }

    /// <summary>Nothing is to be had while the wheel turns.</summary>
    public void Rest()
    {
        free.Active = true;
        freeFace.Off = true;
        // Not a real free turn: it makes Step return early, so no Reload brings the buttons back
        // in the middle of a turn. The next Reload sets the true value.
        canFree = true;
        watchVideo.Active = false;
        usePay.Active = false;
        nextFreeTimeGo.Active = false;
    }

    protected override void Step()
    {
        // There is nothing to count down after a run or with a free turn at hand, and the buttons
        // stay as they are while a video is loading. Otherwise this looks four times a second.
        if (force || canFree || Clock.RealNow < next || VideoLoadingPopup.IsOpen)
            return;
        next = Clock.RealNow + .25;
        if (Player.CheckIfLotteryCanFree())
            Reload(forced: false);
        else
            timeLbl.Text = Player.LotteryFreeTimeSpan();
    }

    /// <summary>
    /// The free turn is used up before the wheel starts, and the save comes last so that it covers
    /// what both steps changed.
    /// </summary>
    void UseFree()
    {
        Player.UseLotteryFree();
        OnButtonClick();
        Player.SaveIfDirty();
    }

    /// <summary>
    /// The turn is handed over as the purchase's callback, so it is PurchasePack that starts the
    /// wheel.
    /// </summary>
    void Type2ClickUseCoin() => PurchaseHandler.Instance.PurchasePack(amount, "lottery", OnButtonClick);

    /// <summary>The cheer that was asked for here has come.</summary>
    void RewardAdSuc()
    {
        // A cheer after a run does not use up one of the player's ordinary views; Reload limits
        // those turns by gameOverPlayLotteryCount instead.
        if (!force)
            Player.UseLotteryWatchView();
        OnButtonClick();
        Player.SaveIfDirty();
    }

    public static Node Build(out LotteryButtonHelp help, Action spin, Vector3 at)
    {
        var size = new Vector2(440, 108);
        var free = Kit.Button(out var take, LanguageKey.UI_POPUP_LOTTERY_BUTTON_SPIN_FREE, "Free", "sun", default, size, 48)
            .Beckons().Shines();
        var cheer = Kit.Button(out _, out var words, "Cheer", "sun", default, size, 40, "cheer");
        var pay = Kit.Offer(out var buy, out var price, LanguageKey.UI_POPUP_LOTTERY_BUTTON_SPIN_NORMAL, "Pay", default, new(260, 104));
        price.Text = amount.Amount.Grouped();
        var timer = new Node("Next")
        {
            Kit.Text(out var until, default, 25, TextStyle.Soft), Kit.Text(out var time, default, 27, TextStyle.Dark, 200),
        };
        until.Node.Add(new LocalisedText { lanKey = nameof(LanguageKey.UI_POPUP_LOTTERY_NEXT_FREE_SPIN_TIME) });
        timer.Add(new Row(until, time));
        help = new()
        {
            OnButtonClick = spin, free = free, freeFace = free.Get<ButtonFace>()!, watchVideo = cheer,
            freeVideoLabel = words, usePay = pay, nextFreeTimeGo = timer, timeLbl = time,
        };
        // The out parameter cannot be captured by the lambdas below, so they hold this local.
        var made = help;
        take.Click = _ => made.UseFree();
        buy.Click = _ => made.Type2ClickUseCoin();
        // Added after help exists, because the reward goes to its RewardAdSuc; the cheer button
        // has no click of its own here.
        cheer.Add(new CheckRewardVideo("7", "lottery") { Rewarded = made.RewardAdSuc });
        return new("Turns", at) { free, cheer, pay, timer, help };
    }
}
