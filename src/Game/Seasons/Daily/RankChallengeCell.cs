/*
 * Draws one rank of a finished day: its name, state and rewards, and a line with the score to
 * beat. Build ties the cell to its rank and the claim button to the given action; FreshTwoDay
 * fills it in when the popup shows a reached rank.
 */
namespace Laneway;

/// <summary>A rank of the day that has ended: whom it took to beat, what it pays, and the way to claim it.</summary>
public sealed class RankChallengeCell : Component
{
    public required int currentId;
    public required LadderRow row;
    public required Label title;

    static DailyChallengeDatas Day => DailyChallengeDatas.Instance;

    public static string NameOf(int rank) =>
        rank == 0 ? Strings.Get(LanguageKey.DAILY_TASK_RANK_TOP02)
        : Strings.Fill(LanguageKey.DAILY_TASK_RANK_TOP01, OneRankChallengeReward.All[rank].Ranklable);

    public void FreshTwoDay()
    {
        var reached = Day.Rank;
        var rivals = GameStats.Instance.rankChallengeRandomScore;
        // Rank 0 has no rival here: its line names the points of the ladder's last step.
        var rival = currentId == 0 ? Day.Ladder.RewardsScore[^1] : rivals[currentId];
        // Only the reached rank is Ready. With rank 2 reached, cell 2 is Ready, cells 0 and 1 are
        // Coming, and cell 3 is Locked.
        row.Show(
            currentId == 0 ? Strings.Get(LanguageKey.DAILY_TASK_RANK_END_TOP02)
            : Strings.Fill(LanguageKey.DAILY_TASK_RANK_END_TOP01, OneRankChallengeReward.All[currentId].Ranklable),
            currentId == reached ? RewardState.Ready : currentId < reached ? RewardState.Coming : RewardState.Locked,
            RewardIcons.WithAmounts(DailyChallengeDatas.RankRewards(currentId)));
        title.Text = Strings.Fill(
            currentId <= reached && currentId > 0 ? LanguageKey.DAILY_TASK_RANK_END_TITLE02 : LanguageKey.DAILY_TASK_RANK_END_TITLE01,
            ((int)rival).Grouped());
    }

    public static Node Build(out RankChallengeCell cell, int rank, Vector3 at, Action claim)
    {
        var ladder = LadderRow.Build(out var row, new(0, 16, 0), 612);
        row.Claim.Click = _ => claim();
        return Kit.Box("well", at, new(628, 152)).With([ladder, Kit.Text(out var title, new(0, -54, 0), 24, TextStyle.Soft, 560)]).With(
            cell = new() { currentId = rank, row = row, title = title });
    }
}
