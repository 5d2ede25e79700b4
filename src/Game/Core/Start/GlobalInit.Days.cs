/*
 * Keeps counts and flags that last a local day or a window of three or five days, all in Prefs,
 * and reports earned marks through PelkoSdk. At each wake CountVisit first looks for a new day,
 * which resets the daily counts and flags, then renews windows that have run out, and only then
 * counts the visit. Advertisements and videos go through Count and CheckcustomAttribute to
 * Settrackevent, which adds one, compares with the goal and reports. LookForNewDay alone serves a
 * game left open past midnight.
 */
using System.Globalization;

namespace Laneway;

/// <summary>What holds for a day, three days or five.</summary>
partial class GlobalInit
{
    /// <summary>
    /// The position is the number of a customattribute, so both orders must change together. A goal
    /// of 0 is met by the first count, as 1 is not below 0; CountVisit checks the level itself
    /// beforehand.
    /// </summary>
    static readonly (string Key, int Goal)[] attributes =
    [
        ("interstitial_shown_2_in_1_day", 2),
        ("interstitial_shown_3_in_1_day", 3),
        ("video_shown_2_in_1_day", 2),
        ("video_shown_3_in_1_day", 3),
        ("app_open_3_in_1_day", 3),
        ("app_open_4_in_1_day", 4),
        ("interstitial_shown_5_in_3_days", 5),
        ("interstitial_shown_8_in_3_days", 8),
        ("level_up_6_in_3_days", 0),
        ("level_up_10_in_5_days", 0),
    ];

    public static bool IsFreeTaskToday { get => IsSet("IsFreeTaskToday"); set => Set("IsFreeTaskToday", value); }
    public static bool IsSlotAdExtraToday
    {
        get => IsSet("__IsSlotAdExtraToday__");
        set => Set("__IsSlotAdExtraToday__", value);
    }
    public static bool IsSlotAdFirstShowToday
    {
        get => IsSet("__IsSlotAdFirstShowToday__");
        set => Set("__IsSlotAdFirstShowToday__", value);
    }
    public static bool IsSlotAdFirstClickToday
    {
        get => IsSet("__IsSlotAdFirstClickToday__");
        set => Set("__IsSlotAdFirstClickToday__", value);
    }
    public static bool IsSlotAdFirstSuccessToday
    {
        get => IsSet("__IsSlotAdFirstSuccessToday__");
        set => Set("__IsSlotAdFirstSuccessToday__", value);
    }
    public static bool IsFlashDealsAdFreeToday
    {
        get => IsSet("__IsFlashDealsAdFreeToday__");
        set => Set("__IsFlashDealsAdFreeToday__", value);
    }

    /// <summary>
    /// Local time, whereas RollOver compares UTC dates, so the two can change day at different
    /// hours.
    /// </summary>
    static DateTime Today => World.Current.Clock.LocalNow;
    /// <summary>
    /// Only compared for equality, so the day needs no padding: 1 February 2025 gives 202532.
    /// </summary>
    static string todaystr => string.Create(CultureInfo.InvariantCulture, $"{Today.Year}{Today.DayOfYear}");

    // Stored the other way round: what was never written is true.
    static bool IsSet(string key) => Prefs.Get(key, 0) == 0;

    static void Set(string key, bool value) => Prefs.Set(key, value ? 0 : 1);

    /// <summary>A full-screen advertisement was shown.</summary>
    public void Checkinter() =>
        Count(
            customattribute.checkdaily_showinter2, customattribute.checkdaily_showinter3,
            customattribute.interstitial_shown_5_in_3_days, customattribute.interstitial_shown_8_in_3_days);

    /// <summary>A video was shown.</summary>
    public void Checkvideo() => Count(customattribute.checkdaily_clickvideo2, customattribute.checkdailyclickvideo3);

    public void Checkstart() => Count(customattribute.checkdailystart3, customattribute.checkdailystart4);

    /// <summary>Counts towards a mark, or begins anew. Each is earned once for all time.</summary>
    public void CheckcustomAttribute(int index, bool reset = false)
    {
        if (index < attributes.Length)
            Settrackevent(attributes[index].Key, attributes[index].Goal, reset);
    }

    static void Settrackevent(string key, int goal, bool reset)
    {
        // The key with c at its end marks an earned attribute; from then on neither counting nor a
        // reset touches it.
        if (Prefs.Has(key + "c"))
            return;
        var count = reset ? 0 : Prefs.Get(key, 0) + 1;
        Prefs.Set(key, count);
        // Counts rise before the last day but are not reported: five advertisements on the first
        // day store 5, and one more on the last day makes 6 and is reported. Asking may itself
        // begin a new window.
        var isLastDay = key switch
        {
            nameof(customattribute.interstitial_shown_5_in_3_days) => IsInThreeDayopen() == 1,
            nameof(customattribute.interstitial_shown_8_in_3_days) => IsInfiveDayopen() == 1,
            _ => true,
        };
        if (reset || count < goal || !isLastDay)
            return;
        PelkoSdk.Instance.TrackEvent(key, "");
        Prefs.Set(key + "c", -1);
    }

    void Count(params ReadOnlySpan<customattribute> marks)
    {
        foreach (var mark in marks)
            CheckcustomAttribute((int)mark);
    }

    /// <summary>A game may stay open over night.</summary>
    public void LookForNewDay()
    {
        if (!Istoday())
            BeginDay();
    }

    void CountVisit()
    {
        LookForNewDay();
        // Only the call that begins a window returns -1, so the count is reset here at once; the
        // later calls in this visit see 0.
        if (IsInThreeDayopen() == -1)
            CheckcustomAttribute((int)customattribute.interstitial_shown_5_in_3_days, reset: true);
        if (IsInfiveDayopen() == -1)
            CheckcustomAttribute((int)customattribute.interstitial_shown_8_in_3_days, reset: true);
        if (IsInThreeDayopen() == 1 && Player.amountOfLevel > 5)
            Count(customattribute.level_up_6_in_3_days);
        if (IsInfiveDayopen() == 1 && Player.amountOfLevel > 9)
            Count(customattribute.level_up_10_in_5_days);
        Checkstart();
    }

    void BeginDay()
    {
        // Walks the numbers from the first mark to the last, so a mark placed between them is
        // reset daily too.
        for (var mark = customattribute.checkdaily_showinter2; mark <= customattribute.checkdailystart4; mark++)
            CheckcustomAttribute((int)mark, reset: true);
        IsFreeTaskToday = true;
        IsSlotAdExtraToday = true;
        IsSlotAdFirstShowToday = false;
        IsSlotAdFirstClickToday = false;
        IsSlotAdFirstSuccessToday = false;
        Network.Cache.IsCacheAllRank = false;
        Network.Cache.IsCacheVipRank = false;
        Network.Cache.IsGetGameOverDailyGem = false;
        Prefs.Set("NewDailyChallenge", 1);
    }

    /// <summary>False once a day.</summary>
    static bool Istoday()
    {
        if (Prefs.Get("IS_TODYA", "") == todaystr)
            return true;
        // Stored at once, so the next call on the same day is true and BeginDay runs once.
        Prefs.Set("IS_TODYA", todaystr);
        return false;
    }

    /// <summary>1 on the last day of the window, 0 before; -1 when a new window begins.</summary>
    public static int IsInThreeDayopen() => IsInWindow("Is_InThreeDay", 3);

    public static int IsInfiveDayopen() => IsInWindow("Is_InFiveDay", 5);

    static int IsInWindow(string key, int days)
    {
        if (Prefs.Has(key))
        {
            // With 3 days, 0 or 1 passed gives 0 and 2 gives 1; 3 or more, or a clock set back by
            // a day or more, begins a new window.
            var passed = diffdays(key, Today);
            if (passed >= 0 && passed < days)
                return passed == days - 1 ? 1 : 0;
        }
        Prefs.Set(key, Today.ToString(CultureInfo.InvariantCulture));
        return -1;
    }

    /// <summary>An unreadable date begins today.</summary>
    static int diffdays(string key, DateTime end)
    {
        // Counts full 24 hours, not dates: from Monday 20:00 to Wednesday 19:00 is 1.
        if (DateTime.TryParse(Prefs.Get(key, ""), CultureInfo.InvariantCulture, out var start))
            return (end - start).Days;
        Prefs.Set(key, end.ToString(CultureInfo.InvariantCulture));
        return 0;
    }
}
