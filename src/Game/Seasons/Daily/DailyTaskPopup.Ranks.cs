/*
 * Fills the rank side of the popup. While the day runs, FRank_Fresh draws the ranks to play for
 * and clickJoin enters the player for them. Once it is over, showState picks ShowLastDay for
 * rewards that still wait, or SRank_FreshCells for a rank that was reached. GetLastDayReward
 * collects what yesterday paid and closes the popup.
 */
namespace Laneway;

/// <summary>The ranks of the day, and what is left of yesterday.</summary>
public sealed partial class DailyTaskPopup
{
    /// <summary>Rewards of yesterday that are still to be had.</summary>
    Node waiting = null!;
    Node lastView = null!;
    Node last = null!;
    readonly RewardTile[] lastRewards = new RewardTile[6];

    /// <summary>The rank that the player has reached yesterday.</summary>
    Node ranked = null!;
    Node rankView = null!;
    Node rankList = null!;
    Label srank_enddes = null!;
    Node srank_runner = null!;
    readonly RankChallengeCell[] srank_RankChallengeCells = new RankChallengeCell[DailyChallengeDatas.Ranks];

    static string BestOfYesterday =>
        Strings.Fill(LanguageKey.DAILY_TASK_RANK_END_DES, ((int)GameStats.Instance.dailyHistoryScore).Grouped());

    void FRank_Fresh()
    {
        for (var rank = 0; rank < DailyChallengeDatas.Ranks; rank++)
            ranks.Show(
                rank, RankChallengeCell.NameOf(rank), rank == DailyChallengeDatas.Ranks - 1 ? RewardState.Great : RewardState.Coming, false,
                DailyChallengeDatas.RankRewards(rank));
        join.Active = Day.Has_rank_ToJoin_InTask();
        // The cases are tested in this order: entered, free to join, locked. The second reads
        // join.Active, so that has to be set first. The locked text names the points of the
        // ladder's last step.
        ranks.Note =
            Day.InHighestScoreChallenge
                ? Phrases.Join(Strings.Get(LanguageKey.DAILY_TASK_RANK_BANNER_LOCKED), Strings.Get(LanguageKey.DAILY_TASK_RANK_TIP_DES))
            : join.Active ? Strings.Get(LanguageKey.DAILY_TASK_RANK_DES)
            : Strings.Fill(LanguageKey.DAILY_TASK_RANK_BANNER_LOCK, ((int)Ladder.RewardsScore[^1]).Grouped());
    }

    void TapRank(int rank) => info.Show(ranks[rank].Node, Strings.Get(LanguageKey.DAILY_TASK_RANK_DES));

    void clickJoin()
    {
        if (!GlobalInit.Instance.CheckNetwork)
        {
            UISliderInController.Instance.OnNetErrorPickedUp();
            return;
        }
        // An entry stays: once true, the flag is kept whatever the check says later. FRank_Fresh
        // has to follow, as the note depends on the flag.
        Day.InHighestScoreChallenge = Day.InHighestScoreChallenge || Day.Has_rank_ToJoin_InTask();
        FRank_Fresh();
        StartRoutine(ranks.Node.Beat(.03f, .4f));
    }

    void ShowLastDay() => RewardTile.ShowRow(lastRewards, 590, RewardIcons.WithAmounts(Day.Waiting), RewardState.Ready);

    void SRank_FreshCells()
    {
        srank_enddes.Text = BestOfYesterday;
        var runner = Characters.characterData[(Characters.CharacterType)Player.currentCharacter];
        srank_runner.Put(Kit.Runner(runner.modelName!, default, 16, "proud"));
        foreach (var cell in srank_RankChallengeCells)
            cell.FreshTwoDay();
    }

    /// <summary>All is paid: the next look shows the new day.</summary>
    static void GetLastDayReward()
    {
        // Hide ends the day while yesterday is on show, so the rewards are fetched before the
        // popup closes.
        var paid = Day.GetLastDayReward();
        UIScreenController.Instance.ClosePopup();
        if (paid is not [])
            FreeRewardManager.SetAwardsOnlyShow(null, paid);
    }
}
