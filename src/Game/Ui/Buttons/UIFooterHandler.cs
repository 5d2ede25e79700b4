namespace Laneway;

/// <summary>The tabs of the shop, with a red point over what is worth a look.</summary>
public sealed class UIFooterHandler : Component
{
    static readonly FooterTab[] tabs =
    [
        new("UpgradesUI_shop", "score-booster", LanguageKey.UI_BOTTOM_SHOP_FOOTER_UPGRADES),
        new("CoinsUI_shop", "shop", LanguageKey.UI_BOTTOM_SHOP_FOOTER_STORE),
        new("OffersUI_shop", "gift", LanguageKey.SHOP_BOTTOM_OFFERS),
    ];

    public required Node upgradeTip;
    public required Node shopTip;

    public required Node offerstip;

    protected override void TurnedOn()
    {
        OffersDatas.Instance.freshEvent += freshTip;
        UpdateShopTip();
        UpdateUpgradeTip();
        CheckOffersShopRedPointTip();
    }

    protected override void TurnedOff() => OffersDatas.Instance.freshEvent -= freshTip;

    /// <summary>The first offer of the day, a gift at first, waits to be taken.</summary>
    public void CheckOffersShopRedPointTip()
    {
        OffersDatas.Instance.FreshOffersPoolTime();
        freshTip();
    }

    void freshTip() => offerstip.Active = !OffersDatas.Instance.IsSold(1);

    /// <summary>The free chest is ready.</summary>
    public void UpdateShopTip() => shopTip.Active = ShopManager.Instance.IsCoolingDownOver_Free();

    /// <summary>The next step of the score booster can be paid.</summary>
    public void UpdateUpgradeTip()
    {
        var player = PlayerInfo.Instance;
        upgradeTip.Active =
            player.amountOfLevel >= 3
            && GameOverScreen.GetUpgradeNeedMoney(PropType.scorebooster) is > 0 and var price
            && price <= player.amountOfCoins;
    }

    /// <summary>Leads out of the shop to where the player came from.</summary>
    public static void OnClickLeave()
    {
        var screens = UIScreenController.Instance;
        if (!screens.ReturnToGameOver())
            screens.PushScreen(UIScreenController.leavetoEventScreen ? "EventScreen" : "FrontUI");
    }

    /// <param name="selected">1 upgrades, 2 store, 3 offers.</param>
    public static Node Build(int selected)
    {
        var row = FooterTab.Row(selected, out var dots, tabs);
        return row.With(new UIFooterHandler { upgradeTip = dots[0], shopTip = dots[1], offerstip = dots[2] });
    }
}
