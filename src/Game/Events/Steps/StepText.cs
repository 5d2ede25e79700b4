namespace Laneway;

/// <summary>What a row says of its step.</summary>
/// <param name="Aim">The points that it takes.</param>
public readonly record struct StepText(string Aim, (string Icon, string Amount)[] Rewards)
{
    public StepText(float points, (RewardType Type, int Amount)[] rewards)
        : this(Short(points), [.. rewards.Select(static reward => (RewardIcons.Of(reward.Type), reward.Amount.Grouped()))]) { }

    /// <summary>From a million on in millions, so that it fits: 1.41 M.</summary>
    public static string Short(float points) =>
        points >= 1_000_000 ? (points / 1_000_000).ToString("0.##", Strings.Culture) + " M" : ((int)points).Grouped();
}
