namespace Gallery;

/// <summary>The season on some of its days.</summary>
static class SeasonExhibits
{
    static readonly Exhibit[] all =
    [
        Of("new", 1, 0, -1),
        Of("claim", 3, 32, 4),
        Of("waiting", 5, 110, 10),
        Of("explained", 3, 32, 4, tapped: static popup => popup.BattleCellDic[8].Node),
        Of("rules", 3, 32, 4, tapped: static popup => popup.season.Node.Find("Progress/Rules")!),
        Of("unlock", 12, 120, 9, seen: 9) with { Seconds = 1.2f },
        Of("prize", 27, 400, 29),
        Of("prize-next", 27, 301, 29),
        Of("prize-waiting", 14, 175, 19),
        Of("end", 27, 480, 32),
        Of("over", 30, 100, 9),
        Popup("notice", "NewSeasonPopup", static () => Begin(1, 0, -1)),
        Popup("midnight", BattlePassPopup.Name, static () =>
        {
            Begin(28, 301, 12);
            World.Current.Run(31);
            World.Current.Clock.UtcNow = Season.Current.End.AddSeconds(-4);
        }),
        Popup("end", SeasonOverTip.Name, static () => End(301, 12, eventCoins: 1250)),
        Popup("end-coins", SeasonOverTip.Name, static () => End(0, -1, eventCoins: 1250)),
        Popup("end-team", SeasonOverTip.Name, static () =>
        {
            Begin(3, 0, -1);
            GameStats.Instance.teamHistoryScore = 1_000_000;
            TeamWorkData.Instance.SetTeamWork();
        }),
        Popup("tokens", "BattlePassTokensPopup", static () => Begin(3, 0, -1)),
        Popup("double", BattlePassDouble.Name, static () => Begin(3, 0, -1)),
        Popup("double-day", "BPX2PropPopup", static () =>
        {
            Begin(3, 0, -1);
            PlayerInfo.Instance.amountOfDaibi = 3250;
        }),
        Popup("offer", "OffersPropPopup", static () =>
        {
            Begin(3, 0, -1);
            PlayerInfo.Instance.amountOfDaibi = 3250;
            var offers = OffersDatas.Instance;
            offers.FreshOffersPoolTime();
            var forCoins = Enumerable.Range(1, OffersDatas.Slots)
                .Where(slot => offers[slot] is { isVideo: false, Price.Currency: InAppData.DataType.charge });
            // not every draw has one
            while (!forCoins.Any())
                offers.freshOffersRewardsPool();
            offers.B_prop = forCoins.First();
        }),
        Popup("holiday", "HolidayADPopup", static () => Begin(3, 0, -1)),
        .. Enumerable.Range(0, 5).Select(static turn => Offers(turn)),
        Result("gain", 21, 3),
        Result("tier", 24, 4),
        Menu("progress", 3, 22, 4),
        Menu("reward", 3, 32, 4),
        Menu("ends", 27, 320, 30),
        Menu("time", 1, 60, 6),
    ];

    /// <summary>The menu with its way to the season.</summary>
    static Exhibit Menu(string name, int day, int tokens, int claimed) =>
        new("season-menu-" + name, world => ScreenExhibits.Stage(world, "FrontUI", screen =>
        {
            Begin(day, tokens, claimed);
            PlayerInfo.Instance.EntanglementIsAlreadyTeached = true;
            UIScreenController.Instance.SwitchScreen(screen);
            World.Current.Run(.6f);
            UIScreenController.Instance.CloseAllPopups();
        }), Seconds: .8f, Scale: 1);

    /// <summary>What event coins and the season bring.</summary>
    static Exhibit Offers(int turn) =>
        new($"season-offers-{turn}", world => ScreenExhibits.Stage(world, "OffersUI_shop", screen =>
        {
            Begin(9, 0, -1);
            UIScreenController.Instance.SwitchScreen(screen);
            for (var i = 0; i < turn; i++)
                RoleOfferCells.Instance.Turn(1);
        }), Seconds: .8f, Scale: 1);

    /// <summary>The end of a run that found some tokens.</summary>
    static Exhibit Result(string name, int before, int found) =>
        new("season-result-" + name, world => ScreenExhibits.Stage(world, "GameoverUI", screen =>
        {
            Begin(3, before, 4);
            BattlePassBtn.SetStartState();
            GameStats.Instance.BattlePassCollectNum += found;
            UIScreenController.Instance.SwitchScreen(screen);
        }), Seconds: 6, Scale: 1);

    static Exhibit Of(string name, int day, int tokens, int claimed, int seen = 99, Func<BattlePassPopup, Node>? tapped = null) =>
        new("season-" + name, world => ScreenExhibits.Stage(world, BattlePassPopup.Name, popup =>
        {
            Begin(day, tokens, claimed);
            BattlePassPopup.LastGetLevel = Math.Min(seen, BattlePassDatas.Instance.GetLockLevelALL());
            UIScreenController.Instance.PushPopup(popup);
            if (tapped is null)
                return;
            World.Current.Run(1);
            World.Current.Pointer.Tap(tapped(BattlePassPopup.Instance));
        }), Seconds: .8f, Scale: 1);

    static Exhibit Popup(string name, string popup, Action prepare) =>
        new("season-popup-" + name, world => ScreenExhibits.Stage(world, popup, popup =>
        {
            prepare();
            UIScreenController.Instance.PushPopup(popup);
        }), Seconds: .8f, Scale: 1);

    /// <summary>The server tells of the season.</summary>
    public static void Begin()
    {
        BattlePassManager.Instance.RequestBattlePassInfo();
        World.Current.RunUntil(static () => BattlePassManager.Instance.campaignInfoFromServer);
    }

    /// <summary>Somebody has won the whole race, and taken nothing of it.</summary>
    static void End(int tokens, int claimed, int eventCoins)
    {
        Begin(28, tokens, claimed);
        if (tokens > 0)
        {
            Prefs.Set("CrazyRunnerLevel", CrazyRunner.Stages - 1);
            Prefs.Set("CrazyRunnerScore", 9_000_000);
        }
        PlayerInfo.Instance.amountOfDaibi = eventCoins;
        World.Current.Clock.UtcNow = Season.Current.End;
        BattlePassManager.Instance.RequestBattlePassInfo();
    }

    static void Begin(int day, int tokens, int claimed)
    {
        Begin();
        World.Current.Clock.UtcNow = Season.Current.Start.AddDays(day - 1).AddHours(9);
        var stats = GameStats.Instance;
        stats.BattlePassCollectNum = tokens;
        stats.BattlePassRewardIdx = claimed;
        stats.BattlePassNewSeaon = day == 1;
    }
}
