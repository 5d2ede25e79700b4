/*
 * Drives the weekly ranking screen in a simulated game and compares rows, places and requests with
 * the board that the test has prepared. Most tests call LogIn, which puts a RankServer in place,
 * then fill its Board and alternate Open and Leave, since a new visit decides whether the kept
 * list is shown or the server is asked again. Score, place and cache live in singletons such as
 * ServerManager.Instance and Network.Cache, so the steps of a test build on each other and cannot
 * be reordered. Answers come from other threads, therefore waiting goes through Wait, which keeps
 * the world stepping.
 */
namespace Tests;

public sealed class RankScreenTests
{
    /// <summary>
    /// The middle of a week: one day later is still the same week, four days later is Monday the
    /// 20th, when the score of the week starts again.
    /// </summary>
    static readonly DateTime thursday = new(2026, 7, 16, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>His best run of the week is 5000.</summary>
    [Theory]
    [InlineData(0, 0, 1)] // an honest board without anybody
    [InlineData(37, 9000, 38)] // as many others, the last of whom has so much
    [InlineData(37, 4000, 37)]
    [InlineData(37, 5000, 38)] // equals keep their places
    [InlineData(100, 4000, 100)]
    [InlineData(100, 9000, 214)] // not among the best: the server knows
    public void ThePlayerStandsWhereHisBestRunOfTheWeekBelongs(int others, int last, int place)
    {
        using var game = new Interface();
        var server = LogIn(thursday);
        // Best first, 1000 points apart, the last with exactly the given score. With 37 others and
        // 4000, r35 has 5000 and r36 has 4000: 36 runners have at least 5000, so the player is
        // 37th.
        server.Board = [.. Enumerable.Range(0, others).Select(i => ($"r{i}", last + 1000 * (others - 1 - i)))];
        // The server never puts this score on its Board, so the player's row has to be worked in
        // by the game itself.
        ServerManager.Instance.UploadScore(5000);
        var board = Open(game);
        Assert.Equal((PullListResult.Success, place), (board.result, PlayerInfo.Instance.GlobalRank));
        // The player adds a row only while there is room: 37 others make 38 rows, 100 others still
        // make 100. When all of those are better, his place is the 214 of the server's withScore
        // answer.
        Assert.Equal(Math.Min(100, others + 1), board.topRunList.Count);
        Assert.Equal(Enumerable.Range(1, board.topRunList.Count), board.topRunList.Select(static run => run.rank));
    }

    [Fact]
    public void WithoutAConnectionTheLastBoardStaysAndTheNextVisitBringsAFreshOne()
    {
        using var game = new Interface();
        var server = LogIn(thursday);
        server.Board = [("Old", 100)];
        Assert.False(Open(game).offline.Active);
        Leave(game);

        // the next morning: the marks of the day are gone, the list is still there
        Network.Cache.IsCacheAllRank = false;
        server.IsOffline = true;
        // Changed while out of reach, so that seeing "Old" below proves the list was the kept one.
        server.Board = [("New", 200), ("me", 150)];
        var board = Open(game);
        Assert.Equal((true, "Old"), (board.offline.Active, board.topRunList[0].userId));
        Leave(game);

        server.IsOffline = false;
        // The failed visit must not count as the visit of the day, or "Old" would still stand
        // here.
        Assert.Equal("New", Open(game).topRunList[0].userId);
        Assert.False(board.offline.Active);
        Leave(game);
        Open(game);
        // "Old" was the first request and "New" the second. The offline visit is not counted, as
        // the server refuses it before it counts, and the last visit used the kept list.
        Assert.Equal(2, server.Asked); // once a day is enough

        // over night the game stays open
        Network.Cache.setDailyGem();
        game.World.Clock.UtcNow += TimeSpan.FromDays(1);
        ServerDate.Set(thursday.AddDays(1));
        Leave(game);
        Open(game);
        // The new day does two things: it causes a third request, and it clears the mark that
        // setDailyGem had left.
        Assert.Equal((3, true), (server.Asked, Network.Cache.NotGetGemAlready()));
        Leave(game);

        // on Monday without a connection: what was reached in the old week does not count in the new one
        ServerDate.Set(thursday.AddDays(4));
        server.IsOffline = true;
        board = Open(game);
        // The kept list may still be shown, but the 0 points belong to the new week, and -1 stands
        // for a place that nobody could tell.
        Assert.Equal((true, 0, -1), (board.offline.Active, ServerManager.Instance.Score_Week.Value, PlayerInfo.Instance.GlobalRank));
        Leave(game);
        server.IsOffline = false;

        // the game stays open until the next week
        ServerDate.Set(thursday.AddDays(4));
        server.Board = [("Monday", 10)];
        Assert.Equal("Monday", Open(game).topRunList[0].userId);
    }

    /// <summary>On the first morning of a week.</summary>
    [Fact]
    public void WhoIsAloneOnTheBoardFindsOthersThereAtTheNextVisit()
    {
        using var game = new Interface();
        var server = LogIn(thursday);
        // Each pair holds the names on the server and the rows expected. "me" is the id the server
        // gives the player, so his own entry must not add a second row.
        foreach (var (others, shown) in ((string[], int)[])[([], 1), (["me"], 1), (["First", "me"], 2), (["First", "Late", "me"], 2)])
        {
            server.Board = [.. others.Select(static (name, i) => (name, 300 - i))];
            Assert.Equal(shown, Open(game).topRunList.Count);
            Leave(game);
        }
        // The first two visits found only the player, so each next one asked again. The third
        // found "First" and was kept, which is why "Late" is missing in the fourth.
        Assert.Equal(3, server.Asked);
    }

    [Fact]
    public void WhoOpensTheBoardBeforeTheLoginSeesItAllTheSame()
    {
        using var game = new Interface();
        ServerDate.Set(thursday);
        var server = new RankServer { Board = [("First", 300)] };
        Web.Use(server);
        // Open is no use here: it waits for a result, and until the login there is only the
        // loading popup.
        game.Screens.SwitchScreen("RankScreen");
        game.World.Run(1);
        Assert.Equal("RankLoadingPopup", game.Screens.GetCurrentPopupName());
        SecondManager.Instance.RequestGuestUserID();
        game.World.Run(1);
        Assert.Equal(("", "First"), (game.Screens.GetCurrentPopupName(), BoardOf(game).topRunList[0].userId));
    }

    [Theory]
    [InlineData("  Zoë the Great ", "Zoë the Great")]
    [InlineData("   ", "")]
    public void TheNameIsChangedWhereItStands(string typed, string told)
    {
        using var game = new Interface();
        var server = LogIn(thursday);
        server.Board = [("First", 300)];
        Open(game);
        // nobody has asked him before
        var field = game.Of("RankScreen").Node.AllBelow<TextField>().Single();
        field.Text = typed;
        Assert.True(game.Tap("RankScreen", "Submit"));
        game.Settle();
        // A blank name is refused: after trimming nothing is left, and the player must not end up
        // with an empty name.
        Assert.Equal(told != "", ServerManager.Instance.GetPlayerName() == told);
        var name = ServerManager.Instance.GetPlayerName();
        Assert.Equal(2, game.Of("RankScreen").Node.AllBelow<Label>().Count(label => label.Text == name)); // in the list as well
        Leave(game);
        Open(game);
        // The field is gone at the second visit, even when the typed name was refused.
        Assert.Empty(game.Of("RankScreen").Node.AllBelow<TextField>());
    }

    [Fact]
    public void ANameFromOutsideIsShownAsItIs()
    {
        using var game = new Interface();
        LogIn(thursday).Board = [("[FF0000]red\n[-]", 900), ("a name as long as a whole street", 800)];
        Open(game);
        // Only labels without markup count, because there the brackets are plain text and cannot
        // colour anything. The line break is dropped, and the long name is cut after 16
        // characters.
        var names = game.Of("RankScreen").Node.AllBelow<Label>().Where(static label => !label.Markup)
            .Select(static label => label.Text).ToList();
        Assert.Contains("[FF0000]red[-]", names);
        Assert.Contains("a name as long a", names);
    }

    /// <summary>A few rows take turns for a hundred places.</summary>
    [Fact]
    public void TheListIsWholeFromTopToBottom()
    {
        using var game = new Interface();
        LogIn(thursday).Board = [.. Enumerable.Range(0, 100).Select(static i => ($"r{i}", 100_000 - i))];
        Open(game);
        var list = game.Of("RankScreen").Node.AllBelow<ScrollViewRecyclel>().Single();
        // the window changes its shape while the list is half-way
        list.Place = .5f;
        var edge = Edge();
        Device.Resize(1920, 1080);
        Device.Resize(540, 960);
        Assert.Equal(edge, Edge(), .01f);
        var seen = new SortedSet<int>();
        for (var share = 0f; share <= 1; share += .01f)
        {
            list.Place = share;
            var window = list.Panel.Window;
            // Rows are reused, so some may wait outside the window; only those inside it are
            // compared. Y grows upwards, hence the descending order from top to bottom.
            var rows = list.Node.AllBelow<TopRunCell>()
                .Select(row => (row.data!.rank, list.Node.ToLocal(row.Node.Position).Y))
                .Where(row => row.Y < window.Max.Y && row.Y > window.Min.Y)
                .OrderByDescending(static row => row.Y).Select(static row => row.rank).ToList();
            // Without a gap or a double: a row that kept the data of its former place would break
            // the sequence.
            Assert.Equal(Enumerable.Range(rows[0], rows.Count), rows);
            seen.UnionWith(rows);
        }
        // Ranks 4 to 100, 97 in all; the first three never appear as a TopRunCell of this list.
        Assert.Equal(Enumerable.Range(4, 97), seen);

        float Edge() => list.Node.ToWorld(new(0, list.Panel.Window.Max.Y, 0)).Y;
    }

    /// <summary>With the rivals that come with the game.</summary>
    [Fact]
    public void TheBoardIsFullAtOnceAndTellsWhatTheLetterOfMondayBrings()
    {
        using var game = new Interface();
        game.World.Clock.UtcNow = thursday;
        ServiceStart.Begin();
        ServerDate.Set(thursday);
        SecondManager.Instance.RequestGuestUserID();
        Wait(static () => ServerManager.Instance.CanUploadPlayerName());

        var board = Open(game);
        // Without any points the player takes the last of the hundred places.
        Assert.Equal((100, 100), (board.topRunList.Count, PlayerInfo.Instance.GlobalRank));
        Leave(game);
        ServerManager.Instance.UploadScore(1_000_000);
        ServerManager.Instance.UploadScoreVip(1_000_000);
        game.World.Run(1);
        var place = PlayerInfo.Instance.GlobalRank; // told before anybody looks
        board = Open(game);
        Assert.Equal(place, PlayerInfo.Instance.GlobalRank);
        Assert.Equal(1 + board.topRunList.Count(static run => run.highestScore > 1_000_000), place);
        Assert.InRange(place, 2, 40);

        // the other board has those with a gem beside their name
        var known = PlayerInfo.Instance.VipRank;
        var screen = (RankScreen)game.Of("RankScreen");
        screen.ChangeState(RankScreen.RankPopupType.VIP);
        // The second board has a result of its own, which is still None until its answer has come.
        Wait(() => screen.vip.result != PullListResult.None);
        var vips = screen.vip.topRunList;
        Assert.All(vips, static run => Assert.Equal("yes", TopRunCell.InfoOf(run).isVip));
        Assert.Equal((known, known), (PlayerInfo.Instance.VipRank, 1 + vips.FindIndex(static run => run.IsMe)));
        Assert.InRange(vips.Count, 20, 50);
        Leave(game);

        // on Monday all begin anew
        game.World.Clock.UtcNow = thursday.AddDays(4);
        ServerDate.Set(thursday.AddDays(4));
        board = Open(game);
        Assert.Equal((0, 100), (ServerManager.Instance.Score_Week.Value, PlayerInfo.Instance.GlobalRank));
    }

    /// <summary>
    /// The server must be in place before the user id is requested, and the date set. It is
    /// returned with an empty Board, to be filled before the first Open.
    /// </summary>
    static RankServer LogIn(DateTime now)
    {
        var server = new RankServer();
        Web.Use(server);
        ServerDate.Set(now);
        SecondManager.Instance.RequestGuestUserID();
        Wait(static () => ServerManager.Instance.CanUploadPlayerName());
        return server;
    }

    static GlobalScrollView BoardOf(Interface game) => ((RankScreen)game.Of("RankScreen")).highScore;

    /// <summary>
    /// Returns only when there is a result, a failed one included, and the screen has come to rest.
    /// </summary>
    static GlobalScrollView Open(Interface game)
    {
        game.Screens.SwitchScreen("RankScreen");
        Wait(() => BoardOf(game).result != PullListResult.None);
        game.Settle();
        return BoardOf(game);
    }

    /// <summary>Servers answer from threads of their own.</summary>
    static void Wait(Func<bool> isDone) =>
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                // The step lets the game take up what has arrived; without it the condition could
                // stay false until the twenty seconds are over and the test fails.
                World.Current.Step();
                return isDone();
            },
            TimeSpan.FromSeconds(20)));

    /// <summary>
    /// Popups are closed after the switch, so that none is left over FrontUI to disturb the next
    /// visit.
    /// </summary>
    static void Leave(Interface game)
    {
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        game.Screens.CloseAllPopups();
        game.Settle();
    }
}
