namespace Gallery;

/// <summary>Moments of a real run.</summary>
static class RunExhibits
{
    static readonly Exhibit[] all =
    [
        new("run-guard-near", world => Run(world).StartStumble(), Seconds: 1.2f),
        new("run-arrow", Arrow, Seconds: .5f),
        new("run-guard-catch", static world => Catch(world, "death_bounce"), Seconds: .9f),
        new("run-guard-lift", static world => Catch(world, "death_mid"), Seconds: .9f),
        new("run-record", world => End(world, "CelebrationPopup")),
        new("run-level-up", world => End(world, "LevelUp_TaskPopup")),
        .. new[] { 6, 14 }.Select((time, i) => new Exhibit($"menu-live-{i}", Menu, Seconds: time)),
        .. new[] { .3f, 1.5f }.Select((time, i) => new Exhibit($"crash-train-{i}", world => Go(world, static runner =>
        {
            runner.NotifyOnHitByTrain();
            Game.Instance.WillDie();
        }), Seconds: time)),
        new("run-plain", world => Go(world, static _ => { })),
        new("run-jump", world => Go(world, static runner => runner.Jump()), Seconds: .35f),
        new("run-roll", world => Go(world, static runner => runner.Roll()), Seconds: .2f),
        new("run-down", world => Go(world, runner =>
        {
            runner.Jump();
            world.Run(.5f);
            runner.Roll();
            world.RunUntil(() => runner.characterController.Grounded);
        }), Seconds: .12f),
        new("run-kick", Kick),
        new("run-finds", Finds, Seconds: 1.1f),
        new("run-collection", Collect, Seconds: 1.1f),
        .. new[] { (3, 1.1f), (7, 4.2f) }
            .Select(static word => new Exhibit($"run-letters-{word.Item1}", world => Letters(world, word.Item1), Seconds: word.Item2)),
        new("run-edge", world => Go(world, static runner =>
        {
            runner.ChangeTrack(-1, .1f);
            runner.World.Run(.6f);
            runner.ChangeTrack(-1, .1f);
        }), Seconds: .15f),
        new("run-side", world => Go(world, static runner => runner.NotifyOnStumble(
            Character.StumbleType.Normal, Character.StumbleHorizontalHit.Left, Character.StumbleVerticalHit.Middle, "")), Seconds: .1f),
        new("run-drown", world => Go(world, static runner =>
        {
            CharacterRendering.Instance.SetPYFallIntoWaterPs(0);
            runner.NotifyOnFallIntoWater();
            Game.Instance.WillDie();
        }), Seconds: .4f),
        new("run-dodge", world => Go(world, static runner => runner.ChangeTrack(-1, .27f)), Seconds: .1f),
    ];

    internal static Character Run(World world, bool first = false)
    {
        Rehearsal.Open(world, "Paris");
        PlayerInfo.Instance.tutorialStep = first ? TutorialStep.Begin : TutorialStep.EndTutorial;
        var runner = Rehearsal.Run(world);
        Rehearsal.HideInterface(world);
        return runner;
    }

    /// <summary>The guard has gone, and something new begins.</summary>
    internal static void Go(World world, Action<Character> then)
    {
        var runner = Run(world);
        runner.StopStumble();
        world.Run(1.6f);
        then(runner);
    }

    /// <summary>A token of the season and one of the week's treasures have just been found.</summary>
    static void Finds(World world)
    {
        Rehearsal.Open(world, "Paris");
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        var runner = Rehearsal.Run(world);
        var stats = GameStats.Instance;
        world.Run(3);
        stats.WeeklyCollectTaskMaxNum1 = 6;
        stats.WeeklyCollectTaskMaxNum2 = 4;
        stats.WeeklyCollectNum2 = 1;
        var pool = BattlePassPool.Instance;
        foreach (var found in (TrackObject[])[pool.GetWeelyCollectPickup(), pool.GetBattlePassPickup()])
        {
            var find = found.Node.Get<IPickup>()!;
            find.Activate();
            (find as WeeklyPickup)?.Freshpickup();
            find.Node.Position = runner.Node.Position;
            find.NotifyPickup(runner.CharacterPickupParticleSystem);
        }
    }

    /// <summary>The first that comes of what a collection puts on the track has just been found.</summary>
    static void Collect(World world)
    {
        Rehearsal.Open(world, "Paris");
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        ScreenStates.Begin(CollectUpgradeManager.role1Title);
        CollectUpgradeManager.Instance[CollectUpgradeManager.role1Title] = 341;
        var runner = Rehearsal.Run(world);
        world.Run(3);
        var find = (CollectPickup)world.Add(PickupNodes.CollectSlot(runner.Node.Position)).Find("Bracelet")!.Get<IPickup>()!;
        find.Activate();
        find.NotifyPickup(runner.CharacterPickupParticleSystem);
    }

    /// <summary>So many letters of the word of the day are found; in the end its chest is told of.</summary>
    static void Letters(World world, int count)
    {
        Rehearsal.Open(world, "Paris");
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        Rehearsal.Run(world);
        world.Run(3);
        var word = DailyWordsData.Instance;
        for (var i = 0; i < count && word.GetNewDailyLetter() is var letter and not default(char); i++)
        {
            UISliderInController.Instance.Stop = i < count - 1 && i < word._dailyWord.Length - 1;
            word.PickedupLetter(letter);
        }
    }

    /// <summary>A run was better than all before, or has brought a new level: that is celebrated as it ends.</summary>
    static void End(World world, string popup)
    {
        Journey.Load(world, "Paris");
        var player = PlayerInfo.Instance;
        var screens = UIScreenController.Instance;
        player.highestScore = 10;
        player.numberOfRuns = 5;
        player.tutorialStep = TutorialStep.Taught;
        for (world.Run(8); screens.isShowingPopup; world.Run(1))
            screens.CloseAllPopups();
        Game.Instance.StartGame();
        world.Run(5);
        player.hadLevelup = popup == "LevelUp_TaskPopup";
        Game.Instance.WillDie();
        world.Run(3);
        screens.ClosePopupplus("SaveMePopup");
        Die.Instance.SkipRevive = true;
        world.RunUntil(() => screens.GetCurrentPopupName() == popup, 30);
        world.Run(3);
    }

    static void Menu(World world)
    {
        Rehearsal.Open(world, "Paris");
        LoadScene.finished = true;
        world.Run(4);
        Rehearsal.HideInterface(world);
    }

    static void Arrow(World world)
    {
        Run(world, first: true);
        world.RunUntil(() => SwipeArrow.Instance.mesh.Active);
    }

    /// <summary>Beside the way a bin falls over; a can and a cone wait to be kicked.</summary>
    static void Kick(World world)
    {
        var runner = Run(world);
        runner.StopStumble();
        world.RunUntil(() => runner.z > 272);
    }

    static void Catch(World world, string crash)
    {
        Run(world).StartStumble();
        world.Run(1);
        CharacterRendering.Instance.characterAnimation.Play(crash);
        Game.Instance.WillDie();
    }
}
