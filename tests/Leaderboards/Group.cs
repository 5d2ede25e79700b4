using System.Text.Json.Nodes;

namespace Tests;

/// <summary>What a server tells of a group; the player is "me".</summary>
static class Group
{
    /// <summary>Scores that the levels take, from the champion down, and what they pay: coins, or keys below 0.</summary>
    static readonly (int From, int Pays)[] levels = [(1000000, -20), (8000, -12), (5000, -6), (3000, 2000), (1000, 800), (0, 0)];

    /// <param name="runners">An id, this season's score, the last one's, and whether he was its champion.</param>
    public static JsonObject Honour(int season, int seconds, params (string Id, int Score, int Last, bool Won)[] runners)
    {
        Prefs.Set("localuserid", "me");
        return new()
        {
            ["rank_data"] = new JsonArray([
                .. runners.Select(static runner => new JsonObject
                {
                    ["uuid"] = runner.Id,
                    ["uinfo"] = new JsonObject { ["playerName"] = runner.Id },
                    ["score"] = runner.Score,
                    ["last_season_score"] = $"{runner.Last}",
                    ["is_last_champion"] = runner.Won ? 1 : 0,
                }),
            ]),
            ["reward"] = new JsonArray([
                .. levels.Select(static (level, i) => new JsonObject
                {
                    ["rs_ceil"] = i == 0 ? int.MaxValue : levels[i - 1].From - 1,
                    ["rs_lower"] = level.From,
                    ["goods"] = level.Pays == 0
                        ? []
                        : new JsonArray(new JsonObject { ["goods_type"] = level.Pays > 0 ? 1 : 2, ["goods_num"] = Math.Abs(level.Pays) }),
                }),
            ]),
            ["left_seconds"] = seconds,
            ["current_season"] = season,
        };
    }

    /// <param name="runners">An id, his points, and his place in the last challenge.</param>
    public static JsonObject Scoring(int start, int length, params (string Id, int Score, int Place)[] runners)
    {
        Prefs.Set("localuserid", "me");
        return new()
        {
            ["rank_data"] = new JsonArray([
                .. runners.Select(static runner => new JsonObject
                {
                    ["uuid"] = runner.Id, ["score"] = runner.Score, ["last_season_score"] = runner.Score,
                    ["last_season_rank"] = runner.Place,
                }),
            ]),
            ["reward"] = new JsonArray(
                Places(11, 30, (1, 500), (4, 2)), Places(1, 1, (1, 5000), (2, 10), (3, 3)), Places(2, 10, (1, 3000), (2, 5))),
            ["left_seconds"] = 1000,
            ["start_timestamp"] = start,
            ["activity_time"] = length,
        };
    }

    static JsonObject Places(int first, int last, params (int Type, int Amount)[] goods) =>
        new()
        {
            ["rs_ceil"] = first,
            ["rs_lower"] = last,
            ["goods"] = new JsonArray(
                [.. goods.Select(static good => new JsonObject { ["goods_type"] = good.Type, ["goods_num"] = good.Amount })]),
        };
}
