namespace Tests;

/// <summary>What the runner does on his way reaches the missions that ask for it.</summary>
public sealed class DeedTests : IDisposable
{
    readonly TestRun run = new();

    /// <param name="deeds">Swipes, o for five coins, b for a bag of ten.</param>
    /// <param name="progress">How far the missions come.</param>
    [Theory]
    [InlineData("UDUDD", "Jump 2, Roll 3")]
    [InlineData("LDRDDRDDD", "RollLeft 1, RollCenter 2, RollRight 3")]
    [InlineData("LoRooRooo", "CollectCoinsLeftLane 5, CollectCoinsCenterLane 10, CollectCoinsRightLane 15")]
    [InlineData("ob", "EarnCoin 30, EarnCoinWithoutTouchingGround 0")] // coins of a run count twice
    public void EachDeedCounts(string deeds, string progress)
    {
        var asked = Asked.For(progress);
        foreach (var deed in deeds)
            Do(deed);
        Assert.Equal(progress, $"{asked}");
    }

    [Theory]
    [InlineData(nameof(Flypack), TaskType.CoinsWithJetpack)]
    [InlineData(nameof(SpringJump), TaskType.CollectCoinsWithPowerJumper)]
    public void CoinsHighUpCountUntilHeIsBackOnTheGround(string way, TaskType mission)
    {
        var asked = new Asked(mission, TaskType.EarnCoinWithoutTouchingGround);
        if (way == nameof(Flypack))
            run.Game.PickupFlypack();
        else
            run.Game.PickupPogostick(willShowPickup: false);
        run.World.Run(2.5f);
        Do('o');
        var coins = int.Parse(IngameScreen.Instance.coinLabel.Text);
        Assert.NotEqual(0, coins);
        Assert.Equal([coins, coins], asked.Progress);
        run.Game.ChangeState(run.Game.Running);
        run.World.Run(2);
        Assert.Equal([coins, 0], asked.Progress);
    }

    /// <summary>Points that are asked for without something begin anew with the first.</summary>
    [Theory]
    [InlineData('U', TaskType.NoRollsWithoutScore, TaskType.NoJumpsWithoutScore, TaskType.NoJumpAndRollWithoutScore)]
    [InlineData('D', TaskType.NoJumpsWithoutScore, TaskType.NoRollsWithoutScore, TaskType.NoJumpAndRollWithoutScore)]
    [InlineData('o', TaskType.ScoreSingleRun, TaskType.NoCoinsWithoutScore)]
    public void PointsWithoutADeedBeginAnew(char deed, TaskType goesOn, params TaskType[] anew)
    {
        var asked = new Asked([goesOn, .. anew]);
        var start = run.Score;
        run.World.Run(1);
        var before = run.Score - start;
        Assert.All(asked.Progress, points => Assert.Equal(before, points));
        Do(deed);
        var all = run.Score - start;
        Assert.Equal(all, asked.Progress[0]);
        Assert.All(asked.Progress[1..], points => Assert.InRange(points, 1, all - before));
    }

    /// <summary>Coins bring more with each set of missions that is done.</summary>
    [Fact]
    public void MetresAndPowerUpsBringWhatTheMultiplierShows()
    {
        PlayerInfo.Instance.InitCurrentTaskSet(6, TasksManager.Missions, resetProgress: true);
        Do('o');
        Do('b');
        Do('c');
        Assert.Equal((5 + 10) * 2 * 7 + 30, BesideTheWay());
        var asked = new Asked(TaskType.NoPowerUpsWithoutScore);
        run.Game.Attachment.Add(Helmet.Instance); // a board is none
        run.World.Run(.5f);
        Assert.NotEqual([0], asked.Progress);

        run.Game.Attachment.Add(DoubleScoreMultiplier.Instance);
        run.World.Run(.1f);
        var before = BesideTheWay();
        foreach (var powerup in (ICharacterAttachment[])[DoubleScoreMultiplier.Instance, SuperShoes.Instance, CoinMagnet.Instance])
            run.Game.Attachment.Add(powerup);
        run.World.Run(.1f);
        run.Game.PickupFlypack();
        run.World.Run(.5f);
        Assert.Equal(2 * 4 * 30, BesideTheWay() - before);
        Assert.Equal([0], asked.Progress);

        int BesideTheWay() => run.Score - run.Multiplier * (int)MathF.Round(run.Place.Z / run.Game.distancePerMeter);
    }

    /// <summary>A pause ends neither, a change of lanes the time in the lane.</summary>
    [Fact]
    public void TimeInTheRunAndInALaneCountsInEachRunAnew()
    {
        for (var i = 0; i < 2; i++)
        {
            if (i > 0)
            {
                run.Tap("PauseUI", "Leave");
                run.Tap("PauseUI", "Ok");
                run.World.Run(2);
                run.Begin();
            }
            var asked = new Asked(TaskType.TimeDeath, TaskType.StayInOneLane, TaskType.StayInOneLaneWithScore);
            var before = 0;
            // in his lane he has been since he set out
            foreach (var (seconds, inLane) in ((int, int)[])[(2, 4), (5, 7), (9, 2)])
            {
                if (seconds > 2)
                {
                    Assert.True(run.Tap("PauseUI", "Resume"));
                    run.World.Run(3);
                }
                if (inLane == 2)
                {
                    before = run.Score;
                    run.Swipe(SwipeDir.Left);
                }
                run.World.Run(2.2f);
                Assert.True(run.Tap("IngameUI", "Pause"));
                run.World.Run(1);
                Assert.Equal([seconds, inLane, run.Score - before], asked.Progress);
            }
        }
    }

    /// <summary>Whoever changes no more lanes until he crashes has stayed in the last one.</summary>
    [Fact]
    public void TheLastSecondsInALaneCountWhenTheRunEnds()
    {
        var asked = new Asked(5, TaskType.StayInOneLane);
        run.World.Run(5);
        run.World.Add(TestRun.Box("train", "HitTrain", run.Place + new Vector3(0, 13, 100), new(17, 26, 40)));
        run.Crash();
        Assert.Equal([0], asked.Progress);
        Assert.True(run.Tap("SaveMePopup", "End"));
        run.World.Run(1);
        Assert.Equal([5], asked.Progress);
    }

    /// <summary>Swipes, or takes what is laid in his way: coins, a bag of them or a chest. It is over when this returns.</summary>
    void Do(char deed)
    {
        if (char.IsUpper(deed))
            run.Swipe(deed switch { 'L' => SwipeDir.Left, 'R' => SwipeDir.Right, 'U' => SwipeDir.Up, _ => SwipeDir.Down });
        else if (deed == 'o')
            run.LayCoins(run.Place.X, ahead: 20);
        else
        {
            var at = run.Place + new Vector3(0, 0, 20);
            run.World.Add(deed == 'b' ? PickupNodes.CoinBag(at) : ChestNodes.Build(at)).Get<TrackObject>()!.Activate();
        }
        run.World.Run(1);
    }

    public void Dispose()
    {
        Assert.Empty(run.World.Log.Errors);
        run.Dispose();
    }
}
