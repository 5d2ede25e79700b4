namespace Laneway;

/// <summary>The cities in the order in which they open. Those ahead are locked; the next one stands out.</summary>
public sealed class Map : Component
{
    const float Distance = 141;

    // the mine lies below all of them
    static readonly int[] orders = [0, 1, 2, 4];

    readonly MapItem[] items = [.. orders.Select(static order => new MapItem(order))];

    protected override void TurnedOn()
    {
        PlayerInfo.Instance.onLevelChanged += Refresh;
        Refresh();
    }

    protected override void TurnedOff() => PlayerInfo.Instance.onLevelChanged -= Refresh;

    public void Refresh()
    {
        var level = PlayerInfo.Instance.amountOfLevel;
        var next = TrackController.Found?.NextTaskSetWithUnlockCity(level + 1);
        foreach (var item in items)
            if (TrackController.Found?.GetCacheCity(item.Order) is { } city)
                item.Refresh(city, level, isNext: city == next && city.lockedTaskSet > level);
    }

    /// <summary>The lock of a city that opens at this very level springs off.</summary>
    public void Unlock()
    {
        foreach (var item in items)
            if (TrackController.Found?.GetCacheCity(item.Order)?.lockedTaskSet == PlayerInfo.Instance.amountOfLevel)
                StartRoutine(item.Unlock());
    }

    public static Node Build(out Map map, Vector3 at)
    {
        map = new();
        return new Node("Map", at) { map }.With([.. map.items.Select(static (item, i) => item.Build(new((i - 1.5f) * Distance, 0, 0)))]);
    }
}
