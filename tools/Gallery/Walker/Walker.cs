namespace Gallery;

/// <summary>Does what he has not yet done where he is, and goes where something is left to do.</summary>
sealed class Walker(Random lot)
{
    readonly Dictionary<(Spot, Deed), int> done = [];
    readonly Dictionary<(Spot From, Deed Deed), Spot> ways = [];
    readonly Dictionary<Spot, int> left = [];

    /// <summary>What has broken a rule is not done again.</summary>
    readonly HashSet<(Spot, Deed)> closed = [];

    public int Spots => left.Count;
    public int Deeds => done.Count;

    /// <summary>Each breach of a rule within so many deeds.</summary>
    public IEnumerable<Breach> Walk(Profile profile, int seed, int most)
    {
        var road = new Road(profile, seed, []);
        List<Deed> deeds = [];
        using var visit = road.Begin();
        for (var tries = 0; tries < most; tries++)
        {
            var from = Spot.Now;
            var deed = Choose(visit, from);
            done[(from, deed)] = done.GetValueOrDefault((from, deed)) + 1;
            if (Road.Take(visit, deed) is not { } step)
            {
                ways.Remove((from, deed));
                continue;
            }
            deeds.Add(deed);
            ways[(from, deed)] = Spot.Now;
            if (Rules.Broken(step) is { } fault)
            {
                closed.Add((from, deed));
                yield return new(fault, road with { Deeds = [.. deeds] });
                visit.World.Log.Errors.Clear();
                if (!step.IsSettled)
                    yield break;
            }
        }
    }

    Deed Choose(Visit visit, Spot here)
    {
        var deeds = Deed.At(visit).FindAll(deed => !closed.Contains((here, deed)));
        var fresh = deeds.FindAll(deed => !done.ContainsKey((here, deed)));
        left[here] = fresh.Count;
        if (fresh.Count > 0)
            return fresh[lot.Next(fresh.Count)];
        if (Toward(here) is { } way && deeds.Contains(way) && lot.Next(4) > 0)
            return way;
        return deeds.FindAll(static deed => deed is Deed.Tap or Deed.Press or Deed.Score or Deed.Crash)
            .OrderBy(deed => done.GetValueOrDefault((here, deed))).ThenBy(_ => lot.Next()).FirstOrDefault(new Deed.Reopen());
    }

    /// <summary>The first deed on the shortest known way to where something is left to do.</summary>
    Deed? Toward(Spot here)
    {
        var reached = new HashSet<Spot> { here };
        var open = new Queue<(Spot Spot, Deed? First)>([(here, null)]);
        while (open.TryDequeue(out var place))
            foreach (var ((from, deed), to) in ways)
                if (from == place.Spot && reached.Add(to))
                {
                    if (left.GetValueOrDefault(to, 1) > 0)
                        return place.First ?? deed;
                    open.Enqueue((to, place.First ?? deed));
                }
        return null;
    }
}
