using static Art.Sounds.Pitches;
using static Art.Sounds.Timbres;

namespace Art.Sounds;

/// <summary>The instruments. Volume, place and room belong to the player's seat, so that every song is mixed alike.</summary>
public static class Band
{
    // Melody
    public static readonly Instrument Marimba = new("marimba", .71, -.1, .3, (note, _) =>
        [Sine(note).Fm(4, 1.3).Fade(.55), Sine(note + 24).Fade(.06).Level(.3)]);

    public static readonly Instrument Whistle = new("whistle", .32, .1, .45, (note, length) =>
        [
            Held(Sine(note), length, .035).Slide(-.4, 0, 0, 0, 0, 0, 0).Wobble(5.2, .13),
            Held(Noise(), length, .03).Band(Synth.Hertz(note)).Sharp(9).Level(.28),
        ]);

    public static readonly Instrument Reed = new("reed", .23, -.15, .3, (note, length) =>
        [Held(Square(note), length, .03).Low(2600, 1900).Wobble(5.5, .08).Wide(13)]);

    public static readonly Instrument SteelPan = new("steel pan", .55, .12, .35, (note, _) =>
        [Sine(note).Fm(2, 1.5, .2).Fade(.7), Sine(note + 12).Fade(.35).Level(.35), Sine(note + 19.1).Fade(.16).Level(.16)]);

    public static readonly Instrument Celesta = new("celesta", .64, .15, .45, (note, _) =>
        [Sine(note).Fm(4, .7).Fade(.9), Sine(note + 12).Fade(.5).Level(.35)]);

    public static readonly Instrument SoftKeys = new("keys", .2, -.2, .3, (note, length) =>
        [Sine(note).Fm(1, 1.3, .25).Hold(length * .5).Fade(.7).Wide(7), Sine(note).Fm(14, .35).Fade(.12).Level(.35)]);

    // Harmony
    public static readonly Instrument Ukulele = new("ukulele", .58, .35, .2, (note, length) =>
        [String(note).Low(3800).Fade(Math.Min(.75, length + .2))]);

    public static readonly Instrument Mandolin = new("mandolin", .58, .4, .3, (note, length) =>
        [
            String(note).Low(6500).Fade(Math.Min(.9, length + .3)),
            String(note + .07).Low(6500).Fade(Math.Min(.9, length + .3)).At(.006).Level(.7),
        ]);

    public static readonly Instrument Kalimba = new("kalimba", .36, -.4, .45, (note, _) =>
        [Sine(note).Fm(5.4, .8).Fade(.5)]);

    public static readonly Instrument SoftStrings = new("strings", .088, 0, .5, (note, length) =>
        [Held(Saw(note), length, .16).Low(1000, 1700, 1100).Wide(17)]);

    // Bass and drums
    public static readonly Instrument Bass = new("bass", .6, 0, .03, (note, length) =>
        [Held(Triangle(note), length * .85, .008).Low(900, 420).Level(1.3), Sine(note + 12).Fade(.12).Level(.25)]);

    public static readonly Instrument PluckedBass = new("plucked bass", .86, 0, .06, (note, length) =>
        [String(note).Low(1100).Fade(length + .25), Held(Sine(note), length, .006).Level(.42)]);

    public static readonly Instrument Kick = new("kick", 1.19, 0, .04, (_, _) =>
        [Thud(52).Slide(30, 8, 3, 1, 0, 0, 0, 0).Fade(.24), Tick(1800).Level(.25)]);

    public static readonly Instrument Snare = new("snare", .76, .08, .25, (_, _) =>
        [Noise().High(1600).Attack(.001).Fade(.13), Thud(190).Fade(.09).Level(.9)]);

    public static readonly Instrument Clap = new("clap", 2.70, -.1, .35, (_, _) =>
        [.. Times(i => Noise().Band(1500).Sharp(1.3).Attack(.001).Fade(i < 2 ? .02 : .13), 0, .011, .022)]);

    public static readonly Instrument Hat = new("hat", .62, .3, .08, (_, length) =>
        [Noise().High(7500).Attack(.001).Fade(Math.Min(.25, length * .6))]);

    public static readonly Instrument Shaker = new("shaker", .64, -.35, .1, (_, _) =>
        [Noise().Band(6200).Sharp(1.2).Attack(.025).Fade(.055)]);

    public static readonly Instrument Block = new("wood block", .51, .45, .3, (_, _) =>
        [Sine(C6).Fm(2.7, .8).Fade(.055)]);

    public static readonly Instrument Tom = new("tom", .75, -.25, .25, (_, _) =>
        [Sine(C3).Slide(7, 1, 0).Fade(.28)]);

    public static readonly Instrument Cymbal = new("cymbal", .36, .2, .4, (_, _) =>
        [Noise().High(4500).Attack(.002).Fade(1.5), Sine(Hz(5200)).Fm(1.47, 5).Fade(.8).Level(.2)]);

    public static readonly Instrument SleighBells = new("sleigh bells", .26, -.3, .3, (_, _) =>
        [.. Times(i => Sine(Hz(4700 + 900 * i)).Fm(1.31, 1.2).Fade(.11).Level(.5), 0, .007, .013), Noise().High(8000).Fade(.06).Level(.5)]);

    static Voice Held(Voice voice, double length, double attack) =>
        voice.Attack(attack).Hold(Math.Max(0, length - attack - .04)).Fade(.12);
}
