using Art.Sounds;

namespace Sounds;

/// <summary>What can be measured about a tape, and what is wrong with it.</summary>
public sealed record Report(string Name, Tape Tape, double Milliseconds, double Wished, double Window)
{
    public double Peak { get; } = Decibels(Both(Tape).Max(Math.Abs));
    public double Power { get; } = Decibels(Math.Sqrt(Both(Tape).Average(x => (double)x * x)));
    public double Offset { get; } = Math.Max(Math.Abs(Tape.Left.Average()), Math.Abs(Tape.Right.Average()));
    public double Loudness { get; } = Ear.Loudness(Tape, Window);

    /// <summary>A loop: the jump over the seam against the largest jump within 10 ms of it. Else the level at the very ends.</summary>
    public double Edge { get; } = Tape.Loops
        ? Math.Max(Jump(Tape.Left), Jump(Tape.Right))
        : new[] { Tape.Left[0], Tape.Right[0], Tape.Left[^1], Tape.Right[^1] }.Max(Math.Abs);

    public IEnumerable<string> Faults()
    {
        if (Both(Tape).Any(x => !float.IsFinite(x)))
            yield return "not a number";
        if (Peak > -.9)
            yield return "too high a peak";
        if (Offset > .002)
            yield return "offset";
        if (Tape.Loops ? Edge > 1 : Edge > .0005)
            yield return "click";
        if (Math.Abs(Loudness - Wished) > 1.5)
            yield return $"{Loudness - Wished:+0.0;-0.0} dB off";
    }

    public override string ToString() =>
        $"{Name,-30}{Tape.Seconds,7:0.00} s{Peak,7:0.0}{Power,7:0.0}{Loudness,7:0.0}{Offset,9:0.0000}{Edge,9:0.0000}"
        + $"{Milliseconds,7:0.0} ms  {string.Join(", ", Faults())}";

    public static string Head => $"{"name",-30}{"length",9}{"peak",7}{"rms",7}{"loud",7}{"offset",9}{"edge",9}{"cost",10}";

    static IEnumerable<float> Both(Tape tape) => tape.Left.Concat(tape.Right);
    static double Decibels(double level) => 20 * Math.Log10(level + 1e-9);

    static double Jump(float[] track)
    {
        float[] around = [.. track[^441..], .. track[..441]];
        var jumps = around.Skip(1).Zip(around, (next, last) => Math.Abs(next - last)).ToArray();
        return jumps[440] / (jumps.Where((_, i) => i != 440).Max() + 1e-9);
    }
}
