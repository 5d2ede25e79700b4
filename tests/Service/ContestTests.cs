/*
 * Plays the game's weekly contests through its service and checks places, rivals, last week's
 * results and the prize that comes by letter. Each test makes a World first, because ServiceClient
 * takes the current one, then sets the clock, posts scores and reads the standings back. Rows and
 * PlaceOf read the two group contests, Board the common list of the week. Days and weeks pass by
 * setting the world's clock, so the order of clock changes, runs and reads is part of what is
 * tested.
 */
using System.Text.Json.Nodes;
using Service;

namespace Tests;

public sealed class ContestTests
{
    const string Honour = "/api/Groupcompete/pullGroupCompeteData";
    const string Scoring = "/api/Challengecompete/pullData";

    /// <summary>People of every skill, who get better with practice, end everywhere: often well, seldom far behind.</summary>
    [Fact]
    public void ThePlayerIsAmongEqualsWeekAfterWeek()
    {
        // The fixed seed repeats the same 24 lives on each run, so the bounds at the end meet the
        // same numbers.
        var random = new Random(5);
        List<int> honour = [];
        List<int> scoring = [];
        for (var life = 0; life < 24; life++)
        {
            using var world = new World(Contents.Catalog);
            // Shifting the start by life % 7 lets lives begin on each weekday, and so at different
            // points of both contests.
            var start = SeasonDates.Start(60).AddDays(life % 7);
            world.Clock.UtcNow = start;
            var player = new ServiceClient($"device {life}");
            var skill = Math.Exp(random.NextDouble() * 4);
            var best = 0;
            var sum = 0;
            for (var day = 0; day < 42; day++)
            {
                world.Clock.UtcNow = start.AddDays(day).AddHours(12);
                var now = world.Clock.UtcNow;
                // The best run starts anew on Wednesday, the sum on Friday. Both resets must come
                // before the day's runs, or a score of the old week would be carried into the new
                // one.
                best = now.DayOfWeek == DayOfWeek.Wednesday ? 0 : best;
                sum = now.DayOfWeek == DayOfWeek.Friday ? 0 : sum;
                for (var run = 0; run < 3; run++)
                {
                    // Skill lies between 1 and about 55, practice grows with the root of the day,
                    // and luck multiplies by about 0.37 to 2.7. With skill 1, a run on day 0
                    // brings some 735 to 5436 points.
                    var score = (int)(2000 * skill * Math.Sqrt(day + 1) * Math.Exp(random.NextDouble() * 2 - 1));
                    if (score > best)
                    {
                        best = score;
                        player.Run(score);
                    }
                    if (now.DayOfWeek is DayOfWeek.Friday or DayOfWeek.Saturday or DayOfWeek.Sunday or DayOfWeek.Monday)
                    {
                        // This contest gets the running total of its four days, Friday to Monday,
                        // not the single run.
                        sum += score;
                        player.Push("/api/Challengecompete/pushData", sum);
                    }
                }
                // On Tuesday, after the day's runs, both weeks are complete: the sum stopped on
                // Monday and the best run is reset on Wednesday. Days 7 to 41 hold five Tuesdays,
                // so 24 lives give 120 places.
                if (day > 6 && now.DayOfWeek == DayOfWeek.Tuesday)
                {
                    honour.Add(PlaceOf(player, Honour));
                    scoring.Add(PlaceOf(player, Scoring));
                }
            }
        }
        foreach (var (places, group) in new[] { (honour, 20), (scoring, 40) })
        {
            places.Sort();
            // Of 120 sorted places this is the one at index 60. It must lie in 2 to 6 in the group
            // of 20, and in 2 to 13 in the group of 40.
            Assert.InRange(places[places.Count / 2], 2, group / 3);
            Assert.InRange(places.Count(static place => place == 1), 1, places.Count / 3);
            // Index 108 of 120: at least the worst tenth must end fourth or lower, so that winning
            // is not a matter of course.
            Assert.InRange(places[places.Count * 9 / 10], 4, group);
        }
    }

    /// <summary>Whom the player has seen stays as he was, from the lesson on: no run moves anybody but himself.</summary>
    [Theory]
    [InlineData(Honour)]
    [InlineData(Scoring)]
    public void RivalsNeverAnswerARun(string path)
    {
        using var world = new World(Contents.Catalog);
        world.Clock.UtcNow = SeasonDates.Start(60).AddDays(2);
        var player = new ServiceClient();
        player.Run(900);
        foreach (var days in new[] { 0, 0, 2, 6, 1 })
        {
            // The steps add up, so the checks fall on days 2, 2, 4, 10 and 11 of the season.
            world.Clock.UtcNow = world.Clock.UtcNow.AddDays(days);
            var before = Rivals();
            player.Run(3_000_000);
            player.Push("/api/Challengecompete/pushData", 9_000_000);
            // Rows are compared as text and in order, so a change in any field of a rival, or of
            // two rivals' order, fails.
            Assert.Equal(before, Rivals());
        }
        string[] Rivals() =>
            [.. Rows(player, path).Where(row => (string)row["uuid"]! != player.Id).Select(static row => row.ToJsonString())];
    }

    /// <summary>In both groups and on the board of all.</summary>
    [Fact]
    public void RivalsRunOnWithTheDays()
    {
        using var world = new World(Contents.Catalog);
        var player = new ServiceClient();
        long[] before = [0, 0, 0];
        // Visits days 4.1, 5.1 and 6.1. The player posts no score, so the growth comes from the
        // others, and the zeros at the start make the first sums prove themselves positive.
        for (var day = 4.1; day < 7; day++)
        {
            world.Clock.UtcNow = SeasonDates.Start(60).AddDays(day);
            long[] now = [Sum(Rows(player, Honour)), Sum(Rows(player, Scoring)), Sum(Board(player).Select(static row => row.Value!))];
            Assert.All(before.Zip(now), static sums => Assert.True(sums.First < sums.Second));
            before = now;
        }

        static long Sum(IEnumerable<JsonNode> rows) => rows.Sum(static row => (long)row["score"]!);
    }

    /// <summary>Who stays away finds the result of his last week once, whatever he does to his clock.</summary>
    [Theory]
    [InlineData(7)]
    [InlineData(10)]
    [InlineData(40)]
    public void TheLastResultIsToldInTheWeekOfTheReturn(int away)
    {
        using var world = new World(Contents.Catalog);
        var first = SeasonDates.Start(60).AddDays(4);
        world.Clock.UtcNow = first;
        var player = new ServiceClient();
        player.Run(90_000);
        player.Run(4000); // the best run counts, not the last
        player.Push("/api/Challengecompete/pushData", 200_000);
        Assert.Equal((0, -1), Told());

        world.Clock.UtcNow = first.AddDays(away);
        Assert.Equal((90_000, 200_000), Told());
        player.Run(1000);
        Assert.Equal((90_000, 200_000), Told());
        // Reading a week earlier uses the result up: back on the day of the return, nothing is
        // told any more. Told is called here for what the service remembers of it, not for its
        // value.
        world.Clock.UtcNow = first.AddDays(away - 7);
        Told();
        world.Clock.UtcNow = first.AddDays(away);
        Assert.Equal((0, -1), Told());
        world.Clock.UtcNow = first.AddDays(away + 7);
        // In the week of the return he made one run of 1000 and pushed no sum, hence -1 for the
        // second contest.
        Assert.Equal((1000, -1), Told());

        (int, int) Told() => (Math.Max(0, Last(Honour)), Last(Scoring));

        int Last(string path) => (int)Rows(player, path).First(row => (string)row["uuid"]! == player.Id)["last_season_score"]!;
    }

    [Fact]
    public void TheBoardShowsTheBestRunOfTheWeekAndItsPrizeComesByLetter()
    {
        using var world = new World(Contents.Catalog);
        world.Clock.UtcNow = SeasonDates.Start(60).AddDays(3);
        var player = new ServiceClient();
        Assert.Equal(99, Board(player).Count);
        player.Run(500_000);
        Send(800_000, world.Clock.UtcNow);
        Send(2_000_000, world.Clock.UtcNow.AddDays(-5)); // the best run of last week, once more
        var board = Board(player);
        var scores = board.Select(static row => (int)row.Value!["score"]!).ToArray();
        Assert.Equal(scores.OrderDescending(), scores);
        // A JSON object keeps the order of the reply, so the index gives the place. For a missing
        // player IndexOf returns -1, and place 0 fails the range below.
        var place = 1 + board.IndexOf(player.Id);
        Assert.InRange(place, 2, 60);
        // Asks for the place by score. His best is 800000, so the last row must carry the same
        // level as his place on the whole board.
        var near = player.Envelope(
            "/Gameappdata/getRankList_withScore",
            ("rank_tag", "1"), ("num", "1"), ("start_score", "800000"), ("end_score", "810000"), ("order", "2"));
        Assert.Equal(place, (int)near["data"]!.AsObject().Last().Value!["level"]!);

        world.Clock.UtcNow = SeasonDates.Start(60).AddDays(40);
        Assert.Equal(99, Board(player).Count);
        // Five weeks have gone by, but he ran in one only, so exactly one such letter may be
        // there.
        var prize = Assert.Single(player.Letters(), static letter => letter.Key.StartsWith("PLACE-")).Value!["goods"]![0]!;
        Assert.InRange(int.Parse((string)prize["goods_num"]!), 1, Calendar.Current.Places[0].amounts[0] - 1); // he was not the first

        void Send(int score, DateTime week) => player.Envelope(
            "/Gameappdata/setRankList", ("rank_tag", "1"), ("rank_type", "week"),
            ("date", DateManager.CalcWeekRankString(week)), ("score", $"{score}"));
    }

    /// <summary>Many are there for a whole season, and no two of its weeks end alike.</summary>
    [Fact]
    public void OnTheBoardPeopleRiseAndFall()
    {
        using var world = new World(Contents.Catalog);
        var player = new ServiceClient();
        List<string>[] weeks = [.. Enumerable.Range(0, 4).Select(week =>
        {
            world.Clock.UtcNow = SeasonDates.Start(60).AddDays(7 * week + 6.9);
            return Board(player).Select(static row => row.Key).ToList();
        })];
        var known = weeks.Aggregate(static IEnumerable<string> (left, week) => [.. left.Intersect(week)]).ToArray();
        Assert.InRange(known.Length, 33, 66);
        Assert.InRange(weeks.Select(static week => week[0]).Distinct().Count(), 3, 4);
        // Compares the first index with the mean of the three later ones: 10, followed by 12, 9
        // and 9, would fail.
        Assert.All(known, who => Assert.NotEqual(weeks[0].IndexOf(who), weeks[1..].Average(week => week.IndexOf(who))));
    }

    /// <summary>Weeks of the game end with a year, and one a day early.</summary>
    [Fact]
    public void TheServiceTellsLastWeekFromThisOneAllYearRound()
    {
        using var world = new World(Contents.Catalog);
        for (var monday = SeasonDates.Start(60); monday.Year < 2040; monday = monday.AddDays(7))
            for (var day = 0; day < 7; day++)
            {
                Assert.NotEqual(DateManager.CalcWeekRankString(monday.AddDays(day)), InGameService.WeekOf(monday.AddDays(day - 7)));
                // The day two before monday names the past week, because the very last day may
                // already count as the next one. WeekOf must give that name for all seven days.
                Assert.Equal(DateManager.CalcWeekRankString(monday.AddDays(-2)), InGameService.WeekOf(monday.AddDays(day - 7)));
            }
    }

    static JsonObject Board(ServiceClient player) => player.Envelope(
        "/Gameappdata/getRankList", ("rank_tag", "1"), ("rank_type", "week"), ("date", ""), ("order", "1"))["data"]!.AsObject();

    /// <summary>
    /// FindIndex gives -1 for a player who is not listed, so place 0 means absent and 1 means
    /// first.
    /// </summary>
    static int PlaceOf(ServiceClient player, string path) => 1 + Rows(player, path).FindIndex(row => (string)row["uuid"]! == player.Id);

    static List<JsonNode> Rows(ServiceClient player, string path)
    {
        var data = player.Post(path, ("uid", player.Id), ("level", "6"))["data"]!;
        return [.. data["rank_data"]!.AsArray().Select(static row => row!)];
    }
}
