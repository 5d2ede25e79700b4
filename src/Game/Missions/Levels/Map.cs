namespace Laneway;

/// <summary>
/// The cities in the order in which they open. Those ahead are locked; the next one stands out, and in the middle as far as the strip
/// reaches.
/// </summary>
public sealed class Map : Component
{
    const float Distance = 141;
    const float Height = 204;

    /// <summary>So many are in sight at once.</summary>
    const int Room = 4;

    readonly List<MapItem> items = [];

    /// <summary>One for each city, when not all are in sight.</summary>
    readonly List<Node> points = [];

    /// <summary>Where the strip stood when the marker moved last.</summary>
    float place;

    public required ScrollView mDrag;

    /// <summary>Moves over the points as the strip does.</summary>
    public required Node selectPoint;

    static PlayerInfo Player => PlayerInfo.Instance;

    protected override void TurnedOn()
    {
        Player.onLevelChanged += Refresh;
        Refresh();
    }

    protected override void TurnedOff() => Player.onLevelChanged -= Refresh;

    public void Refresh()
    {
        if (TrackController.Found is not { } track)
            return;
        var cities = track.CitiesOnMap();
        if (!cities.Select(static city => city.order).SequenceEqual(items.Select(static item => item.Order)))
            Fill(cities);
        var level = Player.amountOfLevel;
        var next = track.NextTaskSetWithUnlockCity(level + 1);
        foreach (var (item, city) in items.Zip(cities))
            item.Refresh(city, level, isNext: city == next && city.lockedTaskSet > level);
        CenterOnMap(Math.Max(0, Array.IndexOf(cities, next)));
    }

    /// <summary>The lock of a city that opens at this very level springs off.</summary>
    public void Unlock()
    {
        foreach (var item in items)
            if (TrackController.Found?.GetCacheCity(item.Order)?.lockedTaskSet == Player.amountOfLevel)
                StartRoutine(item.Unlock());
    }

    void Fill(City[] cities)
    {
        foreach (var old in items.Select(static item => item.Node).Concat(points))
            old.Destroy();
        items.Clear();
        points.Clear();
        mDrag.CanMoveX = selectPoint.Active = cities.Length > Room;
        for (var i = 0; i < cities.Length; i++)
        {
            var item = new MapItem(cities[i].order);
            mDrag.Node.Add(item.Build(new((i - (cities.Length - 1) / 2f) * Distance, -Height / 2, 0)));
            items.Add(item);
            if (cities.Length <= Room)
                continue;
            var point = Kit.Box(out var dot, "pill", new((i - (cities.Length - 1) / 2f) * 24, -Height / 2 - 7, 0), new(12));
            dot.Color = Tint.Of(0x8FA3C8);
            Node.Add(point);
            points.Add(point);
        }
        mDrag.ContentChanged();
    }

    /// <summary>Brings a city to the middle, or as near as the ends of the strip allow.</summary>
    void CenterOnMap(int index)
    {
        if (!mDrag.CanMoveX)
            return;
        mDrag.MoveRelative(new(mDrag.Panel.Window.Center.X - items[index].Node.LocalPosition.X, 0, 0));
        mDrag.Settle();
        place = mDrag.Place;
        selectPoint.LocalPosition = points[index].LocalPosition;
    }

    protected override void Step()
    {
        if (points.Count == 0 || mDrag.Place == place)
            return;
        place = mDrag.Place;
        selectPoint.LocalPosition = points[(int)MathF.Round(Math.Clamp(place, 0, 1) * (points.Count - 1))].LocalPosition;
    }

    public static Node Build(out Map map, Vector3 at)
    {
        var strip = Kit.Scroll(out var view, out _, new(0, Height / 2, 0), new(Room * Distance + 20, Height));
        var marker = Kit.Box(out var dot, "pill", default, new(18));
        dot.Color = Tint.Of(0xFF7E2E);
        view.CanMoveY = false;
        map = new() { mDrag = view, selectPoint = new Node("Marker", active: false) { marker } };
        return new Node("Map", at) { map, strip, map.selectPoint };
    }
}
