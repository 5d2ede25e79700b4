namespace Laneway;

/// <summary>Pauses between offers, by name. One that was never begun is over.</summary>
public sealed class WatchFreeViewSystem : IService
{
    readonly Dictionary<string, TimeCoolDown> times = [];

    /// <param name="interval">Seconds; a name that is known keeps its own.</param>
    public void AddNewTime(string key, int interval)
    {
        if (!times.ContainsKey(key))
            times[key] = new(key, interval);
    }

    public void RemoveTime(string key) => times.Remove(key);

    public void SetFreeTime(string key) => times.GetValueOrDefault(key)?.SetFreeTime();

    /// <summary>False for an unknown name.</summary>
    public bool IsCoolingDownOver(string key) => times.GetValueOrDefault(key)?.IsCoolingDownOver() == true;

    public string GetCoolingDownTime(string key) => times.GetValueOrDefault(key)?.GetCoolingDownTime1() ?? "";
}
