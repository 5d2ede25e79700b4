namespace Gallery;

/// <summary>Does what he has not yet done where he is, and learns which way leads to where something is left to do.</summary>
sealed class Walker(Random lot)
{
    /// <summary>What lies a deed farther is worth so much less.</summary>
    const float Far = .9f;

    /// <summary>Now and then he does what promises nothing.</summary>
    const int Whim = 10;

    /// <summary>What has broken a rule is not done again.</summary>
    const float Never = -1;

    /// <summary>How near each deed has brought him to something new; what he has not yet done is new itself.</summary>
    readonly Dictionary<(Spot, Deed), float> hopes = [];

    public int Places => hopes.Keys.Select(static way => way.Item1).Distinct().Count();
    public int Deeds => hopes.Count;

    /// <summary>Each breach of a rule within so many deeds.</summary>
    public IEnumerable<Breach> Walk(Profile profile, int seed, int most, bool isHasty = false)
    {
        var road = new Road(profile, seed, isHasty, []);
        List<Deed> done = [];
        (Spot, Deed)? last = null;
        using var visit = road.Begin();
        while (done.Count < most)
        {
            var here = Spot.Now;
            var deeds = Deed.At(visit).FindAll(deed => Hope(here, deed) > Never);
            var best = deeds.Max(deed => Hope(here, deed));
            if (lot.Next(Whim) > 0)
                deeds = deeds.FindAll(deed => Hope(here, deed) == best);
            var next = deeds[lot.Next(deeds.Count)];
            if (last is { } way)
                hopes[way] = hopes.TryGetValue(way, out var before) ? (before + Far * best) / 2 : Far * best;
            done.Add(next);
            last = (here, next);
            if (visit.Take(next) is not { } step || Rules.Broken(step) is not { } fault)
                continue;
            hopes[(here, next)] = Never;
            last = null;
            yield return new(fault, road with { Deeds = [.. done] });
            visit.World.Log.Errors.Clear();
            if (step.IsOpen == false)
                yield break;
        }
    }

    float Hope(Spot here, Deed deed) => hopes.GetValueOrDefault((here, deed), 1);
}
