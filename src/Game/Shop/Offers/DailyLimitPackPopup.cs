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
        var perks = PerkCard.Both(static () => { }, Canvas.At(360, 676), 440, new(0, -181, 0));
        perks.LocalScale = new(1.3f);
        var cross = Kit.Close(out var close, Canvas.At(676, 152));
        close.Click = static _ => Close();
        return Kit.Popup(
            Name, new DailyLimitPackPopup(),
            Kit.Panel(Kit.In(24, 136, 672, 1054), new(672, 1054), 56),
            Kit.Ribbon(LanguageKey.UI_POPUP_DAILY_LIMIT_PACK_TITLE, Canvas.At(360, 140), new(470, 90), 46),
            perks,
            cross).With(CoinBoxSizer.Build());
    }

    static void Close() => UIScreenController.Instance.ClosePopupplus(Name);
}
