/*
 * Keeps the card of one consumable up to date and offers it in two ways, for coins or for a video.
 * While turned on it listens to the player's amount and tier events and redraws the card from
 * Upgrades and PlayerInfo. Build connects the buy button to PurchaseHandler and the cheer button
 * to FreeRewardManager.
 */
namespace Laneway;

/// <summary>Sells a helper for one run, or gives it for a cheer.</summary>
public sealed class UIUpgradeButton : Component
{
    /// <summary>So much larger than other wares its card is.</summary>
    public const float More = 90;
    readonly PropType type;
    WareCard card = null!;

    UIUpgradeButton(PropType type) => this.type = type;

    static PlayerInfo Player => PlayerInfo.Instance;

    protected override void TurnedOn()
    {
        Player.onPowerupAmountChanged += RefreshUpgrade;
        Player.onPowerupTireChanged += RefreshTitle;
        // Catches up with whatever changed while the card was off and not listening.
        RefreshUpgrade();
    }

    protected override void TurnedOff()
    {
        Player.onPowerupAmountChanged -= RefreshUpgrade;
        Player.onPowerupTireChanged -= RefreshTitle;
    }

    void RefreshTitle(PropType which)
    {
        // The tier event names its power-up, so others are ignored; the amount event names none
        // and always redraws.
        if (which == type)
            RefreshUpgrade();
    }

    /// <summary>
    /// The name carries the duration, hence the redraw on a new tier. A negative amount is shown as
    /// 0.
    /// </summary>
    void RefreshUpgrade()
    {
        var upgrade = Upgrades.upgrades[type];
        card.Show(
            "sky", upgrade.iconName!, Strings.Fill(upgrade.name, (int)Player.GetPowerupDuration(type)),
            "coin", upgrade.getPrice(0).Grouped(),
            $"× {Math.Max(0, Player.GetUpgradeAmount(type)).Grouped()}");
    }

    public static Node Build(PropType type, Vector3 at)
    {
        // Every type but the two named falls to the helmet, which gives 3 for a video instead of
        // 1.
        var (reward, id, amount) = type switch
        {
            PropType.headstart2000 => (RewardType.headstart2000, "22", 1),
            PropType.scorebooster => (RewardType.scorebooster, "23", 1),
            _ => (RewardType.helmet, "24", 3),
        };
        var button = new UIUpgradeButton(type);
        var cell = WareCard.Build(out button.card, at);
        button.card.Grow(More);
        // The result is not needed here: the card redraws through the player's events.
        button.card.Buy.Click = _ => PurchaseHandler.Instance.PurchaseUpgrade(type, false);
        var cheer = Kit.Button(out _, out var gain, "Cheer", "sun", new(0, -94 - More + 5, 0), new(184, 72), 32, "cheer", 46);
        gain.Text = $"+{amount}";
        var video =
            new CheckRewardVideo(id, reward.ToString()) { Rewarded = () => FreeRewardManager.SetRewardType(reward, amount, null, null) };
        return cell.With(cheer.NotForEnter().With(video)).With(button);
    }
}
