namespace Laneway;

/// <summary>A named moment that outlives the game, mostly when something refreshes next.</summary>
public sealed class DateTimeS
{
    readonly SavedTime saved;
    readonly string pauseKey;

    /// <summary>What was set, while the clock says that it cannot be.</summary>
    readonly SavedTime doubted;
    DateTime nextFree;

    public DateTimeS(string key, DateTime fallback)
    {
        saved = new(key);
        pauseKey = key + "_Pause";
        doubted = new(key + "_Doubted");
        NextFreeDTime = saved.IsNew ? saved.Write(DateTime.MinValue) : saved.Read() ?? saved.Write(fallback);
    }

    public DateTime NextFreeDTime
    {
        get
        {
            // the clock was ahead when this was set, or it is behind now
            if (IsTooFar(nextFree))
            {
                if (doubted.Read() is null)
                    doubted.Write(nextFree);
                nextFree = saved.Write(DateManager.TranslateServeTimeStampToDateTime(Now + Prefs.Get(pauseKey, 0)));
            }
            else if (SavedTime.Stamp(nextFree) <= Now && doubted.Read() is { } end)
            {
                // it was behind, and is right again
                if (!IsTooFar(end))
                    nextFree = saved.Write(end);
                doubted.Text = "";
            }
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
        doubted.Text = "";
        Prefs.Set(pauseKey, int.CreateSaturating(SavedTime.Stamp(date) - Now));
    }

    bool IsTooFar(DateTime date) => Prefs.Has(pauseKey) && SavedTime.Stamp(date) - Now > Prefs.Get(pauseKey, 0);
}
