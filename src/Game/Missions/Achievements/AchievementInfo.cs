namespace Laneway;

/// <summary>Title and reward of one tier of an achievement.</summary>
public sealed record AchievementInfo
{
    /// <summary>Name of a <see cref="LanguageKey"/>; in its text {0} is the goal.</summary>
    public string? title { get; init; }
    public RewardType rewardType { get; init; }
    public int rewardAmount { get; init; }

    public static AchievementInfo Parse(string text) => RecordText.Read<AchievementInfo>(text);

    public string ToJson() => RecordText.Write(this, withNumbers: true);
}
