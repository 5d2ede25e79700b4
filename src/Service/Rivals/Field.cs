namespace Service;

/// <summary>
/// The scores of made-up runners. Nothing is stored: they follow from the seed, the week and what the player did before it.
/// </summary>
static class Field
{
    /// <summary>A group around the player: rival i at a share of the time that has passed.</summary>
    /// <param name="expected">What the player may be expected to reach.</param>
    public static int Group(Contest contest, ulong seed, int period, int i, double expected, double rise, double passed)
    {
        var n = contest.rivals;
        // who was strong last time need not be so again
        var place = (((7 * i + 5 * period) % n + n) % n + 0.1 + 0.8 * Lot.Of(seed, period, i, 1)) / n;
        var luck = Math.Exp(contest.spread * Lot.Normal(place));
        return (int)(expected * contest.share * luck * Math.Pow(Step(seed, period, i, passed), rise));
    }

    /// <summary>The board of all: the same ladder for everybody, from the best down.</summary>
    public static int Board(ulong seed, int week, int i, double passed)
    {
        var top = 3_000_000 * Math.Exp(0.5 * (Lot.Of(seed, week) - 0.5));
        return (int)(top * Math.Pow(0.937, i + 0.8 * Lot.Of(seed, week, i, 1)) * Math.Pow(Step(seed, week, i, passed), 0.3));
    }

    /// <summary>Everybody has run once when a week begins, and seven times more until its end, each at an hour of his own.</summary>
    static double Step(ulong seed, int period, int i, double passed) =>
        Math.Min(8, 1 + Math.Floor(passed * 7 + Lot.Of(seed, period, i, 2))) / 8;
}
