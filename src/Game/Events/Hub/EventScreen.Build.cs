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
        var season = Kit.Box("hero/grape", default, new(672, 84))
            .With([
                Kit.Icon("crown", new(-298, 4, 0), 54),
                Kit.Text(out screen.seasonname, new(-266, 4, 0), 30, room: 158, align: 0),
                Countdown.Build(out screen.seasonTime, new(-25, 4, 0), 166),
                Kit.Icon("event-coin", new(80, 4, 0), 42),
                Kit.Text(out screen.daibiNum, new(103, 4, 0), 30, room: 83, align: 0),
                Kit.Square(out var tasks, "Missions", "sky", "missions", new(220, 3, 0), 62),
                Kit.Square(out var perks, "Perks", "sun", "burst", new(294, 3, 0), 62),
            ]);
        tasks.Click = static _ => OnClickTask();
        perks.Click = static _ => Screens.PushPopup("DoubleAndScorePackPopup");
        screen.perks = perks.Node;
        var header = Kit.Header(out var back, LanguageKey.WEEKLY_ACTIVITY);
        back.Click = static _ => Screens.PushScreen("FrontUI");
        var isWide = false;
        screen.arrange = Arrange;
        return Kit.Screen(Name, screen, [season, .. screen.cards, header]).With(new Arranged(wide =>
        {
            isWide = wide;
            Arrange();
        }));

        void Arrange()
        {
            season.LocalPosition = isWide ? new(0, 440, 0) : Canvas.At(360, 166);
            season.LocalScale = new(isWide ? 1.3f : 1);
            var there = Array.FindAll(screen.cards, static card => card.Active);
            for (var i = 0; i < there.Length; i++)
            {
                // the last of an odd number stands in the middle
                var isAlone = i == there.Length - 1 && i % 2 == 0;
                there[i].LocalPosition =
                    isWide ? new(isAlone ? 0 : (i % 2 - .5f) * 1060, 150 - i / 2 * 410, 0) : Canvas.At(360, 342 + i * 256);
                there[i].LocalScale = new(isWide ? 1.52f : 1);
            }
        }
    }
}
