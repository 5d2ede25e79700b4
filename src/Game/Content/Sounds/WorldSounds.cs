/*
 * Describes each sound as a set of voices that are mixed over time. A voice starts from a source
 * such as Noise, Saw or Metal, and chained calls give it filter, envelope, place and loudness.
 * Times makes one voice for each listed time and hands the lambda its index from 0, Run spaces
 * notes evenly, and Every yields a grid of times. Variation comes from arithmetic on the index, so
 * a lookup array inside a lambda needs as many entries as there are times. The methods share no
 * state; those ending in Loop or Air use Steady noise as a bed beneath their single events.
 */
using Art.Sounds;
using static Art.Sounds.Pitches;
using static Art.Sounds.Timbres;

namespace Laneway;

/// <summary>Streets, trains, water and the mine.</summary>
static class WorldSounds
{
    // Rises and falls by itself, with the pitch sinking as the train goes by; the wheels beat over the rail joints.
    public static IEnumerable<Voice> TrainPass() =>
    [
        Noise().Band(260, 700, 1300, 600, 220).Attack(.55).Hold(.15).Fade(.8).Wide(1),
        Saw(E3).Slide(2, 2, 0, -2, -2).Low(300, 1400, 300).Attack(.55).Fade(.8).Wide(14).Level(.5),
        ..Times(i => Metal(Hz(330 - 14 * i)).Fade(.09).Pan(i * .25 - .8).Level(new[] { .15, .2, .45, .5, .6, .5, .35, .2 }[i]),
            .14, .22, .43, .51, .72, .8, 1.01, 1.09),
    ];

    /// <summary>
    /// D4 and A4 sound as a fifth, with D3 an octave below, and each blast comes at 0 and .24.
    /// Attack, hold and fade add up to .28 seconds, so the first blast still fades as the second
    /// starts.
    /// </summary>
    public static IEnumerable<Voice> TrainHorn() =>
    [
        ..new[] { D4, A4 }.SelectMany(note => Times(_ => Saw(note).Low(600, 2200, 1800).Attack(.03).Hold(.13).Fade(.12).Wide(12), 0, .24)),
        ..Times(_ => Square(D3).Low(900).Attack(.03).Hold(.13).Fade(.12).Level(.4), 0, .24),
    ];

    /// <summary>
    /// The strokes are .22 seconds apart but fade over .35, so each rings into the next.
    /// </summary>
    public static IEnumerable<Voice> TrainBell() => Run(.22, note => Metal(note).Fade(.35).Level(.7), A5, E5, A5, E5);

    /// <summary>
    /// Built like TrainPass but quicker: .35 + .05 + .5 makes .9 seconds against 1.5. The pitch
    /// falls by seven, from 3 to -4, where the train falls by four.
    /// </summary>
    public static IEnumerable<Voice> CarPass() =>
    [
        Noise().Band(400, 1000, 1700, 700, 300).Attack(.35).Hold(.05).Fade(.5).Wide(1),
        Saw(A2).Slide(3, 2, 0, -3, -4).Low(300, 1100, 260).Attack(.35).Fade(.5).Wide(10).Level(.5),
    ];

    /// <summary>Two short calls of a small horn.</summary>
    public static IEnumerable<Voice> CarHorn() =>
        new[] { G4, C5 }.SelectMany(note => Times(_ => Square(note).Low(1500, 2600, 1900).Attack(.01).Hold(.07).Fade(.06).Wide(8), 0, .17));

    /// <summary>
    /// Every(.25, 2) gives eight steps, and i % 2 switches between two feet. The metal rings .06
    /// after each step, with a second ring .04 later at .35, 1.1 and 1.6. A new walking pace means
    /// moving that hand-written list too.
    /// </summary>
    public static IEnumerable<Voice> GuardNear() =>
    [
        ..Times(i => Thud(i % 2 == 0 ? 105 : 92).Fade(.09), Every(.25, 2)),
        ..Times(i => Noise().Band(900 + 200 * (i % 2)).Fade(.06).Level(.8), Every(.25, 2)),
        ..Times(i => Metal(Hz(2600 + 330 * (i % 3))).Fade(.05).Level(.14), .06, .31, .35, .56, .81, 1.06, 1.1, 1.31, 1.56, 1.6, 1.81),
    ];

    /// <summary>
    /// Short, then long: the hold is .05 for i = 0 and .25 for i = 1. The first call lasts .165
    /// seconds and so ends just before the second at .17. Wobble and Beat share the rate 38, which
    /// keeps tone and breath trilling together.
    /// </summary>
    public static IEnumerable<Voice> GuardWhistle() =>
    [
        ..Times(i => Sine(A6).Slide(-2, 0, 0).Wobble(38, .9).Attack(.015).Hold(.05 + i * .2).Fade(.1), 0, .17),
        ..Times(i => Noise().Band(3400).Sharp(4).Attack(.015).Hold(.05 + i * .2).Fade(.1).Beat(38, .6).Level(.4), 0, .17),
    ];

    /// <summary>
    /// The gaps shrink from .13 to .035 like those of something coming to rest. i * 2 % 3 runs 0,
    /// 2, 1, so the pitches go 760, 1000, 880 and repeat. Level falls by .15 a hit and is .25 at
    /// the sixth; an eighth would take it below zero.
    /// </summary>
    public static IEnumerable<Voice> KickCan() =>
        Times(
            i => Metal(Hz(760 + 120 * (i * 2 % 3))).Fade(.13 - .012 * i).Level(1 - .15 * i).Pan(i * .15 - .3), 0, .13, .23, .3, .35, .385);

    /// <summary>
    /// The kick slides down while air rushes past, then two wooden knocks follow at .21 and .33,
    /// the second lower and softer.
    /// </summary>
    public static IEnumerable<Voice> KickCone() =>
    [
        Triangle(D3).Slide(9, 2, 0).Fade(.12), Air(900, 1800).Attack(.02).Fade(.12).Level(.5),
        Wood(G3).At(.21).Level(.5), Wood(E3).At(.33).Level(.3),
    ];

    /// <summary>
    /// Thump and slap use the same three times, so both lists must change together. Levels drop to
    /// 1, .72, .44 and to .9, .6, .3; a fourth slap would have level 0.
    /// </summary>
    public static IEnumerable<Voice> KickBall() =>
    [
        ..Times(i => Sine(Hz(260)).Slide(9, 2, 0).Fade(.13).Level(1 - .28 * i), 0, .24, .42),
        ..Times(i => Noise().Band(1300).Fade(.035).Level(.9 - .3 * i), 0, .24, .42),
    ];

    /// <summary>
    /// The rising growl lasts .26 seconds, so the bite at .22 cuts into its tail. The two wood hits
    /// are only .005 apart and are heard as one.
    /// </summary>
    public static IEnumerable<Voice> Snap() =>
    [
        Saw(A2).Slide(0, 5, -3).Low(300, 1400, 500).Sharp(2).Attack(.1).Fade(.16).Beat(32, .7).Wide(15).Level(.8),
        Wood(C5).Fade(.06).At(.22).Level(1.4), Wood(G4).Fade(.09).At(.225).Level(1.3), Tick(2600).At(.22),
    ];

    /// <summary>Two palms meet.</summary>
    public static IEnumerable<Voice> HighFive() =>
    [
        Noise().Band(1500, 900).Fade(.07).Level(1.2),
        Noise().Band(2800).Fade(.03).At(.006),
        Thud(210).Fade(.05).Level(.5),
    ];

    /// <summary>Two soles a second on the slabs of the platform.</summary>
    public static IEnumerable<Voice> StageSteps() =>
    [
        ..Times(i => Thud(i == 0 ? 128 : 112).Fade(.06), .02, .52),
        ..Times(i => Noise().Band(1500 - 250 * i).Fade(.035).Level(.5), .02, .52),
    ];

    /// <summary>Claws of a small dog, two and two.</summary>
    public static IEnumerable<Voice> DogPaws() =>
        Times(i => Tick(1700 + 240 * (i * 3 % 4)).Fade(.03).Level(i % 2 == 0 ? 1 : .6), .01, .08, .26, .33, .51, .58, .76, .83);

    /// <summary>He is glad to see somebody.</summary>
    public static IEnumerable<Voice> DogBark() =>
    [
        ..Times(i => Saw(i == 0 ? E4 : G4).Slide(0, 5, -5).Low(700, 2200, 600).Sharp(2).Attack(.012).Fade(.1).Wide(10), 0, .24),
        ..Times(_ => Noise().Band(1300, 700).Attack(.008).Fade(.07).Level(.35), 0, .24),
    ];

    /// <summary>
    /// The slide climbs 0, 7, 12, 24: a fifth, an octave, two octaves. The bells keep to C D E G A,
    /// the notes shared with the songs, and their ten starts span 9 * .055 = .495 seconds. For
    /// whole notes, note % 7 spreads them from -.75 to .75.
    /// </summary>
    public static IEnumerable<Voice> Portal() =>
    [
        Saw(C3).Slide(0, 7, 12, 24).Low(300, 3500, 900).Sharp(2).Attack(.35).Fade(.75).Beat(9, .4).Wide(22).Level(.7),
        ..Run(.055, note => Bell(note).Fade(.4).At(.12).Pan(note % 7 * .25 - .75).Level(.5), C5, G5, D5, A5, E5, C6, G5, D6, A5, E6),
        Air(500, 4500, 900).Attack(.4).Fade(.6).Level(.7),
    ];

    /// <summary>
    /// The noise bands end on the value they began with, 420 and 1500, so the filter does not jump
    /// where the loop closes. i * 7 % 5 gives 0, 2, 4, 1, 3, so the drops visit five pitches before
    /// one returns. The remainder by 1.4, less .7, keeps the pan from -.7 to just under .7.
    /// </summary>
    public static IEnumerable<Voice> WaterLoop() =>
    [
        Noise().Steady().Band(420, 640, 500, 700, 420).Beat(.5, .4).Wide(1),
        Noise().Steady().Band(1500, 2300, 1500).Beat(.75, .7).Level(.35),
        ..Times(i => Drop(500 + 170 * (i * 7 % 5)).Pan(i * .37 % 1.4 - .7).Level(.3), .3, .7, 1.55, 1.7, 2.6, 3.1, 3.35),
    ];

    /// <summary>
    /// Both bands close where they opened, at 350 and 900, as a loop needs; keep first and last
    /// equal when changing them.
    /// </summary>
    public static IEnumerable<Voice> WindLoop() =>
    [
        Noise().Steady().Band(350, 700, 450, 820, 350).Sharp(2.5).Beat(.25, .5).Wide(1),
        Noise().Steady().Band(900, 1400, 900).Sharp(4).Beat(.5, .8).Level(.4),
    ];

    /// <summary>Leaves in a light wind, and sparrows that answer each other.</summary>
    public static IEnumerable<Voice> ParisAir() =>
    [
        Noise().Steady().Band(420, 620, 480, 700, 560, 660, 450, 740, 500, 600, 420).Sharp(.8).Beat(.25, .5).Level(.3).Wide(1),
        ..Chirps(1.2, G7, 3, -.7), ..Chirps(2.1, A7, 2, .5), ..Chirps(6.4, E7, 4, .8), ..Chirps(9.7, G7, 2, -.3),
        ..Chirps(10.3, A7, 3, -.8), ..Chirps(14.9, D7, 3, .4), ..Chirps(16.2, A7, 2, -.5), ..Chirps(20.8, G7, 4, .6),
        ..Chirps(22, E7, 2, -.8),
    ];

    /// <summary>Crickets at dusk, and a wind chime.</summary>
    public static IEnumerable<Voice> BangkokAir() =>
    [
        Noise().Steady().Band(300, 440, 300).Sharp(.8).Level(.25).Wide(1),
        ..Times(i => Sine(i % 2 == 0 ? A7 : G7).Attack(.03).Hold(.3).Fade(.12).Beat(24, 1).Pan(i % 2 * 1.4 - .7).Level(.16),
            0, .35, 1, 1.35, 2, 2.35, 3, 3.35, 5, 5.35, 6, 6.35, 7, 7.35),
        ..Times(i => Bell(new[] { A5, E6, D6, G6, C6 }[i]).Attack(.01).Fade(1.1).Pan(.4).Level(.3), 2.2, 2.45, 2.95, 5.7, 6.1),
    ];

    /// <summary>The rumble of many streets, and toy horns somewhere between the houses.</summary>
    public static IEnumerable<Voice> NewYorkAir() =>
    [
        Noise().Steady().Low(260, 380, 300, 340, 260).Level(.9).Wide(1),
        ..Times(i => Triangle(i < 2 ? G4 : D4).Low(900).Attack(.03).Hold(.1).Fade(.2).Pan(i < 2 ? .8 : -.8).Level(.35), 1.3, 1.65, 5.4),
        ..Times(i => Triangle(i < 2 ? C5 : A4).Low(900).Attack(.03).Hold(.1).Fade(.2).Pan(i < 2 ? .8 : -.8).Level(.25), 1.3, 1.65, 5.4),
        Metal(E6).Attack(.02).Fade(.8).At(3.6).Pan(-.3).Level(.08),
    ];

    /// <summary>A music box that nobody winds, and bubbles of lemonade.</summary>
    public static IEnumerable<Voice> CandyAir() =>
    [
        ..Times(
            i => Bell(new[] { E7, C7, G6, A6, D7, E7, G6 }[i]).Fade(.9).Pan(i * .37 % 1.6 - .8).Level(.5), .2, .5, .8, 2.9, 3.2, 5.6, 6.2),
        ..Times(
            i => Drop(700 + 190 * (i * 7 % 5)).Pan(i * .61 % 1.6 - .8).Level(.35), .9, 1.6, 1.75, 2.4, 4, 4.2, 4.75, 5.1, 6.9, 7.1, 7.3),
        Noise().Steady().High(5200).Beat(.5, .8).Level(.05).Wide(1),
    ];

    /// <summary>
    /// Shifts a grid of count times by at: Chirps(6.4, E7, 4, .8) sings at 6.4, 6.53, 6.66 and
    /// 6.79. Later chirps are longer and softer, the fourth at level .29. Beyond eight the level
    /// would drop below zero.
    /// </summary>
    static IEnumerable<Voice> Chirps(double at, double note, int count, double side) =>
        Times(i => Sine(note).Slide(-4, 1.5, 0, -2).Attack(.008).Fade(.075 + .02 * i).Pan(side).Level(.5 - .07 * i),
            [.. Every(.13, .13 * count).Select(time => at + time)]);

    // Wheels over rail joints, twice a second, above a steady rumble.
    public static IEnumerable<Voice> MineLoop() =>
    [
        Noise().Steady().Low(240, 320, 240).Sharp(1.5).Level(1.1).Wide(1),
        Noise().Steady().Band(1100, 1500, 1100).Sharp(2).Beat(8, .6).Level(.25),
        ..Times(i => Metal(i % 2 == 0 ? D4 : A3).Fade(.1).Level(i % 2 == 0 ? .5 : .35).Pan(i % 2 * .6 - .3),
            0, .09, .5, .59, 1, 1.09, 1.5, 1.59),
        ..Times(_ => Thud(85).Fade(.1).Level(.5), 0, .5, 1, 1.5),
        Sine(Hz(1900)).Slide(0, 1.5, -1).Attack(.08).Fade(.14).At(1.2).Level(.05),
    ];

    /// <summary>
    /// Notes are numbers, so A3 + .3 lies slightly above A3 and rubs against the D3, while Hz takes
    /// a frequency. The rattle climbs from 620 to 890 as its gaps shrink from .07 to .05.
    /// </summary>
    public static IEnumerable<Voice> MineLanding() =>
    [
        Thud(70).Fade(.28).Level(1.2),
        Metal(D3).Fade(.4).Level(.7), Metal(A3 + .3).Fade(.25).At(.01).Level(.5),
        ..Times(i => Metal(Hz(620 + 90 * i)).Fade(.07).Level(.35 - .06 * i), .11, .18, .24, .29),
    ];

    /// <summary>
    /// Scrape and squeal share one envelope of .24 seconds, and the knock at .15 lands before they
    /// are gone.
    /// </summary>
    public static IEnumerable<Voice> MineSide() =>
    [
        Noise().Band(1700, 3100, 2200).Sharp(5).Attack(.04).Fade(.2).Level(1.3),
        Sine(Hz(1500)).Slide(0, 4, 2).Wobble(33, .4).Attack(.04).Fade(.2).Level(.25),
        Metal(A3).Fade(.18).At(.15).Level(.7), Thud(95).At(.15).Level(.8),
    ];

    /// <summary>
    /// Each noise burst comes .02 before its wood hit, and both use the same pan formula, so a
    /// crack and its splinter come from one side. Keep the two lists of ten times in step. By the
    /// last pair the levels are down to .24 and .72.
    /// </summary>
    public static IEnumerable<Voice> MineBlast() =>
    [
        Thud(52).Fade(.8).Level(1.5),
        Noise().Low(5000, 900, 300, 150).Attack(.003).Fade(1),
        ..Times(i => Wood(Hz(260 + 90 * (i * 4 % 5))).Fade(.07).Pan(i * .53 % 1.6 - .8).Level(.6 - .04 * i),
            .27, .36, .42, .54, .63, .69, .82, .92, 1.04, 1.22),
        ..Times(i => Noise().Band(700 + 260 * (i * 4 % 5)).Attack(.002).Fade(.09).Pan(i * .53 % 1.6 - .8).Level(1.8 - .12 * i),
            .25, .34, .4, .52, .61, .67, .8, .9, 1.02, 1.2),
        Bell(E6).Fade(.5).At(.3).Level(.12), Bell(A6).Fade(.5).At(.45).Level(.1),
    ];
}
