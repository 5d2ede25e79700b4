/*
 * Feeds server replies about campaigns to CollectUpgradeManager.Analysis and moves the clock to
 * see which one runs and what becomes of the finds. Reply writes such an answer with start and end
 * in days from a fixed noon, which the constructor also sets as the time. Restart is the step at
 * which a newly begun collection takes over from the last. Prefs carries the reply kept from last
 * time and the state that has to outlast a single call.
 */
namespace Tests;

public sealed class CampaignTests : IDisposable
{
    static readonly DateTime day = new(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc);
    readonly World world = new(Contents.Catalog);

    public CampaignTests() => world.Clock.UtcNow = day;

    public void Dispose() => world.Dispose();

    static CollectUpgradeManager Campaigns => CollectUpgradeManager.Instance;

    /// <summary>
    /// The day is given in UTC, so the result does not depend on the time zone of the machine.
    /// </summary>
    static long Milliseconds(double days) => new DateTimeOffset(day.AddDays(days)).ToUnixTimeMilliseconds();

    /// <summary>
    /// The start goes out as a number and the end as text, so both forms have to be understood.
    /// </summary>
    static string Reply(params (string Title, double From, double To)[] packs) =>
        $$"""{"status":2,"data":[{{string.Join(',', packs.Select(static pack =>
            $$"""
            {"title":"{{pack.Title}}","position":"","cgid":"12","goods":[],
            "start_time":{{Milliseconds(pack.From)}},"end_time":"{{Milliseconds(pack.To)}}"}
            """))}}]}""";

    [Fact]
    public void FindsAreKeptUntilTheNextCollectionHasBegun()
    {
        Assert.True(Campaigns.Analysis(Reply(("007", -1, 27)), server: true));
        Assert.Equal(1, Prefs.Get("AutoShowCollect", 0));
        Campaigns["007"] = 500;
        Campaigns["001"] = 500;
        // Finds for a collection that is not running are not kept, so 001 reads 0.
        Assert.Equal((500, 0), (Campaigns["007"], Campaigns["001"]));

        Assert.True(Characters.LoadFile() && Helmets.Load());
        // in the last week a letter says how many are left
        foreach (var (date, told) in ((int, bool)[])[(19, false), (21, true)])
        {
            world.Clock.UtcNow = day.AddDays(date);
            Assert.Equal(told, ServiceStart.Text("MAIL_SEASON", 60).Contains("500"));
        }

        // one that is still to come takes nothing away, whatever stands first
        world.Clock.UtcNow = day.AddHours(1);
        Assert.True(Campaigns.Analysis(Reply(("008", 1, 29), ("007", -1, 27)), server: true));
        Assert.Equal((500, "007"), (Campaigns["007"], Campaigns.GetActiveRolePack()!.title));

        // Both collections run on day 2. Restart goes over to 008 and turns the 500 finds of 007
        // into 15,000 coins, which comes to 30 each.
        world.Clock.UtcNow = day.AddDays(2);
        Campaigns.Restart();
        Assert.Equal((0, "008"), (Campaigns["007"], Campaigns.GetActiveRolePack()!.title));
        Assert.Equal([(RewardType.coins, "", 15_000)], Unclaimed.Untold);
        // what was found before the server has told of it again
        Campaigns["008"] = 5;
        Assert.True(Campaigns.Analysis(Reply(("007", -1, 1), ("008", 1, 29)), server: true));
        Assert.Equal(5, Campaigns["008"]);
    }

    [Fact]
    public void OnlyAWholeReplyTakesThePlaceOfTheLast()
    {
        Assert.True(Campaigns.Analysis(Reply(("005", -1, 1)), server: true));
        var known = Prefs.Get("010", "");
        // One bad entry spoils the reply, even with a good one behind it. The last two are made
        // from the kept reply, so they differ from a valid one only in the broken places.
        string[] bad =
        [
            "", "<html>", "[]", """{"status":0,"data":[]}""", """{"status":1}""", """{"status":1,"data":{}}""",
            """{"status":1,"data":[7]}""",
            known.Replace("\"12\"", "\"many\""), known.Replace("[{", "[{},{\"start_time\":\"soon\"},{"),
        ];
        Assert.All(bad, static reply => Assert.False(Campaigns.Analysis(reply, server: true)));
        // After the refusals the old campaign still runs, and the kept text is unchanged.
        Assert.Equal((true, 12, known), (Campaigns.GetPack("005")!.Check(), Campaigns.GetPack("005")!.cgId, Prefs.Get("010", "")));

        // who sets his clock back waits until it has caught up
        Campaigns.Analysis(known, server: false);
        // Two hours earlier still lies within the campaign, which began a day before, so it is the
        // clock going back that makes Check fail.
        world.Clock.UtcNow = day.AddHours(-2);
        Assert.False(Campaigns.GetPack("005")!.Check());
        world.Clock.UtcNow = day.AddHours(2);
        Assert.True(Campaigns.GetPack("005")!.Check());
    }

    [Fact]
    public void ANewCampaignOfTheRunnersOfTheHourBeginsWithTheFirst()
    {
        Prefs.Set("BlackFiveIndex", 1);
        // The campaign begins only tomorrow, so the index must not be touched yet.
        Campaigns.Analysis(Reply(("002", 1, 4)), server: true);
        Assert.Equal(1, Prefs.Get("BlackFiveIndex", 0));
        world.Clock.UtcNow = day.AddDays(2);
        Campaigns.Analysis(Reply(("002", 1, 4)), server: true);
        Assert.Equal(-1, Prefs.Get("BlackFiveIndex", 0));
        Prefs.Set("BlackFiveIndex", 0);
        // The same reply again, with the campaign already begun: the index was reset once and now
        // keeps its place.
        Campaigns.Analysis(Reply(("002", 1, 4)), server: true);
        Assert.Equal(0, Prefs.Get("BlackFiveIndex", 0));
    }

    /// <summary>Only the finds of this run's collection lie on the track, and nothing for who still learns to run.</summary>
    [Theory]
    [InlineData(TutorialStep.Taught, "Headset")]
    [InlineData(TutorialStep.AfterShopClick, "")]
    public void ThingsToCollectLieOnTheTrack(int tutorialStep, string find)
    {
        world.Add(new Node("GlobalInit") { new GlobalInit() });
        PlayerInfo.Instance.tutorialStep = tutorialStep;
        Campaigns.Analysis(Reply(("008", -1, 29)), server: true);
        // Restart makes 008 the collection of this run, so it has to come before the slot picks
        // what to show.
        Campaigns.Restart();
        var slot = world.Add(PickupNodes.CollectSlot(default)).Get<CollectUpgrade>()!;
        List<Node> shown = [];
        slot.PerformRandomizer(shown);
        Assert.Equal(find, string.Join(' ', shown.Select(static node => node.Name)));
        // The list handed back and the children that are switched on must agree; for a learner
        // both are empty.
        Assert.Equal(find, string.Join(' ', slot.Node.Children.Where(static node => node.Active).Select(static node => node.Name)));
    }
}
