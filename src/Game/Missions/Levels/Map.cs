/*
 * Lays out the cities of the track as a strip of items and keeps their locks in step with the
 * player's level. TurnedOn listens for level changes, and Refresh rebuilds the strip through Fill
 * only if the cities differ, updates each item and centres the next city. Step moves the marker
 * along the row of points. The items must stand in the order of the cities, because Refresh pairs
 * the two by position.
 */
namespace Laneway;

/// <summary>The cities in the order in which they open. Those ahead are locked; the next one stands out in the middle.</summary>
public sealed class Map : Component
{
    const float Distance = 141;
    const float Height = 204;
    const float PointDistance = 24;

    /// <summary>So many are in sight at once.</summary>
    const int Room = 4;

    readonly List<MapItem> items = [];

    /// <summary>One for each city, when not all are in sight.</summary>
    readonly List<Node> points = [];

    public required ScrollView mDrag;
    public required CenterOnChild centerOnChild;

    /// <summary>Stands on the point of the city in the middle.</summary>
    public required Node selectPoint;

    static PlayerInfo Player => PlayerInfo.Instance;

    protected override void TurnedOn()
    {
        Player.onLevelChanged += Refresh;
        // Catches up at once, as changes made while the map was off were not heard.
        Refresh();
    }

    protected override void TurnedOff() => Player.onLevelChanged -= Refresh;

    public void Refresh()
    {
        if (TrackController.Found is not { } track)
            return;
        var cities = track.CitiesOnMap();
        // Compares the order numbers one by one. While they match, the items stay and are only
        // updated, which spares a rebuild at each level.
        if (!cities.Select(static city => city.order).SequenceEqual(items.Select(static item => item.Order)))
            Fill(cities);
        var level = Player.amountOfLevel;
        var next = track.NextTaskSetWithUnlockCity(level + 1);
        // The city found must also lie above the present level to stand out as the next one.
        foreach (var (item, city) in items.Zip(cities))
            item.Refresh(city, level, isNext: city == next && city.lockedTaskSet > level);
        // If no item matches the next city, the last one goes to the middle.
        centerOnChild.CenterOnTransform((items.Find(item => item.Order == next?.order) ?? items.LastOrDefault())?.Node, immediately: true);
    }

    /// <summary>The lock of a city that opens at this very level springs off.</summary>
    public void Unlock()
    {
        // Goes through the items already built, so Refresh must have filled the map before.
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
        // With exactly four cities all are in sight, so there is no marker, no dragging and no row
        // of points.
        selectPoint.Active = cities.Length > Room;
        mDrag.CanMoveX = cities.Length > Room;
        for (var i = 0; i < cities.Length; i++)
        {
            var item = new MapItem(cities[i].order);
            // Spreads the items evenly about the middle: five cities stand at -282, -141, 0, 141
            // and 282, and their points at -48, -24, 0, 24 and 48.
            mDrag.Node.Add(item.Build(new((i - (cities.Length - 1) / 2f) * Distance, -Height / 2, 0)));
            items.Add(item);
            if (cities.Length <= Room)
                continue;
            var point = Kit.Box(out var dot, "pill", new((i - (cities.Length - 1) / 2f) * PointDistance, -Height / 2 - 7, 0), new(12));
            dot.Color = Tint.Of(0x8FA3C8);
            Node.Add(point);
            points.Add(point);
        }
        // Told last, when the new items are all in place.
        mDrag.ContentChanged();
    }

    protected override void Step()
    {
        // Scales the place of the centred city down to the row of points, so a city at 141 puts
        // the marker at 24.
        if (centerOnChild.centeredObject is { } city)
            selectPoint.LocalPosition = new(city.LocalPosition.X * PointDistance / Distance, -Height / 2 - 7, 0);
    }

    public static Node Build(out Map map, Vector3 at)
    {
        var center = new CenterOnChild();
        var strip = Kit.Scroll(out var view, out _, new(0, Height / 2, 0), new(Room * Distance + 20, Height)).With(center);
        var marker = Kit.Box(out var dot, "pill", default, new(18));
        dot.Color = Tint.Of(0xFF7E2E);
        view.CanMoveY = false;
        map = new() { mDrag = view, centerOnChild = center, selectPoint = new Node("Marker", active: false) { marker } };
        return new Node("Map", at) { map, strip, map.selectPoint };
    }
}
