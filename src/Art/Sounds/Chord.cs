namespace Art.Sounds;

/// <summary>A chord as musicians write it: "C", "Am7", "G/B" or "Fmaj7".</summary>
public sealed record Chord(int Root, int Bass, int[] Tones)
{
    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9],
        ["add9"] = [0, 4, 7, 14],
        ["sus"] = [0, 5, 7],
        ["m9"] = [0, 3, 7, 10, 14],
    };

    public static Chord Parse(string name)
    {
        var slash = name.Split('/');
        var letters = slash[0].Length > 1 && slash[0][1] is '#' or 'b' ? 2 : 1;
        var root = Scale.Tone(slash[0][..letters]);
        return new(root, slash.Length > 1 ? Scale.Tone(slash[1]) : root, kinds[slash[0][letters..]]);
    }

    public bool Has(int note) => Tones.Any(tone => (Root + tone - note) % 12 == 0);

    /// <summary>The chord's notes from this one up, as many as wanted: neighbouring chords then lie close together.</summary>
    public int[] From(int lowest, int count) =>
        [.. Enumerable.Range(lowest, 60).Where(Has).Take(count)];
}
