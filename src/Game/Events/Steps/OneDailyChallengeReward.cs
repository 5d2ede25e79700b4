namespace Laneway;

/// <summary>A step on the way of points of any event, not only of the day's challenge: what it takes, and what it pays.</summary>
/// <param name="minLevelA">Thousands of points, for players of the lowest levels.</param>
public sealed record OneDailyChallengeReward(
    StepWay way, int minLevelA, RewardType reward1, int num1, RewardType reward2 = RewardType.notset, int num2 = 0,
    RewardType reward3 = RewardType.notset, int num3 = 0)
{
    static readonly RecordTable<OneDailyChallengeReward> table = new("Text/ScoreSteps");

    /// <summary>How much more is asked of players who have passed these levels.</summary>
    static readonly (int Passed, float Factor)[] bands = [(27, 10), (23, 8), (19, 6), (15, 4.7f), (11, 3.3f), (7, 2), (0, 1)];

    public (RewardType Type, int Amount)[] Rewards =>
        Array.FindAll(
            [(reward1, num1), (reward2, num2), (reward3, num3)],
            static ((RewardType Type, int Amount) one) => one.Type != RewardType.notset);

    /// <summary>The steps of one way, the lowest first.</summary>
    public static OneDailyChallengeReward[] Of(StepWay way) =>
        [.. table.Rows.Where(step => step.way == way)];

    /// <summary>The points that a player of this level needs.</summary>
    public float Need(int level) =>
        MathF.Round(minLevelA * Array.Find(bands, band => level > band.Passed).Factor) * 1000;

    public static void Save(IEnumerable<OneDailyChallengeReward> steps) => table.Save(steps);
}
