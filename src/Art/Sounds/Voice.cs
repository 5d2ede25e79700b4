namespace Art.Sounds;

/// <summary>
/// One tone or one breath of noise. Every step returns a changed copy, so a recipe reads as a sentence:
/// <c>Sine(A4).Slide(0, 7).Fade(.2).Level(.5)</c>. Lists of values are spread evenly over the voice's life.
/// </summary>
public sealed record Voice(Shape Shape, double Note)
{
    public double Start { get; init; }
    public double AttackTime { get; init; } = .002;
    public double HoldTime { get; init; }
    public double FadeTime { get; init; } = .2;
    public bool IsSteady { get; init; }

    public double Volume { get; init; } = 1;
    public double Side { get; init; }
    public double Spread { get; init; }

    public double[] Bend { get; init; } = [0];
    public (double Rate, double Depth) Vibrato { get; init; }
    public (double Rate, double Depth) Tremolo { get; init; }
    public (double Ratio, double Depth, double End) Modulator { get; init; }

    public Filter Filter { get; init; }
    public double[] Cutoff { get; init; } = [];
    public double Resonance { get; init; } = .7;

    public double Length => AttackTime + HoldTime + FadeTime;

    /// <summary>Begins this many seconds later than before.</summary>
    public Voice At(double seconds) => this with { Start = Start + seconds };

    /// <summary>Dies away over this time, quickly at first, to exact silence.</summary>
    public Voice Fade(double seconds) => this with { FadeTime = seconds };

    public Voice Attack(double seconds) => this with { AttackTime = seconds };
    public Voice Hold(double seconds) => this with { HoldTime = seconds };

    /// <summary>Sounds evenly all through a loop, without beginning or end.</summary>
    public Voice Steady() => this with { IsSteady = true };

    public Voice Level(double factor) => this with { Volume = Volume * factor };

    /// <summary>-1 is left, 1 is right.</summary>
    public Voice Pan(double side) => this with { Side = side };

    /// <summary>Two copies, this many cents apart, one on each side. Noise becomes two different noises.</summary>
    public Voice Wide(double cents) => this with { Spread = cents };

    /// <summary>Pitch over the voice's life, in semitones from its note.</summary>
    public Voice Slide(params double[] semitones) => this with { Bend = semitones };

    public Voice Wobble(double rate, double semitones) => this with { Vibrato = (rate, semitones) };

    /// <summary>Loudness that beats, from full down to (1 - depth).</summary>
    public Voice Beat(double rate, double depth) => this with { Tremolo = (rate, depth) };

    /// <summary>A second sine, <paramref name="ratio"/> times as fast, that bends the first: bells, keys, growls.
    /// Its depth falls to <paramref name="end"/>.</summary>
    public Voice Fm(double ratio, double depth, double end = 0) => this with { Modulator = (ratio, depth, end) };

    public Voice Low(params double[] hertz) => this with { Filter = Filter.Low, Cutoff = hertz };
    public Voice High(params double[] hertz) => this with { Filter = Filter.High, Cutoff = hertz };
    public Voice Band(params double[] hertz) => this with { Filter = Filter.Band, Cutoff = hertz };
    public Voice Sharp(double resonance) => this with { Resonance = resonance };
}
