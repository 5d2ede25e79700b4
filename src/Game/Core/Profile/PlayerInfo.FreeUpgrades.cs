namespace Laneway;

/// <summary>Three free upgrades a day, some minutes apart.</summary>
public sealed partial class PlayerInfo
{
    const int FreeUpgradesADay = 3;
    const int _freeUpgradeInterval = 120;
    int _freeUpgradeCount;
    DateTime _lastShowFreeUpgradeDate;

    public bool CheckIfFreeUpgrade()
    {
        var now = Clock.UtcNow;
        CutPause(ref _lastShowFreeUpgradeDate, TimeSpan.FromSeconds(_freeUpgradeInterval));
        if (now.Date > _lastShowFreeUpgradeDate.Date)
            (_lastShowFreeUpgradeDate, _freeUpgradeCount, _dirty) = (now, FreeUpgradesADay, true);
        return now >= _lastShowFreeUpgradeDate && _freeUpgradeCount > 0;
    }

    public void UseFreeUpgrade()
    {
        _freeUpgradeCount--;
        _lastShowFreeUpgradeDate = Clock.UtcNow.AddSeconds(_freeUpgradeInterval);
        _dirty = true;
    }

    /// <summary>Whether an upgrade is worth a hint: one is free, or there are coins enough.</summary>
    public bool CanIncreasePowerup() =>
        (upgradeTiers.Values.Any(static tier => tier < 3) && CheckIfFreeUpgrade()) || upgradeTiers.Any(CanPay);

    bool CanPay(KeyValuePair<PropType, int> owned) =>
        Upgrades.upgrades.TryGetValue(owned.Key, out var upgrade)
        && upgrade.getPrice(owned.Value + 1) is > 0 and var price
        && price < amountOfCoins;
}
