namespace Laneway;

public sealed partial class GameStats
{
    /// <summary>The plain score never stands in memory, where it would be found by looking for it.</summary>
    const int Mask = unchecked((int)0xa6d1379e);
    const int PickupPoints = 30;

    int _score = Mask;
    float _metersLastUsedForScore;

    public event Action? OnScoreChanged;

    public int score
    {
        get => _score < 0 ? _score ^ Mask : 0;
        set => _score = Math.Max(value, 0) ^ Mask;
    }

    /// <summary>The score booster is on.</summary>
    public bool scoreBooster5Activated
    {
        get;
        set
        {
            field = value;
            Player.TriggerOnScoreMultiplierChanged();
        }
    }

    /// <summary>What the board adds to the multiplier.</summary>
    public int scoreBoosterActivated
    {
        get;
        set
        {
            field = value;
            Player.TriggerOnScoreMultiplierChanged();
        }
    }

    /// <summary>What the character adds to the multiplier.</summary>
    public int scoreMultiple { get; set; }

    /// <summary>Pays the metres since the last call.</summary>
    public void CalculateScore()
    {
        if (_metersLastUsedForScore >= meters)
            return;
        var points = (int)((meters - _metersLastUsedForScore) * Player.scoreMultiplier);
        _metersLastUsedForScore = meters;
        AddScoreForPickup(points, isPowerless: _listOfActivePowerups is [] or [{ type: PropType.helmet }]);
        if (scoreBooster5Activated)
            Report(points, TaskTarget.ScoreWithScorebooster);
        OnScoreChanged.Raise();
    }

    public void AddScoreForPickup(PropType type)
    {
        var isPowerless = type is PropType.chest or PropType.letters;
        if (isPowerless || type is PropType.flypack or PropType.supershoes or PropType.coinmagnet or PropType.doubleMultiplier)
            AddScoreForPickup(PickupPoints * Player.scoreMultiplier, isPowerless);
    }

    /// <param name="isPowerless">Counts for missions that forbid power-ups.</param>
    public void AddScoreForPickup(int magnitude, bool isPowerless = true)
    {
        score += magnitude;
        Report(
            magnitude,
            TaskTarget.Score,
            TaskTarget.NoCoinsWithoutScore,
            TaskTarget.NoRollsWithoutScore,
            TaskTarget.NoJumpsWithoutScore,
            TaskTarget.NoJumpAndRollWithoutScore
        );
        if (isPowerless)
            Report(magnitude, TaskTarget.NoPowerUpsWithoutScore);
    }

    /// <summary>The way up to this z counts as paid.</summary>
    public void SkipScore(float z) => _metersLastUsedForScore = MathF.Round(z / Game.Instance.distancePerMeter);

    public int CoinToScoreConversion(int coins) => coins * Player.rawMultiplier * 2;

    public void ResetScore()
    {
        score = 0;
        _metersLastUsedForScore = 0;
    }
}
