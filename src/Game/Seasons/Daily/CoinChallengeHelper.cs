namespace Laneway;

/// <summary>Tells in a run of each step of coins that the day has reached with it.</summary>
public sealed class CoinChallengeHelper : Component
{
    /// <summary>Coins of this run that are needed for the steps ahead, the nearest first.</summary>
    readonly Queue<int> coinreward = [];

    static GameStats Run => GameStats.Instance;

    protected override void TurnedOn() => Game.Instance.OnGameStarted += NewGame;

    protected override void TurnedOff() => Game.Found?.OnGameStarted -= NewGame;

    void NewGame()
    {
        coinreward.Clear();
        var day = DailyChallengeDatas.Instance;
        if (CrazyRunner.Instance.InCrazyRunnerGame || PlayerInfo.Instance.amountOfLevel < DailyChallengeDatas.LeastLevel)
            return;
        // while yesterday's gifts wait, the coins of a run still count for yesterday
        day.Renew();
        foreach (var step in OneCoinChallengeReward.All)
            if (step.NeedCoin > day.ChallengeCoinNum)
                coinreward.Enqueue(step.NeedCoin - day.ChallengeCoinNum);
    }

    protected override void Step()
    {
        if (!coinreward.TryPeek(out var next) || Run.coins < next)
            return;
        coinreward.Dequeue();
        UISliderInController.Instance.OnDailyChallengeCompleted(Strings.Get(LanguageKey.COINS_TASK_TITLE));
        AudioPlayer.Found?.PlaySound("UI_misson_top_complete", restart: true);
    }
}
