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
}
