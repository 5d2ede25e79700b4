namespace Art.Sounds;

/// <summary>What voices are made of: waves, noise and plucked strings, and the filter that shapes them.</summary>
public static partial class Synth
{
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
        float near = 0;
        float far = 0;
        var bright = voice.Cutoff.Length > 0 ? voice.Cutoff[0] : 3500;
        Pass(line, Filter.Low, bright, .7, ref near, ref far);
        Pass(line, Filter.Low, bright, .7, ref near, ref far);
        var mean = line.Average();
        var power = (float)Math.Sqrt(line.Sum(x => (x - mean) * (x - mean)) / size) * 2.5f;

        float last = 0;
        float input = 0;
        float output = 0;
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
