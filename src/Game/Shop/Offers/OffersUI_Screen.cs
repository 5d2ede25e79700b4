/*
 * Lays out the offers page and keeps it current: a card with a runner on top, a list of offer
 * cells with a countdown, and a row that sells a timed perk. Build creates the parts and wires
 * clocks and buttons; Fresh redraws them when the page is shown, regains focus, reaches the end of
 * the offers' time or sees the season change. FreshCells also runs alone when OffersDatas raises
 * freshEvent, to which the screen listens only while it is turned on. After a sale OffersPropPopup
 * calls Fly to send the prize to its counter.
 */
namespace Laneway;

/// <summary>The offers of the day, and somebody whom event coins buy.</summary>
public sealed class OffersUI_Screen : UIBaseScreen
{
    /// <summary>Of the list, below the runner.</summary>
    static readonly Vector2 window = new(Canvas.Width, 744);

    public required ScrollView uiScrollView;
    public required RoleOfferCells roleOfferCells;
    public required OffersPropCell[] offersPropCells;
    public required Countdown offersRewardTimeLab;
    public required CoinBoxSizer upcoinBoxSizer;

    /// <summary>Double tokens, while there is a season.</summary>
    public required Node parent3;
    public required ListCell perk;
    public required Node price;
    public required Countdown BPX2time;

    static OffersDatas Offers => OffersDatas.Instance;
    static BattlePassManager Season => BattlePassManager.Instance;

    public override void Show()
    {
        base.Show();
        Fresh();
    }

    public override void OnGainFocus()
    {
        base.OnGainFocus();
        Fresh();
    }

    /// <summary>The next season follows as soon as it is known.</summary>
    protected override void Step()
    {
        // Looked at once in 30 frames. parent3.Active still holds the season state that FreshPerk
        // last drew, so a difference from GoesOn calls for a full redraw.
        if (Clock.Frame % 30 == 0 && onFocus && parent3.Active != Season.GoesOn())
            Fresh();
    }

    protected override void TurnedOn() => Offers.freshEvent += FreshCells;

    /// <summary>
    /// Must mirror TurnedOn, or OffersDatas would go on calling a screen that is off, and twice per
    /// event once it is on again.
    /// </summary>
    protected override void TurnedOff() => Offers.freshEvent -= FreshCells;

    public void Fresh()
    {
        roleOfferCells.fresh();
        // The pool is brought up to date before its end time and its cells are read, or the page
        // would show those of the pool before.
        Offers.FreshOffersPoolTime();
        offersRewardTimeLab.End = Offers.freshTime.NextFreeDTime;
        FreshCells();
        FreshPerk();
        // Comes last, because FreshPerk may have shown or hidden the perk row.
        uiScrollView.ContentChanged();
    }

    void FreshCells()
    {
        foreach (var cell in offersPropCells)
            cell.fresh();
    }

    void FreshPerk()
    {
        parent3.Active = Season.IsInBattlePass();
        var end = Offers.freshTimeBPX2.NextFreeDTime;
        // The button and the countdown share one spot, so just one of them shows: the countdown
        // until the end has passed, then the button.
        price.Active = end < Clock.UtcNow;
        BPX2time.Node.Active = end >= Clock.UtcNow;
        BPX2time.End = end;
        perk.Show("icon/crown", Strings.Get(LanguageKey.OFFERS_TITLE03), Strings.Get(LanguageKey.BP_BUFF_DES));
    }

    public void OnShowBPX2Pop(Node tapped) => UIScreenController.Instance.PushPopup("BPX2PropPopup");

    /// <summary>What was taken goes where it is counted.</summary>
    public void Fly(OneOffersRewardPool offer, Vector3 from)
    {
        AudioPlayer.Found?.PlaySound("reward_fly", restart: true);
        // Event coins are counted on the runner's card, the rest in the purse. The card's fresh
        // goes along as the callback, so that its own count is redrawn too.
        var to = offer.reward == RewardType.daibi ? roleOfferCells.daibiNum.Node.Position : upcoinBoxSizer.PlaceOf(offer.reward);
        FlyUIControl.Instance.Fly_Normal(offer.reward, from, to, offer.rewardnum, 1.5f, 100, roleOfferCells.fresh);
    }

    /// <summary>The template "Prefabs/screens/OffersUI_shop".</summary>
    public static Node Build()
    {
        var star = RoleOfferCells.Build(out var role);
        var cells = new OffersPropCell[OffersDatas.Slots];
        var cards = new Node("Cards");
        // Three cards to a row, 232 apart, with 302 between rows: i = 0 lies at (-232, -224), i =
        // 4 at (0, -526). Cells are numbered from 1, the array from 0.
        for (var i = 0; i < cells.Length; i++)
            cards.Add(OffersPropCell.Build(out cells[i], i + 1, new((i % 3 - 1) * 232, -224 - i / 3 * 302, 0)));
        var refresh = Kit.Pressable(out _, "Refresh", "button", "sun", new(250, -35, 0), new(172, 58), new("Content", new(0, 4.5f, 0))
        {
            Kit.Icon("cheer", new(-32, 0, 0), 44),
            Kit.Icon("retry", new(32, 0, 0), 40),
        }).NotForEnter();
        // The refresh button gets no click of its own here; this component, attached to it below,
        // draws a new pool once the video is rewarded.
        var video = new CheckRewardVideo("22", "flashdeals") { Rewarded = static () => Offers.freshOffersRewardsPool() };
        var perkCell = ListCell.Build(out var perk, new(0, -738, 0), new(672, 120), 220);
        var buy = Kit.Button(out var buyBox, out var perkPrice, "Perk", "leaf", new(228, 3, 0), new(190, 76), 32, "event-coin");
        perkPrice.Node.Add(new LocalisedNumber(Offers.BPX2price));
        // the list goes on below it, for the chosen tab rises over the page
        perkCell.With([buy, Countdown.Build(out var perkTime, new(228, 3, 0)), Kit.Box("", new(0, -70, 0), new(1, 20))]);
        var list = Kit.Scroll(
            out var scroll, out var panel, Canvas.At(360, 414), window,
            Kit.Text(LanguageKey.OFFERS_TITLE02, new(-334, -36, 0), 34, room: 262, align: 0),
            Countdown.Build(out var time, new(50, -36, 0), 196),
            refresh.With(video), cards, perkCell,
            Kit.Box("", new(0, -20, 0), new(1, 40))); // the list begins above the dark edge of its highest button
        var header = Kit.Header(out var back, LanguageKey.SHOP_BOTTOM_OFFERS, CoinBoxSizer.Build(out var purse, funds: true));
        back.Click = static _ => UIFooterHandler.OnClickLeave();
        var screen = new OffersUI_Screen
        {
            uiScrollView = scroll, roleOfferCells = role, offersPropCells = cells, offersRewardTimeLab = time, upcoinBoxSizer = purse,
            parent3 = perkCell, perk = perk, price = buy, BPX2time = perkTime,
        };
        buyBox.Click = screen.OnShowBPX2Pop;
        time.Over = screen.Fresh;
        perkTime.Over = screen.FreshPerk;
        var room = new ScrollViewHeightResizer(scroll);
        return Kit.Screen("OffersUI_shop", screen, Kit.Edge(Side.Top, star, list.With(room)), header, Kit.Foot(UIFooterHandler.Build(3)))
            .With(new Arranged(Arrange));

        // Upright, the list hangs below the runner's card; wide, they stand side by side and the
        // card grows to 1.9 times its size. Position and height of the list must change together:
        // the resizer gets Canvas.Height less 744 upright, and less 890 when wide. Each change
        // scrolls back to the start.
        void Arrange(bool isWide)
        {
            star.LocalPosition = isWide ? new(-Kit.Column / 2, -Canvas.Height / 2, 0) : Canvas.At(360, 263, Side.Top);
            star.LocalScale = new(isWide ? 1.9f : 1);
            scroll.Place = 0;
            list.LocalPosition = isWide ? new(Kit.Column, 380 - Canvas.Height / 2, 0) : Canvas.At(360, 414, Side.Top);
            room.Height = Canvas.Height - (isWide ? 890 : window.Y);
        }
    }
}
