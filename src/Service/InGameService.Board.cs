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
        var (own, week) = (ScoreOf(player, Contest.Kind.board), Contests[Contest.Kind.board].At(Now));
        var people = Person.Draw(player.Seed(), Contest.Kind.board, week, SeasonDates.At(Now), Contests[Contest.Kind.board].rivals);
        var rows = people.Zip(Ladder(player, week), static (person, score) => (person.Id, Shown: person.ToJson(), Score: score));
        if (own > 0)
            rows = rows.Append((Player.IdOf(player.Device), ToJson(player.Record), own));
        var board = new JsonObject();
        foreach (var (id, shown, score) in rows.OrderByDescending(static row => row.Score).Take(form["num"] == "" ? Page : form.Number("num")))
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
        shown["level"] = Place(player, Contests[Contest.Kind.board].At(Now), form.Number("start_score"));
        return Done(new JsonObject { [Player.IdOf(player.Device)] = shown });
    }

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

    static int Place(Player player, int week, int score) => 1 + Ladder(player, week).Count(rival => rival >= score);

    /// <summary>The scores of all others; those of a week that is over stay as they are.</summary>
    static IEnumerable<int> Ladder(Player player, int week)
    {
        var contest = Contests[Contest.Kind.board];
        var (seed, passed) = (player.Seed(), contest.Passed(week, Now));
        return Enumerable.Range(0, contest.rivals).Select(i => Field.Board(seed, week, i, passed));
    }
}
