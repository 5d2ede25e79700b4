/*
 * Offers a pack of season tokens that can be bought or earned by watching videos. TokenPack keeps
 * the count, the period and the granting, while the popup only mirrors them through ShowPeriod.
 * Buying and the last cheer both end in Celebrate, which closes the popup and may let the tokens
 * fly on the main screen.
 */
using System.Globalization;

namespace Laneway;

/// <summary>Sells ten tokens for the season, or gives them for two cheers.</summary>
public sealed class BattlePassTokensPopup : UIBaseScreen
{
    const string Name = "BattlePassTokensPopup";
    PackWindow window = null!;
    Label video_label = null!;
    Bar video_slider = null!;

    static TokenPack Pack => TokenPack.Instance;

    public override void Show()
    {
        base.Show();
        window.Show(Strings.Get(LanguageKey.BP_NAME), "night", ("icon/crown", TokenPack.Tokens.Grouped()));
        window.Show(TokenPack.Price);
        ShowPeriod();
    }

    /// <summary>The next one may begin before the player's eyes.</summary>
    void ShowPeriod()
    {
        // Runs on Show, after each cheer and when the countdown ends, so that clock, label and bar
        // always tell of the same period.
        window.time.End = Pack.End;
        video_label.Text = string.Create(CultureInfo.InvariantCulture, $"{Pack.CheersSeen} / {TokenPack.Cheers}");
        // The cast keeps the division from being done in whole numbers: 1 of 2 gives .5, where
        // integers would give 0.
        video_slider.Value = (float)Pack.CheersSeen / TokenPack.Cheers;
    }

    public void OnBuyBtnClick()
    {
        // Asked at the press, as the pack may have gone since the popup was opened; then it just
        // closes.
        if (Pack.IsThere)
            PurchaseHandler.Instance.PurchasePack(TokenPack.Price, Name, Pack.Take, Celebrate);
        else
            Close();
    }

    void OnCheer()
    {
        // Cheer counts first and ShowPeriod draws afterwards, so the bar includes this cheer. True
        // means that the pack has been given.
        var isTaken = Pack.Cheer();
        ShowPeriod();
        if (isTaken)
            Celebrate();
    }

    void Celebrate()
    {
        // Closed before the top screen is asked for, since this popup could otherwise be the
        // answer. The flight needs the main screen, so over any other there is none.
        Close();
        if (UIScreenController.Instance.GetTopScreenName() == "FrontUI")
            MainScreen.Instance.FlyBattlePassIcon(window.Place);
    }

    static void Close() => UIScreenController.Instance.ClosePopupplus(Name);

    /// <summary>The template "Prefabs/popups/BattlePassTokensPopup".</summary>
    public static Node Build()
    {
        var popup = new BattlePassTokensPopup();
        var cheer = Kit.Button(
            out _, LanguageKey.UI_SCREEN_HELM_SELECT_BUTTON_FREE, "Free", "sun", Canvas.At(510, 958), new(288, 80), 36, "cheer")
            .NotForEnter()
            .With(new CheckRewardVideo("21", "flashdeals") { Rewarded = popup.OnCheer });
        var seen = Kit.Bar(out popup.video_slider, "leaf", Canvas.At(510, 910), new(180, 32))
            .With(Kit.Text(out popup.video_label, default, 24));
        var node = PackWindow.Build(out popup.window, Name, popup, _ => popup.OnBuyBtnClick(), static _ => Close(), cheer, seen);
        // The end of a period does not close the popup, but draws the next one.
        popup.window.time.Over = popup.ShowPeriod;
        // Buy shrinks and moves to the left to make room for the cheer button and its bar on the
        // right.
        popup.window.Buy.LocalPosition = Canvas.At(206, 958);
        popup.window.Buy.LocalScale = new(.72f);
        var rules = Kit.Box(out var ground, "tray", new(0, -150, 0), new(590, 96));
        ground.Color = Tint.Of(0x14295A, .88f);
        rules.Add(Kit.Text(LanguageKey.BP_RULES_DES, default, 24, TextStyle.Loud with { Outline = 0, Drop = 0, Light = true }, 560, 3));
        popup.window.Put(Kit.Box("halo", new(0, 10, 0), new(380, 380)), Kit.Icon("crown", new(0, 16, 0), 230), rules);
        return node;
    }
}
