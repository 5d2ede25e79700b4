namespace Art.Sounds;

/// <summary>A tune that runs in circles.</summary>
/// <param name="Swing">0 is straight; 0.17 makes every second eighth late, as in a shuffle.</param>
public sealed record Song(string Name, int Tempo, string Key, double Swing, Verse[] Verses)
{
    public const double Loudness = -23;
    public int Bars => Verses.Sum(BarsOf);
    public double BarSeconds => 240.0 / Tempo;

    /// <summary>The seconds at which its verses begin.</summary>
    public double[] Starts => [.. Verses.Select((_, i) => Verses.Take(i).Sum(BarsOf) * BarSeconds)];

    static int BarsOf(Verse verse) => verse.Theme.Chords.Length;
}
