namespace Laneway;

/// <summary>Leads to the game's own page, where news and codes appear; the first visit is thanked for.</summary>
public sealed class FbshopHelper : Component
{
    /// <summary>There once the thanks were paid.</summary>
    const string fbkey = "GetShopFburlRewardX";
    const int Coins = 500;

    readonly ListCell cell;
    readonly Node gain;

    FbshopHelper(ListCell cell, Node gain)
    {
        this.cell = cell;
        this.gain = gain;
    }

    /// <summary>The makers' settings name a page.</summary>
    public static bool IsPossible => Page != "";

    static string Page => VantuSdk.Instance.GetRemoteConfigString("page_url");

    protected override void TurnedOn() => Refresh();

    void Refresh()
    {
        cell.Show("icon/mail", Strings.Get(LanguageKey.UI_POPUP_SETTING_FOLLOW), "");
        gain.Active = !Prefs.Has(fbkey);
    }

    void ClickBtn()
    {
        Device.OpenLink(Page);
        if (Prefs.Has(fbkey))
            return;
        Prefs.Set(fbkey, 0);
        FreeRewardManager.SetRewardType(RewardType.coins, Coins, "fbgift", null);
        Refresh();
    }

    public static Node Build(Vector3 at)
    {
        var gain = Kit.Gain("coin", Coins, new(-200, -20, 0), 26, TextStyle.Dark);
        var button = Kit.Button(out var box, LanguageKey.UI_ROLE_VIEW, "Page", "sky", new(222, 5, 0), new(200, 80), 32);
        var row = ListCell.Build(out var cell, at, new(672, 116), 230).With([gain, button]);
        var helper = new FbshopHelper(cell, gain);
        box.Click = _ => helper.ClickBtn();
        return row.With(helper);
    }
}
