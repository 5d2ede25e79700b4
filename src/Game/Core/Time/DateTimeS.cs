namespace Laneway;

/// <summary>A named moment that outlives the game, mostly when something refreshes next.</summary>
public sealed class DateTimeS
{
    readonly SavedTime saved;
    readonly string pauseKey;
    DateTime nextFree;

    public DateTimeS(string key, DateTime fallback)
    {
        saved = new(key);
        pauseKey = key + "_Pause";
        NextFreeDTime = saved.IsNew ? saved.Write(DateTime.MinValue) : saved.Read() ?? saved.Write(fallback);
    }

    public DateTime NextFreeDTime
    {
        get
        {
            // the clock was ahead when this was set
            if (Prefs.Has(pauseKey) && SavedTime.Stamp(nextFree) - Now > Prefs.Get(pauseKey, 0))
                nextFree = saved.Write(DateManager.TranslateServeTimeStampToDateTime(Now + Prefs.Get(pauseKey, 0)));
            return nextFree;
        }
        private set => nextFree = value;
    }

    static long Now => SavedTime.Stamp(World.Current.Clock.UtcNow);

    /// <summary>As it is stored: seconds since 1970.</summary>
    public string NextFreeTimeStr => saved.Text;

    public void SetFreeTime(DateTime date)
    {
        NextFreeDTime = saved.Write(date);
        Prefs.Set(pauseKey, int.CreateSaturating(SavedTime.Stamp(date) - Now));
    }
}
