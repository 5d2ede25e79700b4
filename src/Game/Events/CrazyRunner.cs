namespace Laneway;

/// <summary>The ladder of stages.</summary>
public sealed class CrazyRunner : IService
{
    /// <summary>This run is an event's.</summary>
    public bool InCrazyRunnerGame;

    /// <summary>Scores to reach: a row for each step of the ladder, a column for each stage.</summary>
    public int[][] one = [];

    /// <summary>Levels from which on the next multiplier counts.</summary>
    public int[] two = [];
    public int[] three = [];

    public int calculateByCRMutiply(int multiplier, int score) => score;

    /// <summary>What the stage asks for.</summary>
    public int S(int stage) => int.MaxValue;

    /// <summary>The stage's reward is taken.</summary>
    public bool CR(int stage) => false;
}
