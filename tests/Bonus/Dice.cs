namespace Tests;

/// <summary>Falls as it is told, -1 for its highest side, and then as it likes.</summary>
sealed class Dice(int[] throws) : Random(1)
{
    int next;

    public override int Next(int end) => Next(0, end);

    public override int Next(int start, int end) =>
        next >= throws.Length ? base.Next(start, end) : throws[next++] is >= 0 and var side ? start + side : end - 1;
}
