namespace Laneway;

/// <summary>
/// Raises a power-up by a step for coins, or now and then for a cheer; a tick stands there when it has reached the last one.
/// </summary>
public sealed class BuyButtonIngame : Component
{
    readonly PropType _type;
    Label priceLbl = null!;
    Node buyGo = null!;
    Node hideGo = null!;

    /// <summary>The next step is free.</summary>
    Node showGo = null!;
    Particles upgradePs = null!;

    /// <summary>Whoever taps on sees first what he got. Until the screen has set the button anew his clicks do nothing.</summary>
    bool isCelebrating;

    BuyButtonIngame(PropType type) => _type = type;

    public void Reload(bool isFree)
    {
        var price = Upgrades.upgrades[_type].getPrice(PlayerInfo.Instance.GetCurrentTier(_type) + 1);
        buyGo.Active = price >= 0 && !isFree;
        showGo.Active = price >= 0 && isFree;
        hideGo.Active = price < 0;
        isCelebrating = false;
        priceLbl.Text = price.Grouped();
    }

    void OnClick()
    {
        if (!isCelebrating && PurchaseHandler.Instance.PurchaseUpgradeTiers(_type, false))
            PlayUpgradeEffect();
    }

    /// <summary>The cheer that was asked for here has come.</summary>
    void reward()
    {
        PlayerInfo.Instance.UseFreeUpgrade();
        PurchaseHandler.Instance.PurchaseUpgradeFreeTiers(_type);
        PlayUpgradeEffect();
    }

    void PlayUpgradeEffect()
    {
        upgradePs.Play();
        AudioPlayer.Found?.PlaySound("UI_upgrades_props_line", restart: true);
        isCelebrating = true;
    }

    public static Node Build(out BuyButtonIngame button, PropType type, Vector3 at)
    {
        button = new(type);
        var built = button;
        var size = new Vector2(170, 104);
        button.buyGo = Kit.Offer(out var buy, out button.priceLbl, LanguageKey.UPGRADE_BTN_LAB, "Buy", default, size);
        buy.Click = _ => built.OnClick();
        button.showGo = Kit.Button(out _, LanguageKey.UI_SCREEN_HELM_SELECT_BUTTON_FREE, "Free", "sun", default, size, 32, "cheer", 46)
            .NotForEnter().With(new CheckRewardVideo("25", "upgrade") { Rewarded = button.reward });
        button.hideGo = Kit.Icon("tick", default, 74);
        return new("Upgrade", at) { button.buyGo, button.showGo, button.hideGo, Flights.End(out button.upgradePs!), button };
    }
}
