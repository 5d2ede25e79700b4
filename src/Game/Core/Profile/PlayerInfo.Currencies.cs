namespace Laneway;

/// <summary>Coins, keys, event coins, the best score and what the player has bought for good.</summary>
public sealed partial class PlayerInfo
{
    /// <summary>Nobody has more of a thing: another gift would still fit, and none turns a purse over.</summary>
    const int Most = 2_000_000_000;

    // Larger losses of keys are not reported.
    const int LargestReportedLoss = 1024;

    public event Action? onCoinsChanged;
    public event Action? onKeysChanged;

    int _amountOfCoins;
    int _amountOfKeys;
    int _amountOfDaibi;
    int _highestScore;
    bool _hasDoubleCoins;
    bool _hadBuyCoin;
    bool _hadBuyKeys;

    /// <summary>Never below 0, as all currencies: who spends looks first whether there is enough.</summary>
    public int amountOfCoins
    {
        get => _amountOfCoins;
        set
        {
            value = Math.Clamp(value, 0, Most);
            Report("coins", value - _amountOfCoins);
            Keep(ref _amountOfCoins, value);
            onCoinsChanged.Raise();
        }
    }

    public int amountOfKeys
    {
        get => _amountOfKeys;
        set
        {
            value = Math.Clamp(value, 0, Most);
            if (value - _amountOfKeys is >= -LargestReportedLoss and var change)
                Report("gems", change);
            Keep(ref _amountOfKeys, value);
            onKeysChanged.Raise();
        }
    }

    /// <summary>Event coins.</summary>
    public int amountOfDaibi
    {
        get => _amountOfDaibi;
        set => Keep(ref _amountOfDaibi, Math.Clamp(value, 0, Most));
    }

    /// <summary>Only ever rises.</summary>
    public int highestScore
    {
        get => _highestScore;
        set => Change(ref _highestScore, Math.Max(value, _highestScore));
    }

    /// <summary>Each coin picked up counts twice.</summary>
    public bool hasDoubleCoins { get => _hasDoubleCoins; set => Change(ref _hasDoubleCoins, value); }
    public bool hadBuyCoin { get => _hadBuyCoin; set => Change(ref _hadBuyCoin, value); }
    public bool hadBuyKeys { get => _hadBuyKeys; set => Change(ref _hadBuyKeys, value); }

    /// <summary>A key picked up on the track.</summary>
    public void AddSaveGemToUnlock()
    {
        amountOfKeys++;
        VantuApp.Instance.Statistics3(StatisticsEventOne.gems_get, "pickup,1");
        VantuApp.Instance.Statistics2("get_gems_in_game_run", 1, null);
    }

    static void Report(string currency, int change) =>
        VantuApp.Instance.Statistics2($"{(change > 0 ? "get" : "spend")}_{currency}_total", Math.Abs(change), null);
}
