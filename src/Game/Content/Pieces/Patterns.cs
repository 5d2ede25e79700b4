/*
 * Holds the patterns as plain text in three lists: rests, street and mine. Rows and coins are read
 * only when Pattern.Things or CoinShapes is called, so a slip in them shows when the pattern is
 * laid out and not when this class loads. All three lists also go into one table by name, from
 * which Named picks, and Lasting is picked that way while the class loads. The static fields
 * therefore depend on their order here: first the lists, then the table, then Lasting.
 */
namespace Laneway;

/// <summary>The patterns of which streets are made. Distances are for the slow first streets; faster ones stretch them.</summary>
public static class Patterns
{
    /// <summary>Patterns that never become too easy.</summary>
    public static readonly Pattern[] Rest =
    [
        new("stroll", 200, "", "L30-150", 0, "m"),
        new("drift", 240, "", "L30-75 M90-135 R150-195", 0),
        new("bench", 170, "90 b.b", "M30-150", 3, "s"),
        new("hedge", 250, "90 .b., 170 b..", "L60-120 M140-200", 4, "ms"),
        new("lone car", 230, "90 .c.", "L60-135", 0, "s"),
    ];

    /// <summary>
    /// Rows must rise in z, and a train, ramp or wall needs a later row with another sign in its
    /// lane: that row is its end, and without it start and end would be the same. In "upper street"
    /// the left lane has a ramp from 130 to 170 and then one train from 170 to 580, as J and R
    /// count as train below, with a bar to jump at 290 and one to roll under at 410. Stretched by
    /// 1.5, the train runs from 255 to 870 and the bars stand at 435 and 615, as thick as before.
    /// </summary>
    public static readonly Pattern[] Street =
    [
        // lesson
        new("hop", 160, "90 .j.", "M^90", 0, "s"),
        new("duck", 160, "90 .r.", "M45-135", 0, "s"),
        new("sidestep", 210, "90 .#., 140 ...", "M15-45 L60-150", 0, "s"),
        new("big hop", 160, "90 jjj", "L^90", 10, "m"),
        new("big duck", 160, "90 rrr", "L45-135", 11, "m"),
        new("car hop", 230, "90 .c.", "M^101", 0, "s"),
        new("first roof", 380, "70 ./., 110 .T., 230 ...", "M=110-230", 0, "s"),

        // first steps: much to see, and one easy move
        new("side by side", 200, "100 j.j", "M30-150", 2, "s"),
        new("two bars", 200, "100 r.r", "M30-150", 1, "s"),
        new("mixed pair", 200, "100 j.r", "M30-150", 3, "ms"),
        new("car row", 250, "110 c.c", "M45-180", 0, "s"),
        new("narrow street", 320, "120 T.., 145 T.T, 235 ...", "M75-240", 2, "s"),
        new("wide door", 260, "145 ##., 175 ...", "R130-200", 1, "ms"),
        new("depot", 290, "120 T.j, 210 ...", "M60-210", 0, "ms"),
        new("road works", 320, "100 c.., 235 .jr", "M45-105 L165-270", 0, "ms"),
        new("side street", 300, "110 j.M, 170 ..., 220 .c.", "M60-165", 1, "ms"),

        // a little later: easy, and yet everybody has to move
        new("in and out", 450, "135 .#., 165 ..., 330 #.#, 360 ...", "L120-195 M315-390", 1, "s"),
        new("hop along", 340, "100 j.j, 250 .j.", "M45-155 R195-300", 1, "s"),
        new("bars aside", 330, "100 r.r, 240 .r.", "M45-145 L190-290", 7, "s"),
        new("crooked way", 440, "135 #.#, 165 ..., 320 .#., 350 ...", "M120-195 L290-380", 2, "s"),
        new("bus lane", 420, "130 B.B, 300 .B.", "M75-210 R270-360", 2, "s"),
        new("building site", 410, "130 ##., 160 ..., 290 #.#, 320 ...", "R115-190 M275-350", 13, "ms"),

        // traffic and what the city puts in the way
        new("bus stop", 320, "120 .B.", "L60-195", 0, "s"),
        new("two buses", 330, "145 B.B", "M90-225", 1, "s"),
        new("oncoming car", 240, "130 .C.", "L75-180", 0, "s"),
        new("oncoming bus", 260, "130 .D.", "L75-180", 0, "s"),
        new("rush hour", 430, "130 D.C, 300 .C.", "M60-165 L255-345", 1, "ms"),
        new("flower bed", 280, "100 .f.", "L60-165", 0, "s"),
        new("garden", 370, "100 f.f, 230 .f.", "M60-165 L210-300", 4, "s"),
        new("fuse", 190, "100 p.p", "M30-135", 3, "s"),
        new("signal", 190, "100 l..", "M45-135", 0, "ms"),
        new("out of order", 300, "100 l.p, 210 .l.", "M45-135 R180-240", 1, "ms"),
        new("high hop", 190, "100 .h.", "M^100", 0, "s"),
        new("high gate", 200, "100 hrj", "M60-135", 14, "ms"),

        // choice
        new("one door", 210, "100 ##., 140 ...", "R100-160", 1, "ms"),
        new("two doors", 280, "90 .T., 180 ...", "L90-180 R135-180", 0, "s"),
        new("pinch", 250, "100 #.#, 180 ...", "M100-175", 1, "s"),
        new("odd one", 180, "90 j#r, 110 ...", "L^90", 9, "ms"),
        new("soft side", 180, "90 #b., 110 ...", "R60-120", 5, "ms"),
        new("swap", 280, "90 #.., 150 ..#, 210 ...", "R75-105 L165-210", 0, "m"),
        new("fork", 300, "90 .#., 150 .#j, 230 ...", "L90-150 R^150", 3, "ms"),
        new("car park", 310, "90 c.c, 170 .c.", "M75-120 L150-195", 1, "s"),

        // rhythm
        new("hop duck", 290, "90 jjj, 200 rrr", "L^90 L170-230", 21, "m"),
        new("duck hop", 320, "90 rrr, 230 jjj", "L60-120 L^230", 14, "m"),
        new("hurdles", 460, "80 jjj, 215 jjj, 350 jjj", "L^80 L^350", 39, "m"),
        new("drum", 420, "80 jjj, 180 rrr, 320 jjj", "L^80 L150-210 L^320", 30, "m"),
        new("free beat", 350, "80 eee, 170 jjj, 250 eee", "L^170", 23, "m"),
        new("quick step", 250, "90 jjj, 150 rrr", "L^90 L135-180", 31, "m"),
        new("two voices", 340, "90 j#r, 110 ..., 230 r#j, 250 ...", "L^90 R^230", 15, "ms"),

        // roof
        new("high road", 400, "70 /.., 110 T.., 250 ...", "L=110-250 M110-155", 0, "ms"),
        new("only way up", 380, "70 #/#, 110 #T#, 230 ...", "M=110-230", 0),
        new("roof change", 480, "70 /.., 110 T.., 190 TT., 250 .T., 330 ...", "L=110-200 M=230-330", 1, "ms"),
        new("roof gap", 480, "70 ./., 110 .T., 200 ..., 240 .T., 330 ...", "M=110-200 M=240-330", 0, "s"),
        new("three roofs", 535, "70 /.., 110 T.., 200 TT., 245 .T/, 285 .TT, 325 ..T, 385 ...", "L=110-200 M=215-290 R=305-380", 0, "ms"),
        new("alley", 360, "90 T.T, 160 TjT, 230 T.T, 260 ...", "M105-135 M^160", 14),
        new("tall alley", 400, "70 /.T, 110 T.T, 180 TrT, 250 ...", "L=110-250 M155-215", 3, "ms"),

        // coming
        new("train left", 240, "120 M.., 170 ...", "M70-160", 0, "ms"),
        new("train ahead", 230, "120 .M., 170 ...", "L75-165", 0, "s"),
        new("arrival", 300, "130 .S., 210 ...", "M15-60 L105-195", 0, "s"),
        new("both sides", 250, "120 M.M, 180 ...", "M90-180", 3, "s"),
        new("express", 340, "120 M.., 170 ..., 220 .M., 270 ...", "M90-150 L205-265", 6, "ms"),
        new("two at once", 240, "120 MM., 170 ...", "R90-180", 1, "ms"),
        new("hop the gap", 260, "120 MjM, 180 ...", "M^120", 7, "s"),
        new("passing place", 380, "90 T.., 170 T.M, 230 ...", "M110-230", 0, "m"),
        new("loose animal", 200, "120 .a.", "L75-165", 0, "s"),
        new("stampede", 330, "120 a.a, 240 .aa", "M60-150 L195-285", 4, "ms"),

        // gate
        new("gate", 170, "90 jrj", "M60-120", 10, "s"),
        new("toll", 180, "90 r#r, 110 ...", "L60-120", 7, "s"),
        new("keyhole", 190, "100 #e#, 120 ...", "M^100", 7, "s"),
        new("double gate", 320, "90 jrj, 230 rjr", "M60-120 M^230", 23, "s"),
        new("lock", 370, "100 #j#, 120 ..., 250 r##, 270 ...", "M^100 L220-280", 24, "ms"),

        // slalom
        new("cones", 350, "80 #.., 100 ..., 150 .#., 170 ..., 220 ..#, 240 ...", "M60-105 L135-180 M210-255", 15, "ms"),
        new("zigzag", 370, "100 ##., 120 ..., 250 .##, 270 ...", "R75-135 L225-285", 20, "ms"),
        new("snake", 500, "100 .##, 120 ..., 235 #.#, 255 ..., 375 ##., 395 ...", "L85-130 M220-265 R360-405", 32, "ms"),
        new("traffic", 380, "80 c.c, 160 .cc, 240 cc.", "M70-110 L150-190 R245-290", 20, "ms"),
        new("hop slalom", 525, "145 j##, 165 ..., 275 #j#, 295 ..., 395 ..#, 415 ...", "L^145 M^275", 23, "ms"),

        // dare
        new("last coin", 320, "140 .T., 220 ...", "M20-125", 0, "s"),
        new("nose to nose", 280, "160 .M., 220 ...", "M35-145", 0, "s"),
        new("gold alley", 470, "90 .jT, 170 .rT, 310 .jT, 320 ...", "M^90 M140-200 M^310", 2, "ms"),
        new("low road", 440, "70 /r., 110 Tr., 250 Tj., 290 ...", "L=110-200 M50-140 M^250", 0, "ms"),
        new("thread", 310, "120 M.., 180 ..M, 240 ...", "L20-95 R110-155 L215-275", 4, "ms"),
        new("hurdle lane", 430, "90 j.#, 215 j.#, 340 j.#, 350 ...", "L^90 L^215 L^340", 3, "ms"),

        // surprise
        new("behind the car", 250, "90 .c., 180 .j.", "M^180", 0, "s"),
        new("after the roof", 410, "60 ./., 100 .T., 200 ..., 330 jrj", "M=100-200 M300-360", 14, "s"),
        new("second train", 300, "80 T.., 150 .M., 210 ...", "R90-165 L165-225", 0, "m"),
        new("change of mind", 380, "140 ##., 160 ..., 270 ..#, 290 ...", "R110-170 M260-305", 4, "ms"),
        new("late gate", 270, "90 #.#, 160 #r#, 190 ...", "M60-200", 9),

        // for who has been running for many minutes: longer, and nothing to rest in between
        new("upper street", 740, "130 /TT, 170 TTT, 290 JTR, 410 RJT, 530 TTT, 580 ...", "L=170-260 M=305-380 R=425-560", 9, "ms", 60_000),
        new("wrong way", 560, "130 C.D, 295 DC., 460 .DC", "M60-160 R220-320 L370-490", 5, "ms", 60_000),
        new("waltz", 600, "90 jrj, 230 rjr, 370 jrj, 510 rjr", "M60-120 M^230 M340-400 M^510", 27, "s", 60_000),
        new("tango", 480, "90 j#r, 110 ..., 230 r#j, 250 ..., 370 j#r, 390 ...", "L^90 R^230 L^370", 22, "ms", 60_000),
        new("needle", 520, "100 ##., 120 ..., 250 .##, 270 ..., 400 ##., 420 ...", "R75-135 L225-285 R375-435", 16, "ms", 60_000),
        new("drove", 580, "120 a.a, 240 .aa, 360 aa., 480 a.a", "M60-150 L195-270 R315-390 M435-525", 8, "ms", 60_000),
        new("junction", 560, "120 M.M, 180 ..., 270 .M., 320 ..., 410 M.M, 470 ...", "M90-180 L240-330 M380-470", 14, "s", 60_000),
        new(
            "eel", 780, "100 .##, 120 ..., 235 #.#, 255 ..., 375 ##., 395 ..., 515 #.#, 535 ..., 655 .##, 675 ...",
            "L85-130 M220-265 R360-405 M500-545 L640-685", 9, "m", 60_000),

        new("rush night", 725, "130 C.D, 295 DC., 460 .DC, 625 CD.", "M60-160 R220-320 L370-490 R540-655", 8, "ms", 120_000),
        new("polka", 520, "80 jjj, 180 rrr, 320 jjj, 420 rrr", "L^80 L150-210 L^320 L390-450", 42, "m", 120_000),
        new("vault", 560, "100 #j#, 120 ..., 250 r##, 270 ..., 410 #j#, 430 ...", "M^100 L220-280 M^410", 25, "ms", 120_000),
        new("market day", 640, "110 #.#, 130 ..., 260 aaa, 400 ##., 420 ..., 550 aaa", "M75-120 R340-400", 27, "ms", 120_000),
        new("closing time", 480, "120 MjM, 180 ..., 330 jMr, 380 ...", "M15-75 L^330", 15, "ms", 120_000),

        new("roof dance", 740, "130 /TT, 170 TTT, 290 JJJ, 430 RRR, 530 TTT, 580 ...", "L=170-245 L=415-560", 18, "ms", 200_000),
        new("finale", 590, "80 jjj, 180 rrr, 320 j#r, 340 ..., 460 r#j, 480 ...", "L^80 L150-210 L^320 R^460", 31, "ms", 200_000),
        new(
            "hop eel", 640, "120 j##, 140 ..., 250 #r#, 270 ..., 390 ##j, 410 ..., 520 #r#, 540 ...",
            "L^120 M220-280 R^390 M490-550", 39, "m", 200_000),
    ];

    /// <summary>For the cart.</summary>
    public static readonly Pattern[] Mine =
    [
        new("glitter", 220, "", "M30-90 L105-165", 0),
        new("beam", 240, "110 rrr", "M60-150", 7),
        new("broken rail", 240, "110 jjj", "M^110", 7),
        new("pillar", 240, "100 .#., 130 ...", "L80-140", 0, "s"),
        new("last rail", 260, "130 ##., 160 ...", "R120-180", 2, "ms"),
        new("prop", 250, "110 r#., 125 ...", "L80-140", 3, "ms"),
        new("gallery", 280, "110 #.#, 150 #r#, 190 ...", "M60-190", 10, "s"),
        new("points", 320, "100 #.., 130 ..., 210 ..#, 240 ...", "R80-125 L190-235", 0, "ms"),
        new("rattle", 320, "100 jjj, 215 rrr", "M^100 M185-245", 17),
        new("rock fall", 320, "100 j#r, 115 ..., 215 .#j, 230 ...", "L^100 L200-245", 15, "ms"),
    ];

    /// <summary>
    /// Names must differ across all three lists, since a second one of the same name throws here
    /// and the class can't be used at all. It has to stand below the lists, which would still be
    /// null, and above Lasting, which reads it through Named. Names are matched exactly, capitals
    /// and inner spaces included, and an unknown one throws, so who renames a pattern must also
    /// change it in Lasting. Named trims line breaks around a name, but a comma at the end would
    /// ask for an empty one. It hands out the same Pattern objects that the lists hold.
    /// </summary>
    static readonly Dictionary<string, Pattern> all = Rest.Concat(Street).Concat(Mine).ToDictionary(static pattern => pattern.Name);

    /// <summary>Easy ones that stay longer than others: they ask for courage, or for a move in each lane.</summary>
    public static readonly Pattern[] Lasting = Named(
        """
        gold alley, low road, hurdle lane, second train, two at once, only way up, tall alley, car park, road works, garden,
        fork, rush hour, out of order, side street, in and out, hop along, crooked way, bus lane
        """
    );

    /// <param name="names">With commas between them.</param>
    public static Pattern[] Named(string names) =>
        [.. names.Split(',', StringSplitOptions.TrimEntries).Select(static name => all[name])];
}
