using static Laneway.UIButtonChangeScreen.ScreenChangeType;

namespace Laneway;

/// <summary>The columns of the menu, whose buttons come and go.</summary>
public sealed partial class MainScreen
{
    /// <summary>What helps along the season.</summary>
    static Node SeasonOffers()
    {
        SeasonOfferButton[] buttons =
        [
            SeasonOfferButton.Build(
                "HolidayADPopup", "coral", "gift", "", Place(0), static () => ChristmasPackSystem.IsOpen,
                static () => BattlePassManager.ToUtc(Season.HolidayAdendPackTime)),
            SeasonOfferButton.Build(
                "BattlePassTokensPopup", "grape", "crown", "+" + TokenPack.Tokens, Place(1), static () => TokenPack.Instance.IsThere,
                static () => TokenPack.Instance.End),
            SeasonOfferButton.Build(BattlePassDouble.Name, "sun", "crown", "×2", Place(2), static () => BattlePassDouble.IsWanted),
        ];
        return new("Offers")
        {
            new FrontUiPositonController { frontUiButtons = [.. buttons] }, buttons.Select(static button => button.Node),
        };

        // upwards from the letters: below them stands the chest
        static Vector3 Place(int i) => Canvas.At(190, 540 - i * 124, Side.TopLeft);
    }

    /// <summary>What is on now.</summary>
    static Node Events()
    {
        const int Rows = 5;
        var time = new OnlineButton { tip = new("badge") { Size = new(30) } };
        (string Name, string Tone, string Icon, string Popup, IFrontUiPosContoller Part)[] buttons =
        [
            ("Season", "grape", "crown", BattlePassPopup.Name, new()),
            ("Slots", "coral", "ticket", "SlotsPopup", new SlotBtnHelper()),
            ("Gifts", "orange", "cheer", "VideoShopPopup", new()),
            ("Time", "leaf", "clock", "OnlineRewardsPopup", time),
            ("Update", "sky", "arrow-up", "NewUpdatePopup", new Version()),
        ];
        var place = buttons.Length;
        IFrontUiPosContoller[] packs =
        [
            ScoringChallengeButton.Build(Place(place++)), CollectRoleHelper.Build(Place(place++)),
            .. Pack.All.Select(static pack => pack.Campaign).Distinct().Select(campaign => PackHelper.Build(campaign, Place(place++))),
            PackHelper.Build("InDayGift", Place(place++), static () => InDayGiftPopup.Offer is { IsOnSale: true } gift ? gift : null),
            DailyLimitHelper.Build(Place(place)),
        ];
        var column = new Node("Events")
        {
            new FrontUiPositonController { frontUiButtons = [.. buttons.Select(static button => button.Part), .. packs] },
            packs.Select(static pack => pack.Node),
        };
        foreach (var (i, (name, tone, icon, popup, part)) in buttons.Index())
            column.Add(Kit.Square(out _, name, tone, icon, Place(i), 104).With(part).With(To(PushPopup, popup)));
        time.Node.Add(new Node("Tip", new(44, 42, 0)) { time.tip });
        BattlePassBtn.AddTo(column.Find("Season")!);
        return column;

        // the next column begins where this one would reach the buttons below
        static Vector3 Place(int i) => Canvas.At(646 - i / Rows * 132, 196 + i % Rows * 146, Side.TopRight);
    }
}
