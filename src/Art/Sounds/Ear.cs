namespace Art.Sounds;

/// <summary>Measures loudness as a listener hears it: bass counts less, treble more (the weighting of ITU-R BS.1770).</summary>
public static class Ear
{
    /// <summary>dB of the loudest stretch of this many seconds; 0 measures the whole tape.</summary>
    public static double Loudness(Tape tape, double window)
    {
        var size = window == 0 ? tape.Length : (int)(window * Synth.Rate);
        var sides = new double[2][];
        Parallel.For(0, 2, i => sides[i] = Energy(i == 0 ? tape.Left : tape.Right, size));
        var loudest = 0.0;
        for (var i = 0; i < sides[0].Length; i++)
            loudest = Math.Max(loudest, sides[0][i] + sides[1][i]);
        return -.691 + 10 * Math.Log10(loudest / size + 1e-12);
    }

    /// <summary>Running sums of energy, one for every 5 ms.</summary>
    static double[] Energy(float[] track, int window)
    {
        const int Step = Synth.Rate / 200;
        var shelf = Section.Shelf(1681.97, .7072, 4);
        var cut = Section.HighPass(38.14, .5003);
        var sums = new double[track.Length / Step + 2];
        for (var i = 0; i < track.Length; i++)
        {
            var heard = cut.Next(shelf.Next(track[i]));
            sums[i / Step + 1] += heard * heard;
        }
        for (var i = 1; i < sums.Length; i++)
            sums[i] += sums[i - 1];
        var steps = window / Step;
        return [.. Enumerable.Range(1, sums.Length - 1).Select(i => sums[i] - sums[Math.Max(0, i - steps)])];
    }

    /// <summary>A filter of second order.</summary>
    struct Section
    {
        double b0, b1, b2, a1, a2, x1, x2, y1, y2;

        public double Next(double x)
        {
            var y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
            x2 = x1;
            x1 = x;
            y2 = y1;
            y1 = y;
            return y;
        }

        public static Section Shelf(double hertz, double q, double decibels)
        {
            double k = Math.Tan(Math.PI * hertz / Synth.Rate);
            double high = Math.Pow(10, decibels / 20);
            double middle = Math.Pow(high, .4997);
            var a0 = 1 + k / q + k * k;
            return new()
            {
                b0 = (high + middle * k / q + k * k) / a0,
                b1 = 2 * (k * k - high) / a0,
                b2 = (high - middle * k / q + k * k) / a0,
                a1 = 2 * (k * k - 1) / a0,
                a2 = (1 - k / q + k * k) / a0,
            };
        }

        public static Section HighPass(double hertz, double q)
        {
            var k = Math.Tan(Math.PI * hertz / Synth.Rate);
            var a0 = 1 + k / q + k * k;
            return new() { b0 = 1, b1 = -2, b2 = 1, a1 = 2 * (k * k - 1) / a0, a2 = (1 - k / q + k * k) / a0 };
        }
    }
}
