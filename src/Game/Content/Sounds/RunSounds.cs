/*
 * Recipes for the runner's moves, his power-ups and rides, and his crashes. In the crashes At
 * follows the event: first the blow, then what rattles or falls after it. On and off sounds mirror
 * each other, so that they are heard as a pair. The loops use Steady voices whose Beat and Wobble
 * rates make whole cycles within the Loop length given in Effects, and their moving filters return
 * to the first value, so the end joins the start.
 */
using Art.Sounds;
using static Art.Sounds.Pitches;
using static Art.Sounds.Timbres;

namespace Laneway;

/// <summary>The runner, what carries him and what he hits.</summary>
static class RunSounds
{
    // Coins are heard up to fifteen times a second and up to an octave and a third higher: short, clear, no low end.
    public static IEnumerable<Voice> Coin() =>
    [
        Bell(D6).Fm(3, .9).Fade(.07),
        Bell(A6).Fm(3, .9).Fade(.2).At(.05),
    ];

    public static IEnumerable<Voice> LaneWhoosh() =>
    [
        Air(600, 2100, 900).Attack(.05).Fade(.13),
        Air(1800, 4200).Attack(.03).Fade(.06).Level(.3),
    ];

    public static IEnumerable<Voice> Jump() =>
    [
        Triangle(G4).Slide(0, 7, 12, 14).Attack(.01).Fade(.24),
        Air(500, 1600, 2600).Attack(.02).Fade(.16).Level(.5),
    ];

    /// <summary>
    /// The offsets end in 19 twice, so the pitch stays at the top for the last part. The sine
    /// follows the same curve an octave higher; change both lists together.
    /// </summary>
    public static IEnumerable<Voice> SuperJump() =>
    [
        Triangle(C4).Slide(0, 12, 17, 19, 19).Wobble(17, 1.6).Attack(.01).Fade(.6),
        Sine(C5).Slide(0, 12, 17, 19, 19).Wobble(17, 1.6).Fade(.4).Level(.4),
        Air(400, 1800, 3600).Attack(.08).Fade(.3).Level(.5),
    ];

    public static IEnumerable<Voice> Roll() =>
    [
        Air(350, 1100, 500, 900, 300).Attack(.04).Hold(.1).Fade(.22).Beat(13, .75),
        Triangle(E4).Slide(0, -5, -3, -12).Attack(.01).Fade(.26).Level(.5),
    ];

    public static IEnumerable<Voice> Landing() =>
    [
        Thud(125).Fade(.1),
        Thud(150).Fade(.08).At(.035).Level(.6),
        ..Times(_ => Noise().Band(1300, 600).Fade(.05).Level(.9), 0, .035),
    ];

    public static IEnumerable<Voice> RoofLanding() =>
    [
        Thud(95).Fade(.16),
        Metal(D4).Fade(.22).Level(.35),
        Metal(A4).Fade(.14).At(.05).Level(.2),
        Noise().Band(2600, 900).Fade(.07).Level(.5),
    ];

    public static IEnumerable<Voice> Stumble() =>
    [
        Wood(G3).Fade(.09).Level(1.2),
        Wood(D3).Fade(.12).At(.075).Level(1.2),
        Thud(140).At(.075),
        Triangle(A4).Slide(0, -4, 1, -7).Attack(.01).Fade(.28).At(.09).Level(.45),
    ];

    /// <summary>
    /// Bands start at 3200, 3900, 4600 and then over again, each rustle fades .01 s longer than the
    /// last, and sides alternate between -.4 and .4, so the six bursts differ.
    /// </summary>
    public static IEnumerable<Voice> StumbleBush() =>
    [
        ..Times(
            i => Noise().Band(3200 + 700 * (i % 3), 2200).Attack(.012).Fade(.07 + .01 * i).Pan(i % 2 * .8 - .4), 0, .05, .085, .14, .2,
            .24),
        Thud(130).Fade(.08).Level(.35),
    ];

    public static IEnumerable<Voice> StumbleSide() =>
    [
        Thud(150),
        Wood(C4).Fade(.08),
        Noise().Band(1500, 2400, 1100).Sharp(2).Attack(.02).Fade(.24).Beat(31, .6).At(.03).Level(.9),
    ];

    /// <summary>
    /// G4 + .4 lies 40 hundredths of a semitone above the note, which makes the two metals clash.
    /// The wood knocks fall from C4 to G3 while gaps and levels shrink, like parts coming to rest.
    /// </summary>
    public static IEnumerable<Voice> Crash() =>
    [
        Thud(75).Fade(.35).Level(1.3),
        Noise().Low(6000, 1500, 300).Attack(.001).Fade(.3).Level(.9),
        Metal(E4).Fade(.45).Level(.5),
        Metal(G4 + .4).Fade(.35).At(.02).Level(.4),
        Triangle(G5).Slide(0, -5, -12, -24).Wobble(9, .8).Attack(.02).Fade(.75).At(.16).Level(.5),
        Wood(C4).At(.62).Level(.5), Wood(A3).At(.75).Level(.35), Wood(G3).At(.83).Level(.2),
    ];

    /// <summary>
    /// The pieces drop from 900 to 360 Hz and from level .7 to .28. An eleventh entry would reach 0
    /// Hz and level 0, so the list must stay shorter than that.
    /// </summary>
    public static IEnumerable<Voice> BoardCrash() =>
    [
        Thud(90).Fade(.25),
        Noise().Low(7000, 900).Attack(.001).Fade(.32),
        ..Times(i => Wood(Hz(900 - 90 * i)).Fade(.07).Pan(i % 3 * .7 - .7).Level(.7 - .07 * i), .06, .11, .19, .25, .34, .42, .53),
        Square(E5).Slide(0, -7, -19).Low(2400).Fade(.4).At(.03).Level(.25),
    ];

    /// <summary>
    /// Here i * 5 % 4 equals i % 4: the drops get 420, 550, 680, 810 and then start again at 420.
    /// Drop takes the bare number, where Wood or Bell would need Hz around it.
    /// </summary>
    public static IEnumerable<Voice> Splash() =>
    [
        Thud(110).Fade(.2),
        Noise().Band(700, 2600, 1200, 600).Attack(.025).Fade(.6),
        Noise().High(4000).Attack(.06).Fade(.35).Level(.3),
        ..Times(i => Drop(420 + 130 * (i * 5 % 4)).Pan(i % 3 * .5 - .5).Level(.55 - .05 * i), .28, .37, .43, .55, .63, .78, .92),
    ];

    public static IEnumerable<Voice> PowerUp() =>
    [
        ..Run(.06, note => Bell(note).Fade(.3), G4, C5, E5, G5, C6),
        ..Run(.06, note => Triangle(note - 12).Fade(.14).Level(.5), G4, C5, E5, G5, C6),
        Air(700, 5200).Attack(.2).Fade(.2).Level(.4),
    ];

    /// <summary>
    /// The chord of PowerUp on the way down, without its top C6, and with the air sweep falling,
    /// too.
    /// </summary>
    public static IEnumerable<Voice> PowerDown() =>
    [
        ..Run(.075, note => Triangle(note).Fade(.16), G5, E5, C5, G4),
        Air(3000, 500).Attack(.03).Fade(.3).Level(.35),
    ];

    public static IEnumerable<Voice> MagnetOn() =>
    [
        Saw(A2).Slide(0, 12, 12).Low(400, 2600, 1500).Sharp(2.5).Attack(.06).Hold(.1).Fade(.3).Beat(26, .7).Wide(14).Level(.6),
        Bell(A4).At(.04).Level(.8), Bell(E5).At(.14),
    ];

    /// <summary>
    /// The saw starts at A3, where the one in MagnetOn ends (A2 + 12), and the two bells come in
    /// reverse order.
    /// </summary>
    public static IEnumerable<Voice> MagnetOff() =>
    [
        Saw(A3).Slide(0, -4, -14).Low(2200, 300).Sharp(2.5).Attack(.02).Fade(.36).Beat(22, .7).Wide(14).Level(.6),
        Bell(E5).Fade(.2).Level(.8), Bell(A4).Fade(.28).At(.1).Level(.8),
    ];

    public static IEnumerable<Voice> MagnetLoop() =>
    [
        Saw(A2).Steady().Low(500, 900, 500).Sharp(2).Beat(8, .5).Wide(12).Level(.5),
        Sine(A4).Steady().Wobble(4, .3).Beat(8, .8).Level(.2),
    ];

    public static IEnumerable<Voice> BoardStart() =>
    [
        Wood(G3).Fade(.08),
        Thud(120).Level(.7),
        Saw(C3).Slide(0, 12, 19).Low(500, 3000).Attack(.05).Fade(.4).Wide(10).Level(.5).At(.05),
        Bell(C5).At(.1), Bell(G5).At(.18), Bell(D6).Fade(.4).At(.26).Level(.6),
    ];

    /// <summary>
    /// Over the 2 s loop, Beat 6 makes 12 cycles and Wobble 3 makes 6; a rate such as 6.3 would
    /// break off in mid-cycle at the seam.
    /// </summary>
    public static IEnumerable<Voice> BoardLoop() =>
    [
        Noise().Steady().Band(700, 950, 700).Sharp(1.5).Beat(6, .3),
        Triangle(C3).Steady().Wobble(3, .15).Wide(8).Level(.22),
    ];

    public static IEnumerable<Voice> HeadStart() =>
    [
        Saw(C3).Slide(0, 5, 14, 24).Low(400, 1500, 5000).Attack(.3).Hold(.2).Fade(.5).Wide(16).Level(.7),
        Air(300, 1500, 5500, 2500).Attack(.45).Fade(.6),
        ..Run(.07, note => Bell(note).At(.42).Level(.6), C5, E5, G5, C6),
    ];

    // A friendly burner: air, a deep flutter and a thin whistle.
    public static IEnumerable<Voice> FlypackLoop() =>
    [
        Noise().Steady().Band(650, 900, 650).Sharp(.8).Beat(11, .35).Wide(1),
        Noise().Steady().High(3500).Beat(22, .4).Level(.12),
        Saw(G2 - 12).Steady().Low(500).Beat(11, .5).Wide(12).Level(.55),
        Sine(G5).Steady().Wobble(5, .25).Level(.05),
    ];

    /// <summary>
    /// The beat is a grid of .09 s: G4 at 0 and .18, the run at .36, .45 and .54, the chord at .63.
    /// Twelve noise ticks carry it on to .99, the even ones louder.
    /// </summary>
    public static IEnumerable<Voice> RunStart() =>
    [
        ..Times(i => Noise().High(6500).Attack(.002).Fade(.07).Level(i % 2 == 0 ? .4 : .2), Every(.09, 1.08)),
        ..Run(.18, Brass, G4, G4),
        ..Run(.09, note => Brass(note).At(.36), C5, E5, G5),
        Brass(C5).Hold(.3).At(.63), Brass(E5).Hold(.3).At(.63), Brass(G5).Hold(.3).At(.63),
        Thud(90).At(.63), Bell(C6).Fade(.7).At(.63),
    ];

    /// <summary>
    /// Saw and air swell for about half a second, while the eight bells climb (the last at .56),
    /// and the G6 at .66 closes the rise.
    /// </summary>
    public static IEnumerable<Voice> Revival() =>
    [
        ..Run(.08, note => Bell(note).Fade(.5).Pan(note % 5 * .2 - .4), C5, D5, E5, G5, A5, C6, D6, E6),
        Saw(C3).Slide(0, 12).Low(300, 2500).Attack(.55).Fade(.4).Wide(14).Level(.5),
        Air(800, 6000).Attack(.5).Fade(.3).Level(.5),
        Bell(G6).Fade(.8).At(.66).Level(.7),
    ];
}
