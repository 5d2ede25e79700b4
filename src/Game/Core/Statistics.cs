/*
 * Keeps one integer per Stat in an array, beside an array of change handlers; both are indexed by
 * the enum's numeric value. Writes through the indexers, including those made by Clear and Copy,
 * store the value, set dirty and then notify that counter's handlers. ToString and Parse turn the
 * counters into text and back, and Parse bypasses that path.
 */
using System.Globalization;

namespace Laneway;

/// <summary>Told of a counter and its new value.</summary>
public delegate void StatChangedDelegate(Stat stat, int value);

/// <summary>The player's lifetime counters.</summary>
public sealed class Statistics
{
    static readonly Stat[] all = Enum.GetValues<Stat>();
    /// <summary>
    /// The numeric value of a Stat is its index here, so its members must run from 0 without gaps,
    /// or the highest would fall past the end.
    /// </summary>
    readonly int[] _values = new int[all.Length];
    readonly StatChangedDelegate?[] _statChangedHandlers = new StatChangedDelegate?[all.Length];

    /// <summary>A counter has changed since the owner last looked.</summary>
    public bool dirty;

    public int this[Stat stat]
    {
        get => _values[(int)stat];
        set
        {
            // Writing the value already held neither sets dirty nor calls handlers.
            if (_values[(int)stat] == value)
                return;
            _values[(int)stat] = value;
            dirty = true;
            _statChangedHandlers[(int)stat].Raise((stat, value), static (handler, change) => handler(change.stat, change.value));
        }
    }

    /// <summary>By name, letter case ignored.</summary>
    public int this[string name]
    {
        get => this[Enum.Parse<Stat>(name, ignoreCase: true)];
        set => this[Enum.Parse<Stat>(name, ignoreCase: true)] = value;
    }

    public void AddStatChangedHandler(Stat stat, StatChangedDelegate handler) => _statChangedHandlers[(int)stat] += handler;

    public void RemoveStatChangedHandler(Stat stat, StatChangedDelegate handler) => _statChangedHandlers[(int)stat] -= handler;

    public bool AnyListenerForStat(Stat stat) => _statChangedHandlers[(int)stat] is not null;

    public void Clear()
    {
        foreach (var stat in all)
            this[stat] = 0;
    }

    public void Copy(Statistics other)
    {
        // Handlers on this object fire for the counters that differ; those of the other object are
        // not taken over.
        foreach (var stat in all)
            this[stat] = other[stat];
    }

    /// <summary>Diamond=3;TaskCompleted=12</summary>
    public override string ToString() =>
        string.Join(';', all.Where(stat => this[stat] != 0).Select(stat => FormattableString.Invariant($"{stat}={this[stat]}")));

    /// <summary>Skips what it cannot read, so that one bad counter costs no other.</summary>
    public static Statistics Parse(string text)
    {
        // Values go straight into the array, so the result starts with dirty false. A counter
        // absent from the text stays 0, which is why ToString can leave zeros out. When a name
        // occurs twice, the later number wins.
        var result = new Statistics();
        foreach (var piece in text.Split(';', StringSplitOptions.RemoveEmptyEntries))
            if (
                piece.Split('=', 2) is [var name, var number]
                && Enum.TryParse<Stat>(name, ignoreCase: true, out var stat)
                && Enum.IsDefined(stat)
                && int.TryParse(number, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value)
            )
                result._values[(int)stat] = value;
            else
                World.Current.Log.Warn($"Unknown int stat \"{piece.Split('=')[0]}\"encountered while reading statistics: ");
        return result;
    }
}
