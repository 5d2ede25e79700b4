namespace Art.Sounds;

/// <summary>Turns a voice into samples, one channel, full volume.</summary>
public static partial class Synth
{
    public const int Rate = 44100;

    // pitch, filter and loudness move once a block; loudness is drawn smoothly between
    const int Block = 16;

    /// <param name="loop">Samples of the loop that a steady voice fills: its waves and its noise then meet at the seam.</param>
    public static float[] Play(Voice voice, int loop = 0)
    {
        if (voice.Shape == Shape.String)
            return Pluck(voice);

        var steady = voice.IsSteady;
        var samples = new float[steady ? loop : Math.Max(Block, (int)(voice.Length * Rate))];
        var life = (double)samples.Length / Rate;
        var (carrierFit, modulatorFit) = steady ? WholeCycles(voice, samples.Length) : (1, 1);
        var vibrato = Fit(voice.Vibrato.Rate, life, steady);
        var tremolo = Fit(voice.Tremolo.Rate, life, steady);
        double phase = 0;
        double turn = 0;
        float near = 0;
        float far = 0;

        // the first pass of a loop only warms up the filter
        for (var pass = steady ? 0 : 1; pass < 2; pass++)
        {
            var noise = Noise.Seed(voice);
            var before = steady ? Beating(voice, tremolo, 0) : 0;
            for (var from = 0; from < samples.Length; from += Block)
            {
                var block = samples.AsSpan(from, Math.Min(Block, samples.Length - from));
                var time = (double)(from + block.Length) / Rate;
                var age = (double)from / samples.Length;
                var speed = Hertz(voice, age, vibrato, time) / Rate;

                if (voice.Shape == Shape.Noise)
                    noise.Fill(block);
                else if (voice.Modulator.Depth > 0 || voice.Modulator.End > 0)
                {
                    var (ratio, full, end) = voice.Modulator;
                    var depth = (end + (full - end) * Falling(age)) / Math.Tau;
                    foreach (ref var sample in block)
                    {
                        sample = Sine(phase + depth * Sine(turn));
                        phase += speed * carrierFit;
                        turn += speed * ratio * modulatorFit;
                    }
                    turn -= Math.Floor(turn);
                }
                else
                    foreach (ref var sample in block)
                    {
                        sample = Wave(voice.Shape, phase - Math.Floor(phase), speed);
                        phase += speed * carrierFit;
                    }
                phase -= Math.Floor(phase);

                if (voice.Filter != Filter.None)
                    Pass(block, voice.Filter, Along(voice.Cutoff, age, geometric: true), voice.Resonance, ref near, ref far);

                var after = (steady ? 1 : Loudness(voice, time)) * Beating(voice, tremolo, time);
                for (var i = 0; i < block.Length; i++)
                    block[i] *= (float)(before + (after - before) * (i + 1) / block.Length);
                before = after;
            }
        }
        return samples;
    }

    public static double Hertz(double note) => 440 * Math.Pow(2, (note - 69) / 12);

    static double Hertz(Voice voice, double age, double vibrato, double time) =>
        Hertz(voice.Note + Along(voice.Bend, age) + voice.Vibrato.Depth * Math.Sin(Math.Tau * vibrato * time));

    /// <summary>How much faster a steady voice must run so that the loop holds whole cycles.</summary>
    static (double Carrier, double Modulator) WholeCycles(Voice voice, int length)
    {
        var cycles = 0.0;
        var vibrato = Fit(voice.Vibrato.Rate, (double)length / Rate, true);
        for (var from = 0; from < length; from += Block)
        {
            var size = Math.Min(Block, length - from);
            cycles += size * Hertz(voice, (double)from / length, vibrato, (double)(from + size) / Rate) / Rate;
        }
        var turns = cycles * voice.Modulator.Ratio;
        return (Math.Round(cycles) / cycles, turns > 0 ? Math.Round(turns) / turns : 1);
    }

    static double Fit(double rate, double life, bool steady) => steady ? Math.Round(rate * life) / life : rate;

    static double Beating(Voice voice, double rate, double time) =>
        1 - voice.Tremolo.Depth * (.5 - .5 * Math.Cos(Math.Tau * rate * time));

    static double Loudness(Voice voice, double time)
    {
        if (time < voice.AttackTime)
        {
            var rise = time / voice.AttackTime;
            return rise * rise * (3 - 2 * rise);
        }
        return Falling((time - voice.AttackTime - voice.HoldTime) / voice.FadeTime);
    }

    /// <summary>1 at 0, exactly 0 at 1, curved like a struck string.</summary>
    static double Falling(double age)
    {
        // e^-5
        const double End = .0067;
        return age <= 0 ? 1 : age >= 1 ? 0 : (Math.Exp(-5 * age) - End) / (1 - End);
    }

    /// <summary>The value at an age from 0 to 1 in a list of evenly spread values.</summary>
    static double Along(double[] values, double age, bool geometric = false)
    {
        if (values.Length == 1)
            return values[0];
        var place = age * (values.Length - 1);
        var left = Math.Min((int)place, values.Length - 2);
        double a = values[left];
        double b = values[left + 1];
        double share = place - left;
        return geometric ? a * Math.Pow(b / a, share) : a + (b - a) * share;
    }
}
