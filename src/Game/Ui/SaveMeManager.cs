namespace Laneway;

/// <summary>The offer to go on after a crash.</summary>
public static class SaveMeManager
{
    static readonly PerWorld<bool> isPurchaseRunning = new();
    static readonly PerWorld<int> _numberOfUsedKeysInCurrentRun = new();

    public static int numberOfUsedKeysInCurrentRun
    {
        get => _numberOfUsedKeysInCurrentRun.Value;
        set => _numberOfUsedKeysInCurrentRun.Value = value;
    }

    /// <summary>The player is buying keys to go on: the run's clocks stand still.</summary>
    public static bool IS_PURCHASE_RUNNING_INGAME
    {
        get => isPurchaseRunning.Value;
        set => isPurchaseRunning.Value = value;
    }

    public static void ResetSaveMeForNewRun() => numberOfUsedKeysInCurrentRun = 0;
}
