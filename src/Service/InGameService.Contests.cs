using System.Text.Json.Nodes;

namespace Service;

public sealed partial class InGameService
{
    /// <summary>The player's group with the prizes for scores.</summary>
    string PullHonour(Form form)
    {
        var player = Known(form);
        var contest = Contests[Contest.Kind.honour];
        var period = contest.At(Now);
        var bands = new JsonArray();
        var above = int.MaxValue;
        foreach (var (name, prize) in Calendar.Current.Honours)
        {
            bands.Add(Band(name, above, prize.score, prize, HonourNumber));
            above = prize.score - 1;
        }
        return Done(new JsonObject
        {
            ["rank_data"] = Group(player, Contest.Kind.honour),
            ["reward"] = bands,
            ["left_seconds"] = Seconds(contest.End(period)) - Seconds(Now),
            ["current_season"] = period,
        });
    }

    /// <summary>The player's group with the prizes for places.</summary>
    string PullScoring(Form form)
    {
        var player = Known(form);
        var contest = Contests[Contest.Kind.scoring];
        var period = contest.At(Now);
        var bands = new JsonArray();
        var first = 1;
        foreach (var prize in Calendar.Current.Places)
        {
            bands.Add(Band($"{first}-{prize.last}", first, prize.last, prize, ScoringNumber));
            first = prize.last + 1;
        }
        return Done(new JsonObject
        {
            ["rank_data"] = Group(player, Contest.Kind.scoring),
            ["reward"] = bands,
            ["left_seconds"] = Math.Max(0, Seconds(contest.End(period)) - Seconds(Now)),
            ["start_timestamp"] = Seconds(contest.Start(period)),
            ["multiple"] = 2,
            ["activity_time"] = contest.days * 24 * 60 * 60,
        });
    }

    /// <summary>A best run counts in the honour group and on the board of all.</summary>
    string PushHonour(Form form)
    {
        var player = Push(form, Contest.Kind.honour);
        Add(player, Contest.Kind.board, form.Number("score"));
        return Done();
    }

    string PushScoring(Form form)
    {
        Push(form, Contest.Kind.scoring);
        return Done();
    }

    Player Push(Form form, Contest.Kind kind)
    {
        var player = Sender(form);
        Show(player, form["uinfo"]);
        Add(player, kind, form.Number("score"));
        return player;
    }

    void Add(Player player, Contest.Kind kind, int score)
    {
        if (score <= 0)
            return;
        var result = ThisWeek(player, kind, score);
        result.Score = Math.Max(result.Score, score);
        store.Keep();
    }

    /// <param name="score">One that is about to count.</param>
    static Result ThisWeek(Player player, Contest.Kind kind, int score = 0)
    {
        var contest = Contests[kind];
        var best = Math.Max(score, HistoryOf(player, Contest.Kind.board).Best);
        return HistoryOf(player, kind).In(contest.At(Now), contest, Now, player.Born, best);
    }

    static Dictionary<Contest.Kind, Contest> Contests => Calendar.Current.Contests;

    static History HistoryOf(Player player, Contest.Kind kind) =>
        player.Contests.TryGetValue(kind, out var history) ? history : player.Contests[kind] = new();

    /// <summary>Of this week; 0 before the first run.</summary>
    static int ScoreOf(Player player, Contest.Kind kind)
    {
        var week = Contests[kind].At(Now);
        return HistoryOf(player, kind).Results.Find(result => result.Period == week)?.Score ?? 0;
    }

    /// <summary>Everybody of a group with this week's score and the last one of the player's, the best first.</summary>
    JsonArray Group(Player player, Contest.Kind kind)
    {
        var contest = Contests[kind];
        var history = HistoryOf(player, kind);
        var period = contest.At(Now);
        if (history.Visit(period))
            store.Keep();
        var own = ThisWeek(player, kind);
        var last = history.Last;
        var seed = player.Seed();
        var passed = contest.Passed(period, Now);
        var people = Person.Draw(seed, kind, period, SeasonDates.At(contest.Start(period)), contest.rivals);

        List<(string Id, JsonObject Shown, int Score, int Before)> rows =
            [(Player.IdOf(player.Device), ToJson(player.Record), own.Score, last?.Score ?? -1)];
        foreach (var (i, person) in people.Index())
            rows.Add((person.Id, person.ToJson(), Reached(period, own, i, passed), Reached(last?.Period ?? period - 1, last ?? own, i, 1)));
        return [.. rows.OrderByDescending(static row => row.Score).Select(row =>
        {
            var place = row.Before < 0 ? -1 : 1 + rows.Count(other => other.Before > row.Before);
            return new JsonObject
            {
                ["uuid"] = row.Id,
                ["uinfo"] = row.Shown,
                ["score"] = row.Score,
                ["last_season_score"] = row.Before,
                ["last_season_rank"] = place,
                ["is_last_champion"] = place == 1 ? 1 : 0,
            };
        })];

        int Reached(int week, Result measure, int i, double share) =>
            Field.Group(contest, seed, week, i, measure.Expected, measure.Rise, share);
    }

    static JsonObject Band(string name, int ceiling, int lower, Prize prize, Func<Goods, int> number) =>
        new()
        {
            ["name"] = name,
            ["rs_ceil"] = ceiling,
            ["rs_lower"] = lower,
            ["goods"] = new JsonArray([.. prize.goods.Zip(prize.amounts, (goods, amount) =>
                new JsonObject { ["goods_type"] = number(goods), ["goods_num"] = amount })]),
        };

    static int HonourNumber(Goods goods) => goods == Goods.coins ? 1 : 2;

    static int ScoringNumber(Goods goods) =>
        goods switch
        {
            Goods.headstart2000 => 3,
            Goods.helmet => 4,
            Goods.scorebooster => 5,
            _ => (int)goods,
        };
}
