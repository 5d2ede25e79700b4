/*
 * Recipes for the sounds of buttons, popups, cards, counters and unlocks. No state is kept between
 * calls; At sets when a voice starts, in seconds, and Attack, Hold and Fade shape its length. Run
 * spaces notes by a fixed step, Times places a voice at listed moments, and an At inside them is
 * added on top. Pitched voices count in semitones, so C5 + 12 is an octave up, and Hz turns a
 * frequency into such a pitch; Tick and Thud take the frequency itself.
 */
using Art.Sounds;
using static Art.Sounds.Pitches;
using static Art.Sounds.Timbres;

namespace Laneway;

/// <summary>Buttons, popups, cards and everything that counts or unlocks.</summary>
static class MenuSounds
{
    public static IEnumerable<Voice> Button() => [Wood(G5).Fade(.07), Tick(1800).Level(.4)];
    /// <summary>
    /// The notes of Tab in reverse: Back falls from D5 to A4, Tab rises from A4 to D5.
    /// </summary>
    public static IEnumerable<Voice> Back() => [Wood(D5).Fade(.06), Wood(A4).Fade(.08).At(.045)];
    public static IEnumerable<Voice> Tab() => [Wood(A4).Fade(.05), Wood(D5).Fade(.07).At(.04)];
    /// <summary>
    /// C5 up 7 semitones is G5, and SwitchOff slides from there back to C5, so change the two as a
    /// pair.
    /// </summary>
    public static IEnumerable<Voice> SwitchOn() => [Tick(1500), Triangle(C5).Slide(0, 7).Fade(.11)];
    public static IEnumerable<Voice> SwitchOff() => [Tick(1100), Triangle(G5).Slide(0, -7).Fade(.11)];

    /// <summary>
    /// One buzz lasts .006 + .05 + .07 = .126 s, so it is over before the second starts at .14 and
    /// the two stay apart.
    /// </summary>
    public static IEnumerable<Voice> Error() =>
        Times(_ => Square(C4 + .3).Slide(0, -1).Low(1100).Attack(.006).Hold(.05).Fade(.07).Wide(20), 0, .14);

    public static IEnumerable<Voice> PopupOpen() =>
    [
        Triangle(C4).Slide(0, 9, 12).Attack(.01).Fade(.17),
        Air(700, 2800).Attack(.06).Fade(.1).Level(.4),
        Bell(E6).Fade(.14).At(.09).Level(.25),
    ];

    public static IEnumerable<Voice> PopupClose() =>
    [
        Triangle(C5).Slide(0, -5, -12).Attack(.008).Fade(.15),
        Air(2400, 700).Attack(.03).Fade(.1).Level(.35),
    ];

    public static IEnumerable<Voice> Buy() =>
    [
        Tick(2400), Wood(C5).Fade(.06).Level(.7),
        ..Run(.05, note => Bell(note).Fade(.3).At(.08), E6, A6),
        ..Times(i => Bell(Hz(3100 + 400 * (i % 3))).Fade(.06).Level(.18), .16, .2, .23, .28),
    ];

    /// <summary>
    /// The ticks stay on G; CountdownGo adds the C that they lean towards.
    /// </summary>
    public static IEnumerable<Voice> CountdownTick() => [Wood(G4).Fade(.14), Bell(G5).Fade(.18).Level(.5)];
    public static IEnumerable<Voice> CountdownGo() => [Bell(G5).Fade(.5), Bell(C6).Fade(.6), Brass(C5).Hold(.12), Brass(G4).Hold(.12)];
    public static IEnumerable<Voice> LowTime() => [Wood(A5).Fade(.05), Wood(E5).Fade(.06).At(.09)];

    // Up to sixteen a second, an octave higher at the end: a dot, no tail.
    public static IEnumerable<Voice> CountTick() => [Triangle(G5).Fm(2, .8).Attack(.001).Fade(.05)];

    public static IEnumerable<Voice> BarFills() =>
    [
        Triangle(C5).Slide(0, 4, 7).Attack(.02).Fade(.2),
        Bell(G5).Fade(.2).At(.13).Level(.8),
    ];

    /// <summary>
    /// Seven teeth come .052 s apart, and the thud at .364 = 7 * .052 falls on the eighth beat. A
    /// new step needs a new end, too.
    /// </summary>
    public static IEnumerable<Voice> Gears() =>
    [
        ..Times(i => Metal(Hz(840 + 40 * i)).Fade(.035).Level(i % 2 == 0 ? .7 : .45), Every(.052, .364)),
        ..Times(i => Tick(1300 + 90 * i), Every(.052, .364)),
        Thud(140).Fade(.07).At(.364),
    ];

    public static IEnumerable<Voice> CardFlip() =>
    [
        Air(900, 3800, 1600).Attack(.05).Fade(.09),
        Tick(2100).At(.11), Wood(D5).Fade(.06).At(.11).Level(.7),
        Bell(A5).Fade(.3).At(.14).Level(.6), Bell(E6).Fade(.4).At(.19).Level(.6),
    ];

    public static IEnumerable<Voice> Padlock() =>
    [
        ..Times(i => Metal(Hz(1250 + 170 * i)).Fade(.05).Level(.6), 0, .06, .11),
        Thud(170).Fade(.06).At(.2), Tick(1700).At(.2), Wood(G4).Fade(.07).At(.2),
        Bell(C6).Fade(.3).At(.27).Level(.6), Bell(G6).Fade(.4).At(.33).Level(.6),
    ];

    public static IEnumerable<Voice> PackOpens() =>
    [
        Tick(1600), Metal(Hz(1500)).Fade(.06).Level(.6),
        Air(600, 3500).Attack(.1).Fade(.12).At(.03).Level(.6),
        ..Run(.07, note => Bell(note).At(.12), G5, C6, E6),
    ];

    public static IEnumerable<Voice> PackTaken() =>
    [
        Triangle(G4).Slide(0, 12).Attack(.006).Fade(.1),
        ..Run(.06, note => Bell(note).At(.06), D6, G6),
        ..Times(i => Bell(Hz(2900 + 350 * (i % 4))).Fade(.06).Level(.2), .16, .2, .26, .3),
    ];

    /// <summary>
    /// The two brass notes start at .16 and .26, and the chord at .36 is the next step of the same
    /// .1.
    /// </summary>
    public static IEnumerable<Voice> Unlock() =>
    [
        Metal(Hz(1400)).Fade(.06).Level(.5), Thud(160).Fade(.08).At(.07), Tick(1500).At(.07),
        ..Run(.1, note => Brass(note).At(.16), G4, C5),
        Brass(E5).Hold(.35).Fade(.4).At(.36), Brass(G4).Hold(.35).Fade(.4).At(.36), Brass(C5).Hold(.35).Fade(.4).At(.36),
        ..Run(.05, note => Bell(note).Fade(.5).At(.38).Level(.45).Pan(note % 7 * .2 - .6), C6, E6, G6, C7, G6, E6, G6, C7),
    ];

    /// <summary>
    /// Three notes .085 apart lead to the chord at 3 * .085 = .255, where the thud and the last
    /// bell fall, too.
    /// </summary>
    public static IEnumerable<Voice> LevelUp() =>
    [
        ..Run(.085, Brass, C5, E5, G5),
        Brass(C5 + 12).Hold(.28).Fade(.4).At(.255), Brass(E5).Hold(.28).Fade(.4).At(.255), Brass(G5).Hold(.28).Fade(.4).At(.255),
        ..Run(.085, note => Bell(note).Fade(.3).Level(.7), C6, E6, G6, C7),
        Thud(95).At(.255), Noise().High(5000).Attack(.002).Fade(.6).At(.255).Level(.25),
    ];

    /// <summary>
    /// Each triangle doubles a bell one octave lower at the same moment; shift them together.
    /// </summary>
    public static IEnumerable<Voice> MissionDone() =>
    [
        Thud(150).Fade(.08), Wood(C5).Fade(.07).Level(.8),
        Bell(C6).At(.07), Bell(E6).At(.15), Bell(A6).At(.23).Fade(.6),
        Triangle(C5).Fade(.12).At(.07).Level(.6), Triangle(E5).Fade(.12).At(.15).Level(.6), Triangle(A5).Fade(.35).At(.23).Level(.6),
    ];

    public static IEnumerable<Voice> Multiplier() =>
    [
        Triangle(C5).Slide(0, 12).Attack(.006).Fade(.1),
        Wood(G5).At(.08), Bell(D6).Fade(.3).At(.08),
    ];

    /// <summary>
    /// Pan runs from -.5 to .5, since note % 5 gives 0 to 4.
    /// </summary>
    public static IEnumerable<Voice> Experience() =>
        Run(.04, note => Bell(note).Fade(.16).Pan(note % 5 * .25 - .5), C5, E5, D5, G5, E5, A5, G5, C6, A5, D6, E6);
}
