/*
 * Checks the word of the day: when a new one begins, how completed words in a row are counted, and
 * how their chests are kept and paid. Tests of a restart set the clock, complete the word with
 * Finish and then open another world on the same MemoryFolder, which carries the state from one
 * game to the next. Where a world is not disposed, the test plays a kill: only what was written
 * while it ran can be found later.
 */
namespace Tests;

public sealed class WordTests
{
    static readonly DateTime monday = new(2026, 3, 2, 0, 0, 0, DateTimeKind.Utc);

    static DailyWordsData Word => DailyWordsData.Instance;

    /// <summary>
    /// Asks for the next missing letter and picks it up until there is none, which
    /// GetNewDailyLetter tells with default(char). It only ends if each letter picked up counts.
    /// </summary>
    static void Finish()
    {
        while (Word.GetNewDailyLetter() is var letter and not default(char))
            Word.PickedupLetter(letter);
    }

    /// <summary>
    /// The game is started at these hours, counted from a Monday on; with "+" the word is then completed, after so many hours more.
    /// </summary>
    [Theory]
    [InlineData("12+0 36", 1)]
    [InlineData("12 36", 0)]
    [InlineData("12+0 60", 0)]
    [InlineData("23+2 26", 1)] // past midnight, the word is still Monday's
    [InlineData("23+2 26+0 50", 2)]
    [InlineData("23+2 50", 0)]
    [InlineData("1+0 2 23 25+0 26 47 49", 2)]
    [InlineData("0+0 24+0 48+0 72+0 96+0 120+0 144", 6)]
    public void WordsOnDaysInARowAreCounted(string starts, int inRow)
    {
        // Take "23+2 26+0 50": Monday's word is begun at 23:01 and completed at 01:01 on Tuesday,
        // Tuesday's is completed at 02:01, and on Wednesday at 02:01 the row is 2.
        var folder = new MemoryFolder();
        var words = new HashSet<int>();
        var day = -1;
        foreach (var start in starts.Split(' '))
        {
            using var world = new World(Contents.Catalog, folder);
            var hours = start.Split('+').Select(int.Parse).ToArray();
            world.Clock.UtcNow = monday.AddHours(hours[0]).AddMinutes(1);
            var isNew = day != hours[0] / 24;
            // A new day brings an id not seen before or, if the id repeats, a flag back at 0; on
            // the same day neither may be so. The flag is set to 1 below so that the next start
            // can tell.
            Assert.Equal(isNew, words.Add(Word.current_wordID) || Word.dailylettersShowYellowBtn == 0);
            day = hours[0] / 24;
            Word.dailylettersShowYellowBtn = 1;
            if (hours.Length > 1)
            {
                world.Clock.UtcNow = world.Clock.UtcNow.AddHours(hours[1]);
                Finish();
            }
            // The last start is found by its text, so that text must not appear earlier in the
            // same case.
            if (start == starts.Split(' ')[^1])
            {
                Assert.Equal(inRow, Word.current_dayRewardID);
                // The index stops at 4: six words in a row still give All[4].
                Assert.Equal(OnedailywordsReward.All[Math.Min(inRow, 4)], Word.Reward);
            }
            Assert.Empty(world.Log.Errors);
        }
    }

    /// <summary>
    /// The menu is seen on some of five days, by a game that is never closed; with "+" the word is then completed. A new one calls there
    /// until the player looks at it.
    /// </summary>
    [Theory]
    [InlineData("0+ 1+ 2", 3, 2)]
    [InlineData("0+ 2", 2, 0)]
    [InlineData("0 1 2", 2, 0)]
    [InlineData("0+ 1 2+ 2", 3, 2)]
    public void AGameThatStandsOpenHasWordsForNewDays(string days, int words, int inRow)
    {
        using var game = new Interface(now: monday.AddHours(9));
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        var seen = new HashSet<int>();
        foreach (var day in days.Split(' '))
        {
            // A day is a single digit, so a case can reach day 9 at most.
            game.World.Clock.UtcNow = monday.AddDays(day[0] - '0').AddHours(9);
            game.Screens.SwitchScreen("FrontUI");
            game.Settle();
            // The dot is there exactly when the word is new; the tap on Letters below takes it
            // away.
            Assert.Equal(seen.Add(Word.current_wordID), MenuCallTests.Dots(game).Contains("Letters"));
            game.CloseNews();
            Assert.True(game.Tap("FrontUI", "Letters"));
            game.CloseNews();
            Assert.DoesNotContain("Letters", MenuCallTests.Dots(game));
            if (day.EndsWith('+'))
                Finish();
            // Leaving for the shop makes the next round open the menu anew.
            game.Screens.SwitchScreen("UpgradesUI_shop");
            game.Settle();
        }
        Assert.Equal((words, inRow), (seen.Count, Word.current_dayRewardID));
    }

    /// <summary>The computer's clock was some days ahead.</summary>
    [Fact]
    public void AWordThatWasCompletedInTheFutureClosesNoneWhenItsDayComes()
    {
        var folder = new MemoryFolder();
        // Day 5 comes first and its word is completed after the check. Back on day 0 the word
        // counts as complete, day 1 has a new one, and when day 5 really comes its word is open.
        foreach (var (start, day) in ((int[])[5, 0, 1, 5]).Index())
        {
            using var world = new World(Contents.Catalog, folder);
            world.Clock.UtcNow = monday.AddDays(day).AddHours(9);
            Assert.Equal(day == 0, Word.isDailyWordComplete);
            if (start == 0)
                Finish();
        }
    }

    [Fact]
    public void EqualLettersCountOneAfterTheOther()
    {
        using var world = new World(Contents.Catalog);
        Word.current_wordID = OneWords.All.Single(static word => word.word == "BANANA").id;
        Word.PickedupLetter('N');
        Assert.Equal(('B', false), (Word.GetNewDailyLetter(), Word.HasLetter(0)));
        // One N is already there, so after B and three A only the second N is missing.
        foreach (var next in "BAAA")
            Word.PickedupLetter(next);
        Assert.Equal(('N', false), (Word.GetNewDailyLetter(), Word.isDailyWordComplete));
        Word.PickedupLetter('N');
        Assert.True(Word.isDailyWordComplete && Word.GameOverGetChest);
    }

    /// <summary>Today's word begins, then a letter is found: each time the game is killed in the next moment.</summary>
    [Fact]
    public void AKillTakesNoLetterAndBringsNone()
    {
        var folder = new MemoryFolder();
        Play(0, Finish);
        // The chest of day 0 is still owed although the new word has begun.
        Play(1, static () => Assert.Equal((false, true), (Word.HasLetter(0), Word.GameOverGetChest)));
        Play(1, static () => Word.PickedupLetter(Word._dailyWord[0]));
        Play(1, static () => Assert.Equal((true, false), (Word.HasLetter(0), Word.HasLetter(1))));

        void Play(int day, Action play)
        {
            // nothing closes it
            var world = new World(Contents.Catalog, folder);
            world.Clock.UtcNow = monday.AddDays(day).AddHours(1);
            play();
            world.Run(.2f);
        }
    }

    /// <summary>The game is killed right after the last letter: only the preferences were written.</summary>
    [Fact]
    public void TheChestOfAWordOutlivesAKillAndIsPaidOnce()
    {
        var folder = new MemoryFolder();
        var killed = new World(Contents.Catalog, folder);
        killed.Clock.UtcNow = monday;
        Word.current_dayRewardID = 3;
        Finish();
        killed.Run(2);

        using (var later = new World(Contents.Catalog, folder))
        {
            later.Clock.UtcNow = monday.AddDays(5);
            Assert.Equal((0, false, true), (Word.current_dayRewardID, Word.isDailyWordComplete, Word.GameOverGetChest));
            Finish();
            // The calls run from left to right: the chest earned at a row of 3 comes first, then
            // the one of the new word, then nothing.
            Assert.Equal((ChestType.Gold, ChestType.Normal, null), (Word.TakeChest()?.reward, Word.TakeChest()?.reward, Word.TakeChest()));
        }
        using var last = new World(Contents.Catalog, folder);
        last.Clock.UtcNow = monday.AddDays(5);
        Assert.True(Word.isDailyWordComplete);
        Assert.False(Word.GameOverGetChest);
    }

    [Fact]
    public void AfterTheRunTheChestIsOpenedAndTheWordLeavesTheResult()
    {
        using var game = new Interface();
        game.Screens.SwitchScreen("GameoverUI");
        game.Settle();
        // Kept for both visits: the tip shows while the word is open and must be hidden once it is
        // complete.
        var tip = ((GameOverScreen)game.Of("GameoverUI")).wordTip.Node;
        Assert.True(tip.Active);
        Assert.Equal("", game.Screens.GetCurrentPopupName());

        game.Screens.SwitchScreen("FrontUI");
        Finish();
        game.Settle();
        game.Screens.SwitchScreen("GameoverUI");
        game.Settle();
        Assert.Equal(("Box_Open", false, false), (game.Screens.GetCurrentPopupName(), tip.Active, Word.GameOverGetChest));
    }

    [Fact]
    public void LettersLieWhereARunnerGetsThem()
    {
        using var world = new World(Contents.Catalog);
        Gallery.Journey.Begin(world, "Paris");
        // The second letter is the goal; if it is not reached in time, the message tells how far
        // the runner came.
        Assert.True(world.RunUntil(static () => Word.HasLetter(1), 400), $"{Character.Instance.z}");
        Assert.Empty(world.Log.Errors);
    }

    [Fact]
    public void KeysLeadToWhatTheWeekdayBrings()
    {
        using var game = new Interface();
        game.Screens.PushPopup("LettersCollectionPopup");
        game.Settle();
        foreach (var key in (Key[])[Key.Up, Key.Up, Key.Right, Key.Enter])
        {
            Keys.Press(key);
            game.World.Run(.2f);
        }
        var popup = (LettersCollectionPopup)game.Of("LettersCollectionPopup");
        Assert.Equal((false, true), (popup.lettersHelper.Node.Active, popup.activityHelper.Node.Active));
    }
}
