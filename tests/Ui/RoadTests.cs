/*
 * Proves that each screen and popup in the catalogue, bar two exceptions, can be reached by
 * playing. Play sets up a saved profile and a day, then follows roads written as text, step by
 * step through Take. Meanwhile a Witness in the world notes in the shared set met whatever becomes
 * active. When all roads are done, the test compares that set with the catalogue, so a new popup
 * fails here until some road leads to it.
 */
using Gallery;

namespace Tests;

/// <summary>Whatever is built, players can get there.</summary>
public sealed class RoadTests
{
    /// <summary>
    /// The last part of each catalogue path labelled screen or popup, which is the name the screen
    /// cache knows it by.
    /// </summary>
    static readonly string[] all =
        [.. new[] { "screen", "popup" }.SelectMany(Contents.Catalog.Labelled).Select(static path => path.Split('/')[^1])];

    /// <summary>
    /// The first presents this game to players of others. The second presents others that the settings name, and has a test of its own.
    /// </summary>
    static readonly string[] elsewhere = ["CrossRushPopup", "PromotionInfoPopup"];

    /// <summary>What is no button.</summary>
    static readonly Dictionary<string, Action<Visit>> deeds = new()
    {
        ["*escape"] = static _ => Keys.Press(Key.Escape),
        ["*wait"] = static visit => visit.World.Run(4),
        ["*later"] = static visit => visit.World.Clock.UtcNow += TimeSpan.FromHours(1),
        ["*tomorrow"] = static visit => visit.World.Clock.UtcNow += TimeSpan.FromDays(1),
        ["*next-week"] = static visit => visit.World.Clock.UtcNow += TimeSpan.FromDays(7),
        ["*crash"] = static visit => visit.EndRun(),
        ["*result"] = End,
        ["*gain-a-level"] = static _ => Player.amountOfExp += Player.GetExpNeed(Player.amountOfLevel),
        ["*spend"] = static _ => Own(coins: 4000, helpers: 0),
        ["*write-code"] = static visit => Find(visit, "CodeField")!.Node.Get<TextField>()!.Type("LANEWAY"),
        ["*lose-the-server"] = static _ => Web.Use(new Silence()),
    };

    /// <summary>
    /// Shared by the witnesses of all calls to Play, so that the roads add up to one result.
    /// </summary>
    readonly HashSet<string> met = [];

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>Each road begins in the menu and names the buttons that are pressed. Much comes there by itself.</summary>
    [Fact]
    public void ARoadLeadsToEveryScreenAndPopup()
    {
        // A bar or a line break ends a road, and spaces part its steps. "Chests OffersUI_shop
        // Buy#1" presses three buttons, the last being the second one named Buy.
        Play(5, level: 12, """
            Gifts About | Gifts More | Gifts Open | Missions | settings | Card Friends | Avatar | Slots More | Season | Season | Time
            calendar | mail Email | Letters | Scoring | Collection | Wheel | medal | *escape | HolidayADPopup | BattlePassTokensPopup
            BattlePassDouble
            Boards | Runners Bonds | Ranks | Chests Info | Chests Buy | Chests OffersUI_shop Next Choose | Chests OffersUI_shop Buy#1
            Chests OffersUI_shop Perk | Chests Pack Buy | Chests Pack Buy | Chests Pack
            Events Enter Close | Events view/dawn Close Race Play | Events view/candy Close Play
            """);
        Play(5, level: 12, """
            PlayBtn Pause | PlayBtn headstart2000 scorebooster | PlayBtn *result *wait Text | PlayBtn *result *wait Missions
            PlayBtn *result *wait Claim *wait Chest | *later PlayBtn *result *wait Double Watch | *spend PlayBtn *crash Keys Shop
            *spend PlayBtn headstart2000 | PlayBtn scorebooster | PlayBtn Board | Chests OffersUI_shop Perk Buy | Chests UpgradesUI_shop
            Ranks Close Brag Brag | calendar day | *later PlayBtn *crash *wait End Try *wait *crash | Boards | Boards
            *tomorrow *lose-the-server Ranks
            """, static _ => Own(coins: 500_000, helpers: 1));
        // a new city opens
        Play(5, level: 4, "PlayBtn *gain-a-level *result Runner | Boards");
        Play(5, level: 12, "Events Enter#1 | Events view/candy Close Play", FinishEvents);

        // what is on offer on some days of a season, for those who have played for a while
        Play(3, level: 12, "pill | Perks", days: 20);
        Play(8, level: 7, "Pack003", days: 20);
        Play(10, level: 12, "Pack005 | Pack013", days: 20);
        Play(14, level: 12, "Pack001", days: 20);
        Play(15, level: 12, "Events view/dusk | Boards | Boards | Boards | Boards | Boards | PlayBtn *result | *next-week medal", days: 20);
        Play(19, level: 12, "Pack002 | Pack006", days: 20);
        Play(22, level: 12, "Pack012", days: 20);
        Play(26, level: 12, "InDayGift | *next-week *escape Boards *escape", days: 20);

        // the settings of the game's makers, no network, and a disk that has lost something
        Play(5, level: 12, "Update | settings Gift *write-code SendCode | PlayBtn *result | Boards", before: static folder =>
            folder.Write(DesktopPlatform.Settings, """{"store_page":"https://store.example","data":"99.0.0"}"""u8));
        Play(5, level: 12, "Boards | Ranks | Boards | Boards | Ranks", static visit =>
        {
            // No server date, no connection and a server out of reach together make up the game
            // without a network.
            ServerDate.Set(null);
            Device.Online = false;
            Web.Use(new Silence { IsGone = true });
        });
        Play(5, level: 12, "Boards", before: static folder =>
        {
            // Prefs works on the world that is open, so one is opened on this folder just to
            // delete the key, and is closed again before the visit begins.
            using var old = new World(Contents.Catalog, folder);
            Prefs.Delete("PlayerHasLevel");
        });
        Play(5, level: 12, "Settings", before: static folder =>
        {
            // Overwrites each playerdata file with a single character, so that none of them can be
            // read as a profile.
            foreach (var file in folder.List("playerdata"))
                folder.Write(file, "?"u8);
        });

        var missing = all.Except(elsewhere).Except(met).ToList();
        Assert.True(missing.Count == 0, $"Nothing leads to {string.Join(", ", missing)}.");
    }

    /// <param name="day">Of a season.</param>
    /// <param name="days">Since he has begun.</param>
    void Play(int day, int level, string roads, Action<Visit>? prepare = null, int days = 1, Action<Folder>? before = null)
    {
        // The fixed seed keeps profile and visit the same each time, which the written roads rely
        // on.
        var lot = new Random(1);
        // Day 1 is the season's first day, so day 5 adds four days, and the visit begins ten hours
        // after that.
        var now = Season.At(new(2026, 6, 1)).Start.AddDays(day - 1).AddHours(10);
        // With days at 1 the profile is saved as of today; with 20 it dates from 19 days before.
        var folder = new Profile("", level, 500_000, 5000, Runners: 0).Save(now.AddDays(1 - days), lot);
        // Runs between saving and loading, the one moment when the files can be changed before the
        // game reads them.
        before?.Invoke(folder);
        using var visit = new Visit(folder, now, (540, 960), lot);
        // Added before the first Settle, so that popups which open by themselves at the start are
        // noted too.
        visit.World.Add(new("Witness") { new Witness(met) });
        visit.Settle();
        prepare?.Invoke(visit);
        foreach (var road in roads.Split(['|', '\n'], StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            // Goes back first, so that each road starts from the menu wherever the last one ended.
            new Deed.Back().Do(visit);
            foreach (var step in road.Split(' '))
            {
                Take(visit, step, road);
                visit.Settle();
            }
        }
    }

    /// <param name="step">A deed, or a button.</param>
    static void Take(Visit visit, string step, string road)
    {
        // Names of deeds begin with a star and are looked up first; anything else must be a button
        // on the current screen.
        if (deeds.TryGetValue(step, out var deed))
        {
            deed(visit);
            return;
        }
        var box = Find(visit, step);
        // Gathered for the message alone, so that a failure shows which buttons could have been
        // named instead.
        var others = string.Join(' ', visit.Buttons.Select(static other => other.Node.Name).Distinct());
        Assert.True(box is not null, $"{road}: {Visit.Shown} has no {step}, but {others}.");
        visit.World.Pointer.Tap(box.Node);
    }

    /// <param name="button">Behind # stands how many others of its name come before it.</param>
    static HitBox? Find(Visit visit, string button)
    {
        // "Buy#1" splits into the name and 1, which skips one Buy and takes the second. Without #
        // the number is 0, the first. If there are too few, the result is null, and Take fails
        // with a message.
        var parts = button.Split('#');
        var number = parts.Length > 1 ? int.Parse(parts[1]) : 0;
        return visit.Buttons.Where(box => box.Node.Name == parts[0]).ElementAtOrDefault(number);
    }

    /// <summary>A good run, up to its result or to the new level that comes first.</summary>
    static void End(Visit visit)
    {
        new Deed.Score().Do(visit);
        GameStats.Instance.coins = 600;
        visit.EndRun();
        // Escape closes whatever comes in between, with a Settle after each press. The loop ends
        // only when one of the two names shows, so a run must lead to either.
        for (visit.Settle(); Visit.Shown is not ("GameoverUI" or "LevelUp_TaskPopup"); visit.Settle())
            Keys.Press(Key.Escape);
    }

    static void Own(int coins, int helpers)
    {
        Player.amountOfCoins = coins;
        Player.amountOfKeys = 0;
        Player.amountOfDaibi = 0;
        // IncreaseUpgradeAmount takes a difference, so the amount already owned is subtracted:
        // with 3 owned and 1 wanted it adds -2.
        foreach (var type in (PropType[])[PropType.helmet, PropType.headstart2000, PropType.scorebooster])
            Player.IncreaseUpgradeAmount(type, helpers - Player.GetUpgradeAmount(type));
    }

    static void FinishEvents(Visit visit)
    {
        Prefs.Set("CrazyRunnerLevel", 99);
        Prefs.Set("CrazyRunnerReward", 63);
        TeamWorkData.Instance.Renew();
        // The score has to be in place before CDandAddScore is called, and Renew comes before
        // both.
        GameStats.Instance.score = int.MaxValue;
        TeamWorkData.Instance.CDandAddScore();
    }

    /// <summary>Remembers all that shows, however briefly.</summary>
    sealed class Witness(HashSet<string> met) : Component
    {
        /// <summary>
        /// Looks at each step of the world and not just after Settle, so a popup that closes by
        /// itself in between still counts. Before there is a controller, nothing is noted.
        /// </summary>
        protected override void Step()
        {
            foreach (var name in all)
                if (UIScreenController.Found?.GetScreenFromCache(name) is { isActive: true })
                    met.Add(name);
        }
    }

    /// <summary>A server that does not answer, or cannot be reached.</summary>
    sealed class Silence : HttpMessageHandler
    {
        public bool IsGone { get; init; }

        /// <summary>
        /// The task is never completed unless IsGone is set, so a request stays open as with a
        /// silent server. With IsGone it has failed before it is returned.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
        {
            var answer = new TaskCompletionSource<HttpResponseMessage>();
            if (IsGone)
                answer.SetException(new HttpRequestException("No route."));
            return answer.Task;
        }
    }
}
