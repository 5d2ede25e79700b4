/*
 * Lists the deeds that KnifeTests tries, each with a name, a step that prepares it and the step
 * that pays. The test runs them in order in one game, so later rows live on what earlier ones
 * left: the outfit needs frank, bought in the row above, and the keys after a run need the result
 * screen that End opened. The helpers bring the game to a certain state, through screens and
 * popups or by setting the data behind them. Tap goes through a button on the screen, while Cheer
 * calls Rewarded directly, also on hidden nodes.
 */
using static Laneway.Characters.CharacterType;

namespace Tests;

partial class KnifeTests
{
    /// <summary>
    /// Asked for at each use and not kept in a field, because Restart opens a world of its own
    /// between two deeds, and Player must then mean the player of that world.
    /// </summary>
    static PlayerInfo Player => PlayerInfo.Instance;
    static GameStats Stats => GameStats.Instance;
    static PurchaseHandler Shop => PurchaseHandler.Instance;
    static BattlePassPopup Pass => BattlePassPopup.Instance;
    static DailyChallengeDatas Day => DailyChallengeDatas.Instance;
    static TeamWorkData Team => TeamWorkData.Instance;
    static CrazyRunner Race => CrazyRunner.Instance;
    static CollectUpgradeManager Finds => CollectUpgradeManager.Instance;
    static MarathonChallengeDatas Marathon => MarathonChallengeDatas.Instance;

    /// <summary>
    /// Open and Tap find the popup by this very spelling.
    /// </summary>
    const string Swaps = "ActiviteCollectionPopup";

    /// <summary>With what comes before, which is saved on its own.</summary>
    IEnumerable<(string Name, Action Prepare, Action Do)> Deeds =>
    [
        // the first purchase completes a mission, which leaves marks of its own
        ("coins for keys", () => Shop.PurchasePack(2), () => Shop.PurchasePack(2)),
        ("keys for coins", Nothing, () => Shop.PurchasePack(7)),
        .. Pack.All.Select(
            static (pack, i) => (pack.Popup, (Action)(() => Campaign.Begin(pack.Campaign, 100 + i)), (Action)(() => pack.Buy()))),
        ("double coins", Nothing, () => PerkPack.DoubleCoins.Buy()),
        ("higher score for cheers", () => Prefs.Set(PerkPack.HigherScore.Counter, 99), () => PerkPack.HigherScore.AddCheer()),
        ("board that brings a runner", Nothing, () => Shop.PurchaseHelmetPack(Helmets.HelmType.monster)),
        ("upgrade", Nothing, () => Shop.PurchaseUpgradeTiers(PropType.coinmagnet, false)),
        ("head start", Nothing, () => Shop.PurchaseUpgrade(PropType.headstart2000, false)),
        ("runner", Nothing, () => Shop.PurchaseCharacter(frank, 0, false)),
        ("outfit", Nothing, () => Shop.PurchaseCharacter(frank, 2, false)),
        ("runner for event coins", Nothing, () => Shop.PurchaseCharacter(chinaDoll, 0, false)),
        ("board", Nothing, () => Shop.PurchaseHelmetTheme(Helmets.HelmType.bouncer)),
        ("event coins", Nothing, () => Shop.PurchaseEventCoins(100, 10, false)),
        ("chest for coins", () => Screen("CoinsUI_shop"), () => TapChest(ChestType.Normal)),
        ("chest for keys", () => Screen("CoinsUI_shop"), () => TapChest(ChestType.Sliver)),
        ("free chest", () => Screen("CoinsUI_shop"), () => TapChest(ChestType.View)),
        ("gift of the day", () => Screen("OffersUI_shop"), () => Tap("OffersUI_shop", "Buy")),
        ("offer of the day", () => OpenOffer(4), () => Tap("OffersPropPopup", "Buy")),

        ("tier", () => OpenPass(claimed: -1), () => game.World.Pointer.Click(Pass.BattleCellDic[0].btn_get)),
        ("tier that comes again", () => OpenPass(claimed: 30), () => game.World.Pointer.Click(Pass.battlepassLoopCell.unlockbg)),
        ("tokens", () => Open("BattlePassTokensPopup"), () => Tap("BattlePassTokensPopup", "Buy")),
        ("double tokens", () => Open("BPX2PropPopup"), () => Tap("BPX2PropPopup", "Buy")),
        ("holiday pack", () => Open("HolidayADPopup"), () => Tap("HolidayADPopup", "Free")),

        ("step of the day", () => Run(9_000_000, 90_000), () => Day.ClaimScore(0)),
        ("coins of the day", Nothing, () => Day.ClaimCoins(0)),
        ("step of the team", () => Team.CDandAddScore(), () => Team.Claim(0)),
        ("end of a rest in the team", Nothing, () => Team.BuyRest(Team.LastSelectCharacter)),
        ("step of the marathon", () => Marathon.CDandAddScore(), () => Marathon.Claim(0)),
        ("target of the race", () => Race.CDandAddScore(), () => Race.Claim(0)),
        ("end of a rest in the race", Nothing, () => Race.SkipRest()),
        ("stage of the race", () => Prefs.Set("CrazyRunnerReward", 0b111101), () => Race.BuyNextStage()),

        ("tickets", () => Open("SlotsPopup"), BuyTickets),
        ("draw", () => SlotDataManager.Instance.SetTicketCount(9), () => SlotDataManager.Instance.StartTheDraw()),
        ("free turn of the wheel", () => Open("LotteryPopup"), () => Tap("LotteryPopup", "Free")),
        ("turn of the wheel", () => Open("LotteryPopup"), () => Tap("LotteryPopup", "Pay")),
        ("chest of the day", () => Open("VideoShopPopup"), () => Tap("VideoShopPopup", "Open")),
        ("gift for a cheer", () => Open("VideoShopPopup"), () => Cheer("VideoShopPopup", "Cheer")),
        ("experience for a cheer", () => Open("WatchVideoPopup"), () => Cheer("WatchVideoPopup", "Cheer")),
        ("swap", OpenSwaps, () => Tap(Swaps, "coins")),
        ("swap for a runner", OpenSwaps, () => Tap(Swaps, "Character")),
        ("swap for a chest", OpenSwaps, () => Tap(Swaps, "SliverChest")),

        ("daily gift", Nothing, () => Player.ReceiveDailyLandingPayout(1, null)),
        ("gift for time", () => game.World.Clock.UtcNow += TimeSpan.FromMinutes(6), () => OnlineRewardManager.Instance.GetRewards()),
        ("gift for a new version", () => Player.updateFromLastApp = true, () => UpdateRewardManager.GetReward()),
        ("achievement", OpenAchievements, () => Tap("Task_popup", "Claim")),
        ("skipped mission", () => Screen("PauseUI"), () => Tap("PauseUI", "Skip")),
        ("code", Nothing, () => RecodeManager.Instance.RecodeListener("""{"status":200,"data":[{"goods_id":"1","goods_num":"500"}]}""")),
        ("place in the season of honours", EndHonours, () => HornorScore.Instance.Pay()),
        ("place in the scoring challenge", EndChallenge, () => ScoringChallengeData.Instance.Pay()),
        ("letter", OpenLetter, () => Tap("Email_information_Popup", "Claim")),

        ("result with the chest of the word", SpellWord, () => game.Screens.SwitchScreen("GameoverUI")),
        ("result with chests", () => Reach(coins: 0, chests: 0b101), () => game.Screens.SwitchScreen("GameoverUI")),
        ("coins of a run", () => End(coins: 700), () => Tap("GameoverUI", "Claim")),
        ("more coins of a run", () => Player.firstGameOverNoRemind = false, () => Cheer("GameoverUI", "Double")),
        ("keys after a run", Nothing, () => Cheer("GameoverUI", "DailyKeys")),
        ("turn of the wheel after a run", Nothing, () => Cheer("LotteryPopup", "Cheer")),
        ("steps of yesterday", OpenYesterday, () => Tap(DailyTaskPopup.Name, "Close")),
        ("rank of yesterday", () => EndDay(isRanked: true), () => Day.GetLastDayReward()),
        ("chest of the word after that of the run", OpenFirstChest, () => Tap("Box_Open", "Close")),
        ("what the team has reached", () => Again(Team.CDandAddScore), () => Team.SetTeamWork()),
        ("what was reached in a marathon", () => Again(Marathon.CDandAddScore), static () => Marathon.Take(Reply("berlin"))),
        ("what was left of a collection", FindSome, static () => Finds.Analysis(Reply("009"), server: true)),
        ("what was reached in a season", EndSeason, () => BattlePassManager.Instance.RequestBattlePassInfo()),
        ("a season that is not over", SetClockRight, () => BattlePassManager.Instance.RequestBattlePassInfo()),
    ];

    /// <summary>
    /// For rows that need nothing beyond what the rows before them left. The coins of the day, for
    /// example, come from the 90000 that Run counted one row earlier.
    /// </summary>
    static void Nothing() { }

    /// <summary>One celebration may bring the next.</summary>
    void Clear()
    {
        while (game.Screens.isShowingPopup)
        {
            // the menu tells it until somebody has read it
            Unclaimed.Forget();
            game.Screens.CloseAllPopups();
            // Gives the next celebration time to come up; without it the loop could end before
            // that one shows.
            game.Settle();
        }
    }

    void Screen(string screen)
    {
        game.Screens.SwitchScreen(screen);
        game.Settle();
    }

    void Open(string popup)
    {
        game.Screens.PushPopup(popup);
        // Two seconds let the popup come up, so that the deed finds its buttons.
        game.World.Run(2);
    }

    /// <summary>
    /// A button that cannot be tapped fails here, with what is shown instead, and not later as a
    /// deed that pays nothing.
    /// </summary>
    void Tap(string screen, string button) => Assert.True(game.Tap(screen, button), $"{button} of {screen}: {game.Shown}");

    void TapChest(ChestType type)
    {
        // Needs CoinsUI_shop, which the rows bring up first; First throws where no card has that
        // type.
        var chests = ((UIShopScreen)game.Of("CoinsUI_shop")).uiChestButtons;
        game.World.Pointer.Tap(chests.First(chest => chest.chestType == type).card.Buy.Node);
    }

    /// <summary>
    /// Takes the last box named Buy, hidden ones included, and throws if there is none.
    /// </summary>
    void BuyTickets() =>
        game.World.Pointer.Click(game.Of("SlotsPopup").Node.AllBelow<HitBox>(hidden: true).Last(static box => box.Node.Name == "Buy"));

    /// <summary>Somebody has cheered for it.</summary>
    void Cheer(string screen, string button) =>
        game.Of(screen).Node.AllBelow<CheckRewardVideo>(hidden: true).First(cheer => cheer.Node.Name == button).Rewarded!();

    void OpenSwaps()
    {
        Campaign.Begin("008");
        // Each swap begins with 900 again, whatever the one before has spent. Owned counts these
        // finds too, so the price of a swap is enough to show there.
        Finds["008"] = 900;
        Open(Swaps);
    }

    /// <summary>
    /// The index of the last tier taken: -1 leaves tier 0 to be claimed, and 30 is for the cell
    /// that comes again. It is set before the popup opens, so that the popup finds it.
    /// </summary>
    void OpenPass(int claimed)
    {
        Stats.BattlePassCollectNum = 500;
        Stats.BattlePassRewardIdx = claimed;
        Open(BattlePassPopup.Name);
    }

    void OpenOffer(int slot)
    {
        // The slot has to be chosen before the popup opens.
        OffersDatas.Instance.B_prop = slot;
        Open("OffersPropPopup");
    }

    void OpenAchievements()
    {
        // Gives the Claim button an achievement that has been reached.
        TasksManager.Instance.PlayerDidThis(TaskTarget.Roll, 150);
        // One popup serves tasks and achievements, and this static flag chooses between them. It
        // is set before opening and stays false afterwards.
        TaskAndAchievementPopup.IsTask = false;
        Open("Task_popup");
    }

    static void Run(int score, int coins)
    {
        // Renew goes before Ran, so the run is counted for a day whose steps are still unclaimed.
        Day.Renew();
        Day.Ran(score, coins);
        Team.Renew();
        // The score stays in Stats for the rows that follow: team, marathon and race count it
        // through CDandAddScore, which is given no argument.
        Stats.score = score;
    }

    void Reach(int coins, int chests)
    {
        // Leaves the last result and its popups before the numbers of a new run are set.
        Screen("FrontUI");
        Clear();
        // The values are set after Reset, so nothing of the last run is mixed with them.
        Stats.Reset();
        Stats.score = 9000;
        Stats.coins = coins;
        Stats.chestPickups = chests;
        // Whole division: 0b101 is 5 and gives 1, while 0 gives 0.
        Stats.superChestPickups = chests / 5;
    }

    /// <summary>A run has ended, and its result is counted.</summary>
    void End(int coins)
    {
        Reach(coins, chests: 0);
        Screen("GameoverUI");
        // Closes what the result has brought up, so that the next tap reaches GameoverUI itself.
        Clear();
        game.World.Run(4);
    }

    /// <summary>The first claim of the letter gets no answer.</summary>
    void OpenLetter()
    {
        var office = new PostOffice { Letters = { ["7"] = PostOffice.Letter("""{"goods_type":"1","goods_id":"1","goods_num":"500"}""") } };
        // In use before the user ID is asked for, so that this office answers that request as well
        // as those for the letter.
        Web.Use(office);
        SecondManager.Instance.RequestGuestUserID();
        Screen("OffersUI_shop");
        Open("EmailPopup");
        // From here on no answer comes back, so the claim below is sent but stays open on this
        // side.
        office.Trouble = PostOffice.Fault.Dropped;
        Tap("EmailPopup", "Claim");
        game.Settle();
        Tap("Email_information_Popup", "Claim");
        game.Settle();
        // With answers again, the deed's tap on the same button is a second claim of the same
        // letter, and that one has to pay.
        office.Trouble = PostOffice.Fault.None;
    }

    void SpellWord()
    {
        // Picks up letter after letter until GetNewDailyLetter gives the zero character, which
        // means that none is missing.
        while (DailyWordsData.Instance.GetNewDailyLetter() is var letter and not default(char))
            DailyWordsData.Instance.PickedupLetter(letter);
        // The run itself brings no chests, so the result has only that of the word.
        Reach(coins: 0, chests: 0);
    }

    void OpenFirstChest()
    {
        // An earlier row has already spelled the word; without Renew there would be no letter left
        // to pick up.
        DailyWordsData.Instance.Renew();
        SpellWord();
        // Set after SpellWord, whose call of Reach puts chestPickups to 0.
        Stats.chestPickups = 1;
        Screen("GameoverUI");
        game.World.Run(3);
        // Skips ahead in the chest of the run; the deed's Close then brings that of the word.
        Tap("Box_Open", "Skip");
        game.Settle();
    }

    void EndDay(bool isRanked)
    {
        Day.Renew();
        Day.Ran(9_000_000, coins: 0);
        Day.InHighestScoreChallenge = isRanked;
        // The day ends last, when the run and the rank already belong to it.
        game.World.Clock.UtcNow += TimeSpan.FromDays(1);
    }

    void OpenYesterday()
    {
        EndDay(isRanked: false);
        Open(DailyTaskPopup.Name);
    }

    /// <summary>Another run for an event.</summary>
    static void Again(Action count)
    {
        // Earlier rows have claimed for these events; with the flags back at false another run can
        // count. The score is set before count is called, which takes it from Stats.
        Team.isclime = false;
        Marathon.isclime = false;
        Stats.score = 9_000_000;
        count();
    }

    static void FindSome()
    {
        // Collection 008 has to be the running one before it gets its 900 finds. The deed then
        // brings 009, and what was left of 008 is paid.
        Finds.Analysis(Reply("008"), server: true);
        Finds["008"] = 900;
    }

    /// <summary>What a server tells of something that begins.</summary>
    static string Reply(string name) =>
        $$"""
        {"status":1,"data":[{"title":"{{name}}","key":"{{name}}","start_time":{{Stamp(-1)}},"end_time":{{Stamp(9)}}}]}
        """;

    /// <summary>
    /// Counted from day and not from the game's clock. EndDay has moved that clock on by two days
    /// in all, which is still between -1 and 9, so the event is running.
    /// </summary>
    static long Stamp(int days) => new DateTimeOffset(day.AddDays(days)).ToUnixTimeMilliseconds();

    void EndSeason()
    {
        // Tiers are reached but not all claimed, and only then does the clock pass the end of the
        // season.
        Stats.BattlePassCollectNum = 500;
        Stats.BattlePassRewardIdx = 0;
        Prefs.Set("CrazyRunnerReward", 0);
        game.World.Run(31);
        game.World.Clock.UtcNow = Season.Current.End.AddDays(2);
    }

    void SetClockRight()
    {
        game.World.Run(31);
        // Goes back from two days after the season's end, where the row before left the clock, to
        // a day within the season.
        game.World.Clock.UtcNow = day;
    }

    static void EndHonours()
    {
        foreach (var season in (int[])[12, 13])
        {
            // Put back each time, so that the second list is taken in as well. With season 13
            // there, season 12 is over and can be paid.
            HornorScore.Instance.GetServerData = false;
            HornorScore.Instance.PullGlobalListListener(1, Group.Honour(season, 100, ("me", 0, 9000, false)));
        }
    }

    static void EndChallenge()
    {
        // The second challenge starts 7 * 86400 = 604800 seconds after the first, which is over by
        // then.
        foreach (var start in (int[])[1767312000, 1767312000 + 7 * 86400])
        {
            ScoringChallengeData.Instance.GetServerData = false;
            ScoringChallengeData.Instance.PullGlobalListListener(1, Group.Scoring(start, 345600, ("me", 0, 1)));
        }
    }
}
