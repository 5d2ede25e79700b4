namespace Laneway;

public sealed partial class MarathonChallengeDatas
{
    const int KeysForBoard = 20;
    const int KeysForRunner = 50;

    /// <summary>What a step pays. Of its prizes there is only one each: who has them already gets keys.</summary>
    public (RewardType Type, int Amount)[] RewardsOf(int step)
    {
        // what was won here shows as it was won
        var isTaken = Ladder.IsClaimed(step);
        return Array.ConvertAll(
            OneDailyChallengeReward.Of(StepWay.marathon)[step].Rewards,
            reward => reward.Type switch
            {
                RewardType.bp_helmet when Prizes is null || !isTaken && HelmetManager.Instance.isHelmetUnlocked(Prizes.board) =>
                    (RewardType.keys, KeysForBoard),
                RewardType.bp_role when Prizes is null || !isTaken && Player.IsCollectionComplete(Prizes.runner) =>
                    (RewardType.keys, KeysForRunner),
                var other => (BattlePassManager.Instance.Settled(other), reward.Amount),
            });
    }

    /// <summary>Hands a reached step out, once.</summary>
    public (RewardType, int)[] Claim(int step)
    {
        if (Ladder.IsClaimed(step) || Ladder.RewardsScore[step] > TotalScore)
            return [];
        var rewards = RewardsOf(step);
        Stats.marathonChallengeReward |= 1 << step;
        foreach (var (type, amount) in rewards)
            if (type == RewardType.bp_helmet)
                Player.Grant(Prizes!.board);
            else if (type == RewardType.bp_role)
                Player.Grant(Prizes!.runner, 0);
            else
                FreeRewardManager.PayReward(type, amount, "marathon");
        Player.SaveIfDirty();
        return rewards;
    }
}
