using System.Globalization;

namespace Laneway;

/// <summary>Dates, weeks and the seconds of the server, which count from 1970 without a time zone.</summary>
public static class DateManager
{
    static DateTime Now => World.Current.Clock.UtcNow;

    public static DateTime TranslateServeTimeStampToDateTime(long seconds) => DateTime.UnixEpoch.AddSeconds(seconds);

    /// <summary>Dates beyond the 32-bit range give its ends.</summary>
    public static int TranslateDateTimeToTimeStamp(DateTime date) =>
        int.CreateSaturating(Math.Truncate((date - DateTime.UnixEpoch).TotalSeconds));

    /// <summary>Seconds until midnight.</summary>
    public static double CalcDeltaTime(DateTime date) => (date.Date.AddDays(1) - date).TotalSeconds;

    public static double CalcDeltaTime(long stamp) => CalcDeltaTime(TranslateServeTimeStampToDateTime(stamp));

    /// <param name="fremdness">Weeks begin on Sunday in place of Monday.</param>
    public static int CalcWeekOfYear(DateTime date, bool fremdness) => (date.DayOfYear + Weekday(new(date.Year, 1, 1), fremdness) + 6) / 7;

    /// <summary>
    /// Names the week of a leaderboard: the year and two digits. The last, broken week of a year belongs to the next one, from
    /// just after midnight a day before its Monday; servers and older games count the same.
    /// </summary>
    public static string CalcWeekRankString(DateTime date)
    {
        var last = new DateTime(date.Year, 12, 31);
        return (last - date).Days < (int)last.DayOfWeek
            ? string.Create(CultureInfo.InvariantCulture, $"{date.Year + 1}01")
            : string.Create(CultureInfo.InvariantCulture, $"{date.Year}{CalcWeekOfYear(date, false):D2}");
    }

    public static string CalcWeekRankString(long stamp) => CalcWeekRankString(TranslateServeTimeStampToDateTime(stamp));

    public static TimeSpan CalcRemainTimeToWeekend(DateTime date, bool fremdness) => date.Date.AddDays(7 - Weekday(date, fremdness)) - date;

    /// <param name="stamp">The server's time when <see cref="RealTimeTracker"/> stood at <paramref name="time"/>.</param>
    public static TimeSpan CalcRemainTimeToWeekend(long stamp, float time) =>
        CalcRemainTimeToWeekend(TranslateServeTimeStampToDateTime(stamp).AddSeconds(RealTimeTracker.time - time), false);

    public static string TopRunRemainTimeToString(long stamp, float time)
    {
        var left = CalcRemainTimeToWeekend(stamp, time);
        return left < TimeSpan.Zero
            ? ""
            : Strings.Fill(LanguageKey.UI_SCREEN_RANK_LEFT, $"{left.Days * 24 + left.Hours}:{left.Minutes:D2}:{left.Seconds:D2}");
    }

    public static int TheDayAfterTomorrow() => (int)(Now.Date.AddDays(2) - Now).TotalSeconds;

    /// <summary>Seconds until Saturday, 12:30 UTC; from noon on that day until the next one.</summary>
    public static int NextSaturday()
    {
        var now = Now;
        var days = now is { DayOfWeek: DayOfWeek.Saturday, Hour: > 11 } ? 7 : DayOfWeek.Saturday - now.DayOfWeek;
        return (int)(now.Date.AddDays(days).AddHours(12.5) - now).TotalSeconds;
    }

    static int Weekday(DateTime date, bool fromSunday) => ((int)date.DayOfWeek + (fromSunday ? 0 : 6)) % 7;
}
