namespace Laneway;

/// <summary>A tap on a reward takes it, or says what it needs.</summary>
public sealed partial class DailyTaskPopup
{
    void TapScore(int step)
    {
        if (StateOfScore(step) != RewardState.Ready)
            Explain(score, step, StateOfScore(step), LanguageKey.DAILY_TASK_SCORE_TIP_DES01, (int)Ladder.RewardsScore[step]);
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
        if (running.Active && StateOfScore(step) == RewardState.Ready)
            Celebrate(score, step, Day.ClaimScore(step));
        chan_Refresh();
    }

    void ClaimCoins(int step)
    {
        if (running.Active)
            Celebrate(coins, step, Day.ClaimCoins(step));
        ShowCoins(step);
    }

    void Celebrate(DayWay way, int step, (RewardType, int)[] paid)
    {
        tip.Close();
        if (paid is [])
            return;
        AudioPlayer.Found?.PlaySound("Get_reward_sfx");
        purse.Collect(way[step].Node.Position, paid);
    }

    void Explain(DayWay way, int step, RewardState state, LanguageKey need, int number) =>
        tip.Tap(way[step].Node, state == RewardState.Taken ? Strings.Get(LanguageKey.COIN_TASK_GET) : Strings.Fill(need, number.Grouped()));
}
