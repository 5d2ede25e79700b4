/*
 * Tests the weekly honour group: what is taken from a server's answer, how a finished season is
 * paid, and what the pages show with a group or without one. Answer feeds in the data that Group
 * builds, as if it had come from the server, while RankServer stands in for the connection where
 * the asking itself is tested. Seasons 12 and 13 serve as the old and the new one. Tests that
 * cross a restart open two games on one folder, and the first must be disposed before the second
 * reads it.
 */
using System.Text.Json.Nodes;

namespace Tests;

public sealed class HonourTests
{
    static HornorScore Honour => HornorScore.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>
    /// Clears GetServerData first, so that it shows afterwards whether this very answer was taken.
    /// </summary>
    internal static void Answer(JsonObject data)
    {
        Honour.GetServerData = false;
        Honour.PullGlobalListListener(1, data);
    }

    /// <summary>Whatever is wrong with an answer: the last group stays, and the next one is taken.</summary>
    [Fact]
    public void HalfAnAnswerChangesNothing()
    {
        using var world = new World();
        // Whoever has no points is left out, except the player himself: B is missing, "me" stays.
        Answer(Group.Honour(12, 100, ("A", 900, 0, false), ("me", 0, 0, false), ("B", 0, 0, false), ("C", 500, 0, false)));
        Assert.Equal(["A", "me", "C"], Honour.toprun.Select(static runner => runner.userId));

        foreach (var part in (string[])["rank_data", "reward", "left_seconds", "current_season"])
        {
            // Each part is replaced by a text, then by an array, and is at last missing
            // altogether. None of these answers may touch the three runners or season 12.
            foreach (var damage in (JsonNode?[])["?", new JsonArray("?")])
            {
                var data = Group.Honour(13, 100, ("me", 1, 1, false));
                // A JSON node can have only one parent, so a copy goes into the answer.
                data[part] = damage?.DeepClone();
                Answer(data);
                Assert.False(Honour.GetServerData);
            }
            var rest = Group.Honour(13, 100, ("me", 1, 1, false));
            rest.Remove(part);
            Answer(rest);
            Assert.Equal((3, 12), (Honour.toprun.Count, Honour.current_season));
        }
        Answer(Group.Honour(0, 100, ("me", 7, 0, false)));
        Assert.Equal((12, 7), (Honour.current_season, Player.CurHornorScore)); // there is no season 0
    }

    /// <summary>The last season pays once, also when nobody looked while it changed.</summary>
    [Theory]
    [InlineData(9000, true, 1, 0, 20)]
    [InlineData(9000, false, 2, 0, 12)]
    [InlineData(5000, false, 3, 0, 6)]
    [InlineData(3000, false, 4, 2000, 0)]
    [InlineData(999, false, -1, 0, 0)]
    public void ASeasonIsPaidOnce(int last, bool won, int level, int coins, int keys)
    {
        // The first game only knows the season while it runs; the second hears of the next one and
        // owes the reward. 9000 points reach the level from 8000, honour 2 with 12 keys; as
        // champion the same points give honour 1 and 20 keys. 999 miss the lowest paid level,
        // which begins at 1000.
        var folder = new MemoryFolder();
        using (var game = new Interface(folder: folder))
        {
            Answer(Group.Honour(12, 100, ("me", last, 0, false)));
            Assert.False(Honour.IsHasHornorRankReward());
        }
        using var next = new Interface(folder: folder);
        var before = (Player.amountOfCoins, Player.amountOfKeys);
        var asked = new Asked(TaskType.ChampionRankCount, TaskType.DiamondRankCount, TaskType.GoldenRankCount);
        Answer(Group.Honour(13, 100, ("me", 0, last, won), ("A", 100, 0, false)));
        Assert.Equal((level, level != -1, 0), (Honour.GetMyLastSeasonHornor(), Honour.IsHasHornorRankReward(), Player.CurHornorScore));

        // The page is opened twice and the reward may come up only the first time; the sums below
        // would show a second payment.
        for (var i = 0; i < 2; i++)
        {
            next.Screens.PushPopup("HornorRankPopup");
            next.Settle();
            if (next.Screens.GetCurrentPopupName() == "HornorRewardPopup")
            {
                Assert.True(next.Tap("HornorRewardPopup", "Claim"));
                next.Settle();
                // Not asserted, because this popup need not follow each claim.
                next.Tap("GetFreeRewardPopup", "Get");
                next.World.Run(3);
            }
            Assert.Equal("HornorRankPopup*", next.Shown);
            next.Screens.CloseAllPopups();
            next.Settle();
        }
        var medals = Player.TopRunData;
        Assert.Equal(
            (coins, keys, level is 1 or 2 or 3 ? 1 : 0, level == 4 ? 1 : 0),
            (Player.amountOfCoins - before.amountOfCoins, Player.amountOfKeys - before.amountOfKeys,
                medals.hasGoldMedal, medals.hasSliverMedal));
        // One mission for each of the honours 1 to 3, in the order in which they were asked:
        // honour 2 gives 0, 1, 0, while silver and no honour give three zeros.
        Assert.Equal([.. new[] { 1, 2, 3 }.Select(honour => honour == level ? 1 : 0)], asked.Progress);
        // the flags are written later than the profile: a kill in between must not pay again
        Prefs.Set("HasHornorRankReward13", 1);
        Assert.Null(Honour.Pay());
    }

    /// <summary>Or the last one again, because the clock was ahead.</summary>
    [Theory]
    [InlineData(14)]
    [InlineData(12)]
    public void ARewardThatNobodyTakesIsPaidWhenTheNextSeasonComes(int season)
    {
        var folder = new MemoryFolder();
        using (var game = new Interface(folder: folder))
        {
            Answer(Group.Honour(12, 100, ("me", 3000, 0, false)));
            Answer(Group.Honour(13, 100, ("me", 0, 3000, false)));
            Assert.True(Honour.IsHasHornorRankReward());
        }
        using var next = new Interface(folder: folder);
        var coins = Player.amountOfCoins;
        // Sent twice, because the second answer must not pay again.
        for (var i = 0; i < 2; i++)
            Answer(Group.Honour(season, 100, ("me", 0, 0, false)));
        // 3000 points are silver: 2000 coins and one medal are booked without a tap, and the
        // player is still to be told of it.
        Assert.Equal((coins + 2000, 1, true), (Player.amountOfCoins, Player.TopRunData.hasSliverMedal, Unclaimed.IsUntold));
        Assert.False(Honour.IsHasHornorRankReward());
    }

    /// <summary>The menu tells of the reward, and it is known with the group.</summary>
    [Theory]
    [InlineData(3000, 1)]
    [InlineData(0, 0)]
    public void ANewGameAsksForTheGroupWhileARewardWaits(int last, int asked)
    {
        var folder = new MemoryFolder();
        using (var game = new Interface(folder: folder))
        {
            Answer(Group.Honour(12, 100, ("me", last, 0, false)));
            Answer(Group.Honour(13, 100, ("me", 0, last, false)));
        }
        using var next = new Interface(folder: folder);
        var server = new RankServer();
        Web.Use(server);
        next.Greeting();
        // With 3000 points a reward waits and the group is asked for once; with 0 there is none,
        // and no request goes out.
        Assert.Equal(asked, server.Groups);
    }

    /// <summary>A run that ends before the game knows of the new season belongs to it, also when the last one had better ones.</summary>
    [Fact]
    public void ARunAfterTheSeasonsEndCountsInTheNextOne()
    {
        using var world = new World();
        Answer(Group.Honour(12, 100, ("me", 9000, 0, false)));
        // Less than his best of the season, so 9000 stays.
        Honour.Submit(5000);
        Assert.Equal(9000, Player.CurHornorScore);

        // The season had 100 seconds left, so it is over although no answer has said so yet.
        world.Clock.UtcNow += TimeSpan.FromSeconds(200);
        Honour.Submit(4000);
        Assert.False(Honour.GetServerData); // asked anew
        Answer(Group.Honour(13, 100, ("me", 0, 9000, false)));
        // The 4000 replace the better 9000 of the old season, and the server's 0 for him does not
        // wipe them out.
        Assert.Equal((4000, 4000), (Player.CurHornorScore, Honour.Me!.score));
    }

    [Theory]
    [InlineData("A9000 B8000 C5000 me300", "# A # B # C # # # me")]
    [InlineData("me0", "# # # # # # me")]
    [InlineData("me1200", "# me # # # # #")]
    [InlineData("A3 B5 C3", "# B # # # # # C A")]
    public void RunnersStandUnderTheLevelThatTheyHaveReached(string runners, string lines)
    {
        using var game = new Interface();
        // Splits "A9000" at its first digit into the id A and the score 9000; `is var start` only
        // gives the index a name.
        Answer(Group.Honour(12, 100, [.. runners.Split(' ').Select(static runner => runner.IndexOfAny([.. "0123456789"]) is var start
            ? (runner[..start], int.Parse(runner[start..]), 0, false) : default)]));
        Player.CurHornorScore = Honour.Me?.score ?? 0;
        game.Screens.PushPopup("HornorRankPopup");
        game.World.Run(2);
        var table = ((HornorRankScreen)game.Of("HornorRankPopup")).hornorView.table;
        var shown = table.Node.AllBelow<HornorRewardCell>().OrderByDescending(static cell => cell.Node.Position.Y);
        // From top to bottom, # stands for the head of a level and the rest are runners. In "A3 B5
        // C3" the first of the group, B, stands under the highest level in spite of only 5 points,
        // and C comes before A at the same score. With 0 points "me" is first as well, yet stays
        // at the bottom.
        Assert.Equal(lines, string.Join(' ', shown.Select(static cell => cell.Runner?.userId ?? "#")));
    }

    /// <summary>Without a group the result offers to ask again; who does not want to wait goes home.</summary>
    [Theory]
    [InlineData("OK", "GameoverUI", 1)]
    [InlineData("Cancel", "FrontUI", 0)]
    public void ALostConnectionIsTriedAgainFromTheResult(string answer, string screen, int groups)
    {
        using var game = new Interface();
        Device.Resize(1600, 900);
        var server = new RankServer { IsOffline = true };
        Web.Use(server);
        Prefs.Set("localuserid", "me");
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(5);
        Assert.True(game.Tap("GameoverUI", "Reconnect"));
        game.Settle();
        // The connection is back before the answer is tapped, so OK reaches the server once, and
        // Cancel goes to the menu without asking.
        server.IsOffline = false;
        Assert.True(game.Tap("NoNetworkGetPopup", answer));
        game.World.Run(3);
        Assert.Equal((screen, groups, true), (game.Screens.GetTopScreenName(), server.Groups, NoNetworkGetPopup.ToConnect));
    }

    [Theory]
    [InlineData("")]
    [InlineData(nameof(LanguageKey.UI_SCREEN_RANK_FRIEND_TITLE))]
    public void ALostConnectionIsTriedAgainFromThePage(string tab)
    {
        using var game = new Interface();
        var server = new RankServer { IsOffline = true };
        Web.Use(server);
        Prefs.Set("localuserid", "me");
        game.Screens.PushPopup("HornorRankPopup");
        // Long enough for the page to give up on the server and offer Reconnect.
        game.World.Run(7);
        if (tab != "")
            Assert.True(game.Tap("HornorRankPopup", tab));
        game.Settle();
        server.IsOffline = false;
        Assert.True(game.Tap("HornorRankPopup", "Reconnect"));
        game.World.Run(3);
        Assert.Equal(1, server.Groups);
        Assert.DoesNotContain(
            game.Of("HornorRankPopup").Node.AllBelow<HitBox>(), static box => box.Node is { Name: "Reconnect", ActiveInTree: true });
    }

    /// <summary>Also when it comes late, and names nobody who runs in the group.</summary>
    [Fact]
    public void AnAnswerBringsTheFriendsInPlaceOfTheLostConnection()
    {
        using var game = new Interface();
        Web.Use(new RankServer { IsOffline = true });
        game.Screens.PushPopup("HornorRankPopup");
        game.World.Run(7);
        Assert.True(game.Tap("HornorRankPopup", nameof(LanguageKey.UI_SCREEN_RANK_FRIEND_TITLE)));
        game.Settle();
        var friends = ((HornorRankScreen)game.Of("HornorRankPopup")).friends;
        // The friends' page shows the lost connection in place of its table until an answer comes,
        // even one with an empty group.
        Assert.Equal((true, false), (friends.No_oline.ActiveInTree, friends.table.Node.ActiveInTree));
        Answer(Group.Honour(12, 100));
        // A single step must be enough for the page to notice the answer.
        game.World.Step();
        Assert.Equal((false, true), (friends.No_oline.ActiveInTree, friends.table.Node.ActiveInTree));
        Assert.Contains(friends.Node.AllBelow<HornorRewardCell>(), static cell => cell.Runner is { IsME: true });
    }

    /// <summary>Passed for the first time in a season, somebody counts for the missions.</summary>
    [Fact]
    public void TheResultShowsThePlayerAmongHisGroupAndCountsWhomHeHasPassed()
    {
        using var game = new Interface();
        Device.Resize(1600, 900);
        Answer(Group.Honour(12, 100, ("A", 9000, 0, false), ("me", 0, 0, false), ("B", 5000, 0, false), ("C", 3000, 0, false)));
        var asked = new Asked(TaskType.BeatOwnHighscore);
        // 7000 points pass B and C, 9500 pass A as well, and 100 pass nobody new, so the count
        // stays at 3. It goes on over the runs and counts a rival once, though the mission is
        // named after the player's own score.
        foreach (var (score, passed) in ((int, int)[])[(7000, 2), (9500, 3), (100, 3)])
        {
            GameStats.Instance.score = score;
            game.Screens.SwitchScreen("GameoverUI");
            game.World.Run(4);
            Assert.Equal([passed], asked.Progress);
            Assert.Contains(game.Of("GameoverUI").Node.AllBelow<HornorRewardCell>(), static cell => cell.Runner is { IsME: true });
            game.Screens.SwitchScreen("FrontUI");
            game.Settle();
        }
    }
}
