/*
 * Keeps the stock of consumable power-ups and the tier of upgradable ones, and works out duration
 * and speed from the Upgrades table. InitPowerups decides by the keys it enters which kinds can be
 * stocked and which have tiers, so it has to run before the other methods. Changes of stock go
 * through AddToStock, which keeps the limits and raises the event.
 */
namespace Laneway;

/// <summary>Power-ups in stock, and how far each kind is upgraded.</summary>
public sealed partial class PlayerInfo
{
    public event Action? onPowerupAmountChanged;
    public event Action<PropType>? onPowerupTireChanged;

    /// <summary>Only what stands here can be stocked.</summary>
    readonly Dictionary<PropType, int> upgradeAmounts = [];

    /// <summary>Only what stands here has tiers.</summary>
    readonly Dictionary<PropType, int> upgradeTiers = [];

    /// <summary>
    /// Both dictionaries are emptied first, so calling it again drops stock and tiers. A new kind
    /// must be entered here, or IncreaseUpgradeAmount and IncreasePowerupTier refuse it with an
    /// error.
    /// </summary>
    void InitPowerups(int helmets)
    {
        upgradeAmounts.Clear();
        upgradeAmounts[PropType.helmet] = helmets;
        foreach (var type in (PropType[])[PropType.headstart2000, PropType.chest, PropType.scorebooster])
            upgradeAmounts[type] = 0;
        upgradeTiers.Clear();
        PropType[] tiered =
        [
            PropType.flypack, PropType.supershoes, PropType.coinmagnet,
            PropType.doubleMultiplier, PropType.headstart2000, PropType.scorebooster,
        ];
        foreach (var type in tiered)
            upgradeTiers[type] = 0;
    }

    /// <summary>
    /// Throws for a kind that cannot be stocked, unlike GetCurrentTier, which gives 0 for a kind
    /// without tiers.
    /// </summary>
    public int GetUpgradeAmount(PropType type) => upgradeAmounts[type];

    public void IncreaseUpgradeAmount(PropType type, int amount)
    {
        if (upgradeAmounts.ContainsKey(type))
            AddToStock(type, amount);
        else
            LogError("Trying to increase upgrade amount for a non-consumable");
    }

    /// <summary>Takes one out of the stock.</summary>
    public void UseUpgrade(PropType type)
    {
        if (upgradeAmounts.ContainsKey(type))
            AddToStock(type, -1);
    }

    void AddToStock(PropType type, int amount)
    {
        // Using one from an empty stock leaves 0, and the event is raised even when the number
        // stays the same.
        upgradeAmounts[type] = Math.Clamp(upgradeAmounts[type] + amount, 0, Most);
        _dirty = true;
        onPowerupAmountChanged.Raise();
    }

    public int GetCurrentTier(PropType type) => upgradeTiers.GetValueOrDefault(type);

    public void IncreasePowerupTier(PropType type)
    {
        if (!upgradeTiers.ContainsKey(type))
        {
            LogError("Trying to increase tier for a non-tiered upgrade");
            return;
        }
        // No upper end is checked here; GetPowerupDuration holds the tier within its table.
        upgradeTiers[type]++;
        onPowerupTireChanged.Raise(type);
        _dirty = true;
    }

    /// <summary>Seconds at the tier reached; what a score booster adds to the multiplier.</summary>
    public float GetPowerupDuration(PropType type)
    {
        // A kind that is not in the table, or has no durations, lasts 0 seconds.
        if (Upgrades.upgrades.GetValueOrDefault(type)?.durations is not { Length: > 0 } durations)
            return 0;
        // a tier beyond the end, from an older table, is worth the last one
        var duration = durations[Math.Clamp(GetCurrentTier(type), 0, durations.Length - 1)];
        // The bonus is a percentage on top: 10 seconds with 20 percent become 10 * 120 * .01 = 12.
        return type == PropType.helmet && CharactersEntanglementController.BonusOf(EntanglementAbility.BoardBoost) is > 0 and var percent
            ? duration * (percent + 100) * .01f
            : duration;
    }

    public float GetPowerupDuration(PrizeEntryType type) =>
        type switch
        {
            PrizeEntryType.Headspirnt => GetPowerupDuration(PropType.headstart2000),
            PrizeEntryType.Scorebooster => GetPowerupDuration(PropType.scorebooster),
            _ => 0,
        };

    public float GetPowerupSpeed(PropType type) => Upgrades.upgrades.TryGetValue(type, out var upgrade) ? upgrade.speed : 0;

    public float GetPowerupLandSpeed(PropType type) => Upgrades.upgrades.TryGetValue(type, out var upgrade) ? upgrade.landSpeed : 0;
}
