using SkiaSharp;

namespace Art;

/// <summary>The ground of a screen and the strips along its edges.</summary>
static class Edges
{
    /// <summary>Behind screens without a stage.</summary>
    public static Drawing Backdrop(uint top, uint bottom) =>
        new(new(720, 116), (canvas, box) => canvas.Fill(box, 0, Hex(top), Hex(bottom)))
        {
            Growth = Growth.Sideways,
            Border = 8,
            IsSolid = true,
        };

    /// <summary>Along the upper edge of a screen, with its ink line below.</summary>
    public static Drawing Header() =>
        Strip(
            (canvas, box) =>
            {
                canvas.Fill(box, 0, Brush.Ink);
                box.Bottom -= 6;
                canvas.Fill(box, 0, Hex(0x1B6BD0), Brush.Deep);
                canvas.Fill(new(box.Left, box.Top, box.Right, box.Top + 4), 0, SKColors.White.WithAlpha(60));
            }
        );

    /// <summary>Along the lower edge, with its ink line above.</summary>
    public static Drawing Footer(uint top, uint bottom) =>
        Strip(
            (canvas, box) =>
            {
                canvas.Fill(box, 0, Brush.Ink);
                box.Top += 6;
                canvas.Fill(box, 0, Hex(top), Hex(bottom));
                canvas.Fill(new(box.Left, box.Top, box.Right, box.Top + 4), 0, SKColors.White.WithAlpha(110));
            }
        );

    /// <summary>The chosen part of a footer; it stands out at the top and goes on below the screen.</summary>
    public static Drawing FooterTab() =>
        new(
            new(224, 156),
            (canvas, box) =>
                new Raised(new("chosen", Hex(0xA8E0FF), Hex(0x49ABFA), Hex(0x1B6BD0)), 26, 6, 0) { Shadow = false }.Paint(canvas, box)
        )
        {
            Room = 6,
            Growth = Growth.Sideways,
            Border = 40,
        };

    static Drawing Strip(Action<SKCanvas, SKRect> paint) => new(new(720, 116), paint) { Growth = Growth.Sideways, Border = 8 };
}
