using System.Text.Json.Nodes;

namespace Gallery;

/// <summary>The board of the week: full, begun, and without a connection.</summary>
static class RankExhibits
{
    static readonly string[] people =
    [
        "Amélie FR", "Tomasz_7 PL", "linh.runs VN", "Big Ben GB", "Kenji JP", "Noor NL", "Zoé FR", "Matteo IT", "Olga UA",
        "Jonas DE", "Yara BR", "Lucho CO",
    ];

    static readonly Exhibit[] all =
    [
        Of("full-", 99, 128_450, 1), Of("fresh-", 99, 0, 1), Of("short-", 5, 2_600_000, 1), Of("offline-", 40, 900_000, 2),
        Of("vip-", 33, 128_450, 1, RankScreen.RankPopupType.VIP),
        new("ladder-FriendsUI", static world => ScreenExhibits.Stage(world, "FriendsUI", static name =>
        {
            PlayerInfo.Instance.autoShowChangePlayerName = false;
            PlayerInfo.Instance.highestScore = 128450;
            UIScreenController.Instance.SwitchScreen(name);
            UIScreenController.Instance.Node.AllBelow<MyRankCell>(hidden: true).First().OnChangeNameClick();
        }), Seconds: .8f, Scale: 1),
    ];

    static Exhibit Of(string kind, int count, int own, int status, RankScreen.RankPopupType board = RankScreen.RankPopupType.HighScore) =>
        new(kind + "RankScreen", world => ScreenExhibits.Stage(world, "RankScreen", name =>
        {
            PlayerInfo.Instance.autoShowChangePlayerName = false;
            Prefs.Set("localuserid", "me");
            ServeTimeUpdate.Instance.GetServerTimeListener("1798000000");
            UIScreenController.Instance.SwitchScreen(name);
            ServerManager.Instance.SynchroniseScore(own);
            ServerManager.Instance.SynchroniseScoreVIP(own);
            var screen = (RankScreen)UIScreenController.Instance.GetScreenFromCache(name)!;
            screen.ChangeState(board);
            var list = new JsonObject();
            for (var i = 0; i < count; i++)
            {
                var who = people[i % people.Length];
                list["r" + i] = new JsonObject
                {
                    ["playerName"] = who[..^3], ["country"] = who[^2..], ["playerLvl"] = $"{30 - i / 4}",
                    ["score"] = (int)(2_481_300 * Math.Pow(.937, i)),
                    ["subscription"] = board == RankScreen.RankPopupType.VIP || i % 3 == 1 ? "yes" : "no",
                };
            }
            (board == RankScreen.RankPopupType.VIP ? screen.vip : screen.highScore).PullGlobalListListener(status, list);
        }), Seconds: .8f, Scale: 1);
}
