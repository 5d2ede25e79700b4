/*
 * Checks the track data of the cities without running through them. The test loads the cities and
 * the event streets, wakes what randomisers hide, and collects fault texts from two iterators
 * called Faults: one judges a sub-scene and passes each of its pieces to the other. The rest are
 * helpers that decide whether a coin lies in something solid and whether both can be seen at once.
 * Faults are reported together at the end, so one run shows them all.
 */
using Gallery;

namespace Tests;

public sealed class CityTests
{
    /// <summary>
    /// The order number of the mine. It needs no chest piece and does not count as a way out of
    /// another city.
    /// </summary>
    const int Mine = 3;
    const int ObjectsOfAPiece = 120;

    /// <summary>
    /// Task levels at which a way out is sought; a city is open from its lockedTaskSet upwards.
    /// </summary>
    static readonly int[] levels = [0, 5, 15, 25, 30];
    static readonly float[] distances = [1, 1500, 3000, 7000, 8000, 12_000, 18_000, 20_000, 26_000, 30_000, 60_000, 120_000, 200_000];

    /// <summary>Whatever the track asks for on the way, the city has it; or the runner would fall off the end of the world.</summary>
    [Fact]
    public void EveryCityCanAlwaysGoOn()
    {
        using var world = new World(Contents.Catalog);
        Journey.Load(world);
        foreach (var street in Cities.All.Where(street => street.IsForEvents))
            world.Scenes.Load("Scenes/" + street.Name).Release();
        world.Run(.2f);
        // some things get their size when they are there for the first time
        foreach (var choice in world.Root.AllBelow<Randomizer>(hidden: true))
            foreach (var thing in choice.Node.Children)
                thing.Active = true;
        Assert.Empty(world.Log.Errors);
        List<string> faults = [];
        for (var order = 0; order < 8; order++)
        {
            var city = TrackController.Instance.GetCity(order)!;
            // Each sub-scene's order must equal its place in the array, counted from 0.
            Assert.Equal(Enumerable.Range(0, city.subScenes.Length), city.subScenes.Select(place => place.order));
            foreach (var place in city.subScenes)
                faults.AddRange(Faults(city, place).Select(fault => $"{city.sceneName} {place.order}: {fault}"));
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    static IEnumerable<string> Faults(City city, SubScene place)
    {
        var pieces = place.TrackPieces;
        var normal = pieces[TrackPieceType.Normal];
        if (normal.Count(piece => piece.zMinimum == 0) < 2)
            yield return "fewer than two openers";
        foreach (var z in distances)
        {
            // what is alike does not come together
            var open = normal.Where(piece => piece.zMinimum <= z && z < piece.zMaximum && piece.probability > 0)
                .DistinctBy(static piece => piece.Node.Name).ToList();
            // The open pieces must cover 1000 plus twice the longest of them. If that one is 90
            // long, 1180 is needed. A piece counts from zMinimum up to but not including zMaximum,
            // and pieces of one name count once.
            var need = 1000 + 2 * open.Max(piece => piece.zSize);
            if (open.Sum(piece => piece.zSize) < need)
                yield return $"too little track at {z}: {open.Sum(piece => piece.zSize)} of {need}";
        }
        // Which kinds are needed depends on the place: a landing everywhere, a chest outside the
        // mine, the tutorial only at the very start, and a transition only where the length is
        // limited.
        List<TrackPieceType> kinds = [TrackPieceType.Jetpacklanding];
        if (city.order != Mine)
            kinds.Add(TrackPieceType.Chest);
        if (city.order == 0 && place.order == 0)
            kinds.Add(TrackPieceType.Tutorial);
        if (place.maxLength < int.MaxValue)
            kinds.Add(TrackPieceType.SubsceneTransition);
        foreach (var kind in kinds.Where(kind => !pieces.ContainsKey(kind)))
            yield return $"no {kind}";
        // ten seconds at twice the highest speed, and one and a half to rise
        if (pieces.GetValueOrDefault(TrackPieceType.Jetpack)?.Sum(piece => piece.zSize) is null or < 5100)
            yield return "too little track below a flight";
        // A way out is asked for only where the sub-scene allows an end and the city's stretch is
        // limited. Each level needs at least one transition into a city that is open at that
        // level.
        if (place.allowCityEnd && city.maxIntervalLength < int.MaxValue)
            foreach (var level in levels)
                if (!pieces[TrackPieceType.CityTransition].Exists(piece => IsOpen(piece.nextCityOrder, level)))
                    yield return $"no way to another city at level {level}";
        foreach (var fault in pieces.Values.SelectMany(kind => kind).SelectMany(Faults))
            yield return fault;
    }

    // a new player stays out of the mine
    static bool IsOpen(int order, int level) =>
        order != Mine && TrackController.Instance.GetCity(order) is { } city && city.lockedTaskSet <= level;

    static IEnumerable<string> Faults(TrackPiece piece)
    {
        if (piece.zSize <= 0)
            yield return $"{piece.Node.Name} has no length";
        if (piece.objects.Length > ObjectsOfAPiece)
            yield return $"{piece.Node.Name} has {piece.objects.Length} things to wake";
        // Only a randomiser directly above the slot matters, as it chooses among its own children.
        foreach (var slot in piece.Node.AllBelow<SpawnUpgrade>(hidden: true))
            if (slot.Node.Parent!.Get<Randomizer>() is not null)
                yield return $"{piece.Node.Name}: a randomiser would switch a slot off for good";
        foreach (var lost in LostCoins(piece))
            yield return lost;
        // The four tags form one pattern, so the demand for a FlagObject above applies to each of
        // them and not just to the last.
        foreach (var thing in piece.Node.AllBelow<Collider>(hidden: true))
            if (thing.Node.Tag is "HitBarrier" or "HitTrain" or "HitMovingTrain" or "HitCar" && thing.Node.GetAbove<FlagObject>() is null)
                yield return $"{piece.Node.Name}: {thing.Node.Name} stays after a crash";
    }

    static bool Holds(Collider thing, Vector3 point)
    {
        // Other shapes are judged by their bounds, which is coarser.
        if (thing is not BoxCollider box)
            return thing.Bounds.Contains(point);
        // a slope's bounds hold much of the air above it
        var away = Vector3.Abs(box.Node.ToLocal(point) - box.Center) * 2;
        // The doubled distance from the centre is compared with the full size. In a box 10 high a
        // point 4 off the centre gives 8 and is inside, while 6 gives 12 and is outside.
        return away.X <= box.Size.X && away.Y <= box.Size.Y && away.Z <= box.Size.Z;
    }

    /// <summary>False when a randomiser shows only one of both.</summary>
    static bool AreTogether(Node one, Node other)
    {
        // Climbs from one node to the root. At each randomiser on the way, branch is the child
        // that leads to it; if the other node hangs below the same randomiser but under another
        // child, the two are alternatives.
        for (var branch = one; branch.Parent is { } choice; branch = choice)
            if (choice.Get<Randomizer>() is not null && IsBelow(other, choice) && !IsBelow(other, branch))
                return false;
        return true;
    }

    /// <summary>
    /// Walks up the parents and also counts a node as below itself. Running out of parents means
    /// no.
    /// </summary>
    static bool IsBelow(Node? node, Node above)
    {
        while (node is not null && node != above)
            node = node.Parent;
        return node is not null;
    }

    /// <summary>Coins show the way: none hangs in a wall, unless it shows when that is gone.</summary>
    static IEnumerable<string> LostCoins(TrackPiece piece)
    {
        // Hidden walls are included, since a randomiser may show them later. Triggers stop nobody
        // and are left out.
        var solid = piece.Node.AllBelow<Collider>(hidden: true).Where(static thing => !thing.Trigger).ToList();
        // Coins are tested at the start of the line and at each spacing before its end, 6 above it
        // in the line's own space. A length of 60 with a spacing of 15 gives 0, 15, 30 and 45.
        foreach (var line in piece.Node.AllBelow<CoinLine>(hidden: true).Where(static line => line.Node.Get<FadeShowFadeHide>() is null))
            for (var way = 0f; way < line.length; way += line.coinSpacing)
                if (solid.Find(thing => Holds(thing, line.Node.ToWorld(new(0, 6, way))) && AreTogether(thing.Node, line.Node)) is { } thing)
                    yield return $"{piece.Node.Name} ({piece.zSize}): a coin at {line.Node.LocalPosition.Z + way} in {thing.Node.Name}";
    }
}
