namespace Tests;

/// <summary>Falls as it is told, -1 for its highest side, and then as it likes.</summary>
sealed class Dice(int[] throws) : Random(1)
{
    int next;

    public override int Next(int end) => next >= throws.Length ? base.Next(end) : throws[next++] is >= 0 and var side ? side : end - 1;
}
