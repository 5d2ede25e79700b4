namespace Laneway;

/// <summary>A tap on a reward takes it, or says what it needs.</summary>
public sealed partial class DailyTaskPopup
{
    void TapScore(int step)
    {
        if (track.StateOf(step) is not RewardState.Ready and var state)
            Explain(score, step, state, LanguageKey.DAILY_TASK_SCORE_TIP_DES01, (int)Ladder.RewardsScore[step]);
        else if (step == ScoreLadder.ForVideo)
            scoreVideo.ShowVideo();
        else
            ClaimScore(step);
    }

    void TapCoins(int step)
    {
        if (StateOfCoins(step) != RewardState.Ready)
            Explain(coins, step, StateOfCoins(step), LanguageKey.DAILY_TASK_COIN_TIP_DES, OneCoinChallengeReward.All[step].NeedCoin);
        else if (step == ScoreLadder.ForVideo)
            coinVideo.ShowVideo();
        else
            ClaimCoins(step);
    }

    /// <summary>Also when a cheer is over: meanwhile it may have become midnight.</summary>
    void ClaimScore(int step)
    {
        if (running.Active)
            track.Claim(step);
        ShowButtons();
    }

    void ClaimCoins(int step)
    {
        if (running.Active && Day.ClaimCoins(step) is not [] and var paid)
        {
            AudioPlayer.Found?.PlaySound("Get_reward_sfx");
            purse.Collect(coins[step].Node.Position, paid);
        }
        ShowCoins(step);
        ShowButtons();
    }

    /// <summary>What takes a cheer stays.</summary>
    void ClaimAll()
    {
        StopRoutines(nameof(LeadOn));
        StartRoutine(LeadOn());
        if (FreeRewardManager.Sum([.. Day.ClaimAllScore(), .. Day.ClaimAllCoins()]) is not [_, ..] paid)
            return;
        AudioPlayer.Found?.PlaySound("Get_reward_sfx");
        purse.Collect(take.Position, paid);
        for (var step = 0; step < Ladder.RewardsScore.Count; step++)
            ShowScore(step, track.StateOf(step));
        for (var step = 0; step < DailyChallengeDatas.CoinSteps; step++)
            ShowCoins(step);
    }

    /// <summary>To the next run. Its button comes in the same place, and who still taps there does not mean it.</summary>
    Steps LeadOn()
    {
        yield return Wait.RealSeconds(.5f);
        ShowButtons();
    }

    void Explain(DayWay way, int step, RewardState state, LanguageKey need, int number) =>
        info.Show(
            way[step].Node, state == RewardState.Taken ? Strings.Get(LanguageKey.COIN_TASK_GET) : Strings.Fill(need, number.Grouped()));
}
