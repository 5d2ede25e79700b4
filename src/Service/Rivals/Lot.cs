namespace Service;

/// <summary>Numbers that look drawn, yet are always the same for the same seed and keys.</summary>
static class Lot
{
    /// <summary>From 0 to 1, the last excluded.</summary>
    public static double Of(ulong seed, params ReadOnlySpan<int> keys)
    {
        foreach (var key in keys)
            seed = Mix(seed + (ulong)key * 0x9E3779B97F4A7C15);
        return (Mix(seed) >> 11) / (double)(1L << 53);
    }

    /// <summary>How far from the middle somebody stands who is better than this share of all: 0 in the middle, 1.28 at 0.9.</summary>
    public static double Normal(double share) => 5.0633 * (Math.Pow(share, 0.135) - Math.Pow(1 - share, 0.135));

    static ulong Mix(ulong x)
    {
        x = (x ^ x >> 30) * 0xBF58476D1CE4E5B9;
        x = (x ^ x >> 27) * 0x94D049BB133111EB;
        return x ^ x >> 31;
    }
}
