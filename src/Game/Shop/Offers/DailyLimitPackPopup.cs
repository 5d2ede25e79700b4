namespace Laneway;

/// <summary>Sells what the player keeps for good: coins that count twice, and a higher score.</summary>
public sealed class DailyLimitPackPopup : UIBaseScreen
{
    const string Name = "DoubleAndScorePackPopup";

    /// <summary>Nothing is left to be had.</summary>
    public static bool IsSoldOut => PerkPack.DoubleCoins.IsOwned && PerkPack.HigherScore.IsOwned;

    /// <summary>The template "Prefabs/popups/DoubleAndScorePackPopup".</summary>
    public static Node Build()
    {
        // what is bought stays to be seen, and the other one is still for sale
        var perks = UIShopScreen.Perks(static () => { });
        perks.LocalPosition = Canvas.At(360, 538);
        perks.LocalScale = new(.96f);
        var cross = Kit.Close(out var close, Canvas.At(676, 460));
        close.Click = static _ => Close();
        return Kit.Popup(
            Name, new DailyLimitPackPopup(),
            Kit.Panel(Kit.In(6, 444, 708, 436), new(708, 436), 56),
            Kit.Ribbon(LanguageKey.UI_POPUP_DAILY_LIMIT_PACK_TITLE, Canvas.At(360, 448), new(470, 90), 46),
            perks,
            cross).With(CoinBoxSizer.Build());
    }

    static void Close() => UIScreenController.Instance.ClosePopupplus(Name);
}
