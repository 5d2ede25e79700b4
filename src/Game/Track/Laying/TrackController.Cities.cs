namespace Laneway;

partial class TrackController
{
    /// <summary>Every city that ever was here.</summary>
    readonly OrderedDictionary<string, City> cache_cityDict = [];

    /// <summary>The cities that are here.</summary>
    readonly OrderedDictionary<string, Track> trackDict = [];

    public void AddTrack(string name, Track track)
    {
        trackDict[name] = track;
        AddCity(name, track.City);
    }

    internal void AddCity(string name, City city) => cache_cityDict[name] = city;

    public void RemoveTrack(string name) => trackDict.Remove(name);

    public City? GetCity(int order) => Find(city => city.order == order);

    public City? GetCacheCity(int order) => cache_cityDict.Values.FirstOrDefault(city => city.order == order);

    /// <summary>Those that a level opens, the first one first. The mine lies below all of them, and events have their own.</summary>
    public City[] CitiesOnMap() =>
        [.. cache_cityDict.Values
            .Where(static city => city.lockedTaskSet >= 0 && city.CityName != LanguageKey.NULL)
            .OrderBy(static city => city.lockedTaskSet)];

    /// <summary>The city that opens next at this level, or else the last one of all.</summary>
    public City? NextTaskSetWithUnlockCity(int taskSet) =>
        cache_cityDict.Values.Where(city => city.lockedTaskSet >= taskSet && city.lockedTaskSet >= 0)
            .MinBy(static city => city.lockedTaskSet)
        ?? cache_cityDict.Values.MaxBy(static city => city.lockedTaskSet);

    /// <summary>The city that was the last to open up to this level.</summary>
    public City? LastTaskSetWithUnlockCity(int taskSet) =>
        trackDict.Values.Select(static track => track.City).Where(city => city.lockedTaskSet <= taskSet)
            .MaxBy(static city => city.lockedTaskSet);

    public City? GetCityWithLockedTaskSet(int taskSet) => Find(city => city.lockedTaskSet == taskSet);

    /// <summary>The number of the city that opens at this level, or -1.</summary>
    public int CurrentTaskSetChange(int taskSet) => GetCityWithLockedTaskSet(taskSet)?.order ?? -1;

    City? Find(Predicate<City> test)
    {
        foreach (var (_, track) in trackDict)
            if (test(track.City))
                return track.City;
        return null;
    }
}
