namespace Laneway;

/// <summary>The patterns of which streets are made. Distances are for the slow first streets; faster ones stretch them.</summary>
public static class Patterns
{
    /// <summary>Patterns that never become too easy.</summary>
    public static readonly Pattern[] Rest =
    [
        new("stroll", 200, "", "M30-150", 0),
        new("drift", 240, "", "L30-75 M90-135 R150-195", 0),
        new("bench", 170, "90 b.b", "M30-150", 5, "s"),
        new("hedge", 250, "90 .b., 170 b..", "L60-120 M140-200", 3, "ms"),
        new("lone car", 230, "90 .c.", "L60-135", 3, "s"),
    ];

    public static readonly Pattern[] Street =
    [
        // lesson
        new("hop", 160, "90 .j.", "M^90", 3, "s"),
        new("duck", 160, "90 .r.", "M45-135", 2, "s"),
        new("sidestep", 210, "90 .#., 140 ...", "M15-45 L60-150", 3, "s"),
        new("big hop", 160, "90 jjj", "M^90", 9),
        new("big duck", 160, "90 rrr", "M45-135", 7),
        new("car hop", 230, "90 .c.", "M^101", 3, "s"),
        new("first roof", 380, "70 ./., 110 .T., 230 ...", "M=110-230", 0, "s"),

        // first steps: much to see, and one easy move
        new("side by side", 200, "100 j.j", "M30-150", 2, "s"),
        new("two bars", 200, "100 r.r", "M30-150", 2, "s"),
        new("mixed pair", 200, "100 j.r", "M30-150", 2, "ms"),
        new("car row", 250, "110 c.c", "M45-180", 3, "s"),
        new("narrow street", 320, "120 T.., 145 T.T, 235 ...", "M75-240", 3, "s"),
        new("wide door", 260, "145 ##., 175 ...", "R130-200", 2, "ms"),
        new("depot", 290, "120 T.j, 210 ...", "M60-210", 2, "ms"),
        new("road works", 320, "100 c.., 235 .jr", "M45-105 L165-270", 6, "ms"),
        new("side street", 300, "110 j.M, 170 ..., 220 .c.", "M60-165", 4, "ms"),

        // traffic and what the city puts in the way
        new("bus stop", 320, "120 .B.", "L60-195", 1, "s"),
        new("two buses", 330, "145 B.B", "M90-225", 2, "s"),
        new("oncoming car", 240, "130 .C.", "M^130", 1, "s"),
        new("oncoming bus", 260, "130 .D.", "L75-180", 1, "s"),
        new("rush hour", 400, "130 D.C, 270 .C.", "M60-165 L225-315", 2, "ms"),
        new("flower bed", 280, "100 .f.", "L60-165", 1, "s"),
        new("garden", 370, "100 f.f, 230 .f.", "M60-165 L210-300", 9, "s"),
        new("fuse", 190, "100 p.p", "M30-135", 1, "s"),
        new("signal", 190, "100 l..", "M45-135", 1, "ms"),
        new("out of order", 300, "100 l.p, 210 .l.", "M45-135 R180-240", 3, "ms"),
        new("high hop", 190, "100 .h.", "M^100", 1, "s"),
        new("high gate", 200, "100 hrj", "M60-135", 14, "ms"),

        // choice
        new("one door", 210, "100 ##., 140 ...", "R100-160", 13, "ms"),
        new("two doors", 280, "90 .T., 180 ...", "L90-180 R135-180", 3, "s"),
        new("pinch", 250, "100 #.#, 180 ...", "M100-175", 4, "s"),
        new("odd one", 180, "90 j#r, 110 ...", "L^90", 12, "ms"),
        new("soft side", 180, "90 #b., 110 ...", "R60-120", 9, "ms"),
        new("swap", 280, "90 #.., 150 ..#, 210 ...", "R75-105 L165-210", 3, "m"),
        new("fork", 300, "90 .#., 150 .#j, 230 ...", "L90-150 R^150", 6, "ms"),
        new("car park", 310, "90 c.c, 170 .c.", "M75-120 L150-195", 8, "s"),

        // rhythm
        new("hop duck", 290, "90 jjj, 200 rrr", "M^90 M170-230", 19),
        new("duck hop", 280, "90 rrr, 190 jjj", "M60-120 M^190", 22),
        new("hurdles", 460, "80 jjj, 215 jjj, 350 jjj", "M^80 M^215 M^350", 46),
        new("drum", 380, "80 jjj, 180 rrr, 280 jjj", "M^80 M150-210 M^280", 31),
        new("free beat", 350, "80 eee, 170 jjj, 250 eee", "M^170", 37),
        new("quick step", 250, "90 jjj, 150 rrr", "M^90 M135-180", 36),
        new("two voices", 310, "90 j#r, 110 ..., 200 r#j, 220 ...", "L^90 R^200", 21, "ms"),

        // roof
        new("high road", 400, "70 /.., 110 T.., 250 ...", "L=110-250 M110-155", 0, "ms"),
        new("only way up", 380, "70 #/#, 110 #T#, 230 ...", "M=110-230", 12),
        new("roof change", 480, "70 /.., 110 T.., 190 TT., 250 .T., 330 ...", "L=110-200 M=230-330", 0, "ms"),
        new("roof gap", 480, "70 ./., 110 .T., 200 ..., 240 .T., 330 ...", "M=110-200 M=240-330", 0, "s"),
        new("three roofs", 510, "70 /.., 110 T.., 170 TT., 220 .T/, 260 .TT, 300 ..T, 360 ...", "L=110-175 M=190-265 R=280-355", 0, "ms"),
        new("alley", 360, "90 T.T, 160 TjT, 230 T.T, 260 ...", "M105-135 M^160", 14),
        new("tall alley", 400, "70 /.T, 110 T.T, 180 TrT, 250 ...", "L=110-250 M155-215", 10, "ms"),

        // coming
        new("train left", 240, "120 M.., 170 ...", "M70-160", 1, "ms"),
        new("train ahead", 230, "120 .M., 170 ...", "L75-165", 1, "s"),
        new("arrival", 300, "130 .S., 210 ...", "M15-60 L105-195", 2, "s"),
        new("both sides", 250, "120 M.M, 180 ...", "M90-180", 2, "s"),
        new("express", 340, "120 M.., 170 ..., 220 .M., 270 ...", "M90-150 L205-265", 3, "ms"),
        new("two at once", 240, "120 MM., 170 ...", "R90-180", 8, "ms"),
        new("hop the gap", 260, "120 MjM, 180 ...", "M^120", 14, "s"),
        new("passing place", 380, "90 T.., 170 T.M, 230 ...", "M110-230", 3, "m"),
        new("loose animal", 200, "120 .a.", "L75-165", 1, "s"),
        new("stampede", 330, "120 a.a, 240 .aa", "M60-150 L195-285", 8, "ms"),

        // gate
        new("gate", 170, "90 jrj", "M60-120", 10, "s"),
        new("toll", 180, "90 r#r, 110 ...", "L60-120", 11, "s"),
        new("keyhole", 190, "100 #e#, 120 ...", "M^100", 13, "s"),
        new("double gate", 290, "90 jrj, 200 rjr", "M60-120 M^200", 20, "s"),
        new("lock", 340, "100 #j#, 120 ..., 220 r##, 240 ...", "M^100 L190-250", 37, "ms"),

        // slalom
        new("cones", 350, "80 #.., 100 ..., 150 .#., 170 ..., 220 ..#, 240 ...", "M60-105 L135-180 M210-255", 44, "ms"),
        new("zigzag", 370, "100 ##., 120 ..., 250 .##, 270 ...", "R75-135 L225-285", 38, "ms"),
        new("snake", 450, "100 .##, 120 ..., 215 #.#, 235 ..., 330 ##., 350 ...", "L85-130 M200-245 R315-360", 31, "ms"),
        new("traffic", 380, "80 c.c, 160 .cc, 240 cc.", "M70-110 L150-190 R245-290", 19, "ms"),
        new("hop slalom", 480, "100 j##, 120 ..., 230 #j#, 250 ..., 350 ..#, 370 ...", "L^100 M^230", 50, "ms"),

        // dare
        new("last coin", 320, "140 .T., 220 ...", "M20-125", 0, "s"),
        new("nose to nose", 280, "160 .M., 220 ...", "M35-145", 0, "s"),
        new("gold alley", 420, "90 .jT, 170 .rT, 260 .jT, 270 ...", "M^90 M140-200 M^260", 17, "ms"),
        new("low road", 410, "70 /r., 110 Tr., 200 Tj., 260 ...", "L=110-170 M50-140 M^200", 7, "ms"),
        new("thread", 310, "120 M.., 180 ..M, 240 ...", "L20-95 R110-155 L215-275", 1, "ms"),
        new("hurdle lane", 430, "90 j.#, 215 j.#, 340 j.#, 350 ...", "L^90 L^215 L^340", 6, "ms"),

        // surprise
        new("behind the car", 250, "90 .c., 180 .j.", "M^180", 3, "s"),
        new("after the roof", 410, "60 ./., 100 .T., 200 ..., 330 jrj", "M=100-200 M300-360", 9, "s"),
        new("second train", 300, "80 T.., 150 .M., 210 ...", "R90-165 L165-225", 7, "m"),
        new("change of mind", 330, "100 ##., 120 ..., 220 ..#, 240 ...", "R70-130 M210-255", 22, "ms"),
        new("late gate", 270, "90 #.#, 160 #r#, 190 ...", "M60-200", 14),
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

    static readonly Dictionary<string, Pattern> all = Rest.Concat(Street).Concat(Mine).ToDictionary(static pattern => pattern.Name);

    /// <param name="names">With commas between them.</param>
    public static Pattern[] Named(string names) =>
        [.. names.Split(',', StringSplitOptions.TrimEntries).Select(static name => all[name])];
}
