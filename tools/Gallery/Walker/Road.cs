namespace Gallery;

/// <summary>What somebody has done since he opened the game: enough to do it again.</summary>
sealed record Road(Profile Profile, int Seed, bool IsHasty, IReadOnlyList<Deed> Deeds)
{
    static readonly (int Width, int Height)[] windows = [(540, 960), (1280, 720), (2560, 1080)];

    /// <summary>Walks it anew. What cannot be done any more is left out.</summary>
    public Breach? Walk()
    {
        using var visit = Begin();
        List<Deed> done = [];
        foreach (var deed in Deeds)
        {
            if (visit.Take(deed) is not { } step)
                continue;
            done.Add(deed);
            if (Rules.Broken(step) is { } fault)
                return new(fault, this with { Deeds = done });
        }
        return null;
    }

    public Visit Begin()
    {
        var lot = new Random(Seed);
        var now = Season.At(new(2026, 6, 1)).Start.AddDays(lot.Next(1, 29)).AddHours(lot.Next(24));
        var window = windows[lot.Next(windows.Length)];
        var visit = new Visit(Profile.Save(now, lot), now, window, lot) { IsHasty = IsHasty };
        visit.Settle();
        return visit;
    }

    /// <summary>The same breach on a road from which nothing more can be left out: its last stretch alone often suffices.</summary>
    public static Breach Shorten(Breach breach)
    {
        var all = breach.Road.Deeds.Count;
        for (var last = 1; last < all && breach.Road.Deeds.Count == all; last *= 2)
            breach = Try(breach, breach.Road.Deeds.TakeLast(last));
        for (var part = breach.Road.Deeds.Count / 2; part > 0; part /= 2)
            for (var from = breach.Road.Deeds.Count - part; from >= 0; from -= part)
                breach = Try(breach, breach.Road.Deeds.Where((_, i) => i < from || i >= from + part));
        return breach;
    }

    static Breach Try(Breach breach, IEnumerable<Deed> deeds) =>
        (breach.Road with { Deeds = [.. deeds] }).Walk() is { } again && again.IsLike(breach) ? again : breach;
}
