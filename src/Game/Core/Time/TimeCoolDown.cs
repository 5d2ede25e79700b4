using System.Globalization;

namespace Laneway;

/// <summary>A named pause that outlives the game.</summary>
public sealed class TimeCoolDown
{
    readonly SavedTime saved;
    readonly int interval;
    DateTime nextFree;

    /// <param name="immediatly">A pause that was never there before begins at once; else it is over.</param>
    public TimeCoolDown(string key, int interval, bool immediatly = false)
    {
        saved = new(key);
        this.interval = interval;
        if (saved.IsNew)
            NextFreeDTime = saved.Write(Now.AddSeconds(immediatly ? interval : -1));
        else if (!saved.IsOld && saved.Read() is { } date)
            NextFreeDTime = date;
        else
            ForceCoolingDownOver();
    }

    static DateTime Now => World.Current.Clock.UtcNow;

    /// <summary>When the pause is over, in UTC.</summary>
    public DateTime NextFreeDTime
    {
        get
        {
            // the clock was ahead when the pause began
            if (nextFree - Now > TimeSpan.FromSeconds(interval))
                SetFreeTime();
            return nextFree;
        }
        private set => nextFree = value;
    }

    TimeSpan Left => IsCoolingDownOver() ? default : NextFreeDTime - Now;

    /// <summary>As it is stored: seconds since 1970.</summary>
    public string NextFreeTimeStr => saved.Text;

    /// <param name="begin">In UTC; now when left out.</param>
    public void SetFreeTime(DateTime? begin = null) => NextFreeDTime = saved.Write((begin ?? Now).AddSeconds(interval));

    public void ForceCoolingDownOver() => NextFreeDTime = saved.Write(Now.AddSeconds(-1));

    public bool IsCoolingDownOver() => Now >= NextFreeDTime;

    /// <summary>The two largest units: 1d 3h, 2h 5m or 5m 59s.</summary>
    public string GetCoolingDownTime1() => Text(Left);

    public static string Text(TimeSpan time) =>
        time switch
        {
            { Ticks: < 0 } => Text(default),
            { Days: > 0 } left => Phrases.Join(Days(left), Hours(left)),
            { Hours: > 0 } left => Phrases.Join(Hours(left), Minutes(left)),
            var left => Phrases.Join(Minutes(left), Seconds(left)),
        };

    /// <summary>For what lasts long: 1d 3h or 2h 5m, and never less than a minute.</summary>
    public static string LongText(TimeSpan time) =>
        time.Days > 0 ? Text(time) : Phrases.Join(Hours(time), Minutes(time.TotalMinutes < 1 ? TimeSpan.FromMinutes(1) : time));

    public string GetCoolingDownTime2()
    {
        var left = Left;
        return Phrases.Join(Minutes(left), Seconds(left));
    }

    public string GetCoolingDownTime3()
    {
        var left = Left;
        return Phrases.Join(Hours(left), Minutes(left), Seconds(left));
    }

    /// <summary>12.5s.</summary>
    public static string SecondsOf(float length) =>
        length.ToString("0.#", Strings.Culture) + Strings.Get(LanguageKey.UI_POPUP_TRY_HOVERBOARD_TIME_S);

    static string Days(TimeSpan left) => Word(left.Days, LanguageKey.UI_POPUP_TRY_HOVERBOARD_TIME_D);

    static string Hours(TimeSpan left) => Word(left.Hours, LanguageKey.UI_POPUP_TRY_HOVERBOARD_TIME_H);

    static string Minutes(TimeSpan left) => Word(left.Minutes, LanguageKey.UI_POPUP_TRY_HOVERBOARD_TIME_M);

    static string Seconds(TimeSpan left) => Word(left.Seconds, LanguageKey.UI_POPUP_TRY_HOVERBOARD_TIME_S);

    static string Word(int number, LanguageKey unit) => number.ToString(CultureInfo.InvariantCulture) + Strings.Get(unit);
}
