namespace Art.Sounds;

/// <summary>The toy box: what all effects and instruments are made of.</summary>
public static class Timbres
{
    public static Voice Sine(double note) => new(Shape.Sine, note);
    public static Voice Triangle(double note) => new(Shape.Triangle, note);
    public static Voice Saw(double note) => new(Shape.Saw, note);
    public static Voice Square(double note) => new(Shape.Square, note);
    public static Voice Noise() => new(Shape.Noise, 0);
    public static Voice String(double note) => new(Shape.String, note);

    /// <summary>Toy glockenspiel: gold, stars, good news.</summary>
    public static Voice Bell(double note) => Sine(note).Fm(3, 1.5).Fade(.35);

    /// <summary>Marimba bar: steps, counting, friendly answers.</summary>
    public static Voice Wood(double note) => Sine(note).Fm(4, 1.1).Fade(.16);

    /// <summary>Toy trumpet for fanfares.</summary>
    public static Voice Brass(double note) => Saw(note).Low(900, 3200, 1400).Attack(.02).Hold(.08).Fade(.22).Wide(9).Level(.5);

    /// <summary>Thin sheet metal: carts, rails, roofs.</summary>
    public static Voice Metal(double note) => Sine(note).Fm(2.41, 3.2).Fade(.25);

    /// <summary>A soft blow; also the body below harder sounds.</summary>
    public static Voice Thud(double hertz) => Sine(Pitches.Hz(hertz)).Slide(14, 4, 1, 0).Fade(.16);

    /// <summary>Air: its filter moves through these frequencies.</summary>
    public static Voice Air(params double[] hertz) => Noise().Band(hertz).Sharp(1.8).Attack(.05).Fade(.15);

    /// <summary>A dry tick.</summary>
    public static Voice Tick(double hertz) => Noise().Band(hertz).Sharp(3).Attack(.0005).Fade(.02).Level(2);

    /// <summary>A drop of water: a short tone that jumps up.</summary>
    public static Voice Drop(double hertz) => Sine(Pitches.Hz(hertz)).Slide(0, 5, 14).Attack(.004).Fade(.07);

    /// <summary>Plays notes one after another.</summary>
    public static IEnumerable<Voice> Run(double gap, Func<double, Voice> timbre, params double[] notes) =>
        notes.Select((note, i) => timbre(note).At(i * gap));

    /// <summary>Repeats a voice at these times, a little different each time.</summary>
    public static IEnumerable<Voice> Times(Func<int, Voice> voice, params double[] seconds) =>
        seconds.Select((time, i) => voice(i).At(time));

    /// <summary>Evenly spread times from 0 up to the end, without the end.</summary>
    public static double[] Every(double gap, double end) =>
        [.. Enumerable.Range(0, (int)Math.Round(end / gap)).Select(i => i * gap)];
}
