namespace Laneway;

/// <summary>The run that is being played, in numbers.</summary>
public sealed class GameStats : IService
{
    public bool scoreBooster5Activated { get; set; }

    /// <summary>What the board adds to the multiplier.</summary>
    public int scoreBoosterActivated { get; set; }

    /// <summary>What the character adds to the multiplier.</summary>
    public int scoreMultiple { get; set; }
}
