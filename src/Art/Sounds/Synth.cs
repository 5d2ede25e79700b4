namespace Art.Sounds;

/// <summary>Turns a voice into samples, one channel, full volume.</summary>
public static class Synth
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
        double phase = 0, turn = 0;
        float near = 0, far = 0;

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
        double a = values[left], b = values[left + 1], share = place - left;
        return geometric ? a * Math.Pow(b / a, share) : a + (b - a) * share;
    }

    static readonly float[] sines = [.. Enumerable.Range(0, 2050).Select(i => (float)Math.Sin(Math.Tau * i / 2048))];

    static float Sine(double phase)
    {
        var place = (phase - Math.Floor(phase)) * 2048;
        var i = (int)place;
        return sines[i] + (sines[i + 1] - sines[i]) * (float)(place - i);
    }

    static float Wave(Shape shape, double phase, double speed) => shape switch
    {
        Shape.Sine => Sine(phase),
        Shape.Triangle => (float)(1 - 4 * Math.Abs(phase - .5)),
        Shape.Saw => (float)(2 * phase - 1 - Corner(phase, speed)),
        _ => (float)((phase < .5 ? 1 : -1) + Corner(phase, speed) - Corner((phase + .5) % 1, speed)),
    };

    /// <summary>Rounds off a jump of the wave, which would otherwise whistle at wrong pitches.</summary>
    static double Corner(double phase, double speed)
    {
        if (phase < speed)
        {
            var t = phase / speed;
            return t + t - t * t - 1;
        }
        if (phase > 1 - speed)
        {
            var t = (phase - 1) / speed;
            return t * t + t + t + 1;
        }
        return 0;
    }

    /// <summary>A state-variable filter: stays stable while its cutoff moves.</summary>
    static void Pass(Span<float> block, Filter kind, double hertz, double resonance, ref float near, ref float far)
    {
        var g = (float)Math.Tan(Math.PI * Math.Clamp(hertz, 20, Rate * .45) / Rate);
        var k = (float)(1 / resonance);
        var a = 1 / (1 + g * (g + k));
        foreach (ref var sample in block)
        {
            var rest = sample - far;
            var band = a * near + g * a * rest;
            var low = far + g * band;
            near = 2 * band - near;
            far = 2 * low - far;
            sample = kind switch { Filter.Low => low, Filter.Band => k * band, _ => sample - k * band - low };
        }
    }

    /// <summary>A plucked string: a burst of noise runs round a delay line and loses its edge at each turn.
    /// <see cref="Voice.Cutoff"/> sets how bright the finger is.</summary>
    static float[] Pluck(Voice voice)
    {
        var samples = new float[(int)(voice.Length * Rate)];
        var period = Rate / Hertz(voice.Note);
        var size = (int)(period - .6);
        // the averaging below delays by half a sample
        var rest = period - .5 - size;
        var tune = (float)((1 - rest) / (1 + rest));
        var keep = (float)Math.Pow(10, -3 * period / Rate / (voice.FadeTime * 1.2));

        var line = new float[size];
        var noise = Noise.Seed(voice);
        noise.Fill(line);
        float near = 0, far = 0;
        var bright = voice.Cutoff.Length > 0 ? voice.Cutoff[0] : 3500;
        Pass(line, Filter.Low, bright, .7, ref near, ref far);
        Pass(line, Filter.Low, bright, .7, ref near, ref far);
        var mean = line.Average();
        var power = (float)Math.Sqrt(line.Sum(x => (x - mean) * (x - mean)) / size) * 2.5f;

        float last = 0, input = 0, output = 0;
        for (int i = 0, at = 0; i < samples.Length; i++, at = at + 1 == size ? 0 : at + 1)
        {
            var now = line[at];
            if (i < size)
                now = (now - mean) / power;
            var soft = keep * .5f * (now + last);
            last = now;
            // all-pass: the part of the period below one sample
            output = tune * (soft - output) + input;
            input = soft;
            line[at] = output;
            // no click at either end
            samples[i] = now * Math.Min(1, Math.Min(i / 40f, (samples.Length - i) / 900f));
        }
        return samples;
    }

    /// <summary>White noise, the same for the same voice on every machine.</summary>
    struct Noise
    {
        uint state;

        public static Noise Seed(Voice voice) => new()
        {
            state = (uint)(long)(1000003 * (voice.Start + voice.Note / 128 + voice.Side + voice.FadeTime)) * 2654435769u | 1,
        };

        public void Fill(Span<float> block)
        {
            foreach (ref var sample in block)
            {
                state ^= state << 13;
                state ^= state >> 17;
                state ^= state << 5;
                sample = (int)state * (1f / int.MaxValue);
            }
        }
    }
}
