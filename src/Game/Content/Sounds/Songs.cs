/*
 * Writes six looping songs as text and groups them for the catalog. Each getter builds Theme
 * objects, which pair one chord entry per bar with eight melody steps per bar, and Part arrays,
 * which pair an instrument with its patterns; the .. operator then copies shared parts into an
 * ordered list of sections. SoundList.AddTo walks All, files each song by name and leaves
 * Studio.Record to a delegate. It reads loop length and verse starts from the Song, so a section
 * added or dropped here moves both. The getters keep nothing: each access builds a new Song.
 */
using Art.Sounds;
using static Art.Sounds.Band;
using static Art.Sounds.Parts;

namespace Laneway;

/// <summary>The tunes. All keys share the notes C D E G A, which the effects play.</summary>
public static class Songs
{
    /// <summary>
    /// SoundList.AddTo loops over this array, so a song left out here is not added by it. The arrow
    /// body runs again on each access, so two reads give different Song objects.
    /// </summary>
    public static Song[] All => [Station, Street, Canal, Bay, Snow, Mine];

    /// <summary>Menu: waiting for the train, a cup in the hand.</summary>
    public static Song Station
    {
        get
        {
            // A comma puts two chords in one bar. Bar 6 has Am7,Dm7 and its melody divides the
            // same way: E5 C5 belong to Am7, D5 A4 to Dm7. The first row closes with a |, so both
            // rows read on as eight bars, one for each chord entry.
            var walk = new Theme("Fmaj7 Dm7 Gm7 C7 F Am7,Dm7 Gm7,C7 F6", """
                C5 - A4 C5 - - . D5   | D5 - A4 C5 - - . .  | Bb4 - G4 Bb4 - - . D5 | C5 - G4 E4 - - . . |
                C5 - A4 C5 - - F5 -   | E5 - C5 - D5 - A4 - | Bb4 - D5 - C5 - Bb4 G4 | A4 - - - - - . .
                """);
            // Bars 2 and 4 open with - instead of a note, so the D5 and C5 before them are held
            // over the bar line.
            var corner = new Theme("Dm7 Bb C7 F Dm7 Gm7 C7 F6", """
                . A4 D5 - F5 - E5 D5  | - - F5 - D5 - - .     | . G4 C5 - E5 - D5 C5    | - - A4 - C5 - - .   |
                . A4 D5 - F5 - G5 A5  | G5 - - F5 D5 - Bb4 -  | C5 - D5 E5 G5 - E5 C5   | D5 - C5 - A4 - . .
                """);
            // Ends on C7, the dominant of F, which resolves into the Fmaj7 of walk, the next
            // section.
            var wave = new Theme("Bb C7 Am7 Dm7 Bb C7 F6 C7", """
                F5 - - D5 - - F5 -    | G5 - - E5 - - C5 -  | E5 - - C5 - - E5 -    | F5 - - - D5 - . . |
                F5 - - D5 - - F5 -    | G5 - - E5 - G5 - .  | A5 - - G5 F5 - D5 -   | C5 - - - - - . .
                """);
            // All four sections take these parts, so a change here is heard through the whole
            // song.
            Part[] rhythm = [Bass(PluckedBass, "1-----5-|1---5->-"), Chords(SoftKeys, "..x--x--|..x--.x-"), Beat(Shaker, "x.x.x.x.")];
            // The second string is a denser version of the same sixteen steps: the kick goes from
            // three hits to four. The opening section leaves these parts out.
            Part[] drums = [Beat(Kick, "x.....x.x.......", "x.....x.x...x..."), Beat(Block, "....x.......x..o", "....x..x..x.x.x.")];
            // The with expression makes a copy, so Marimba keeps its own Volume in the other
            // songs. Four sections of an eight-bar theme give 32 bars, and the last F6 meets the
            // Fmaj7 of the first when the song loops.
            return new("Start_station_bg", 96, "F", .11,
            [
                new(walk, [..rhythm, Lead(Celesta)]),
                new(corner, [..rhythm, ..drums, Lead(Whistle, freedom: .35), Chords(Ukulele, "x.xxx.xx", 60)]),
                new(wave, [..rhythm, ..drums, Lead(Marimba with { Volume = 1 }), Second(SoftKeys), Chords(SoftStrings, "x-------")]),
                new(walk, [..rhythm, ..drums, Lead(Celesta, freedom: .5), Broken(Ukulele, "1.32.32.", 60)]),
            ]);
        }
    }

    /// <summary>Sunny street: a skipping walk on the bright side.</summary>
    public static Song Street
    {
        get
        {
            // Skip, look and dash all end on G, the dominant of C, so any of them can lead into
            // the C that opens skip. That also covers the loop, where the last skip runs into the
            // first.
            var skip = new Theme("C Em F G C Am Dm7 G", """
                E5 - C5 D5 E5 . G5 . | E5 - B4 - G4 . . B4  | C5 - A4 B4 C5 . A4 . | B4 - D5 - G4 . . . |
                E5 - C5 D5 E5 . G5 . | A5 - G5 E5 C5 . . D5 | F5 E5 D5 - A4 . C5 . | B4 - D5 - G5 - . .
                """);
            // The pickup G4 B4 at the end closes in from below and above on A4, the first note of
            // dash, which follows. In another place in the list it would lead to another note.
            var look = new Theme("F G Em Am F G C G", """
                A5 - - G5 F5 - C5 -  | B5 - - A5 G5 - D5 -  | G5 - - F5 E5 - B4 -  | C5 D5 E5 - A5 - - . |
                A5 - - G5 F5 - A5 -  | G5 - - F5 D5 - B4 -  | C5 - E5 - G5 - E5 -  | D5 - - - . . G4 B4
                """);
            // Bars 1, 2, 3, 5 and 7 share one rhythm, with notes on steps 0, 2, 4, 6 and 7.
            var dash = new Theme("Am F C G Am F Dm7 G", """
                A4 . C5 . E5 - D5 C5 | A4 . C5 . F5 - E5 C5 | G4 . C5 . E5 - D5 C5 | B4 . D5 . G5 - . . |
                A4 . C5 . E5 - G5 E5 | F5 - E5 C5 A4 - . .  | D5 . F5 . A5 - G5 F5 | G5 - - - D5 - . .
                """);
            // Bass(...) builds the part, while Band.Bass is the instrument it plays; the prefix
            // keeps the two names apart. The dash section brings its own bass and beats instead of
            // these.
            Part[] rhythm = [Bass(Band.Bass, "1..1..5.|1..1.5.>"), Chords(Ukulele, "x.xxx.xx", 60), Beat(Shaker, "x.o.x.o.x.o.x.o.")];
            // The hat's second string stops after step 6, and the toms added for look start at
            // step 8 of theirs, so they fill the gap. The toms' first string is nothing but dots,
            // which leaves them silent there.
            Part[] drums =
            [
                Beat(Kick, "x.....x.x.......|x.....x.x.x.....", "x.....x.x.x.x..."), Beat(Clap, "....x.......x...", "....x.......x.xx"),
                Beat(Hat, "..x...x...x...x.", "..x...x........."), Once(Cymbal),
            ];
            // Skip comes three times, so the parts have to make the difference: the first pass has
            // just the lead over rhythm and drums, the later two add a second voice and a broken
            // chord pattern.
            return new("City_paris_bg", 126, "C", 0,
            [
                new(skip, [..rhythm, ..drums, Lead(Marimba)]),
                new(skip, [..rhythm, ..drums, Lead(Marimba, freedom: .4), Second(Whistle), Broken(Kalimba, "1.3.2.3.", 72)]),
                new(
                    look,
                    [..rhythm, ..drums, Lead(Whistle), Chords(SoftStrings, "x-------"), Beat(Tom, "................", "........x.xxx.x.")]),
                new(dash, [
                    Bass(PluckedBass, "1.1.1.1.|1.1.5.>."), Beat(Kick, "x...x...x...x...", "x...x...x.x.x.x."),
                    Beat(Block, "..x..x..x..x..x."),
                    Beat(Shaker, "x.o.x.o.x.o.x.o."), Lead(Marimba, -1), Chords(SoftKeys, "x-------")]),
                new(skip, [..rhythm, ..drums, Lead(Whistle, freedom: .3), Second(Marimba), Broken(Mandolin, "13243423", 60)]),
            ]);
        }
    }

    /// <summary>Canal city: a reed organ at sunset.</summary>
    public static Song Canal
    {
        get
        {
            // Starts on Em, the relative minor of G, and ends on D. F# is spelled out at each note
            // although the song's key is G.
            var drift = new Theme("Em C G D Em C Am7 D", """
                B4 - - E5 - - D5 -   | C5 - - B4 - - G4 -   | B4 - - D5 - - G5 -    | F#5 - E5 - D5 - A4 - |
                E5 - - G5 - - F#5 E5 | G5 - E5 - C5 - . .   | C5 - B4 A4 E5 - C5 -  | D5 - - - A4 - . .
                """);
            // Climbs to B5, the highest melody note of this song. The closing D5 is a pickup to
            // the B4 that opens drift.
            var bridge = new Theme("C D Bm Em C D G D", """
                E5 - G5 - E5 - C5 -  | F#5 - A5 - F#5 - D5 - | D5 - F#5 - B5 - A5 F#5 | G5 - - - E5 - . . |
                E5 - G5 - E5 - C5 E5 | F#5 - E5 D5 A4 - D5 - | B4 - - D5 G5 - - -     | A4 - - - . . D5 -
                """);
            // Bass and mandolin interlock: the bass plays steps 0, 3 and 6, the chords 2, 5 and 6
            // in the first bar and 2, 5 and 7 in the second, so they meet once in two bars.
            Part[] rhythm =
                [Bass(PluckedBass, "1--1--5-|1--1--8-"), Chords(Mandolin, "..x..xx.|..x..x.x", 59), Beat(Shaker, "xoxoxoxoxoxoxoxo")];
            // Kick hits at 0, 6 and 12 of sixteen steps match 0, 3 and 6 of the bass's eight.
            // Moving one without the other pulls them apart.
            Part[] drums =
            [
                Beat(Kick, "x.....x.....x...", "x.....x...x.x..."), Beat(Snare, "....x.......x..o", "....x..o..x.x.xx"),
                Beat(Hat, "..x...x...x...x."), Once(Cymbal),
            ];
            // The copies made by with change Mandolin and Reed for the second section alone; Reed
            // leads the first and third at its usual Volume. G major brings F# and F major Bb, but
            // neither is among C D E G A, so the rule for keys holds.
            return new("City_bangkok_bg", 108, "G", .08,
            [
                new(drift, [..rhythm, ..drums, Lead(Reed)]),
                new(drift, [
                    ..rhythm, ..drums, Lead(Mandolin with { Volume = 1.4 }, freedom: .5), Second(Reed with { Volume = .12 }),
                    Chords(SoftStrings, "x-------"),
                ]),
                new(bridge, [..rhythm, ..drums, Lead(Reed), Second(Reed), Broken(Kalimba, "1.2.3.4.", 67)]),
                new(drift, [
                    Bass(PluckedBass, "1-------"), Broken(Mandolin, "12345432", 55), Beat(Shaker, "x...x...x...x..."),
                    Lead(Whistle, freedom: .3), Chords(SoftStrings, "x-------"),
                ]),
            ]);
        }
    }

    /// <summary>Palm bay: steel pans, three and three and two.</summary>
    public static Song Bay
    {
        get
        {
            // Bars 1, 2, 3 and 5 put their notes on steps 0, 2, 3, 5 and 7. The C chord at the end
            // leads back to F.
            var sail = new Theme("F Bb C F F Dm Gm C", """
                C5 . D5 C5 . F5 . E5 | D5 . C5 D5 . F5 . D5  | E5 . D5 E5 . G5 - E5  | F5 - E5 D5 C5 - . . |
                C5 . D5 C5 . F5 . A5 | A5 . G5 F5 . D5 . .   | G5 - F5 D5 Bb4 - D5 - | C5 - D5 E5 G5 - . .
                """);
            // Long notes set this against sail. Bar 7 spells out three, three and two in the
            // melody: F5, A5 and F5 on steps 0, 3 and 6.
            var shore = new Theme("Bb C Am Dm Bb C F C", """
                F5 - - - D5 - F5 -   | G5 - - - E5 - G5 -    | A5 - G5 - E5 - C5 -   | F5 - E5 - D5 - . . |
                D5 - F5 - Bb5 - A5 F5 | G5 - E5 - C5 - E5 -  | F5 - - A5 - - F5 -    | E5 - - - C5 - . .
                """);
            // The bass carries the three, three and two, with notes on steps 0, 3 and 6 of eight.
            Part[] rhythm =
                [Bass(PluckedBass, "1--5--8-|1--5--5-"), Chords(Ukulele, "..x.x.x.|..x..xx.", 60), Beat(Shaker, "xoxoxoxoxoxoxoxo")];
            // The block's first string is a son clave, with hits on 0, 3, 6, 10 and 12 of sixteen
            // steps. There is no cymbal in this array; shore adds its own.
            Part[] drums =
            [
                Beat(Kick, "x.......x.......", "x.....x.x......."), Beat(Block, "x..x..x...x.x...", "x..x..x.x.x.x.x."),
                Beat(Tom, "......x.......xx", "....x.x...xxx.xx"),
                Beat(Clap, "............x...", "............x..."),
            ];
            // The last section drops drums but writes the clave out again, so a change to that
            // pattern above has to be repeated here.
            return new("City_newyork_bg", 112, "F", .05,
            [
                new(sail, [..rhythm, ..drums, Lead(SteelPan)]),
                new(sail, [..rhythm, ..drums, Lead(SteelPan, freedom: .3), Second(SteelPan), Broken(Marimba, "1.3.2.3.", 60)]),
                new(shore, [..rhythm, ..drums, Lead(Whistle), Chords(SoftStrings, "x-------"), Once(Cymbal)]),
                new(sail, [
                    ..rhythm, Beat(Kick, "x...x...x...x...", "x...x...x.x.x.x."), Beat(Block, "x..x..x...x.x..."),
                    Lead(Marimba, freedom: .4), Second(Kalimba, 1),
                ]),
            ]);
        }
    }

    /// <summary>Snow town: bells, skates and warm windows.</summary>
    public static Song Snow
    {
        get
        {
            // Ends on G, which leads on to the Am of another flakes or the C of skate.
            var flakes = new Theme("Am F C G Dm Am F G", """
                E5 - C5 - A4 - C5 D5 | C5 - A4 - F4 - A4 C5 | G5 - E5 - C5 - E5 F5 | D5 - - - B4 - . . |
                F5 - D5 - A4 - D5 E5 | E5 - C5 - A4 - E5 -  | A5 - G5 F5 C5 - F5 - | G5 - - - D5 - . .
                """);
            // G/B is a G chord with B in the bass, so the chords step down C, B, A from bar 1 to
            // bar 3.
            var skate = new Theme("C G/B Am Em F C Dm G", """
                G5 - - E5 G5 - C6 -  | B5 - - G5 D5 - - .   | A5 - - E5 A5 - C6 -  | B5 - G5 - E5 - . . |
                A5 - - F5 C5 - F5 -  | G5 - - E5 C5 - E5 -  | F5 E5 D5 - A5 - F5 - | G5 - - - - - . .
                """);
            // The opening section has these parts without drums, so the beat enters with the
            // second section and drops away again when the song loops.
            Part[] rhythm =
                [Bass(PluckedBass, "1-5-1-5-|1-5-1->-"), Beat(SleighBells, "x.o.x.o.x.o.x.o."), Broken(Mandolin, "1.32.32.", 60)];
            Part[] drums =
                [Beat(Kick, "x.......x.......", "x.......x...x..."), Beat(Snare, "....o.......o...", "....o...o.oxx.xx"), Once(Cymbal)];
            // A minor has the same notes as C major, so it keeps to the shared five.
            return new("City_candy_bg", 120, "Am", .06,
            [
                new(flakes, [..rhythm, Lead(Celesta), Chords(SoftStrings, "x-------")]),
                new(flakes, [..rhythm, ..drums, Lead(Celesta, freedom: .4), Second(Whistle), Chords(SoftKeys, "x---x---")]),
                new(skate, [..rhythm, ..drums, Lead(Whistle), Chords(SoftStrings, "x-------"), Broken(Celesta, "1234", 72)]),
                new(flakes, [..rhythm, ..drums, Lead(Marimba, freedom: .3), Second(Celesta), Beat(Block, "x...x..xx...x...")]),
            ]);
        }
    }

    /// <summary>Mine: on tiptoe past the crystals, in a cart without brakes.</summary>
    public static Song Mine
    {
        get
        {
            // D4 F4 A4 spell the Dm chord, and the dots between them keep the steps short.
            var cart = new Theme("Dm Dm Bb C Dm Dm Gm Am", """
                D4 . F4 . A4 - G4 F4 | D4 . F4 . A4 - D5 -  | D5 - Bb4 - F4 - Bb4 - | C5 - G4 - E4 - . . |
                D4 . F4 . A4 - G4 F4 | A4 . D5 . F5 - E5 D5 | D5 - Bb4 - G4 - Bb4 - | A4 - - - E4 - . .
                """);
            // Stays between C5 and C6, above every note of dark. The opening A5 is the major
            // seventh of Bbmaj7.
            var crystals = new Theme("Bbmaj7 C Am7 Dm Gm7 Am7 Bb C", """
                A5 - - - F5 - D5 -   | G5 - - - E5 - C5 -   | C5 - E5 - G5 - E5 -   | F5 - - - D5 - . . |
                Bb5 - - A5 G5 - D5 - | C6 - - G5 E5 - C5 -  | D5 - F5 - Bb5 - A5 -  | G5 - - - C5 - . .
                """);
            // Four bars where the other themes have eight, so the last cart starts at bar 28,
            // counted from 0. The first three bars end with a pickup on step 6; the fourth falls
            // silent before cart returns.
            var dark = new Theme("Dm C Bb Am", ". . . . . . A4 - | G4 - - - . . G4 - | F4 - - - . . D4 - | E4 - - - . . . .");
            // Block hits on 0, 3, 6, 8, 11 and 14 are three, three and two, twice over.
            Part[] rhythm =
            [
                Bass(PluckedBass, "1.1.5.1.|1.1.8.5."), Beat(Block, "x..x..x.x..x..x.", "x..x..x.x.xxx.x."),
                Beat(Shaker, "..x...x...x...x."),
            ];
            // The toms' first string has hits on steps 14 and 15 alone, a pickup into the next
            // bar.
            Part[] drums =
            [
                Beat(Kick, "x.....x.x.......", "x.....x.x.x.x..."), Beat(Snare, "....x.......x...", "....x..x..x.x.xx"),
                Beat(Tom, "..............xx", "......x.x.xx..xx"),
            ];
            return new("Mine_bg", 116, "Dm", 0,
            [
                new(cart, [..rhythm, Lead(Marimba), Chords(SoftStrings, "x-------", 50)]),
                new(cart, [..rhythm, ..drums, Lead(Marimba), Second(Mandolin, 1), Broken(Kalimba, "..3...2.", 74)]),
                new(crystals, [..rhythm, ..drums, Lead(Celesta), Chords(SoftStrings, "x-------"), Broken(Kalimba, "1.2.3.2.", 67)]),
                new(dark, [
                    Bass(PluckedBass, "1-----5-"), Beat(Tom, "x.....x.........", "x...x...x.xxxxxx"), Lead(Reed),
                    Broken(Celesta, "..4...3.", 74),
                ]),
                new(cart, [..rhythm, ..drums, Lead(Marimba, freedom: .3), Second(Reed), Chords(SoftKeys, "x-.x-.x-", 57)]),
            ]);
        }
    }
}
