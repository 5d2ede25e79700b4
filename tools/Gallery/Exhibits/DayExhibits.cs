namespace Gallery;

/// <summary>The challenges of the day as they stand in the morning, in the evening, and on the next day.</summary>
static class DayExhibits
{
    const string Name = "DailyTaskPopup";

    static readonly Exhibit[] all =
    [
        Of("morning-", 0, 0, false, 0),
        Of("evening-", 128_450, 1640, false, 0),
        Of("join-", 700_000, 5400, false, 0),
        Of("joined-", 700_000, 5400, true, 0),
        Of("yesterday-", 128_450, 1640, false, 1),
        Of("ranked-", 790_000, 1640, true, 1),
        Of("evening-", 128_450, 1640, false, 0, "DailyChallengePopup"),
    ];

    static Exhibit Of(string kind, int score, int coins, bool joins, int daysLater, string popup = Name) =>
        new(kind + popup, world => ScreenExhibits.Stage(world, popup, name =>
        {
            var day = DailyChallengeDatas.Instance;
            day.Renew();
            Prefs.Set("dailyFirstShowHowToPlay", 0);
            day.Ran(score, coins);
            day.ChallengeCoinSliderNum = coins / 2;
            if (score > 0)
            {
                day.Ladder.currentRewardAni = new(0, 2, 20_000);
                day.ClaimScore(0);
                day.ClaimCoins(0);
            }
            day.InHighestScoreChallenge = joins;
            world.Clock.UtcNow = world.Clock.UtcNow.AddDays(daysLater);
            UIScreenController.Instance.PushPopup(name);
        }), Seconds: score > 0 && daysLater == 0 ? 6 : 1, Scale: 1);
}
