namespace Gallery;

/// <summary>Screens and popups of the game as they are opened by name; those of a run over a real one.</summary>
static class ScreenExhibits
{
    static readonly Exhibit[] all =
    [
        new("screen-loading", static world => world.Catalog.Make("Scenes/Start", world.Root), Seconds: .3f),
        .. Labelled("screen", static name => UIScreenController.Instance.SwitchScreen(name)),
        .. Labelled("popup", static name => UIScreenController.Instance.PushPopup(name)),
        Of("achievements-", "Task_popup", static name =>
        {
            TaskAndAchievementPopup.IsTask = false;
            UIScreenController.Instance.PushPopup(name);
        }),
        Of("plain-", "Email_information_Popup", static name =>
        {
            EmailManager.Instance.currentEmail = EmailManager.Instance.All[^1];
            UIScreenController.Instance.PushPopup(name);
        }),
        .. new[] { "", "123456" }.Select(static gifts => Of($"long-{gifts}", "Email_information_Popup", name =>
        {
            Letters.WriteLong(gifts);
            EmailManager.Instance.currentEmail = EmailManager.Instance.All[0];
            UIScreenController.Instance.PushPopup(name);
        })),
        Of("claimed-", "Email_information_Popup", static name =>
        {
            SecondManager.Instance.RequestGuestUserID();
            EmailManager.Instance.currentEmail = EmailManager.Instance.All[1];
            UIScreenController.Instance.PushPopup("EmailPopup");
            UIScreenController.Instance.PushPopup(name);
            World.Current.Run(1);
            EmailManager.Instance.Claim(EmailManager.Instance.currentEmail);
        }),
        Of("empty-", "EmailPopup", static name =>
        {
            EmailManager.Instance.EmailListener("""{"status":1,"data":[]}""");
            UIScreenController.Instance.PushPopup(name);
        }),
        Of("coming-", "DailyRewardsPopup", static name => UIScreenController.Instance.PushPopup(name)) with { Seconds = .25f },
        .. TutorialStep.FirstSteps.Select(static step => Of($"first-steps-{step}-", "FrontUI", name =>
        {
            PlayerInfo.Instance.tutorialStep = step;
            PlayerInfo.Instance.tutorialCompleted = false;
            UIScreenController.Instance.SwitchScreen(name);
        }) with { Seconds = 1.7f }),
        .. Enumerable.Range(0, 7).Where(static day => day is not (4 or 5 or 0))
            .Select(static day => Of($"{(DayOfWeek)day}-", "ActivityDailyPopup", name =>
        {
            World.Current.Clock.UtcNow = new(2026, 3, 1 + day, 9, 0, 0, DateTimeKind.Utc);
            UIScreenController.Instance.PushPopup(name);
        })),
        Of("gold-", "BoxPreviewInfoPopup", static _ => BoxPreviewInfoPopup.Open(ChestType.Gold)),
        Of("weekday-", "LettersCollectionPopup", static name =>
        {
            UIScreenController.Instance.PushPopup(name);
            ((LettersCollectionPopup)UIScreenController.Instance.GetScreenFromCache(name)!).OnActivityClick();
        }),
        Of("season-", "FrontUI", static name =>
        {
            SeasonExhibits.Begin();
            // the lesson about bonds would lead away
            PlayerInfo.Instance.EntanglementIsAlreadyTeached = true;
            UIScreenController.Instance.SwitchScreen(name);
        }),
        Of("busy-", "FrontUI", static name =>
        {
            PlayerInfo.Instance.EntanglementIsAlreadyTeached = true;
            Letters.Write();
            foreach (var title in (string[])["008", "014", "005"])
                ScreenStates.Begin(title);
            PlayerInfo.Instance.firstInstallDate = World.Current.Clock.UtcNow.AddDays(-8);
            UIScreenController.Instance.SwitchScreen(name);
            World.Current.Run(1);
            UIScreenController.Instance.CloseAllPopups();
        }) with { Seconds = 2.2f },
        Of("top-", "CoinsUI_shop", static name =>
        {
            ShopManager.Instance.SetNewTime_Free();
            UIScreenController.Instance.SwitchScreen(name);
        }),
        Of("keys-", "CoinsUI_shop", static name =>
        {
            PlayerInfo.Instance.hasDoubleCoins = true;
            ShopManager.Instance.barIndex = 2;
            UIScreenController.Instance.SwitchScreen(name);
        }),
        Of("led-", "CoinsUI_shop", static name =>
        {
            PlayerInfo.Instance.tutorialStep = TutorialStep.AfterUnlockCharacterSkin;
            UIScreenController.Instance.SwitchScreen(name);
        }),
        Of("taken-", "GameoverUI", static name =>
        {
            SeasonExhibits.Begin();
            BattlePassBtn.SetStartState();
            UIScreenController.Instance.SwitchScreen(name);
            World.Current.Run(6);
            ((GameOverScreen)UIScreenController.Instance.GetScreenFromCache(name)!).OnClaimClick();
        }) with { Seconds = 2 },
        Of("trial-", "SaveMePopup", static name =>
        {
            UIScreenController.Instance.PushPopup(name);
            var popup = (SaveMePopup)UIScreenController.Instance.GetScreenFromCache(name)!;
            popup.Normal.Active = false;
            popup.TryRolePop.show();
        }) with { Seconds = 2.5f },
        Of("debug-", "FrontUI", static name =>
        {
            UIScreenController.Instance.SwitchScreen(name);
            DebugShow.SetWillShowDebugInfoByGUI(true);
            World.Current.Log.Warn("playerdata.3 is damaged and left out.");
            World.Current.Log.Info("LoadEnd:2.41");
        }),
        Of("collected-", "CharacterScreen", static name =>
        {
            ScreenStates.Begin("007");
            CollectUpgradeManager.Instance["007"] = 342;
            CharacterScreen.forceCenterOnCurrentlyBondSystemCharacter = true;
            CharacterScreen.bondtype = Characters.CharacterType.bracelet;
            UIScreenController.Instance.SwitchScreen(name);
        }),
        // to be bought, too early, with tokens, of another evening, and one who helps to go on
        .. ((Characters.CharacterType[])
            [Characters.CharacterType.yutani, Characters.CharacterType.captain, Characters.CharacterType.lee,
                Characters.CharacterType.RunnerBerlin, Characters.CharacterType.princess, Characters.CharacterType.headset])
            .Select(static who => Of(who + "-", "CharacterScreen", name =>
            {
                CharacterScreen.forceCenterOnCurrentlyBondSystemCharacter = true;
                CharacterScreen.bondtype = who;
                UIScreenController.Instance.SwitchScreen(name);
            })),
        Of("unsaved-", "FrontUI", static name =>
        {
            FillDisk();
            UIScreenController.Instance.SwitchScreen(name);
        }),
        Of("unsaved-", "ExitPopup", static name =>
        {
            FillDisk();
            UIScreenController.Instance.PushPopup(name);
        }),
    ];

    static void FillDisk()
    {
        ((MemoryFolder)World.Current.Folder).Trouble = new IOException("", OperatingSystem.IsWindows() ? 112 : 28);
        PlayerInfo.Instance.SaveIfDirty();
        World.Current.Step();
    }

    // a screen that only begins a run has nothing to show
    static IEnumerable<Exhibit> Labelled(string kind, Action<string> open) =>
        Contents.Catalog.Labelled(kind).Where(static path => !path.EndsWith(CrazyRunnerFront.Name, StringComparison.Ordinal))
            .Select(path => Of(kind + "-", path, open));

    static Exhibit Of(string kind, string path, Action<string> open)
    {
        var name = path.Split('/')[^1];
        return new(kind + name, world => Stage(world, name, open), Seconds: name == "GameoverUI" ? 6 : .5f, Scale: 1);
    }

    public static void Stage(World world, string name, Action<string> open)
    {
        if (!ScreenStates.InRun.Contains(name))
        {
            world.Add(new Node("GlobalInit") { new GlobalInit() });
            Street(world);
            world.Add(UIScreenController.Build());
            ScreenStates.Prepare(name);
            open(name);
            return;
        }
        world.Add(new Node("GlobalInit") { new GlobalInit() });
        ScreenStates.Prepare("");
        world.Catalog.Make("Scenes/Merge", world.Root);
        var isAboutCities = name is "LevelUp_TaskPopup" or "PauseUI" or "UnlockNewScreenPopup";
        foreach (var city in (string[])(isAboutCities ? ["Paris", "Bangkok", "NewYork", "Candy"] : ["Paris"]))
            world.Catalog.Make("Scenes/" + city, world.Root);
        world.Step();
        Rehearsal.Run(world);
        world.Run(.7f);
        ScreenStates.Prepare(name);
        if (name == "GameoverUI")
            Game.Instance.StartTopMenu();
        if (name != "IngameUI")
            open(name);
    }

    static void Street(World world)
    {
        world.Put("Paris/Horizon", Vector3.Zero);
        world.Add(new Node("Paris", at: new(0, 0, -80)) { StreetNodes.Of("Paris", 800, 2) });
        world.CoinLine(20, 60, 6);
        world.Follow();
        world.Pose("slick", default, "run", .1f);
    }
}
