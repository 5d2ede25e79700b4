namespace Laneway;

/// <summary>A cheer makes tokens of the season count twice for a quarter of an hour.</summary>
public sealed class BattlePassDouble : UIBaseScreen
{
    public const string Name = "BattlePassDouble";
    PackWindow window = null!;

    /// <summary>Tokens count once, and there is a season to count them for.</summary>
    public static bool IsWanted => BattlePassBtn.btstate != BattlePassBtn.btnState.Finish && !OffersDatas.Instance.IsBPX2;

    public override void Show()
    {
        base.Show();
        window.Show(
            Strings.Get(LanguageKey.BP_BUFF_NAME), "night",
            ("icon/crown", "×2"), ("icon/clock", TimeCoolDown.Text(OffersDatas.CheerLength)));
        window.Buy.Active = false;
        window.time.Node.Active = false;
    }

    static void OnCheer()
    {
        OffersDatas.Instance.SetBPX2FromAD();
        Close();
    }

    static void Close() => UIScreenController.Instance.ClosePopupplus(Name);

    /// <summary>The template "Prefabs/popups/BattlePassDouble".</summary>
    public static Node Build()
    {
        var popup = new BattlePassDouble();
        var cheer = Kit.Button(
            out _, LanguageKey.UI_SCREEN_HELM_SELECT_BUTTON_FREE, "Free", "sun", Canvas.At(360, 958), new(400, 108), 50, "cheer")
            .With(new CheckRewardVideo("21", "flashdeals") { Rewarded = OnCheer });
        var node = PackWindow.Build(out popup.window, Name, popup, static _ => { }, static _ => Close(), cheer);
        popup.window.Put(BPX2PropPopup.Picture());
        return node;
    }
}
