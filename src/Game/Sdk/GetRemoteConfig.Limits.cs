/*
 * Hands out the ad limits one value at a time and turns the two period texts into dates and times.
 * Each getter goes through Known, so its answer depends on what GetRemoteFromVantuSdk stored last.
 * Before that call, or after a failed read, numbers are 0, GetFullAdEnabled is false and both
 * periods are null with a warning. The periods are parsed anew at each call.
 */
using System.Globalization;

namespace Laneway;

/// <summary>The limits one by one; while none were read they hold nothing.</summary>
public sealed partial class GetRemoteConfig
{
    Limits Known => _jsonValue ?? new();

    public bool GetFullAdEnabled() => Known.enabled;

    public int GetFullAdMinSessionStart() => Known.min_session_start;

    public int GetFullAdNoInterstitialAfterRvSec() => Known.noInterstitialAfterRvSec;

    public int GetFullAdCoolDownSec() => Known.cooldownSec;

    public int GetFullAdDaily() => Known.daily;

    public int GetFullAdSession() => Known.session;

    public int GetFullAdGlobalAdMinPlayerLevel() => Known.globalAd_min_playerLevel;

    public int GetFullAdGlobalAdMinSession() => Known.globalAd_min_session;

    public int GetFullAdGlobalAdMinStageLevel() => Known.globalAd_min_stageLevel;

    /// <summary>From the first day to the last; none when one of them cannot be read.</summary>
    public (DateTime From, DateTime To)? GetFullAdDatePeriod()
    {
        // Needs exactly one hyphen, which is why the dates themselves use dots: "2026.01.01 -
        // 2099.01.01" splits into two parts, whose blanks Day trims.
        if (Known.date_period.Split('-') is [var from, var to] && Day(from) is { } first && Day(to) is { } last)
            return (first, last);
        World.Current.Log.Warn("时间段错误" + Known.date_period);
        return null;
    }

    /// <summary>Stretches of the day; none when one of them cannot be read.</summary>
    public List<(TimeSpan From, TimeSpan To)>? GetFullAdTimePeriod()
    {
        // One unreadable stretch discards those already collected. "00:00 - 12:00,12:00 - 24:00"
        // gives 0 to 12 hours and 12 to 24 hours.
        var periods = new List<(TimeSpan, TimeSpan)>();
        foreach (var period in Known.time_period.Split(','))
            if (period.Split('-') is [var from, var to] && TimeOfDay(from) is { } start && TimeOfDay(to) is { } end)
                periods.Add((start, end));
            else
            {
                World.Current.Log.Warn("时间段错误" + period);
                return null;
            }
        return periods;
    }

    /// <summary>
    /// The result is midnight at the start of the day, which matters when a time is compared with
    /// the last day.
    /// </summary>
    static DateTime? Day(string text) =>
        DateTime.TryParseExact(text.Trim(), "yyyy.MM.dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? day : null;

    /// <summary>
    /// The format hh ends at 23, so the end of the day is matched as text first and becomes 24
    /// hours. Two digits are required: "09:00" is read, "9:00" gives null.
    /// </summary>
    static TimeSpan? TimeOfDay(string text) =>
        text.Replace(" ", "") switch
        {
            "24:00" or "24:00:00" => TimeSpan.FromHours(24),
            var time when TimeSpan.TryParseExact(time, @"hh\:mm", CultureInfo.InvariantCulture, out var at) => at,
            _ => null,
        };
}
