/*
 * Plays runs with pickups laid in the runner's way or power-ups attached directly, and checks what
 * they change, how long they last and what they leave behind. Lay and FromSlot bring a pickup onto
 * the track, while Game.Attachment.Add skips the pickup and starts the power-up itself. Powers
 * measures what the runner can do by letting him do it, so tests compare its result before, during
 * and after an effect. Asked sets missions and gives their progress in the order in which they
 * were named. Players, statistics and power-ups are reached through static Instance objects, so a
 * TestRun has to exist before they are used.
 */
namespace Tests;

/// <summary>Pickups that a runner takes on his way, and what he has of them.</summary>
public sealed class PowerupTests
{
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>Lays something so far ahead of the runner.</summary>
    static Node Lay(TestRun run, Node thing, float x = 0, float ahead = 40)
    {
        // Counts from where the runner is at this moment, so time that passes before the call does
        // not matter. The thing needs a TrackObject of its own, as Activate on it is what makes a
        // pickup ready to be taken.
        thing.LocalPosition = new(x, 0, run.Place.Z + ahead);
        run.World.Add(thing).Get<TrackObject>()!.Activate();
        return thing;
    }

    static Node FromSlot(string name) => PickupNodes.Slot(default).Find(name)!;

    /// <summary>
    /// Asks the game's list of attachments, which can differ from the power-up's own IsActive.
    /// </summary>
    static bool Runs(ICharacterAttachment powerup) => Game.Instance.Attachment.IsActive(powerup);

    /// <param name="mission">Counts things of this kind.</param>
    /// <param name="isPowerup">Who has to score without one begins anew.</param>
    [Theory]
    [InlineData("magnetBooster", TaskType.Magnets)]
    [InlineData("superShoes", TaskType.SuperSneakers)]
    [InlineData("doubleScoreMultiplier", TaskType.DoubleMultiplierSingleRun)]
    [InlineData("helmet", TaskType.Helmet, false)]
    [InlineData("flypackPickup", TaskType.Jetpack)]
    [InlineData("springJump", TaskType.PickUpPowerJumpers)]
    [InlineData("gem", TaskType.PickupKeys, false)]
    public void EachPickupDoesWhatItShows(string name, TaskType mission, bool isPowerup = true)
    {
        using var run = new TestRun();
        var asked = new Asked(mission, TaskType.NoPowerUpsWithoutScore, TaskType.ScoreSingleRun);
        var keys = Player.amountOfKeys;
        // A board found on the track must not use up one that he owns, so this number has to stay
        // the same.
        var boards = Player.GetUpgradeAmount(PropType.helmet);
        var pickup = Lay(run, name == "springJump" ? PickupNodes.SpringJump(default) : FromSlot(name)).Get<IPickup>()!;
        // A pickup that has been taken turns canPickup off, which tells the moment without any
        // guess at speed or distance.
        Assert.True(run.World.RunUntil(() => !pickup.canPickup, 1));
        run.World.Run(.1f);

        Assert.True(name switch
        {
            "magnetBooster" => CoinMagnet.Instance.IsActive,
            "superShoes" => SuperShoes.Instance.IsActive && run.Runner.IsJumpingHigher,
            "doubleScoreMultiplier" => Player.doubleScore,
            "helmet" => Helmet.Instance.IsActive && Player.GetUpgradeAmount(PropType.helmet) == boards,
            "flypackPickup" => run.Game.IsInFlypackMode,
            "springJump" => SpringJump.Instance.isActive,
            _ => Player.amountOfKeys == keys + 1,
        });
        Assert.False(pickup.meshRenderer!.Enabled);
        // The second and third missions both count score. A power-up sets the second back to
        // nothing, so it falls behind the third; after a gem or a board both stay equal.
        Assert.Equal((1, isPowerup), (asked.Progress[0], asked.Progress[1] < asked.Progress[2]));
        // the next time that its piece is laid it is there again
        pickup.Node.Get<TrackObject>()!.Activate();
        Assert.True(pickup.canPickup && pickup.meshRenderer.Enabled);
        Assert.Empty(run.World.Log.Errors);
    }

    /// <summary>The second shows the next letter as soon as the first is his.</summary>
    [Fact]
    public void LettersThatLieAheadAreFoundOneAfterTheOther()
    {
        using var run = new TestRun();
        Lay(run, FromSlot("dailyWord"));
        Lay(run, FromSlot("dailyWord"), ahead: 80);
        // The first letter is 0, so this asks for the second. It would not come if the pickup
        // further on still held the letter that he has just taken.
        Assert.True(run.World.RunUntil(static () => DailyWordsData.Instance.HasLetter(1), 2));
        Assert.True(UISliderInController.Instance.letterTaskHelper.Node.Active);
    }

    /// <summary>His shoes pull it in before he is there.</summary>
    [Theory]
    [InlineData(typeof(PickupSuperChest))]
    [InlineData(typeof(SuperChestPickup))]
    public void AChestInTheAirIsHisOnce(Type kind)
    {
        using var run = new TestRun();
        run.Game.Attachment.Add(SuperShoes.Instance);
        run.World.Run(.1f);
        Lay(run, PickupNodes.SuperChest(default, (IPickup)Activator.CreateInstance(kind)!).Find("superChest")!, ahead: 150);
        run.World.Run(2);
        Assert.Equal(1, GameStats.Instance.superChestPickups);
    }

    [Fact]
    public void OneOfEachKindIsCountedAnewInEveryRun()
    {
        using var run = new TestRun();
        var asked = new Asked(TaskType.OneOfEachPowerup, TaskType.ActivePowerups, TaskType.Powerups);
        var before = Powers(run);
        for (var runs = 1; runs <= 2; runs++)
        {
            foreach (var name in (string[])["magnetBooster", "magnetBooster", "doubleScoreMultiplier", "superShoes", "flypackPickup"])
            {
                Lay(run, FromSlot(name));
                run.World.Run(.5f);
            }
            // Five pickups of four kinds: the second magnet adds nothing to the first two
            // missions, which begin anew with the run and stand at 4 both times. The last counts
            // each pickup across runs, so it shows 5 and then 10.
            Assert.Equal([4, 4, 5 * runs], asked.Progress);
            run.Game.StartTopMenu();
            run.World.Run(1);
            run.Begin();
            Assert.Equal(before, Powers(run)); // and nothing works on
        }
    }

    /// <summary>What he has within a second that he jumps, with coins beside his way.</summary>
    static (bool Pulls, bool JumpsHigh, bool IsLow, bool IsFast, int Multiplier) Powers(TestRun run)
    {
        // Measuring takes a second of the run, in which he jumps and coins are laid, so callers
        // have to allow for that time. The coins lie at x 20, a lane away from the middle, and
        // reach him only if something pulls them. Height is read halfway through, while he is in
        // the air; the length of his way is taken over the full second.
        var coins = GameStats.Instance.coins;
        var from = run.Place.Z;
        run.LayCoins(20);
        run.Swipe(SwipeDir.Up);
        run.World.Run(.5f);
        var height = run.Place.Y;
        run.World.Run(.5f);
        return (
            GameStats.Instance.coins > coins, height > 30, run.Runner.characterCollider.Height < 10, run.Place.Z - from > 200,
            run.Multiplier);
    }

    [Theory]
    [InlineData("magnetBooster", PropType.coinmagnet, true, false, 1)]
    [InlineData("superShoes", PropType.supershoes, true, true, 1)]
    [InlineData("doubleScoreMultiplier", PropType.doubleMultiplier, false, false, 2)]
    public void APowerUpWorksAsLongAsItsStepPromises(string name, PropType type, bool pulls, bool jumpsHigh, int times)
    {
        using var run = new TestRun();
        _ = new Asked(); // no new level on his way
        var before = Powers(run);
        // One step up from the start, which is why the durations below are read at index 1.
        Player.IncreasePowerupTier(type);
        Lay(run, FromSlot(name), ahead: 11);
        run.World.Run(5);
        // with another one its time begins anew
        Lay(run, FromSlot(name), ahead: 11);
        // Powers needs a second itself, so with a duration d it measures from about d - 1.5 to d -
        // 0.5 after the second pickup. The second that follows ends about 0.5 past d, when all
        // must be gone. Had the time not begun anew, the effect would have ended before the first
        // measurement, as the earlier pickup is five seconds older.
        run.World.Run(Upgrades.upgrades[type].durations![1] - 1.5f);
        Assert.Equal((pulls, jumpsHigh, false, false, times * before.Multiplier), Powers(run));
        run.World.Run(1);
        Assert.Equal(before, Powers(run));
        Assert.Single(run.Loops); // nothing hums on
    }

    [Theory]
    [InlineData(true, false, false, false)]
    [InlineData(false, true, false, false)]
    [InlineData(false, false, true, false)]
    [InlineData(false, false, false, true)]
    public void WhatABoardCanDoEndsWithIt(bool pulls, bool jumpsHigh, bool isLow, bool isFast)
    {
        using var run = new TestRun();
        var before = Powers(run);
        const Helmets.HelmType board = Helmets.HelmType.normal;
        // A changed copy of the board's data in which the row turns on one ability and the others
        // are off.
        var can = Helmets.helmData[board] with
        {
            useMutiplier = 2, useMagent = pulls, useSuperShoes = jumpsHigh, sleep = isLow, speed = isFast,
        };
        Helmets.helmData[board] = can;
        Player.currentHelmet = board;
        run.Game.Attachment.Add(Helmet.Instance);
        run.World.Run(1);
        // Shoes pull coins too, so a board that jumps high is expected to do both. Its multiplier
        // is added to the one he has, while that of the power-up doubles it.
        Assert.Equal((pulls || jumpsHigh, jumpsHigh, isLow, isFast, before.Multiplier + can.useMutiplier), Powers(run));
        // Single also proves that the board's abilities run on the board's own timer and bring
        // none of their own.
        GameStats.Instance.GetActivePowerups().Single().timeLeft = 0;
        run.World.Run(1.5f);
        Assert.Equal(before, Powers(run));
    }

    [Fact]
    public void ABoardTakesOneCrashClearsTheWayAndRests()
    {
        using var run = new TestRun();
        var asked = new Asked(TaskType.Helmet, TaskType.HelmetExpire);
        var boards = Player.GetUpgradeAmount(PropType.helmet);
        // The box is 140 long around a centre 170 ahead, so its front is 100 ahead of him and its
        // end 240.
        var train = TestRun.Box("train", "HitTrain", new(0, 13, run.Place.Z + 170), new(17, 26, 140));
        train.Add(new FlagObject());
        // Hangs the train on the piece of track in play, from where the crash has to clear it.
        TrackController.Instance.activeTrackPieces[0].Node.Add(train);
        var button = IngameScreen.Instance.helmetBtnHelp;
        Assert.True(button.IsActive && button.key.Active);
        Lay(run, FromSlot("helmet"), ahead: 11);
        run.World.Run(.1f);
        Assert.True(Helmet.Instance.IsActive);
        Assert.Equal(Helmets.helmData[Player.currentHelmet].effect, run.Runner.characterModel.currentHelmet!.AllBelow<Trail>().Count > 0);
        // He goes into the crash stumbling, and losing the board has to end the stumble as well.
        run.Runner.StartStumble();
        Assert.True(run.World.RunUntil(() => !Helmet.Instance.IsActive, 2));
        Assert.False(run.Runner.IsStumbling);
        Assert.Empty(run.Runner.characterModel.helmetRoot.Children);

        run.World.Run(2);
        Assert.False(run.Game.isDead);
        // The train's end is 70 behind its centre, so he is well past it. The train itself has
        // been put far below the ground.
        Assert.True(run.Place.Z > train.Position.Z + 100 && train.Position.Y < -900);
        // not even for the moment in which he may crash again
        Running.Instance.HandleDoubleTap();
        Assert.False(Runs(Helmet.Instance));
        // Neither the board from the track nor the refused double tap has cost him one of his own.
        Assert.Equal(boards, Player.GetUpgradeAmount(PropType.helmet));

        run.World.Run(4);
        Tap(run);
        Assert.True(Helmet.Instance.IsActive);
        Assert.Equal(boards - 1, Player.GetUpgradeAmount(PropType.helmet));
        // Both boards count as used, but the one lost in the crash does not count as one that ran
        // out.
        Assert.Equal([2, 0], asked.Progress);
        train.Destroy();
        // Brackets the end: with the 0.05 seconds of Tap the board is about 0.15 short of its
        // duration here, and about 0.25 past it after the next wait.
        run.World.Run(Upgrades.upgrades[PropType.helmet].durations![0] - .2f);
        Assert.True(Helmet.Instance.IsActive);
        run.World.Run(.4f);
        Assert.Equal((false, 1), (Helmet.Instance.IsActive, asked.Progress[1]));

        // after the second time he knows the key
        Assert.True(run.World.RunUntil(() => button.IsActive, 6));
        Tap(run);
        Helmet.Instance.Stop = StopFlag.STOP;
        Assert.True(run.World.RunUntil(() => button.IsActive, 6));
        Assert.False(button.key.Active);
        Assert.Empty(run.World.Log.Errors);

        static void Tap(TestRun run)
        {
            // The short run afterwards gives the board time to come on before anyone asks for it.
            Running.Instance.HandleDoubleTap();
            run.World.Run(.05f);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatABoardCanDoOutlastsItWhenAPowerUpDoesTheSame(bool pickedUp)
    {
        using var run = new TestRun();
        // Takes whichever board has the magnet, so the test does not depend on one name in the
        // table.
        Player.currentHelmet = Helmets.helmData.First(static board => board.Value.useMagent).Key;
        run.Game.Attachment.Add(Helmet.Instance);
        run.Game.Attachment.Add(CoinMagnet.Instance);
        run.World.Run(.1f);
        Assert.True(Helmet.Instance.UseMagent);

        if (pickedUp)
        {
            // its fresh ability takes over in the same frame
            Player.currentHelmet = Helmets.HelmType.normal;
            Lay(run, FromSlot("helmet"));
            run.World.Run(1);
        }
        else
        {
            // The other way to lose the board: it takes the crash in place of the runner, and six
            // seconds let all of that pass.
            run.Game.WillDie();
            run.World.Run(6);
        }
        Assert.False(Helmet.Instance.UseMagent);
        // Asked for only now, so that it counts from zero. The five coins lie in the next lane,
        // and all of them count only if the magnet that he picked up still works without the
        // board's.
        var asked = new Asked(TaskType.CoinsWithMagnet);
        run.LayCoins(20);
        run.World.Run(1.5f);
        Assert.Equal([5], asked.Progress);
    }

    [Fact]
    public void ABoardFromTheTrackNeverShortensTheOneThatIsUp()
    {
        using var run = new TestRun();
        run.Game.Attachment.Add(Helmet.Instance);
        run.World.Run(.1f);
        var timer = GameStats.Instance.GetActivePowerups()[0];
        // Far from a usual duration, so a timer set anew by the pickup could not be mistaken for
        // one that ran on: 50 less the second that passes is 49.
        timer.timeLeft = 50;
        Lay(run, FromSlot("helmet"));
        run.World.Run(1);
        Assert.Equal(49, GameStats.Instance.GetActivePowerups().Single().timeLeft, .2f);
        Assert.Single(run.Runner.characterModel.helmetRoot.Children);
    }

    /// <summary>Shoes warn of their end by flickering, also when a board comes or goes meanwhile.</summary>
    [Fact]
    public void ShoesFlickerToTheirEnd()
    {
        using var run = new TestRun();
        run.Game.Attachment.Add(SuperShoes.Instance);
        run.World.Run(.1f);
        var warning = run.Runner.characterModel.meshSuperShoes[0].Get<ClipPlayer>()!;
        Assert.False(warning.IsPlaying());
        // Three seconds are within the time of warning. The steps that follow use 0.1, 0.5 and 0.5
        // of them, which leaves 1.9, so the last two seconds take the shoes past their end.
        GameStats.Instance.GetActivePowerups().Single().timeLeft = 3;
        run.World.Run(.1f);
        Assert.True(warning.IsPlaying());
        run.Game.Attachment.Add(Helmet.Instance);
        run.World.Run(.5f);
        Assert.True(warning.IsPlaying());
        Helmet.Instance.Stop = StopFlag.STOP;
        run.World.Run(.5f);
        Assert.True(warning.IsPlaying());
        run.World.Run(2);
        Assert.False(warning.Node.ActiveInTree || SuperShoes.Instance.IsActive);
    }

    [Fact]
    public void NewShoesOnTopOfOldOnesLoseNoTimeForMissions()
    {
        using var run = new TestRun();
        // Only the first mission can be fulfilled here; the other two ask for 99 rolls, and he
        // makes none, so the set stays as it is.
        TasksData.singleuseTasks = [[], [new(TaskType.RunWithSuperSneakersSingleRun, 1), new(TaskType.Roll, 99), new(TaskType.Roll, 99)]];
        Player.InitCurrentTaskSet(1, 3, resetProgress: true);
        for (var i = 0; i < 12; i++)
        {
            // Even rounds wear shoes for all of their 5.2 seconds, odd ones for about 5.05. That
            // makes some 56.5 seconds before the last round and 61.5 after it, so the mission has
            // to be open at the first and done at the second. Time lost with each new pair would
            // leave it open at the end.
            Assert.False(TasksManager.Instance.GetTaskInfo(0).complete);
            run.Game.Attachment.Add(SuperShoes.Instance);
            run.World.Run(.1f);
            if (i % 2 == 1) // every other pair is worn to its end
                GameStats.Instance.GetActivePowerups().Single().timeLeft = 4.95f;
            run.World.Run(5.1f);
        }
        Assert.True(TasksManager.Instance.GetTaskInfo(0).complete);
    }

    [Fact]
    public void ABagPaysOnceAndGivesItsCoinsBack()
    {
        using var run = new TestRun();
        // Compared twice below: ten fewer while the bag pays out, and the same number once the
        // coins are back.
        var free = CoinPool.Instance.NumberOfFreeCoins;
        run.Game.Attachment.Add(SuperShoes.Instance);
        run.World.Run(.1f);
        Lay(run, PickupNodes.CoinBag(default), 20, 150);
        run.World.Run(.5f);
        Assert.Equal(free - 10, CoinPool.Instance.NumberOfFreeCoins);
        // The coins must be seen as well as counted: ten of them shown above the ground.
        Assert.Equal(
            10,
            run.World.Root.AllBelow<Coin>().Count(coin => coin.PivotTransform.ActiveInTree && coin.PivotTransform.Position.Y > 0));
        run.World.Run(2);
        Assert.Equal((10, free), (GameStats.Instance.coins, CoinPool.Instance.NumberOfFreeCoins));
        Assert.Empty(run.World.Log.Errors);
    }

    [Theory]
    [InlineData(false, 5)]
    [InlineData(true, 10)]
    public void EachCoinCountsTwiceForWhoHasBoughtThat(bool isDouble, int coins)
    {
        using var run = new TestRun();
        Player.hasDoubleCoins = isDouble;
        // Lays the coins in his own lane, where he takes them without a magnet. There are five,
        // worth one each or two.
        run.LayCoins(0);
        run.World.Run(2);
        Assert.Equal(coins, GameStats.Instance.coins);
    }

    [Fact]
    public void CoinsOfAnotherStoreyStayWhereTheyAre()
    {
        using var run = new TestRun();
        run.Game.Attachment.Add(CoinMagnet.Instance);
        run.World.Run(.1f);
        Lay(run, new("Coins") { new TrackObject(), new CoinPlaceholder() }, 20, 60);
        var high = Lay(run, new("Coins") { new TrackObject(), new CoinPlaceholder() }, 20, 60);
        // Both coins start from the same spot, and one is lifted only after Lay, since it is
        // Activate that puts the coin there.
        high.Children[0].Position += new Vector3(0, 80, 0);
        run.World.Run(1.5f);
        Assert.Equal(1, GameStats.Instance.coins);
    }

    /// <summary>With a nearly empty pool the next street gets the very coins that were still flying.</summary>
    [Fact]
    public void CoinsOfAStreetThatGoesDoNotFlyOnFromTheNextOne()
    {
        using var run = new TestRun();
        while (CoinPool.Instance.NumberOfFreeCoins > 0)
            CoinPool.Instance.GetCoin();
        run.Game.Attachment.Add(CoinMagnet.Instance);
        run.World.Run(.1f);
        var coins = Lay(run, new("Coins") { new TrackObject(), new CoinLine { length = 75 } }, 20, 30);
        run.World.Run(.05f);
        // A coin that the magnet has caught has its collider turned off, which tells it from one
        // still lying there.
        var flying = coins.Children.Count(static coin => !coin.Get<Coin>()!.pickupCollider!.Enabled);
        var before = GameStats.Instance.coins;
        coins.Get<TrackObject>()!.Deactivate();
        // Laid 2000 ahead, out of his reach within the second, so a higher count could come only
        // from a coin that went on flying.
        run.LayCoins(20, 2000);
        run.World.Run(1);
        // Makes sure that some coins were in flight when the street went; without them the next
        // check would prove nothing.
        Assert.NotEqual(0, flying);
        Assert.Equal(before, GameStats.Instance.coins);
    }

    /// <summary>On slopes by semitones, in flight after six coins to a note of all songs; ground and roofs are the lowest step.</summary>
    [Fact]
    public void CoinsRingHigherOnTheWayUp()
    {
        using var run = new TestRun();
        float[] heights = [0, 12, 14, 16, 29, 31, 90, 90, 90, 90, 90, 90, 90, 0, 3];
        // Rises one step with each higher coin: 12, 14 and 16 give 1, 2 and 3. At 29, a roof, it
        // is back to 0. Of the seven coins at 90 the first six ring at 0 and the seventh at 5, and
        // the ground starts from 0 again.
        float[] semitones = [0, 1, 2, 3, 0, 1, 0, 0, 0, 0, 0, 0, 5, 0, 1];
        foreach (var (i, height) in heights.Index())
        {
            // A place of its own for each coin lets the speaker that rings for it be found among
            // those still playing.
            var place = new Vector3(500 + i, height, 0);
            run.Runner.CharacterPickupParticleSystem.PickedupCoin(new("Coin", place));
            var ring = AudioPlayer.Instance.Node.AllBelow<Speaker>().Single(speaker => speaker.IsPlaying && speaker.Node.Position == place);
            // Turns pitch into semitones: a doubled pitch is an octave, which is 12 of them.
            Assert.Equal(semitones[i], 12 * MathF.Log2(ring.Pitch), .001f);
        }
    }

    [Fact]
    public void OnlyMagnetAndMultiplierGoOnInTheCart()
    {
        using var run = new TestRun();
        ICharacterAttachment[] all =
            [Helmet.Instance, CoinMagnet.Instance, SuperShoes.Instance, DoubleScoreMultiplier.Instance, Raft.Instance];
        var attachment = run.Game.Attachment;
        foreach (var powerup in all)
            attachment.Add(powerup);
        run.World.Run(.1f);
        attachment.PauseInFlypackMode();
        attachment.StopWithNoEndinginMineCar();
        // While paused, an update must not drop anything, although the stop has already been asked
        // for. It takes effect with the first update after Resume.
        attachment.Update();
        Assert.All(all, powerup => Assert.True(Runs(powerup)));

        attachment.Resume();
        attachment.Update();
        // Where keeps the order of the list above, so the magnet comes before the multiplier.
        Assert.Equal([CoinMagnet.Instance, DoubleScoreMultiplier.Instance], all.Where(Runs));
    }
}
