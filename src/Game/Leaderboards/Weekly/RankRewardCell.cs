/*
 * Heads a range of places with its prizes; RefreshUI fills the same cell again for whichever range
 * it is given.
 */
namespace Laneway;

/// <summary>What the runners below it win when the week is over.</summary>
public sealed class RankRewardCell : RankCell
{
    Label rankID = null!;
    GainsRow gains = null!;

    public override void RefreshUI(object item)
    {
        var (min, max, rewards) = (GlobalScrollView.RankReward)item;
        // The order matters: 1 to 1 names the single place, 11 to 50 names only its end, 50, and a
        // max of 0 is open below and names its start.
        rankID.Text =
            min == max ? Strings.Fill(LanguageKey.RANK_REWARD_LAB_01, min)
            : max >= 1 ? Strings.Fill(LanguageKey.RANK_REWARD_LAB_02, max)
            : Strings.Fill(LanguageKey.RANK_REWARD_LAB_03, min);
        gains.Show(rewards);
    }

    public static Node Build(float width)
    {
        var cell = new RankRewardCell();
        // At 92 high in a step of 106, it leaves a gap of 14 to the next line.
        return Kit.Box("well", default, new(width, 92))
            .With([
                Kit.Text(out cell.rankID, new(20 - width / 2, 0, 0), 28, TextStyle.Dark, 260, align: 0),
                GainsRow.Build(out cell.gains, new(width / 2 - 20, 0, 0), 28, align: 1),
            ])
            .With(cell);
    }
}
