namespace Gallery;

/// <summary>Popups that unfold, at their later moments.</summary>
static class RewardExhibits
{
    static readonly Exhibit[] all =
    [
        new("menu-box", Menu, Seconds: 1.5f, Scale: 1),
        new("menu-tokens", Tokens, Seconds: .45f, Scale: 1),
        Celebrated("celebrated-runner", new()
        {
            CelebrationRewardOrigin = CelebrationRewardOrigin.CharacterUnlock, rewardType = CelebrationRewardType.character,
            characterType = Characters.CharacterType.princess,
        }),
        Celebrated("celebrated-board", new()
        {
            CelebrationRewardOrigin = CelebrationRewardOrigin.HelmetUnlock, rewardType = CelebrationRewardType.specialHelm,
            helmType = Helmets.HelmType.rainbow,
        }),
        Celebrated("celebrated-record", new()
        {
            CelebrationRewardOrigin = CelebrationRewardOrigin.NewHighScore, rewardType = CelebrationRewardType.highscore, score = 128450,
        }),
        Celebrated("celebrated-coins", new()
        {
            CelebrationRewardOrigin = CelebrationRewardOrigin.SuperChest, rewardType = CelebrationRewardType.coins, amount = 25000,
        }),
        Celebrated("celebrated-tokens", new()
        {
            CelebrationRewardOrigin = CelebrationRewardOrigin.Chest, rewardType = CelebrationRewardType.symbol, amount = 4,
            characterType = Characters.CharacterType.vampire,
        }),
        Celebrated("celebrated-booster", new()
        {
            CelebrationRewardOrigin = CelebrationRewardOrigin.ChestMini, rewardType = CelebrationRewardType.powerup, amount = 2,
            powerupType = PropType.scorebooster,
        }),
        Of("level-up", "LevelUp_TaskPopup", static world => world.Run(4)),
        Of("rewards-flying", "GetFreeRewardPopup", static world => Tap(world, "Get")),
        new("result-doubled", Doubled, Seconds: .5f, Scale: 1),
        Of("day-taken", "DailyRewardsPopup", static world =>
        {
            Tap(world, "Get");
            world.Run(1.9f);
        }),
        Of("level-gift", "", static world =>
        {
            FreeRewardManager.SetRewardType(RewardType.keys, 10, null, null, FreeRewardPopupData.LevelUp);
            world.Run(.5f);
        }),
        Of("mission-skipped", "Task_popup", static world => Tap(world, "Skip")),
        Of("mission-paid", "Task_popup", static world => Tap(world, "Skip")) with { Seconds = .3f },
        Of("chest-card", "Box_Open", static world => Tap(world, "Touch")),
        Of("chest-all", "Box_Open", static world => Tap(world, "Skip")),
    ];

    /// <summary>From its first moment; a chest is opened after a second.</summary>
    static Exhibit Celebrated(string name, CelebrationReward reward) =>
        new(
            name,
            world =>
            {
                ScreenExhibits.Stage(world, "Notebook", _ =>
                {
                    HighestScoreSystem.Instance.lastBeatenTopRun = HighestScoreSystem.Instance.topRuns_AI[10];
                    RewardManager.AddRewardToUnlock(reward);
                    UIScreenController.Instance.PushPopup("CelebrationPopup");
                });
                if (!RewardManager.IsRewardChest(reward) && reward.CelebrationRewardOrigin != CelebrationRewardOrigin.ChestMini)
                    return;
                world.Run(1);
                Tap(world, "Touch");
            },
            Seconds: 3,
            Scale: 1);

    static void Doubled(World world)
    {
        ScreenExhibits.Stage(world, "GameoverUI", static name => UIScreenController.Instance.SwitchScreen(name));
        world.Run(8);
        ((GameOverScreen)UIScreenController.Instance.GetScreenFromCache("GameoverUI")!).DoubleCoins();
    }

    /// <summary>They fly to the button behind the popup.</summary>
    static void Tokens(World world)
    {
        Menu(world);
        FreeRewardManager.SetRewardType(RewardType.bp_icon, 12, null, null);
        world.Run(.5f);
        Tap(world, "Get");
    }

    static void Menu(World world)
    {
        Rehearsal.Open(world, "Paris");
        LoadScene.finished = true;
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        Game.Instance.StartTopMenu();
        UIScreenController.Instance.SwitchScreen("FrontUI");
        world.Run(4);
    }

    static Exhibit Of(string name, string popup, Action<World> play) =>
        new(
            name,
            world =>
            {
                ScreenExhibits.Stage(world, popup, static name =>
                {
                    if (name != "")
                        UIScreenController.Instance.PushPopup(name);
                });
                world.Run(1);
                play(world);
            },
            Seconds: .9f,
            Scale: 1);

    static void Tap(World world, string button) =>
        world.Pointer.Tap(UIScreenController.Instance.Node.AllBelow<HitBox>().Last(box => box.Node.Name == button).Node);
}
