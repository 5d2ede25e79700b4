namespace Art;

/// <summary>Random choices for one thing; the same seed always gives the same thing, whatever was built before it.</summary>
public sealed class Dice(int seed)
{
    uint state = Mixed((uint)seed + 0x9E3779B9);

    /// <summary>From 0 up to 1.</summary>
    public float Share() => Next() / 16777216f;

    public float Between(float from, float to) => from + (to - from) * Share();

    public int Below(int count) => (int)(Next() * (long)count >> 24);

    public bool OneIn(int count) => Below(count) == 0;

    public T Pick<T>(params ReadOnlySpan<T> choices) => choices[Below(choices.Length)];

    /// <summary>A seed for a part of the thing.</summary>
    public int Seed() => (int)Next();

    uint Next()
    {
        state += 0x9E3779B9;
        return Mixed(state) >> 8;
    }

    static uint Mixed(uint x)
    {
        x = (x ^ x >> 16) * 0x85EBCA6B;
        x = (x ^ x >> 13) * 0xC2B2AE35;
        return x ^ x >> 16;
    }
}
