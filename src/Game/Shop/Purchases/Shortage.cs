namespace Laneway;

/// <summary>What the popups share that say what is missing.</summary>
static class Shortage
{
    /// <summary>Where the buttons stand: the keyboard's ring around them leaves the words free.</summary>
    public const float Foot = 784;

    public static Node Window(out Label title, out Sprite icon, out Label text) =>
        new("Shortage")
        {
            Kit.Panel(Canvas.At(360, 664), new(620, 450)),
            Kit.Ribbon(out title, Canvas.At(360, 446), new(520, 92), 42),
            Kit.Box("halo", Canvas.At(360, 568), new(250, 250)),
            Kit.Icon(out icon, "coin", Canvas.At(360, 568), 116),
            Kit.Text(out text, Canvas.At(360, 660), 28, TextStyle.Dark, room: 520, lines: 2),
        };

    /// <summary>What a video brings.</summary>
    public static Node VideoButton(out CheckRewardVideo video, out Label amount, out Sprite icon, Vector3 at) =>
        Kit.Pressable(out _, "Free", "button", "sun", at, new(264, 104), new("Content", new(0, 4.5f, 0))
        {
            Kit.Icon("cheer", new(-84, 0, 0), 58),
            Kit.Text(out amount, new(-4, 0, 0), 36, room: 104),
            Kit.Icon(out icon, "coin", new(82, 0, 0), 54),
        }).With(video = new("6", "notenoughcurencypopup") { tip = LanguageKey.UI_SCREEN_GAME_OVER_AD_MORE_TIP });
}
