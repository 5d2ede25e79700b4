namespace Laneway;

/// <summary>What a row says of its step.</summary>
/// <param name="Aim">The points that it takes.</param>
public readonly record struct StepText(string Aim, (string Icon, string Amount)[] Rewards)
{
    public StepText(float points, (RewardType Type, int Amount)[] rewards)
        : this(points.Short(), RewardIcons.WithAmounts(rewards)) { }
}
