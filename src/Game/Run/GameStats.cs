#pragma warning disable CS0067 // raised by what follows
namespace Laneway;

/// <summary>The run that is being played, in numbers; most counters advance missions.</summary>
public sealed partial class GameStats : IService
{
    /// <summary>In seconds, known once the run has ended.</summary>
    public float duration;
    public float meters;

    // How far the runner came, by lane and by what he ran on.
    public float metersRunLeftTrack;
    public float metersRunCenterTrack;
    public float metersRunRightTrack;
    public float metersFly;
    public float metersRunGround;
    public float metersRunTrain;
    public float metersRunStation;
    public int trackChanges;

    // Marks of the event pickups.
    public float LastMetersForBattlePassPickup;
    public float LastMetersForWeeklyCollectPickup;
    public int MetersForBattlePassPickupTimes;

    // How often something was used in this run.
    public int helmets;
    public int headstartUseInGame;
    public int scoreboosterUseInGame;
    public int adsavemeUseInGame;
    public int pauseUseInGame;
    public int gemssavemeUseInGame;
    public int sceneryViewInGame;
    public int sceneryEnterInGame;

    public event Action? OnCoinsChanged;
    public event Action? OnScoreChanged;
    public event Action? OnJumpsChanged;
    public event Action? OnRollsChanged;
    public event Action? OnChestsChanged;
    public event Action? OnCollectsChanged;
    public event Action? OnWeeklyCollectsChanged;
    public event Action? OnCoinsWithHelmetChanged;
    public event Action? OnGameOverPlayLotteryCountIncreased;
    public event Action<float>? OnHelmetInCooling;
    public event Action? OnFreshTipInFooter;

    public int score { get; set; }
    public int coins { get; set; }
    public bool scoreBooster5Activated { get; set; }

    /// <summary>What the board adds to the multiplier.</summary>
    public int scoreBoosterActivated { get; set; }

    /// <summary>What the character adds to the multiplier.</summary>
    public int scoreMultiple { get; set; }

    /// <summary>How often this character still goes on for nothing.</summary>
    public int reviveCount { get; set; }
    public int gameOverPlayLotteryCount { get; set; }

    /// <summary>While set, no power-up loses time.</summary>
    public bool pausePowerups;

    public void Reset() { }

    /// <summary>Pays the metres since the last call.</summary>
    public void CalculateScore() { }

    public void AddScoreForPickup(PropType type) { }

    public void AddScoreForPickup(int magnitude) { }

    /// <summary>The way up to this z counts as paid.</summary>
    public void SkipScore(float z) { }

    /// <summary>Starts the time of a power-up, anew if it is running.</summary>
    public ActiveProp RegisterPowerup(PropType type) => new() { type = type };

    public IReadOnlyList<ActiveProp> GetActivePowerups() => [];

    public void UpdatePowerupTimes(float delta) { }

    public void ClearPowerups() { }

    /// <summary>Only what works in the mine's cart keeps its time.</summary>
    public void MineCarClearPowerups() { }

    /// <summary>The board's time is over: it cools down.</summary>
    public void RemoveHoverHelmPowerup() { }
}
