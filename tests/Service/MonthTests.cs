/*
 * Walks the calendar of campaigns day by day as a player would meet it, and checks that the packs
 * sold in it are fair. Running turns a reply of the service into names with start and end, and the
 * tests compare these with the world's clock. The player's birth matters as well as the season, so
 * clients are made with a chosen birth or at a chosen time. The tests on packs compare campaign
 * numbers, buy from a running offer, or weigh rewards against the price.
 */
using System.Text.Json.Nodes;
using Service;

namespace Tests;

public sealed class MonthTests
{
    /// <summary>
    /// Titles of campaigns of which at most one may run at a time.
    /// </summary>
    static readonly string[] afterRuns = ["002", "003", "004", "005", "012"];

    /// <summary>Nothing drowns, bores or cheats a player, whenever he begins.</summary>
    [Theory]
    [InlineData(-400, 1100)]
    [InlineData(0, 60)]
    [InlineData(9, 60)]
    [InlineData(20, 60)]
    public void OneThingComesAtATimeAndNoneBeforeItsTime(int firstDay, int days)
    {
        using var world = new World(Contents.Catalog);
        var start = SeasonDates.Start(53);
        var born = start.AddDays(firstDay);
        world.Clock.UtcNow = born;
        var player = new ServiceClient(born: born);
        var news = start;
        var last = DateTime.MinValue;
        var known = new HashSet<string>();
        // A player born before the season, as with -400, is watched from its first day, others
        // from their own. Noon keeps the checks away from the change of day.
        for (var now = start.AddDays(Math.Max(0, firstDay)).AddHours(12); days-- > 0; now = now.AddDays(1))
        {
            world.Clock.UtcNow = now;
            var day = $"day {(now - SeasonDates.Start(SeasonDates.At(now))).Days + 1}, {(now - born).Days + 1} of the player";
            var campaigns = Running(player.Post("/api/campaign/getCampaignInfo", ("lid", "4")), "title");
            // The start belongs to the campaign, the end does not, so one may end at the moment
            // when the next begins.
            Assert.True(campaigns.All(one => one.Start <= now && now < one.End), day);
            // None of the three runs in the player's first 24 hours, and exactly one at any later
            // check. Born on day 9, he has none at noon of day 9 and one at noon of day 10.
            Assert.True(campaigns.Count(static one => one.Name is "007" or "008" or "009") == ((now - born).Days > 0 ? 1 : 0), day);
            Assert.True(campaigns.Count(static one => afterRuns.Contains(one.Name)) <= 1 && campaigns.Length <= 3, day);

            var marathon = Assert.Single(Running(player.Post("/api/campaign/getCampaignCommon", ("lid", "4")), "key"));
            // The marathon began less than a season ago, and its start never moves back from one
            // day to the next.
            Assert.True(marathon.Start <= now && now - marathon.Start < TimeSpan.FromDays(SeasonDates.Days) && marathon.Start >= last, day);
            last = marathon.Start;
            // Count is needed for its effect: it adds all of today's campaigns to known, where Any
            // would stop at the first new one. It also has to stand before the weekdays, or it
            // would be skipped on those. The start is part of the key, so a campaign that returns
            // is new again.
            if (campaigns.Append(marathon).Count(one => known.Add($"{one.Name} {one.Start}")) > 0
                || now.DayOfWeek is DayOfWeek.Monday or DayOfWeek.Wednesday or DayOfWeek.Friday)
                news = now;
            Assert.True(now - news < TimeSpan.FromDays(3), day);
        }
        Assert.Empty(world.Log.Errors);
    }

    [Fact]
    public void PacksThatReturnCanBeBoughtAgain()
    {
        using var world = new World(Contents.Catalog);
        world.Clock.UtcNow = SeasonDates.Start(52);
        var player = new ServiceClient();
        foreach (var season in new[] { 54, 55 })
        {
            // The number holds the season, 54406 and then 55406, so the returning pack is a
            // different one to the game. The other campaign keeps 112 in both seasons.
            Assert.Equal(406 + 1000 * season, Number(season, day: 19, "006"));
            Assert.Equal(112, Number(season, day: 22, "012"));
        }

        int Number(int season, int day, string title)
        {
            // Days count from 1, so day 19 is 18 days after the start.
            world.Clock.UtcNow = SeasonDates.Start(season).AddDays(day - 1);
            var campaigns = player.Post("/api/campaign/getCampaignInfo", ("lid", "4"))["data"]!.AsArray();
            return int.Parse((string)campaigns.First(one => (string)one!["title"]! == title)!["cgid"]!);
        }
    }

    [Fact]
    public void AnOfferOfTwoPacksSellsBoth()
    {
        using var game = new Interface();
        var player = new ServiceClient(born: game.World.Clock.UtcNow.AddDays(-3));
        // The manager has to take in the campaigns first, as the packs below must be running.
        CollectUpgradeManager.Instance.Analysis(player.Post("/api/campaign/getCampaignInfo", ("lid", "4")).ToJsonString(), server: true);
        PlayerInfo.Instance.amountOfKeys = 630;
        // IsOnSale is read after Buy, so a pack must leave the sale by being bought. The keys set
        // above must last for all packs of the offer.
        foreach (var pack in Pack.All.Where(static pack => pack.Campaign == CollectUpgradeManager.giftTitle))
            Assert.True(pack.Running is not null && pack.Buy() && !pack.IsOnSale, pack.Popup);
    }

    /// <summary>Between these a key is worth as many coins to a player, as he is good and plays much.</summary>
    [Theory]
    [InlineData(157)]
    [InlineData(256)]
    public void NoPackThatComesAgainPaysForItself(int key)
    {
        // Measures everything in coins; rewards other than coins and keys count as nothing.
        int Worth(RewardType type, int amount) => type switch { RewardType.coins => amount, RewardType.keys => amount * key, _ => 0 };
        using var world = new World(Contents.Catalog);
        var again = Pack.All.Where(static pack => Calendar.Current.Campaigns[pack.Campaign].again).ToArray();
        Assert.Equal(3, again.Length);
        // Rewards must be worth at least one coin less than the price, or buying again and again
        // would bring profit. At 157 coins a key, a price of 10 keys is 1570 and allows rewards up
        // to 1569.
        Assert.All(again, pack => Assert.InRange(
            pack.Rewards.Sum(reward => Worth(reward.type, reward.amount)),
            0,
            Worth(pack.Price.Currency == InAppData.DataType.Coin ? RewardType.coins : RewardType.keys, pack.Price.Amount) - 1));
    }

    /// <summary>
    /// Campaigns carry their name under different fields in the two replies, so the caller says
    /// which one to read.
    /// </summary>
    static (string Name, DateTime Start, DateTime End)[] Running(JsonObject reply, string name)
    {
        Assert.Equal(1, (int)reply["status"]!);
        return [.. reply["data"]!.AsArray().Select(one => ((string)one![name]!, Time(one["start_time"]!), Time(one["end_time"]!)))];

        static DateTime Time(JsonNode milliseconds) => DateTimeOffset.FromUnixTimeMilliseconds((long)milliseconds).UtcDateTime;
    }
}
