namespace Laneway;

/// <summary>The street on which a new player learns to run: an arrow before each obstacle, a checkpoint before each arrow.</summary>
static class FirstRun
{
    const float Left = -90;
    const float Right = 90;
    const float Up = 0;
    const float Down = 180;

    // how far ahead of its obstacle an arrow appears: a lane may be left early, but who jumps or rolls too early comes down on the bar
    const float Early = 170;
    const float InTime = 105;

    // who has to go back sees the place once more before he is there
    const float Before = 200;

    static readonly Pattern street = new(
        "first run",
        2060,
        "340 .##, 370 ..., 580 #.#, 610 ..., 820 jjj, 1040 rrr, 1240 ./., 1280 .T., 1430 ..., 1760 jjj",
        "L305-395 M560-620 M^820 M995-1085 M1180-1225 M=1280-1430 M1530-1650 M^1760 M1850-1940",
        0
    );

    public static Node Build(Stretch place)
    {
        var piece = new TrackPiece
        {
            trackPieceType = TrackPieceType.Tutorial,
            CheckPoints =
            [
                new(0, 40),
                new(0, 580 - Before, Lane: 0),
                new(0, 820 - Before, Lane: 1),
                .. new[] { 1040, 1240, 1760 }.Select(static z => new TrackPiece.TrackCheckPoint(0, z - Before)),
            ],
        };
        var node = StreetPieces.Piece(piece, street, 1, place, 0);
        node.Add(
        [
            StartEdge.Build(place),
            Arrow(340 - Early, Left, "left"),
            Arrow(580 - Early, Right, "right"),
            Lesson(610, new() { displayText = true, text = LanguageKey.UI_TOP_TIP_GOOD_JOB }),
            Arrow(820 - InTime, Up, "jump"),
            Arrow(1040 - InTime, Down, "roll"),
            Lesson(1090, new() { displayText = true, text = LanguageKey.UI_TOP_TIP_YOU_DID_IT }),
            Lesson(1520, new() { allowHelmet = true, Statistics3 = "board" }),
            Lesson(1850, new() { allowHelmet = true, endTutorial = true, displayText = true, text = LanguageKey.UI_TOP_TIP_GOOD_JOB }),
        ]);
        return node;
    }

    static Node Arrow(float z, float direction, string name) =>
        Lesson(z, new() { displayMesh = true, meshDir = direction, Statistics3 = name });

    static Node Lesson(float z, Tutorial tutorial) =>
        new("lesson", at: new(0, 0, z)) { new BoxCollider { Size = new(90, 120, 2), Center = new(0, 55, 0), Trigger = true }, tutorial };
}
