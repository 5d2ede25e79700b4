namespace Laneway;

/// <summary>Pays the coins of the run, once, whatever the player does; they are counted up before his eyes.</summary>
public sealed partial class GameOverScreen
{
    const int MostIcons = 8;
    static readonly Vector4 gold = Tint.Of(0xFFD700);

    /// <summary>What the run is worth, with what friends add.</summary>
    int coins;

    /// <summary>With what a video has added.</summary>
    int total;
    bool isCounting;

    /// <summary>They are on their way to the purse.</summary>
    bool isPaying;

    /// <summary>Friends who are complete add to score and coins.</summary>
    static int WithBond(EntanglementAbility boost, int amount) =>
        CharactersEntanglementController.BonusOf(boost) is > 0 and var percent ? (int)((percent + 100) * amount * .01f) : amount;

    /// <summary>The game was closed or killed: what the player has not been shown yet is his all the same.</summary>
    public static void Settle(OpenRun run)
    {
        var score = WithBond(EntanglementAbility.ScoreBoost, run.Score);
        Run.score = JudgeCheating(score, run.Seconds) ? 0 : score;
        score = Run.score;
        Player.highestScore = Math.Max(Player.highestScore, score);
        Player.CurHornorScore = Math.Max(Player.CurHornorScore, score);
        if (run.Week == Network.Score.Week)
        {
            ServerManager.Instance.SynchroniseScore(score);
            ServerManager.Instance.SynchroniseScoreVIP(score);
        }
        if (run.IsInChallenge)
            ScoringChallengeData.Keep(score);
        if (run.IsOfDay)
            DailyChallengeDatas.Instance.Ran(score, run.Coins);
        run.Event?.Add(run.End);
        Owed.Instance.coins += WithBond(EntanglementAbility.CoinBoost, run.Coins);
        Owed.Instance.PayCoins();
        Run.isShown = true;
    }

    Steps CountUpCoins()
    {
        isCounting = true;
        battlePassbtn.FreshGameoverUIBefore();
        if (Run.coins > 0)
        {
            yield return Wait.RealSeconds(.2f);
            yield return Wait.For(Count(1, share => Show(Run.score * share, Run.coins * share)));
            if (coins != Run.coins)
                yield return Wait.For(Count(.3f + 2.7f * Length(coins), share => Show(Run.score, float.Lerp(Run.coins, coins, share))));
        }
        OfferCoins();
    }

    /// <summary>From now on the player can take them and go on.</summary>
    void OfferCoins()
    {
        isCounting = false;
        if (coins > 0)
            selectUI.ShowDownGo(coins);
        else
            selectUI.showFoot();
    }

    Steps WatchAdToCountUpMoreCoins(int from, int to)
    {
        collectedCoinLabel.Color = gold;
        return Count(.3f + 1.2f * Length(to), share => Show(Run.score, float.Lerp(from, to, share)));
    }

    void Show(float score, float coins)
    {
        scoreLabel.Text = ((int)MathF.Round(score)).Grouped();
        collectedCoinLabel.Text = ((int)MathF.Round(coins)).Grouped();
    }

    static float Length(int coins) => Math.Clamp(coins / 200f, 0, 1);

    /// <summary>With a tick that rises.</summary>
    Steps Count(float seconds, Action<float> show)
    {
        for (var share = 0f; share < 1; share += Clock.RealDelta / seconds)
        {
            scoreCounterSoundPlayer.PlayCoinSound(share);
            show(Ease.InOut(share));
            yield return Wait.Frame;
        }
        scoreCounterSoundPlayer.StopScoreSound();
        show(1);
    }

    /// <summary>The player takes the coins as they are.</summary>
    public void OnClaimClick()
    {
        TutorialController.Report(TutorialStep.EndTutorial, "nothanks", run: 2);
        TakeCoins();
        selectUI.showFoot();
    }

    /// <summary>The video was seen: a bonus comes on top, also when the coins were taken before.</summary>
    public void DoubleCoins()
    {
        var bonus = Player.GetGameoverDoubleCoin(coins);
        Owed.Instance.coins += bonus;
        total = coins + bonus;
        TakeCoins();
        Player.gameOverDoubleCoinsShowCountLastDay++;
        Screens.SpawnCollectText(collectedCoinLabel.Node.Position + new Vector3(.2f, 0, 0), "+" + bonus.Grouped());
        StartRoutine(WatchAdToCountUpMoreCoins(coins, total));
        selectUI.showFoot(doubled: true);
    }

    /// <summary>They are his at once; he sees them land.</summary>
    void TakeCoins()
    {
        var unpaid = Owed.Instance.coins;
        VantuApp.Instance.Statistics3(StatisticsEventOne.coins_get, "pickup", unpaid);
        VantuApp.Instance.Statistics2(unpaid == total ? "get_coins_in_game_run" : "get_coins_in_game_run_2", unpaid, null);
        purse.Show(unpaid, 0);
        var from = selectUI.coinRow.Node.Position;
        isPaying = true;
        FlyUIControl.Instance.FlyIconNew(RewardType.coins, from, purse.CoinPlace, Math.Min(unpaid, MostIcons), () =>
        {
            isPaying = false;
            purse.CountTo();
        });
        Owed.Instance.PayCoins();
        CheckUpgraderRedPointTip();
    }
}
