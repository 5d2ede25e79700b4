using System.Globalization;

namespace Gallery;

/// <summary>The events in the middle of a season, and at some of their turns.</summary>
static class EventExhibits
{
    static readonly Exhibit[] all =
    [
        Of("hub", "EventScreen", 14),
        Of("hub-quiet", "EventScreen", 4),
        Of("hub-full", "EventScreen", 14, static () =>
        {
            DailyChallengeDatas.Instance.Renew();
            DailyChallengeDatas.Instance.Ran(9_000_000, 9000);
            GameStats.Instance.teamChallengeReward = 0;
            GameStats.Instance.teamHistoryScore = 9_000_000;
        }),
        Of("hub-locked", "EventScreen", 14, static () => PlayerInfo.Instance.amountOfLevel = 3),
        Of("hub-next", "EventScreen", 1, static () => Prefs.Set("CrazyRunnerReward", 0b111101)),
        Of("race", "CrazyRunnerPopup", 14),
        Of("race-next", "CrazyRunnerPopup", 1, static () => Prefs.Set("CrazyRunnerReward", 0b111101)),
        Of("race-start", "CrazyRunnerStartPopup", 1),
        Of("race-ready", "CrazyRunnerPreparePopup", 14),
        Of("race-rest", "CrazyRunnerPreparePopup", 14, static () => CrazyRunner.Instance.timeCoolDown.SetFreeTime()),
        Of("race-end", "CrazyRunnerEndPopup", 14),
        Of("team", "TeamWorkPopup", 14),
        Of("team-choice", "TeamWorkPreparePopup", 14),
        Of("team-rest", "TeamWorkPreparePopup", 14, static () =>
        {
            GameStats.Instance.score = 1;
            TeamWorkData.Instance.CDandAddScore();
        }),
        Of("team-start", "TeamWorkStartPopup", 14),
        Of("team-end", "TeamWorkEndPopup", 14),
        Of("marathon", "MarethonPopup", 14),
        Of("marathon-start", "MarethonStartPopup", 14),
        Result("race", EventMode.Race, 60_000),
        Result("race-reward", EventMode.Race, 120_000),
        Result("team", EventMode.Team, 30_000),
        Result("marathon", EventMode.Marathon, 60_000),
        Of("loading", "CrazyRunnerLoading", 14) with { Seconds = 2 },
        Of("help", "HowToPlaypopup", 14),
    ];

    /// <param name="day">Of the season.</param>
    static Exhibit Of(string name, string screen, int day, Action? prepare = null) =>
        new("event-" + name, world => ScreenExhibits.Stage(world, screen, screen =>
        {
            Begin(day);
            prepare?.Invoke();
            if (screen == "EventScreen")
                UIScreenController.Instance.SwitchScreen(screen);
            else
                UIScreenController.Instance.PushPopup(screen);
        }), Seconds: 1.2f, Scale: 1);

    /// <summary>The end of a run in an event's street.</summary>
    static Exhibit Result(string name, EventMode mode, int score) =>
        new("event-result-" + name, world => ScreenExhibits.Stage(world, "GameoverUI", screen =>
        {
            Begin(14);
            CrazyRunner.Instance.InCrazyRunnerGame = true;
            TeamWorkData.InTeamWorkGame = mode == EventMode.Team;
            MarathonChallengeDatas.InMarathonGame = mode == EventMode.Marathon;
            GameStats.Instance.score = score;
            PlayerInfo.Instance.Grant(Characters.CharacterType.spike, 0);
            PlayerInfo.Instance.currentCharacter = (int)mode.Face();
            UIScreenController.Instance.SwitchScreen(screen);
            World.Current.Run(5);
            World.Current.Pointer.Tap(
                UIScreenController.Instance.Node.AllBelow<HitBox>().First(static box => box.Node.Name == "Claim").Node);
        }), Seconds: 2, Scale: 1);

    static void Begin(int day)
    {
        var clock = World.Current.Clock;
        var season = Season.Current;
        var stats = GameStats.Instance;
        SeasonExhibits.Begin();
        clock.UtcNow = season.Start.AddDays(day - 1).AddHours(9);
        string Stamp(int days) =>
            new DateTimeOffset(season.Start.AddDays(days)).ToUnixTimeMilliseconds().ToString(CultureInfo.InvariantCulture);
        MarathonChallengeDatas.Instance.Take(
            $$"""{"status":1,"data":[{"key":"sydney","start_time":{{Stamp(11)}},"end_time":{{Stamp(22)}}}]}""");
        PlayerInfo.Instance.amountOfDaibi = 6400;
        CrazyRunner.firstShowHowToPlay = false;
        Prefs.Set("CrazyRunnerScore", 320_000);
        Prefs.Set("CrazyRunnerReward", 1);
        TeamWorkData.Instance.Renew();
        TeamWorkData.firstShowHowToPlay = false;
        MarathonChallengeDatas.firstShowHowToPlay = false;
        stats.teamHistoryScore = 218_000;
        stats.teamChallengeReward = 1;
        TeamWorkData.Instance.Ladder.currentRewardAni = new(3, 3, 218_000);
        Prefs.Set("__MarathonChallengeTotalScore__", 1_050_000);
        stats.marathonChallengeReward = 0b1111101;
        MarathonChallengeDatas.Instance.Ladder.currentRewardAni = new(8, 8, 1_050_000);
    }
}
