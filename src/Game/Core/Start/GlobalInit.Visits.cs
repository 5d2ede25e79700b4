/*
 * Turns the play time and visits gathered in PlayerInfo into player levels and reports them as
 * statistics. RollOver runs at the end of Wake and compares UTC dates: on the same day it adds to
 * the totals, on the next it reports and classifies them, and after a longer gap it begins again
 * without judging them. Classifying must come before playDailyTimes is cleared.
 */
namespace Laneway;

/// <summary>How much a player plays, brought up to date once a day.</summary>
partial class GlobalInit
{
    void RollOver()
    {
        var days = (Clock.UtcNow.Date - Player.lastPlayDate.Date).Days;
        if (days == 0)
        {
            // playOnceTimes still holds the visit before this one, since FirstStep clears it only
            // after Wake.
            Player.playDailyTimes += Player.playOnceTimes;
            Player.openAppCountDaily++;
            return;
        }
        if (days == 1)
        {
            // Report takes the first limit above the seconds: 60000 ms is 60, which is not below
            // 60, and so counts as 1_3min.
            Report(
                "average_use_time_per_day_", Player.playDailyTimes,
                (60, "0_1min"), (180, "1_3min"), (600, "3_10min"), (1800, "10_30min"), (int.MaxValue, "30_min"));
            Classify();
            ClassifyVideos();
        }
        else
            Player.openAppCountDaily = 1;
        Player.lastPlayDate = Clock.UtcNow;
        Player.playDailyTimes = 0;
        Player.SaveIfDirty();
    }

    /// <summary>By visits a day, then by the length of a visit.</summary>
    static void Classify()
    {
        var visits = Player.openAppCountDaily;
        // Milliseconds become mean seconds a visit: 900000 over 3 visits gives 300. Max keeps 0
        // visits from dividing by zero.
        var seconds = Player.playDailyTimes / 1000 / Math.Max(visits, 1);
        // Raises the level or keeps it: one visit at level 2 leaves 2.
        Player.playerLevel = (visits, Player.playerLevel) switch
        {
            (2 or 3, <= 1) => 2,
            (1, 0) => 1,
            ( >= 4, <= 2) => 3,
            var (_, level) => level,
        };
        if (Player.playerLevel < 3)
            Player.playerLevel = (seconds, Player.playerLevel) switch
            {
                ( < 180, 0) => 1,
                ( <= 360, <= 1) => 2,
                _ => 3,
            };
        if (Player.playerLevel == 2)
            VantuApp.Instance.Statistics2("normal_players", 1, null);
    }

    /// <summary>By how often the player doubled a run's coins yesterday, and later within three days.</summary>
    static void ClassifyVideos()
    {
        CountVideos();
        if (Player.watchDoublePlayerLevel is 1 or 3)
            VantuApp.Instance.Statistics2(
                Player.watchDoublePlayerLevel == 1 ? "watch_double_1_4_players" : "watch_double_10_players", 1, null);
    }

    static void CountVideos()
    {
        var days = Player.UpdateSpanDays();
        // Level 3 is final and no longer counted, yet ClassifyVideos goes on reporting it.
        if (Player.watchDoublePlayerLevel == 3 || days == 0)
            return;
        Player.CheckGameOverDoubleCoinsSpanDays();
        Player.watchDoublePlayerLevel = (Player.gameOverDoubleCoinsShowCountTwoDay, Player.watchDoublePlayerLevel) switch
        {
            (2 or 3, <= 1) => 2,
            (1, 0) => 1,
            ( >= 4, < 3) => 3,
            var (_, level) => level,
        };
        if (days > 3 && Player.watchDoublePlayerLevel < 3)
            Player.watchDoublePlayerLevel = (Player.LastThreeDaysGameOverDoubleCoinsCount(), Player.watchDoublePlayerLevel) switch
            {
                ( >= 1 and <= 4, 0) => 1,
                ( <= 9, <= 1) => 2,
                _ => 3,
            };
    }
}
