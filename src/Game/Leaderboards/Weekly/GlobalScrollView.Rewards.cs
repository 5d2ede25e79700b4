using Service;

namespace Laneway;

public partial class GlobalScrollView
{
    /// <summary>What some places of a week win.</summary>
    /// <param name="max">The last of them; 0 for all below.</param>
    public sealed record RankReward(int min, int max, IReadOnlyList<(RewardType Type, int Amount)> rewards);

    /// <summary>The letter with the prizes goes by the same table.</summary>
    RankReward[] rankRewards => field ??= [.. RewardsOf(Calendar.Current.Places)];

    static IEnumerable<RankReward> RewardsOf(Prize[] places)
    {
        var next = 1;
        foreach (var prize in places)
        {
            yield return new(
                next, prize.last,
                [.. prize.goods.Zip(prize.amounts, static (goods, amount) => (Enum.Parse<RewardType>($"{goods}"), amount))]);
            next = prize.last + 1;
        }
        yield return new(next, 0, []);
    }
}
