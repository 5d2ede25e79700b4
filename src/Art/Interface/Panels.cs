using SkiaSharp;

namespace Art;

/// <summary>What screens and popups are laid out on.</summary>
static class Panels
{
    static readonly Tone blue = new("blue", Hex(0x5BB6FF), Hex(0x2C86E8), Brush.Deep);

    public static Drawing Panel(float radius) =>
        new(
            new(220, 240),
            (canvas, box) =>
            {
                canvas.Shadow(box.Grow(4), radius + 6, 16, 16, 120);
                new Raised(blue, radius, 6, 12) { Gloss = false, Shadow = false }.Paint(canvas, box);
            }
        )
        {
            Room = 64,
            Growth = Growth.Both,
            Border = 60,
        };

    public static Drawing Plate(float radius) =>
        Stretching(
            60,
            3,
            radius + 2,
            (canvas, box) =>
            {
                canvas.Fill(box.Grow(3), radius + 3, Hex(0x1B5FB8));
                canvas.Fill(box, radius, Hex(0xDDEEFF));
                canvas.Line(box, radius, 5, Brush.Deep.WithAlpha(70), fade: 24);
            }
        );

    /// <summary>A light raised row on a plate.</summary>
    public static Drawing Cell(uint face, uint lip) =>
        Stretching(72, 0, 32, (canvas, box) => PaintCell(canvas, box, 24, Hex(face), Hex(lip)));

    static void PaintCell(SKCanvas canvas, SKRect box, float radius, SKColor face, SKColor lip, float lipHeight = 6)
    {
        canvas.Fill(box, radius, lip);
        box.Bottom -= lipHeight;
        canvas.Fill(box, radius, SKColors.White, face);
    }

    public static Drawing Well(uint color) =>
        Stretching(
            48,
            0,
            23,
            (canvas, box) =>
            {
                canvas.Fill(box, 22, Hex(color));
                canvas.Line(box, 22, 3, Brush.Deep.WithAlpha(40));
            }
        );

    /// <summary>Ware in the shop.</summary>
    public static Drawing Card() =>
        Stretching(
            120,
            24,
            36,
            (canvas, box) =>
            {
                canvas.Shadow(box, 28, 6, 5, 60);
                canvas.Fill(box.Grow(5), 31, Brush.Ink);
                PaintCell(canvas, box, 26, Hex(0xDDEEFF), Hex(0x9CC3EC), 7);
            }
        );

    /// <summary>A coloured card for the one thing that a screen wants to be seen.</summary>
    public static Drawing Hero(Tone tone) =>
        Stretching(
            120,
            24,
            40,
            (canvas, box) => new Raised(tone, 30, 6, 10) { Gloss = false }.Paint(canvas, box)
        );

    /// <summary>A day's reward.</summary>
    public static Drawing Day(uint face, bool isToday = false) =>
        Stretching(
            72,
            11,
            30,
            (canvas, box) =>
            {
                canvas.Fill(box.Grow(4), 24, Brush.Ink);
                // the frame takes its room from the tile, not from its neighbours
                if (isToday)
                    canvas.Fill(box.Grow(1), 21, Tone.Sun.Base);
                PaintCell(canvas, isToday ? box.Grow(-5) : box, isToday ? 15 : 20, Hex(face), Hex(0x9CC3EC));
            }
        );

    /// <summary>Holds icons over the picture.</summary>
    public static Drawing Tray(uint top, uint bottom, byte shine) =>
        new(
            new(92, 240),
            (canvas, box) =>
            {
                canvas.Shadow(box, 30, 6, 6, 70);
                canvas.Fill(box.Grow(5), 33, Brush.Ink);
                canvas.Fill(box, 28, Hex(top), Hex(bottom));
                canvas.Line(box.Grow(-.5f), 27.5f, 3, SKColors.White.WithAlpha(shine));
            }
        )
        {
            Room = 28,
            Growth = Growth.Sideways,
            Border = 34,
        };

    /// <summary>The light behind ware.</summary>
    public static Drawing Glow(Tone tone) =>
        new(
            new(196, 132),
            (canvas, box) =>
            {
                canvas.Fill(box, 20, tone.Light, tone.Base);
                using var paint = new SKPaint
                {
                    IsAntialias = true,
                    Shader = SKShader.CreateRadialGradient(
                        new(box.MidX, box.MidY),
                        box.Height * .68f,
                        [SKColors.White.WithAlpha(150), SKColors.White.WithAlpha(0)],
                        SKShaderTileMode.Clamp
                    ),
                };
                canvas.DrawRoundRect(box, 20, 20, paint);
            }
        );

    public static Drawing Tab(uint top, uint bottom) =>
        new(new(160, 52), (canvas, box) => canvas.Fill(box, 20, Hex(top), Hex(bottom))) { Growth = Growth.Sideways };

    /// <summary>To write in.</summary>
    public static Drawing Field() =>
        Stretching(
            52,
            4,
            22,
            (canvas, box) =>
            {
                canvas.Fill(box.Grow(4), 22, Tone.Sky.Base);
                canvas.Fill(box, 18, SKColors.White);
                canvas.Line(box, 18, 7, Hex(0xB9D8F7), fade: 12);
            }
        );

    internal static Drawing Stretching(float size, float room, float border, Action<SKCanvas, SKRect> paint) =>
        new(new(Math.Max(size, 2 * border + 4)), paint)
        {
            Room = room,
            Growth = Growth.Both,
            Border = border,
        };
}
