namespace Art;

/// <summary>Buttons; their pressed faces lie lower.</summary>
static class Buttons
{
    public static Drawing Wide(Tone tone, bool pressed = false) =>
        new(
            new(300, 96),
            (canvas, box) =>
            {
                var radius =
                    box.Height < 100 ? 26
                    : box.Height < 120 ? 32
                    : 40;
                new Raised(tone, Math.Min(radius, box.Height / 2)) { Pressed = pressed }.Paint(canvas, box);
            }
        )
        {
            Room = 28,
            Growth = Growth.Sideways,
        };

    public static Drawing Square(Tone tone, bool pressed = false) => Compact(tone, .28f, pressed);

    public static Drawing Round(Tone tone, bool pressed = false) => Compact(tone, .5f, pressed);

    static Drawing Compact(Tone tone, float radius, bool pressed) =>
        new(
            new(92, 92),
            (canvas, box) =>
                new Raised(tone, box.Height * radius, box.Height > 60 ? 5 : 4, box.Height > 70 ? 8 : 6) { Pressed = pressed }.Paint(
                    canvas,
                    box
                )
        )
        {
            Room = 28,
        };
}
