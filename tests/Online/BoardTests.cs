/*
 * Asks for the ranking through a Cable that can fail or answer in the service's place, and checks
 * what the handler hears and whether the list counts as today's. Ask sets the fault and the
 * answer, lets the world run and returns the code with the players in their order.
 * Network.Cache.IsCacheAllRank tells whether today's list is in; the tests clear it to begin a new
 * day. Another test follows the weekly score across the end of its week.
 */
using System.Text.Json.Nodes;
using static Tests.Cable;

namespace Tests;

/// <summary>The list of the week, with and without a server.</summary>
public sealed class BoardTests
{
    const string Monday = """{"status":1,"data":{"b":{"score":9},"a":{"score":5}}}""";
    const string Tuesday = """{"status":1,"data":{"c":{"score":11}}}""";

    [Fact]
    public void AMorningWithoutNetworkDoesNotKeepTheBoardFromTheEvening()
    {
        using var game = new OnlineGame();
        game.LogIn();
        // Without a kept list the handler is not called at all, so Ask returns its empty start
        // value.
        Assert.Equal("", Ask(game, Fault.Pulled, "")); // nothing to show yet
        Assert.Equal("1 b a", Ask(game, Fault.None, Monday));
        Assert.True(Network.Cache.IsCacheAllRank);

        Network.Cache.IsCacheAllRank = false; // the next day
        // Three ways to get no usable answer: each brings yesterday's players under code 2 in
        // place of 1.
        foreach (var fault in (Fault[])[Fault.Pulled, Fault.Missing, Fault.Page])
            Assert.Equal("2 b a", Ask(game, fault, ""));
        // A refusal is an answer, so its code and message are passed on and the kept list is not
        // shown.
        Assert.Equal("0 no", Ask(game, Fault.Refused, ""));
        Assert.Equal("-1 no data", Ask(game, Fault.None, """{"status":1}"""));
        // None of the failures may set this, or the board would not be asked for again that day.
        Assert.False(Network.Cache.IsCacheAllRank);
        Assert.Equal("1 c", Ask(game, Fault.None, Tuesday));
        Assert.True(Network.Cache.IsCacheAllRank);
        Assert.Equal("2 c", Ask(game, Fault.Pulled, ""));
    }

    /// <summary>Half a list is not today's list.</summary>
    [Theory]
    [InlineData("""{"status":1,"data":{"c":5,"d":{"name":"D"},"e":{"score":"many"}}}""", "2 b a", false)]
    [InlineData("""{"status":1,"data":{"c":5,"d":{"score":"11"}}}""", "1 c d", true)]
    [InlineData("""{"status":1,"data":[]}""", "1 ", true)] // nobody has run yet
    public void ABoardWithoutScoresIsAskedForAgain(string answer, string shown, bool isToday)
    {
        // One usable score is enough: "11" as text counts, and c comes along without one. With
        // none, yesterday's list stays.
        using var game = new OnlineGame();
        game.LogIn();
        Ask(game, Fault.None, Monday);
        Network.Cache.IsCacheAllRank = false;
        // The tuple is filled from left to right, so the flag is read after the question.
        Assert.Equal((shown, isToday), (Ask(game, Fault.None, answer), Network.Cache.IsCacheAllRank));
    }

    [Fact]
    public void ARunCountsUntilItsWeekIsOverAlsoAtTheEndOfAYear()
    {
        // The 26th is a Saturday. The score holds on Sunday and is gone on Monday; the lower 300
        // neither replaces the 500 nor adds to it.
        using var game = new OnlineGame(now: new(2026, 12, 26, 12, 0, 0, DateTimeKind.Utc));
        game.LogIn();
        foreach (var score in (int[])[500, 300])
            ServerManager.Instance.Score_Week.Upload(score);
        foreach (var (day, score) in ((int, int)[])[(27, 500), (28, 0)])
        {
            game.World.Clock.UtcNow = new(2026, 12, day, 12, 0, 0, DateTimeKind.Utc);
            ServeTimeUpdate.Instance.RequestServerTime();
            game.World.Run(.2f);
            Assert.Equal(score, ServerManager.Instance.Score_Week.Value);
        }
    }

    /// <summary>What the handler hears, and the players in their order.</summary>
    static string Ask(OnlineGame game, Fault fault, string answer)
    {
        // Both are set each time, so nothing lingers from the question before; the answer is used
        // only with Fault.None.
        game.Cable.Faults["/getRankList"] = fault;
        game.Cable.Answers["/getRankList"] = answer;
        var heard = "";
        ScoreRankRequest.Instance.GetRankList_Server_AES(
            "allrank", RankType.week, ServeTimeUpdate.Instance.Date, 100, RankOrder.Desc,
            (code, data) => heard = FormattableString.Invariant(
                $"{code} {(data is JsonObject rows ? string.Join(' ', rows.Select(static row => row.Key)) : data)}"));
        // The answer arrives while the world runs; read any earlier, heard would still be empty.
        game.World.Run(.5f);
        return heard;
    }
}
