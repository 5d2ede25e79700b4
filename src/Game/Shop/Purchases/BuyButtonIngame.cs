namespace Laneway;

/// <summary>Raises a power-up by a step for coins; a tick stands there when it has reached the last one.</summary>
public sealed class BuyButtonIngame : Component
{
    /// <summary>Seconds in which the step that was bought is celebrated.</summary>
    const float Pause = .8f;
    readonly PropType _type;
    Label priceLbl = null!;
    Node buyGo = null!;
    Node hideGo = null!;
    HitBox btnCollider = null!;
    Particles upgradePs = null!;

    BuyButtonIngame(PropType type) => _type = type;

    protected override void TurnedOn() => Reload();

    public void Reload()
    {
        var price = Upgrades.upgrades[_type].getPrice(PlayerInfo.Instance.GetCurrentTier(_type) + 1);
        (buyGo.Active, hideGo.Active, btnCollider.Enabled) = (price >= 0, price < 0, true);
        priceLbl.Text = price.Grouped();
    }

    void OnClick()
    {
        if (PurchaseHandler.Instance.PurchaseUpgradeTiers(_type, false))
            StartRoutine(PlayUpgradeEffect());
    }

    /// <summary>Who taps on has seen first what he got.</summary>
    Steps PlayUpgradeEffect()
    {
        upgradePs.Play();
        AudioPlayer.Found?.PlaySound("UI_upgrades_props_line", restart: true);
        btnCollider.Enabled = false;
        yield return Wait.RealSeconds(Pause);
        Reload();
    }

    public static Node Build(PropType type, Vector3 at)
    {
        var button = new BuyButtonIngame(type);
        button.buyGo = Kit.Offer(out button.btnCollider, out button.priceLbl, LanguageKey.UPGRADE_BTN_LAB, "Buy", default, new(170, 104));
        button.btnCollider.Click = _ => button.OnClick();
        button.hideGo = Kit.Icon("tick", default, 74);
        return new("Upgrade", at) { button.buyGo, button.hideGo, Flights.End(out button.upgradePs!), button };
    }
}
