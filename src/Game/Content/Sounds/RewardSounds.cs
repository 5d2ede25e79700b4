/*
 * Recipes for chests, prizes, flying icons, the slot machine and the wheel. Longer ones are staged
 * by At: a noise or a slide leads up, then bells and brass land on it. Scattered bells take pitch,
 * place and loudness from the index i, often by remainders, so the scatter looks loose but is the
 * same on each call. The slot sounds come in plain and special forms, and the single ticks of both
 * are built by ReelTick.
 */
using Art.Sounds;
using static Art.Sounds.Pitches;
using static Art.Sounds.Timbres;

namespace Laneway;

/// <summary>Chests, prizes, flying icons, the slot machine and the wheel.</summary>
static class RewardSounds
{
    /// <summary>
    /// The saw starts at .07 and lasts .08 + .1 + .3 = .48 s, so it is still fading when the thud
    /// comes at .42 and the bells begin at .45. Ten bells in steps of .055 end with one at .945,
    /// and the brass chord enters among them at .72.
    /// </summary>
    public static IEnumerable<Voice> ChestOpens() =>
    [
        Tick(1300), Metal(Hz(900)).Fade(.08).Level(.6),
        Saw(Hz(95)).Slide(0, 3, 2, 7, 12).Band(700, 1100, 1900).Sharp(4).Attack(.08).Hold(.1).Fade(.3).Beat(37, .8).At(.07).Level(4),
        Thud(110).At(.42),
        Air(500, 5500, 3500).Attack(.25).Fade(.7).At(.4).Level(.5),
        ..Run(.055, note => Bell(note).Fade(.5).At(.45).Pan(note % 7 * .2 - .6), C5, E5, G5, A5, C6, D6, E6, G6, A6, C7),
        ..new[] { C4, G4, E5 }.Select(note => Brass(note).Hold(.3).Fade(.6).At(.72).Level(.6)),
    ];

    /// <summary>
    /// The third bell falls at .05 + 2 * .065 = .18, the moment of the soft triangle below it.
    /// </summary>
    public static IEnumerable<Voice> ClaimReward() =>
    [
        Sine(G4).Slide(0, 14).Attack(.004).Fade(.08),
        ..Run(.065, note => Bell(note).At(.05), G5, C6, G6),
        Triangle(C5).Fade(.25).At(.18).Level(.4),
    ];

    /// <summary>
    /// Five strings, .022 apart from .13 on, would be followed by a sixth at .24, and there the C6
    /// bell takes over.
    /// </summary>
    public static IEnumerable<Voice> ShowReward() =>
    [
        Air(500, 3600, 1800).Attack(.12).Fade(.14).Level(.7),
        ..Run(.022, note => String(note).Low(4500).Fade(.7).At(.13), C4, G4, C5, E5, G5),
        Bell(C6).Fade(.6).At(.24).Level(.7), Bell(G6).Fade(.6).At(.3).Level(.4),
    ];

    public static IEnumerable<Voice> PropFlies() =>
    [
        Air(500, 900, 2000, 3800).Attack(.5).Hold(.4).Fade(.6).Beat(7, .5).Level(.8),
        ..Times(i => Bell(new[] { G5, C6, D6, E6, G6 }[i % 5]).Fade(.2).Pan(Math.Sin(i)).Level(.4), Every(.09, 1.44)),
    ];

    public static IEnumerable<Voice> RewardFlies() =>
    [
        Air(700, 3600).Attack(.2).Fade(.14).Level(.9),
        Triangle(C5).Slide(0, 12).Attack(.05).Fade(.28).Level(.35),
        Bell(E6).Fade(.25).At(.3), Bell(A6).Fade(.4).At(.36),
    ];

    /// <summary>
    /// Pan climbs by .43 and wraps at 1.2: the first four coins stand at -.6, -.17, .26 and -.51.
    /// Level grows from .6 to 1.1 at the eleventh coin.
    /// </summary>
    public static IEnumerable<Voice> CoinsFly() =>
        Times(
            i => Bell(new[] { D6, A6, E6, G6 }[i % 4]).Fade(.13).Pan(i * .43 % 1.2 - .6).Level(.6 + .05 * i), 0, .07, .12, .2, .25, .33,
            .38, .45, .5, .58, .64);

    public static IEnumerable<Voice> CoinBag() =>
    [
        Thud(130).Fade(.09), Noise().Band(1900).Fade(.07).Level(.6),
        ..Times(
            i => Bell(new[] { A6, E6, G6, D6 }[i % 4]).Fade(.12).Pan(i * .5 % 1 - .5).Level(.7 - .05 * i), .02, .05, .09, .12, .17, .21,
            .27, .34),
    ];

    // Eight steps to dance to, claps and a rattle on them, and a hurrah.
    public static IEnumerable<Voice> Cheer() =>
    [
        ..Times(_ => Thud(105).Fade(.12), 0, .6, 1.2, 1.8),
        ..Times(i => Noise().Band(1500).Sharp(1.4).Attack(.001).Fade(.09).Pan(i % 2 * .6 - .3).Level(.8), .3, .9, 1.5, 2.1),
        ..Times(i => Tick(5200).Pan(i % 4 * .3 - .5).Level(.5), Every(.15, 2.4)),
        ..new[] { C5, E5, G5, E5, A5, G5, E5, G5 }
            .Select((note, i) => Brass(note).Hold(i % 2 == 0 ? .14 : .05).Fade(.1).At(.3 * i).Level(.7)),
        ..new[] { C6, G6, E6, G6, A6, G6, C7, G6 }
            .Select((note, i) => Bell(note).Fade(.25).At(.3 * i + .15).Pan(i % 3 * .4 - .4).Level(.5)),
        ..new[] { C4, G4, C5, E5, G5 }.Select(note => Brass(note).Hold(.18).Fade(.4).At(2.4).Level(.6)),
    ];

    public static IEnumerable<Voice> Token() => [Bell(G5).Fade(.12), Bell(C6).Fade(.16).At(.06), Bell(E6).Fade(.35).At(.12)];
    public static IEnumerable<Voice> Letter() =>
        [Wood(C5), Wood(E5).At(.06), Bell(G5).Fade(.4).At(.12), Bell(G6).Fade(.3).At(.12).Level(.3)];

    public static IEnumerable<Voice> Key() =>
    [
        ..Times(i => Metal(Hz(2300 + 500 * i)).Fade(.07).Level(.25), 0, .05, .09),
        Bell(E6).Fade(.3).At(.06), Bell(G6).Fade(.3).At(.13), Bell(C7).Fade(.5).At(.2).Level(.8),
    ];

    public static IEnumerable<Voice> Pop() =>
    [
        Thud(140).Fade(.14), Noise().Low(7000, 1200).Attack(.001).Fade(.13),
        ..Times(i => Bell(new[] { C6, G6, E6, A6, D6 }[i % 5]).Fade(.16).Pan(i * .7 % 1.6 - .8).Level(.3), .04, .07, .12, .15, .2, .26, .3),
    ];

    /// <summary>
    /// The gaps shrink from .17 to .10 to .06, as bounces do. Level is 1, .76, .52, .28; a sixth
    /// bounce would get a negative value, so a longer list needs a smaller factor. The thud and the
    /// noise are appended after the Select, so that they keep their own levels.
    /// </summary>
    public static IEnumerable<Voice> BoxFalls() =>
        Times(i => Wood(G3 - 2 * i).Fade(.11), 0, .17, .27, .33).Select((voice, i) => voice.Level(1 - .24 * i))
            .Append(Thud(85).Fade(.2).Level(1.2)).Append(Noise().Low(1500, 400).Fade(.12).Level(.6));

    // A peg against a leather tongue: the wheel itself beats the time.
    public static IEnumerable<Voice> WheelPeg() => [Wood(A4).Fade(.05), Tick(1500).Level(.5)];

    static IEnumerable<Voice> ReelTick(double note) => [Wood(note).Fade(.045), Tick(2000).Level(.5)];

    public static IEnumerable<Voice> SlotTick() => ReelTick(D5);
    public static IEnumerable<Voice> SlotTickSpecial() => [.. ReelTick(A5), Bell(A6).Fade(.09).Level(.35)];

    // Sixteen light ticks a second over a turning drum; the notes go round like the lamps.
    public static IEnumerable<Voice> SlotLoop() =>
    [
        ..Times(i => Wood(new[] { C5, E5, G5, E5, D5, G5, A5, G5 }[i % 8]).Fade(.05).Pan(i % 8 * .2 - .7), Every(.0625, 1)),
        Noise().Steady().Band(900).Sharp(2).Beat(16, .8).Level(.2),
        Triangle(C3).Steady().Beat(8, .5).Level(.25),
    ];

    /// <summary>
    /// Sixteen steps fill the second that the effect loops over, so the eight notes go round twice.
    /// Beat 16 and 8 also end on whole cycles there, which lets the end join the start.
    /// </summary>
    public static IEnumerable<Voice> SlotLoopSpecial() =>
    [
        ..Times(i => Bell(new[] { C6, G5, E6, G5, D6, A5, G6, A5 }[i % 8]).Fade(.09).Pan(i % 8 * .2 - .7), Every(.0625, 1)),
        Noise().Steady().Band(1800).Sharp(2).Beat(16, .8).Level(.25),
        Triangle(C4).Steady().Beat(8, .5).Level(.25),
    ];

    public static IEnumerable<Voice> SlotHit() => [Wood(G4).Fade(.1), Bell(C6).Fade(.3).At(.04), Bell(E6).Fade(.4).At(.1)];

    public static IEnumerable<Voice> SlotHitSpecial() =>
    [
        Wood(G4).Fade(.1), Thud(120),
        ..Run(.05, note => Bell(note).Fade(.45).At(.04), C6, E6, G6, C7),
        Brass(C5).Hold(.1).At(.1), Brass(G5).Hold(.1).At(.1),
    ];

    /// <summary>
    /// At after Run moves both notes: C5 to .34 and G5 to .44. The saw climbs two octaves to C5 and
    /// has faded by about .6, when the chord at .56 has taken over.
    /// </summary>
    public static IEnumerable<Voice> SlotBoard() =>
    [
        Saw(C3).Slide(0, 12, 24).Low(500, 3500).Attack(.3).Fade(.3).Wide(14).Level(.6),
        ..Run(.1, Brass, C5, G5).Select(voice => voice.At(.34)),
        ..new[] { C5, E5, G5, C6 }.Select(note => Brass(note).Hold(.4).Fade(.5).At(.56)),
        ..Run(.06, note => Bell(note).Fade(.4).At(.58).Level(.5), E6, G6, C7, G6, E6, G6, C7),
    ];

    public static IEnumerable<Voice> GemDrops() =>
        [Bell(A6).Fade(.1), Bell(E6).Fade(.14).At(.09), Bell(C6).Fade(.45).At(.2), Wood(C5).At(.2).Level(.6)];

    /// <summary>
    /// Ten pitches serve twenty bells, but pan wraps at 1.8 and not with the list: C7 sounds at -.9
    /// the first time and at 0 the second.
    /// </summary>
    public static IEnumerable<Voice> GemsBurst() =>
    [
        Thud(80).Fade(.35), Noise().Low(8000, 1500, 500).Attack(.001).Fade(.4).Level(.8),
        ..Times(
            i => Bell(new[] { C7, G6, A6, E6, D7, G6, C6, E6, A5, G5 }[i % 10]).Fade(.4).Pan(i * .63 % 1.8 - .9).Level(.55), Every(.05, 1)),
        ..new[] { C4, G4, E5 }.Select(note => Brass(note).Hold(.4).Fade(.6).At(.2).Level(.7)),
    ];

    /// <summary>
    /// E5 up 5 semitones is A5, the note on which the bell comes in.
    /// </summary>
    public static IEnumerable<Voice> SlotBet() =>
        [Triangle(E5).Slide(0, 5).Fade(.08), Bell(A5).Fade(.2).At(.06), Tick(1700).At(.06).Level(.5)];
}
