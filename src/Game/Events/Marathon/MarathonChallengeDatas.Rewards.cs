namespace Laneway;

public sealed partial class MarathonChallengeDatas
{
    const int KeysForBoard = 20;
    const int KeysForRunner = 50;

    /// <summary>What a step pays. Of its prizes there is only one each: who had them before the marathon gets keys.</summary>
    public (RewardType Type, int Amount)[] RewardsOf(int step) =>
        Array.ConvertAll(
            OneDailyChallengeReward.Of(StepWay.marathon)[step].Rewards,
            reward => reward.Type switch
            {
                RewardType.bp_helmet when Prizes is null || Prefs.Get(HadBoard, 0) == 1 => (RewardType.keys, KeysForBoard),
                RewardType.bp_role when Prizes is null || Prefs.Get(HadRunner, 0) == 1 => (RewardType.keys, KeysForRunner),
                var other => (BattlePassManager.Instance.Settled(other), reward.Amount),
            });

    /// <summary>Hands a reached step out, once.</summary>
    public (RewardType, int)[] Claim(int step)
    {
        var rewards = Take(step);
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

    /// <summary>Nobody claims after the end. What is told of a marathon only later waits until its prizes are known.</summary>
    void PayIfOver()
    {
        if (Prefs.Has(LastKey) && string.CompareOrdinal(Prefs.Get(LastEnd, ""), Text(World.Current.Clock.UtcNow)) < 0)
            PayReached();
    }

    void PayReached() =>
        Unclaimed.Pay(
            LanguageKey.EVENT_MARATHON_TITLE, Enumerable.Range(0, Steps).SelectMany(Take), Prizes?.runner ?? Characters.CharacterType.none,
            Prizes?.board ?? Helmets.HelmType.none);

    /// <summary>Marks a reached step as taken; gives what it pays.</summary>
    (RewardType Type, int Amount)[] Take(int step)
    {
        if (!Ladder.IsWaiting(step))
            return [];
        Stats.marathonChallengeReward |= 1 << step;
        return RewardsOf(step);
    }
}
