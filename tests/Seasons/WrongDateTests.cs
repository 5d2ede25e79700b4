/*
 * Starts the game at wrong dates and then at the right one, and checks that the season, the
 * marathon, the collection and the words go on where they stood. The constructor plays up to a
 * known state within a season. Start saves, closes the game and opens a new one on the same folder
 * at another date; then Look opens the menu, unless the game is to count as killed. State and
 * Money are the two halves of what is compared: progress and prizes in one, what can be counted in
 * coins in the other.
 */
using System.Globalization;

namespace Tests;

/// <summary>The battery of the board is empty, or somebody sets the date by hand. Later it is right again.</summary>
public sealed class WrongDateTests : IDisposable
{
    const int Points = 123_000;
    const int EventCoins = 20_000;
    const int Finds = 100;
    static readonly DateTime today = Season.At(new(2026, 6, 1)).Start.AddDays(15.5);
    readonly MemoryFolder folder = new();
    Interface game;
    /// <summary>
    /// Only Look sets it, so a killed start leaves the value of the one before.
    /// </summary>
    bool isToldOfAnEnd;

    static PlayerInfo Player => PlayerInfo.Instance;
    static GameStats Stats => GameStats.Instance;
    static MarathonChallengeDatas Marathon => MarathonChallengeDatas.Instance;
    static CollectUpgradeManager Campaigns => CollectUpgradeManager.Instance;
    static int FindsLeft => Campaigns[Campaigns.GetActiveRolePack()!.title];
    /// <summary>
    /// Event coins and finds can turn into coins when their time ends, so the three are counted as
    /// one sum that such a change leaves alone.
    /// </summary>
    static int Money => Player.amountOfCoins + Player.amountOfDaibi + FindsLeft * CollectionPopup.CoinsOfFind;

    public WrongDateTests()
    {
        game = new(folder: folder, now: today);
        Player.amountOfLevel = 5;
        Player.tutorialStep = TutorialStep.Taught;
        Player.tutorialCompleted = true;
        Player.firstInstallDate = today.AddDays(-9);
        // The menu comes first: the pack of the collection has to be active before finds can be
        // stored under its title.
        Look();
        Player.amountOfCoins = 3000;
        Player.amountOfDaibi = EventCoins;
        Campaigns[Campaigns.GetActiveRolePack()!.title] = Finds;
        Stats.score = Points;
        Marathon.CDandAddScore();
        CrazyRunner.Instance.CDandAddScore();
        TeamWorkData.Instance.CDandAddScore();
        Stats.BattlePassCollectNum = 90;
    }

    public void Dispose() => game.Dispose();

    /// <summary>By days or by years, once or more often; with "!" the game is killed before a server has said anything.</summary>
    /// <param name="spent">Coins, each time.</param>
    [Theory]
    [InlineData("2099-01-01", 0)]
    [InlineData("1970-01-01", 0)]
    [InlineData("2026-07-01", 15_000)]
    [InlineData("2026-07-01!", 0)]
    [InlineData("2027-06-14 2062-06-14! 2000-01-01 2000-01-02 2027-06-14", 0)]
    [InlineData("2027-06-14 2062-06-14 2027-06-14", 5000)]
    public void SeasonMarathonAndCollectionGoOnAsTheyWere(string wrong, int spent)
    {
        // what is reached comes with the first end, and never again
        Start(today.AddYears(1));
        Start(today);
        Assert.Equal(Points, MarathonChallengeDatas.TotalScore);
        Unclaimed.Forget();
        // The first end has paid its prizes by now, so they are already in these numbers, and a
        // later end that paid again would show in State or Money.
        var before = State();
        var money = Money;
        foreach (var date in wrong.Split(' '))
        {
            Start(DateTime.Parse(date.TrimEnd('!'), CultureInfo.InvariantCulture), isKilled: date.EndsWith('!'));
            // Spent at the wrong date, when event coins may have become coins; the return to today
            // must not bring it back.
            Player.amountOfCoins -= spent;
            money -= spent;
        }
        Start(today);
        Assert.Equal((before, false), (State(), isToldOfAnEnd));
        // If nothing was spent, event coins and finds are back at exactly 20,000 and 100;
        // otherwise only the sum holds and the parts must differ.
        Assert.Equal((money, spent == 0), (Money, (Player.amountOfDaibi, FindsLeft) == (EventCoins, Finds)));
    }

    [Fact]
    public void ASeasonThatAnOlderGameHasPutAsideGoesOnToo()
    {
        Start(today.AddYears(1));
        // Put in only now, after the start a year ahead and before the return that reads it.
        Prefs.Set("SeasonAside", Season.At(today).Name + " 90 13 1 5 70000 0 1 1 0 1");
        Start(today);
        Assert.Equal((90, 13, 70_000), (Stats.BattlePassCollectNum, Stats.BattlePassRewardIdx, CrazyRunner.Instance.Score));
    }

    /// <summary>The best run of today, words in a row, and a day of double tokens.</summary>
    [Theory]
    [InlineData("1970-01-01")]
    [InlineData("2000-01-01 1999-01-01")]
    public void AClockThatWasBehindEndsNoDay(string wrong)
    {
        DailyChallengeDatas.Instance.Ran(25_000, coins: 0);
        OffersDatas.Instance.SetBPX2();
        var words = DailyWordsData.Instance;
        words.current_dayRewardID = 3;
        CompleteWord();
        foreach (var date in wrong.Split(' '))
            Start(DateTime.Parse(date, CultureInfo.InvariantCulture));
        Start(today.AddHours(1));
        Assert.Equal(
            (25_000f, true, true), (Stats.dailyHistoryScore, OffersDatas.Instance.IsBPX2, DailyWordsData.Instance.isDailyWordComplete));
        // The next day ends the double tokens, and the completed word makes the row 4.
        Start(today.AddDays(1).AddHours(1));
        Assert.Equal((false, 4), (OffersDatas.Instance.IsBPX2, DailyWordsData.Instance.current_dayRewardID));
    }

    /// <summary>By hours, days or years; he plays each day.</summary>
    [Theory]
    [InlineData(.6)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(400)]
    public void AClockThatWasAheadEndsNoRowOfWords(double days)
    {
        DailyWordsData.Instance.current_dayRewardID = 3;
        CompleteWord();
        Start(today.AddDays(days));
        CompleteWord();
        for (var day = 0; day < 3; day++)
        {
            Start(today.AddDays(day).AddHours(1));
            // Today's word raises 3 to 4, and the next two days bring it to 6 at most; less than 4
            // would mean that the clock broke the row.
            Assert.InRange(DailyWordsData.Instance.current_dayRewardID, 4, 6);
            CompleteWord();
        }
    }

    [Fact]
    public void ADayAheadEndsNoRowOfWordsBeforeThatOfTodayIsComplete()
    {
        DailyWordsData.Instance.current_dayRewardID = 3;
        CompleteWord();
        // Nothing is completed inside the loop. Two days on, the word between was missed and the
        // row shows 0, but a day back it must be 4 again.
        foreach (var (day, inRow) in (ReadOnlySpan<(int, int)>)[(1, 4), (2, 0), (1, 4)])
        {
            Start(today.AddDays(day));
            Assert.Equal(inRow, DailyWordsData.Instance.current_dayRewardID);
        }
    }

    /// <summary>He had left a word some days before, and that row was shorter.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void ADayBehindBringsNoEarlierRowOfWordsBack(int wrong)
    {
        for (var day = 1; day <= 6; day++)
        {
            Start(today.AddDays(day));
            // Day 1 is a row of its own, day 2 breaks it, and days 3 to 5 make the 3 seen on day
            // 6.
            if (day is not (2 or 6))
                CompleteWord();
        }
        Assert.Equal(3, DailyWordsData.Instance.current_dayRewardID);
        Start(today.AddDays(wrong));
        Start(today.AddDays(6));
        Assert.Equal(3, DailyWordsData.Instance.current_dayRewardID);
    }

    static void CompleteWord()
    {
        while (DailyWordsData.Instance.GetNewDailyLetter() is var letter and not default(char))
            DailyWordsData.Instance.PickedupLetter(letter);
    }

    static string State() =>
        string.Join(' ', [
            MarathonChallengeDatas.TotalScore, Stats.marathonChallengeReward, Stats.BattlePassCollectNum, Stats.BattlePassRewardIdx,
            CrazyRunner.Instance.Score, Stats.teamHistoryScore, Stats.teamChallengeReward, Player.amountOfKeys,
            Player.GetUpgradeAmount(PropType.helmet), Player.GetUpgradeAmount(PropType.headstart2000),
            Player.GetUpgradeAmount(PropType.scorebooster),
        ]);

    void Start(DateTime date, bool isKilled = false)
    {
        Player.SaveIfDirty();
        game.Dispose();
        game = new(folder: folder, now: date);
        if (isKilled)
            BattlePassManager.Instance.RequestBattlePassInfo();
        else
            Look();
    }

    /// <summary>The menu is open for a while.</summary>
    void Look()
    {
        game.Greeting();
        game.World.Run(31);
        isToldOfAnEnd = game.Screens.PopupContains(SeasonOverTip.Name);
        game.Greeting();
        game.World.Run(1);
    }
}
