namespace Art.Sounds;

/// <summary>The seven notes of a key, and how notes are named.</summary>
public sealed record Scale(string Key)
{
    const string Letters = "C D EF G A B";
    static readonly int[] major = [0, 2, 4, 5, 7, 9, 11];
    static readonly int[] minor = [0, 2, 3, 5, 7, 8, 10];

    readonly int[] tones = Key.EndsWith('m')
        ? [.. minor.Select(step => (Tone(Key[..^1]) + step) % 12)]
        : [.. major.Select(step => (Tone(Key) + step) % 12)];

    public bool Has(int note) => tones.Contains(note % 12);

    /// <summary>The note this many steps of the scale higher.</summary>
    public int Step(int note, int steps)
    {
        for (; steps != 0; steps -= Math.Sign(steps))
            do
                note += Math.Sign(steps);
            while (!Has(note));
        return note;
    }

    /// <summary>0 for C up to 11 for B.</summary>
    public static int Tone(string name) => (Letters.IndexOf(name[0]) + name.Count(c => c == '#') - name.Count(c => c == 'b') + 12) % 12;

    /// <summary>"C4" is 60, the middle of the piano.</summary>
    public static int Note(string name) => Tone(name[..^1]) + 12 * (name[^1] - '0' + 1);
}
