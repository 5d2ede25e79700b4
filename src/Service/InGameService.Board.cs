using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

public sealed partial class InGameService
{
    const int Page = 100;

    /// <summary>The best of the week. Who has not run yet is not on it.</summary>
    string PullBoard(Form form)
    {
        CheckSealed(form);
        var player = store.Players[Player.IdOf(form["uuid"])];
        var own = ScoreOf(player, Contest.Kind.board);
        var week = Contests[Contest.Kind.board].At(Now);
        var rows = Ladder(player, week, IsForVips(form)).Select(static rival => (rival.Who.Id, Shown: rival.Who.ToJson(), rival.Score));
        if (own > 0)
            rows = rows.Append((Player.IdOf(player.Device), ToJson(player.Record), own));
        var board = new JsonObject();
        var count = form["num"] == "" ? Page : form.Number("num");
        foreach (var (id, shown, score) in rows.OrderByDescending(static row => row.Score).Take(count))
        {
            shown["score"] = score;
            board[id] = shown;
        }
        return Done(board);
    }

    /// <summary>Tells the place that a score would have.</summary>
    string PullPlace(Form form)
    {
        CheckSealed(form);
        var player = store.Players[Player.IdOf(form["uuid"])];
        var shown = ToJson(player.Record);
        shown["score"] = form.Number("start_score");
        shown["level"] = Place(player, Contests[Contest.Kind.board].At(Now), form.Number("start_score"), IsForVips(form));
        return Done(new JsonObject { [Player.IdOf(player.Device)] = shown });
    }

    /// <summary>The player's own score of this week, or the place that he has with it; nothing before his first run.</summary>
    string PullOwn(Form form, bool isPlace)
    {
        CheckSealed(form);
        var player = store.Players[Player.IdOf(form["uuid"])];
        var score = ScoreOf(player, Contest.Kind.board);
        return Done(
            score == 0 ? null
            : isPlace ? Place(player, Contests[Contest.Kind.board].At(Now), score, IsForVips(form))
            : score);
    }

    /// <summary>There are two boards: that of all, and that of those with a gem beside their name. The player belongs to both.</summary>
    static bool IsForVips(Form form) => form["rank_tag"] == "2";

    /// <summary>The best run of this week. The game may send that of last week once more, before it has noticed the new one.</summary>
    string PushBoard(Form form)
    {
        var player = Writer(form);
        if (form["date"] != WeekOf(Now.AddDays(-7)))
            Add(player, Contest.Kind.board, form.Number("score"));
        return Done();
    }

    /// <summary>Year and week as the game writes them: the first week is the one with New Year's Day.</summary>
    internal static string WeekOf(DateTime now)
    {
        var board = Contests[Contest.Kind.board];
        var sunday = board.Start(board.At(now)).AddDays(6);
        return string.Create(CultureInfo.InvariantCulture, $"{sunday.Year}{(sunday.DayOfYear - 1) / 7 + 1:D2}");
    }

    static int Place(Player player, int week, int score, bool onlyVips = false) =>
        1 + Ladder(player, week, onlyVips).Count(rival => rival.Score >= score);

    /// <summary>All others with their scores; those of a week that is over stay as they are.</summary>
    static IEnumerable<(Person Who, int Score)> Ladder(Player player, int week, bool onlyVips)
    {
        var contest = Contests[Contest.Kind.board];
        var seed = player.Seed();
        var passed = contest.Passed(week, Now);
        var season = SeasonDates.At(contest.Start(week));
        return Person.Draw(seed, Contest.Kind.board, week, season, contest.rivals)
            // a third of it is skill, the rest is luck
            .OrderBy(who => Lot.Of(seed, season, who.Number) / 2 + Lot.Of(seed, week, who.Number))
            .Select((who, i) => (Who: who, Score: Field.Board(seed, week, i, passed)))
            .Where(rival => rival.Who.IsVip || !onlyVips);
    }
}
