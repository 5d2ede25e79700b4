using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Title and reward of one tier of an achievement.</summary>
public sealed record AchievementInfo
{
    /// <summary>Name of a <see cref="LanguageKey"/>; in its text {0} is the goal.</summary>
    public string? title { get; init; }
    public RewardType rewardType { get; init; }
    public int rewardAmount { get; init; }

    public static AchievementInfo Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new()
        {
            title = record.Text(nameof(title)),
            rewardType = (RewardType)record.Number(nameof(rewardType)),
            rewardAmount = record.Number(nameof(rewardAmount)),
        };
    }

    public string ToJson() =>
        new JsonObject
        {
            [nameof(title)] = title,
            [nameof(rewardType)] = (int)rewardType,
            [nameof(rewardAmount)] = rewardAmount,
        }.ToText();
}
