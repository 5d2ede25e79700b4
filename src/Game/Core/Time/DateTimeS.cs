namespace Laneway;

/// <summary>A named moment that outlives the game, mostly when something refreshes next.</summary>
public sealed class DateTimeS
{
    readonly SavedTime saved;

    public DateTimeS(string key, DateTime fallback)
    {
        saved = new(key);
        NextFreeDTime = saved.IsNew ? saved.Write(DateTime.MinValue) : saved.Read() ?? saved.Write(fallback);
    }

    public DateTime NextFreeDTime { get; private set; }

    public void SetFreeTime(DateTime date) => NextFreeDTime = saved.Write(date);
}
