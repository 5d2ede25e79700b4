/*
 * Builds the node tree of the event screen and decides where its parts stand. Build makes the four
 * cards, the season strip and the header, and hands the labels, countdown and cards to the
 * screen's fields, which Refresh fills later. The local function Arrange places everything for a
 * wide or a narrow window. It runs when the window's shape is reported and, through the arrange
 * field, at the end of each Refresh, because the set of active cards may have changed by then.
 */
namespace Laneway;

public sealed partial class EventScreen
{
    /// <summary>The template "Prefabs/screens/EventScreen".</summary>
    public static Node Build()
    {
        var screen = new EventScreen
        {
            day = new() { View = DailyTaskEventCell.OnClickView, Enter = DailyTaskEventCell.OnClickView },
            race = new() { View = ViewRace, Enter = EnterRace },
            team = new() { View = ViewTeam, Enter = EnterTeam },
            marathon = new() { View = ViewMarathon, Enter = ViewMarathon },
        };
        screen.cards =
        [
            EventCard.Build(screen.day, LanguageKey.DAILY_CHALLENGE_NAME, "day"),
            EventCard.Build(screen.race, EventMode.Race.Title, EventMode.Race.View),
            EventCard.Build(screen.team, EventMode.Team.Title, EventMode.Team.View),
            EventCard.Build(screen.marathon, EventMode.Marathon.Title, EventMode.Marathon.View),
        ];
        var season = Kit.Box(out var strip, "hero/grape", default, default);
        var crown = Kit.Icon("crown", new(-560, 4, 0), 54);
        var name = Kit.Text(out screen.seasonname, default, 30, room: 160, align: 0);
        var time = Countdown.Build(out screen.seasonTime, default, 180);
        // An elapsed countdown refreshes the whole screen. The race card sets no Over of its own;
        // Refresh and ShowRace give seasonTime and that card the same end.
        screen.seasonTime.Over = screen.Refresh;
        screen.day.Over = screen.Refresh;
        screen.team.Over = screen.Refresh;
        screen.marathon.Over = screen.Refresh;
        var coins = new Node("Coins")
        {
            Kit.Icon("event-coin", default, 42), Kit.Text(out screen.daibiNum, new(25, 0, 0), 30, room: 90, align: 0),
        };
        var tasks = Way("Missions", "missions", LanguageKey.TASK_TIP_POPUP_TITLE, 200, static _ => OnClickTask());
        screen.perks = Way(
            "Perks", "coins", LanguageKey.UI_POPUP_DAILY_LIMIT_PACK_TITLE, 328, static _ => Screens.PushPopup("DoubleAndScorePackPopup"));
        // The order counts: Arrange pairs these by position with its lists of x values, so a new
        // part needs a number in both lists.
        Node[] parts = [name, time, coins, tasks, screen.perks];
        season.With([crown, .. parts]);
        var header = Kit.Header(out var back, LanguageKey.WEEKLY_ACTIVITY);
        back.Click = static _ => Screens.PushScreen("FrontUI");
        // Captured by Arrange and kept between calls, so that a refresh can arrange again without
        // being told the width.
        var isWide = false;
        screen.arrange = Arrange;
        return Kit.Screen(Name, screen, [season, .. screen.cards, header]).With(new Arranged(wide =>
        {
            isWide = wide;
            Arrange();
        }));

        void Arrange()
        {
            season.LocalPosition = isWide ? new(0, 415, 0) : Canvas.At(360, 166);
            season.LocalScale = new(isWide ? 1.3f : 1);
            strip.Size = new(isWide ? 1200 : 672, 84);
            crown.Active = isWide;
            foreach (var (part, x) in parts.Zip<Node, float>(isWide ? [-524, -238, -108, 128, 419] : [-314, -63, 52, 206, 284]))
                part.LocalPosition = new(x, 4, 0);
            // Hidden cards take no place, so those after them move up.
            var there = Array.FindAll(screen.cards, static card => card.Active);
            for (var i = 0; i < there.Length; i++)
            {
                // the last of an odd number stands in the middle
                var isAlone = i == there.Length - 1 && i % 2 == 0;
                // Wide, four cards stand at x -542 and 542 in rows at y 110 and -312; of three,
                // the last goes to 0, -312. Narrow, they form one column at 342, 598, 854 and so
                // on.
                there[i].LocalPosition =
                    isWide ? new(isAlone ? 0 : (i % 2 - .5f) * 1084, 110 - i / 2 * 422, 0) : Canvas.At(360, 342 + i * 256);
                there[i].LocalScale = new(isWide ? 1.56f : 1);
            }
        }
    }

    /// <summary>A square button; a wide window has room for its name.</summary>
    static Node Way(string name, string icon, LanguageKey word, float width, Action<Node> open)
    {
        // Both buttons do the same; the Arranged below shows just one of them at a time.
        var square = Kit.Square(out var tap, name, "sky", icon, default, 62);
        var named = Kit.Button(out var press, word, name, "sky", default, new(width, 56), 27, icon, 42);
        tap.Click = open;
        press.Click = open;
        return new(name) { square, named, new Arranged(isWide =>
        {
            square.Active = !isWide;
            named.Active = isWide;
        }) };
    }
}
