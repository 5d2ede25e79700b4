using System.Text.Json.Nodes;

namespace Gallery;

/// <summary>Groups of runners as a server would send them.</summary>
static class Groups
{
    static readonly (string Name, string Country, int Level, int Score, int Last)[] runners =
    [
        ("Amélie", "FR", 30, 1248300, 640000), ("Tomasz_7", "PL", 30, 719450, 410200), ("linh.runs", "VN", 29, 496020, 190400),
        ("Big Ben", "GB", 28, 333900, 166000), ("Kenji", "JP", 27, 204480, 88000), ("Noor", "EG", 27, 158210, 0),
        ("Zoé", "BE", 25, 134760, 61000), ("Matteo", "IT", 24, 121300, 24100), ("Olga", "UA", 24, 90050, 0),
        ("Jonas", "DE", 22, 73640, 21000),
        ("Priya", "IN", 20, 61220, 0), ("Thiago", "BR", 18, 44810, 0), ("Lucho", "AR", 15, 31070, 0), ("Saanvi", "IN", 12, 21950, 0),
        ("Emil", "SE", 9, 14200, 0), ("Tala", "PH", 7, 8120, 0), ("Oskar", "NO", 6, 5230, 0), ("Lupe", "MX", 5, 2140, 0),
        ("Sam", "US", 3, 900, 0),
    ];

    static readonly (int From, int Type, int Amount)[] levels =
        [(1000000, 2, 20), (400000, 2, 12), (150000, 2, 6), (60000, 1, 2000), (20000, 1, 800), (0, 1, 0)];

    static string Me => SecondManager.Instance.localuuid;

    /// <summary>The season of honours, with the player in the middle.</summary>
    /// <param name="last">His score of the last season.</param>
    public static void Honour(int score, int last = 0, bool hasRivals = true)
    {
        if (Me == "")
            Prefs.Set("localuserid", "me");
        HornorScore.Instance.GetServerData = false;
        PlayerInfo.Instance.CurHornorScore = score;
        var bands = levels.Select(
            (level, i) => Band(i == 0 ? int.MaxValue : levels[i - 1].From - 1, level.From, (level.Type, level.Amount)));
        HornorScore.Instance.PullGlobalListListener(1, new JsonObject
        {
            ["rank_data"] = Rows(score, last, 0, hasRivals ? 1 : 0),
            ["reward"] = new JsonArray([.. bands]),
            ["left_seconds"] = 3 * 86400 + 6 * 3600 + 100,
            ["current_season"] = 51,
        });
    }

    /// <summary>The weekend on which every run counts.</summary>
    /// <param name="hours">Since its start.</param>
    public static void Scoring(int score, int place = 0, int hours = 30)
    {
        if (Me == "")
            Prefs.Set("localuserid", "me");
        var now = DateManager.TranslateDateTimeToTimeStamp(World.Current.Clock.UtcNow);
        ServeTimeUpdate.Instance.GetServerTimeListener($"{now}");
        PlayerInfo.Instance.MyScoringChallengeScore = score;
        ScoringChallengeData.Instance.GetServerData = false;
        ScoringChallengeData.Instance.PullGlobalListListener(1, new JsonObject
        {
            ["rank_data"] = Rows(score, score, place, 1),
            ["reward"] = new JsonArray(
                Band(1, 1, (1, 5000), (2, 10), (3, 3)), Band(2, 3, (1, 3000), (2, 5)), Band(4, 10, (1, 1500), (2, 2)),
                Band(11, 30, (1, 500), (4, 2))),
            ["left_seconds"] = (96 - hours) * 3600,
            ["start_timestamp"] = now - hours * 3600,
            ["multiple"] = 2,
            ["activity_time"] = 345600,
        });
    }

    /// <summary>A new season has begun, and the last one is still to be paid.</summary>
    public static void Rewarded(int last)
    {
        Prefs.Set("current_season", 50);
        Honour(128450, last);
    }

    static JsonArray Rows(int score, int last, int place, int share) =>
        new([
            Row(Me, "player", "DE", 12, score, last, place),
            .. runners.Take(share * runners.Length)
                .Select((runner, i) => Row(i + "", runner.Name, runner.Country, runner.Level, runner.Score, runner.Last, i + 2)),
        ]);

    static JsonNode Row(string id, string name, string country, int level, int score, int last, int place) =>
        new JsonObject
        {
            ["uuid"] = id,
            ["uinfo"] = new JsonObject
            {
                ["playerName"] = name, ["country"] = country, ["playerLvl"] = level.ToString(),
                ["headiconID"] = (score % 24 + 1).ToString(),
            },
            ["score"] = score, ["last_season_score"] = last, ["last_season_rank"] = place,
        };

    static JsonNode Band(int ceiling, int lower, params (int Type, int Amount)[] goods) =>
        new JsonObject
        {
            ["rs_ceil"] = ceiling,
            ["rs_lower"] = lower,
            ["goods"] = new JsonArray([
                .. goods.Where(static good => good.Amount > 0)
                    .Select(static good => new JsonObject { ["goods_type"] = good.Type, ["goods_num"] = good.Amount }),
            ]),
        };
}
