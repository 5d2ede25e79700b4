namespace Laneway;

/// <summary>What it costs to go on after a crash.</summary>
public static class SaveMeManager
{
    const int FirstPrice = 2;
    static readonly PerWorld<int> _numberOfUsedKeysInCurrentRun = new(static () => FirstPrice);
    static readonly PerWorld<int> _numberOfViewInCurrentRun = new();
    static readonly PerWorld<bool> isPurchaseRunning = new();
    static readonly PerWorld<PropType> _propType = new();

    /// <summary>The price in keys, before what friends take off it; doubles with each use.</summary>
    public static int numberOfUsedKeysInCurrentRun
    {
        get => _numberOfUsedKeysInCurrentRun.Value;
        private set => _numberOfUsedKeysInCurrentRun.Value = value;
    }

    /// <summary>Videos that the player went on for in this run.</summary>
    public static int numberOfViewInCurrentRun
    {
        get => _numberOfViewInCurrentRun.Value;
        set => _numberOfViewInCurrentRun.Value = value;
    }

    /// <summary>The player decides whether he goes on: the run's clocks stand still.</summary>
    public static bool IS_PURCHASE_RUNNING_INGAME
    {
        get => isPurchaseRunning.Value;
        set => isPurchaseRunning.Value = value;
    }

    /// <summary>The power-up that comes with a video, when the run goes on.</summary>
    public static PropType propType
    {
        get => _propType.Value;
        set => _propType.Value = value;
    }

    public static int GetNumberOfKeysToSaveMe() =>
        numberOfUsedKeysInCurrentRun - (int)CharactersEntanglementController.BonusOf(EntanglementAbility.GemReviveBoost);

    public static void IncrementNumberOfUsedKeys() =>
        numberOfUsedKeysInCurrentRun =
            numberOfUsedKeysInCurrentRun <= 0 ? FirstPrice : (int)Math.Min(2L * numberOfUsedKeysInCurrentRun, int.MaxValue);

    public static void ResetSaveMeForNewRun()
    {
        numberOfUsedKeysInCurrentRun = FirstPrice;
        numberOfViewInCurrentRun = 0;
        propType = PropType._notset;
    }
}
