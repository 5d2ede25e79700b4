/*
 * Holds the reward table of the ladder and hands out what its targets pay. GR looks a reward up
 * and swaps a prize the player already owns for keys. Take is the one step that both checks a
 * target and marks it as taken, and Claim and PayReached go through it, so a target paid by one is
 * not paid again by the other. PayReached passes a lazy sequence: the marks are set as
 * Unclaimed.Pay walks it, not before.
 */
using static Laneway.RewardType;

namespace Laneway;

/// <summary>What the targets pay. Two prizes there are only once: who had them before the season gets keys.</summary>
public sealed partial class CrazyRunner
{
    /// <summary>
    /// Counted from 1, as GR's l is, so it means the third row of the table, whose last target pays
    /// the bp_helmet.
    /// </summary>
    const int BoardStage = 3;
    const int KeysForBoard = 10;
    /// <summary>
    /// Replaces the last target of the last stage when isUnlockSeasonCharacter is set.
    /// </summary>
    const int KeysForRunner = 20;

    /// <summary>A row for each stage, a field for each target.</summary>
    static readonly (RewardType Type, int Amount)[][][] rewards =
    [
        [
            [(daibi, 150), (helmet, 3)],
            [(daibi, 300), (headstart2000, 1)],
            [(daibi, 200), (scorebooster, 1)],
            [(daibi, 250), (headstart2000, 1)],
            [(daibi, 350), (helmet, 4), (bp_icon, 5)],
            [(daibi, 500), (scorebooster, 1), (bp_icon, 10)],
        ],
        [
            [(daibi, 250), (headstart2000, 1)],
            [(daibi, 400), (helmet, 5)],
            [(daibi, 300), (scorebooster, 1)],
            [(daibi, 350), (helmet, 4)],
            [(daibi, 500), (headstart2000, 1), (bp_icon, 5)],
            [(daibi, 750), (helmet, 5), (bp_icon, 10)],
        ],
        [
            [(daibi, 350), (scorebooster, 1)],
            [(daibi, 500), (headstart2000, 1)],
            [(daibi, 400), (helmet, 3)],
            [(daibi, 450), (headstart2000, 1)],
            [(daibi, 500), (scorebooster, 1), (bp_icon, 5)],
            [(bp_helmet, 1)],
        ],
        [
            [(daibi, 550), (scorebooster, 1)],
            [(daibi, 600), (headstart2000, 1)],
            [(daibi, 600), (helmet, 4)],
            [(daibi, 650), (headstart2000, 1)],
            [(daibi, 700), (helmet, 5), (bp_icon, 5)],
            [(daibi, 750), (scorebooster, 2), (bp_icon, 10)],
        ],
        [
            [(daibi, 800), (headstart2000, 1)],
            [(daibi, 700), (scorebooster, 1)],
            [(daibi, 900), (helmet, 5)],
            [(daibi, 1000), (headstart2000, 1)],
            [(daibi, 1000), (scorebooster, 1), (bp_icon, 5)],
            [(bp_role, 1)],
        ],
    ];

    /// <param name="l">The stage, from 1 on.</param>
    public (RewardType Type, int Amount)[] GR(int l, int target) =>
        l is < 1 or > Stages || target is < 0 or >= Targets ? []
        : target == Targets - 1 && l == BoardStage && BattlePassManager.Instance.isUnlockSeasonHelmet ? [(keys, KeysForBoard)]
        : target == Targets - 1 && l == Stages && BattlePassManager.Instance.isUnlockSeasonCharacter ? [(keys, KeysForRunner)]
        : BattlePassManager.Instance.Settled(rewards[l - 1][target]);

    /// <summary>Hands a reached target out, once: it is the player's before he sees it fly.</summary>
    public bool Claim(int target)
    {
        // The pattern asks for at least one reward; an empty array from Take means there is
        // nothing to hand out. Take has already set the mark here, so calling twice does not pay
        // twice.
        if (Take(target) is not [_, ..] rewards)
            return false;
        FreeRewardManager.GetAwards("crazy", rewards);
        Player.SaveIfDirty();
        return true;
    }

    /// <summary>Before the season ends.</summary>
    public void PayReached(SeasonPrizes prizes) =>
        Unclaimed.Pay(
            LanguageKey.SEASON_OVER_TITLE, Enumerable.Range(0, Targets).SelectMany(Take), prizes.ladderRunner, prizes.ladderBoard);

    /// <summary>Marks a reached target as taken; gives what it pays.</summary>
    (RewardType Type, int Amount)[] Take(int target)
    {
        // Leaves before the mark is written, so a refused target can still be taken later.
        if (!C(target) || CR(target))
            return [];
        // One bit for each target, the same that CR reads: with targets 0 and 1 taken the value is
        // 3, and taking target 2 adds 4 to make 7.
        Prefs.Set("CrazyRunnerReward", Prefs.Get("CrazyRunnerReward", 0) | 1 << target);
        // Stage counts from 0 and GR from 1, hence the added one.
        return GR(Stage + 1, target);
    }
}
