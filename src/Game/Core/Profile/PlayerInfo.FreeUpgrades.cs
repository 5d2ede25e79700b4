namespace Laneway;

/// <summary>Three free upgrades a day, some minutes apart.</summary>
public sealed partial class PlayerInfo
{
    const int FreeUpgradesADay = 3;
    static readonly TimeSpan _freeUpgradeInterval = TimeSpan.FromMinutes(2);
    int _freeUpgradeCount;

    /// <summary>When the pause after the last one is over.</summary>
    DateTime _lastShowFreeUpgradeDate;

    public bool CheckIfFreeUpgrade()
    {
        var now = Clock.UtcNow;
        CutPause(ref _lastShowFreeUpgradeDate, _freeUpgradeInterval);
        // a pause that began yesterday may end today
        if (_lastShowFreeUpgradeDate < now.Date + _freeUpgradeInterval)
            Change(ref _freeUpgradeCount, FreeUpgradesADay);
        return now >= _lastShowFreeUpgradeDate && _freeUpgradeCount > 0;
    }

    public void UseFreeUpgrade()
    {
        _freeUpgradeCount--;
        _lastShowFreeUpgradeDate = Clock.UtcNow + _freeUpgradeInterval;
        _dirty = true;
    }

    /// <summary>Whether an upgrade is worth a hint: one is free now, or there are coins enough.</summary>
    public bool CanIncreasePowerup() =>
        (upgradeTiers.Values.Any(static tier => tier < 3) && CheckIfFreeUpgrade() && VantuSdk.Instance.HasRewardedAd())
        || upgradeTiers.Any(CanPay);

    bool CanPay(KeyValuePair<PropType, int> owned) =>
        Upgrades.upgrades.TryGetValue(owned.Key, out var upgrade)
        && upgrade.getPrice(owned.Value + 1) is > 0 and var price
        && price < amountOfCoins;
}
