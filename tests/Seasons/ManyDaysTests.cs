/*
 * Plays sixty days of the daily challenge and the daily word with a seeded random player and keeps
 * a second account of what he must own. The outer loop is one session: a new World over the same
 * MemoryFolder, so only what was saved reaches the next. In a session Renew gives the state of the
 * day, Act picks one action by chance, and Take books what it paid. The counts in coins, words,
 * chests and taken are then held against the game.
 */
namespace Tests;

public sealed class ManyDaysTests
{
    static readonly DateTime start = new(2026, 3, 20, 7, 0, 0, DateTimeKind.Utc);

    static DailyChallengeDatas Day => DailyChallengeDatas.Instance;
    static DailyWordsData Word => DailyWordsData.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>Somebody plays at all hours, closes the game now and then, travels, and changes his clock for the summer.</summary>
    [Theory]
    [InlineData(1, -11)]
    [InlineData(2, 1)]
    [InlineData(3, 14)]
    public void ForTwoMonthsEverythingThatIsEarnedIsPaidOnce(int seed, int zone)
    {
        var random = new Random(seed);
        var folder = new MemoryFolder();
        var now = start;
        var end = start.AddDays(60);
        HashSet<(DateTime, string)> taken = [];
        var coins = 0;
        var words = 0;
        var chests = 0;
        var days = new HashSet<DateTime>();
        while (now < end)
        {
            using var world = new World(Contents.Catalog, folder);
            world.Clock.UtcNow = now;
            world.Clock.Zone = TimeSpan.FromHours(zone + (now.Month > 3 ? 1 : 0));
            Player.amountOfLevel = 5;
            // A new player has 3000 coins, so the rest must equal the test's own count. Checked as
            // a session opens, it covers what the session before saved.
            Assert.Equal(coins, Player.amountOfCoins - 3000);
            for (var hours = random.Next(1, 30); hours > 0; hours--)
            {
                var state = Day.Renew();
                // whoever stays away for days
                coins += Unclaimed.Untold.Where(static reward => reward.Type == RewardType.coins).Sum(static reward => reward.Amount);
                // Left in the list, these rewards could be added to coins again in the next step.
                Unclaimed.Forget();
                if (state == DayState.Running)
                    days.Add(Day.freshTime.NextFreeDTime);
                Act(state);
                now = now.AddHours(random.Next(1, 5));
                world.Clock.UtcNow = now;
            }
            Player.SaveIfDirty();
            world.Run(2);
            Assert.Empty(world.Log.Errors);
        }
        using var last = new World(Contents.Catalog, folder);
        while (Word.TakeChest() is not null)
            chests++;
        // Guards against a random course in which too little happened for the other checks to mean
        // anything.
        Assert.True(taken.Count > 100 && words > 10 && days.Count > 30, $"{taken.Count} {words} {days.Count}");
        Assert.Equal(words, chests);

        void Act(DayState state)
        {
            switch (random.Next(6))
            {
                case 0:
                    Day.Ran(random.Next(200_000), coins: random.Next(900));
                    break;
                // With no letter left the guard fails and the default branch runs, so words is not
                // raised again for a finished word.
                case 1 when Word.GetNewDailyLetter() is var letter and not default(char):
                    for (var i = 0; i < 3 && letter != default; i++, letter = Word.GetNewDailyLetter())
                        Word.PickedupLetter(letter);
                    words += Word.isDailyWordComplete ? 1 : 0;
                    break;
                case 2:
                    chests += Word.TakeChest() is null ? 0 : 1;
                    break;
                case 3 when state != DayState.Running:
                    Take("yesterday", Day.GetLastDayReward());
                    break;
                case 4 when state == DayState.Running && Day.Has_rank_ToJoin_InTask():
                    Day.InHighestScoreChallenge = true;
                    break;
                default:
                    var step = random.Next(6);
                    Take("points " + step, Day.ClaimScore(step));
                    Take("coins " + step, Day.ClaimCoins(step));
                    break;
            }
        }

        void Take(string what, (RewardType Type, int Amount)[] rewards)
        {
            if (rewards is [])
                return;
            // The key joins the end of the current day with the kind of reward, so "coins 2" may
            // be paid again tomorrow but not twice today.
            Assert.True(taken.Add((Day.freshTime.NextFreeDTime, what)), $"{what} twice on {now}");
            coins += rewards.Where(static reward => reward.Type == RewardType.coins).Sum(static reward => reward.Amount);
        }
    }
}
