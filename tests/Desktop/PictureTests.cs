/*
 * Lets the gallery paint its test card on a virtual display and compares the colours at eight
 * spots with those expected. The gallery runs as a process of its own and leaves a PNG in a
 * temporary folder. Each spot is given as it stands in the scene and turned into a pixel, whose
 * colour is then put into words.
 */
using System.Diagnostics;
using SkiaSharp;

namespace Tests;

/// <summary>Reads the colours of the gallery's test card.</summary>
public sealed class PictureTests
{
    [WindowFact]
    public void EverythingIsDrawnWhereItBelongs()
    {
        var folder = Directory.CreateTempSubdirectory();
        // With -a, xvfb-run looks for a free display number, so it does not collide with another
        // server.
        string[] words = ["-a", Path.Combine(AppContext.BaseDirectory, "Gallery"), "test-card", "--out", folder.FullName];
        using (var gallery = Process.Start(new ProcessStartInfo("xvfb-run", words) { RedirectStandardOutput = true })!)
            gallery.WaitForExit();
        // Decode takes the whole picture into memory, so the folder can go before the pixels are
        // looked at.
        using var picture = SKBitmap.Decode(Path.Combine(folder.FullName, "test-card.png"));
        folder.Delete(recursive: true);

        (string What, float X, float Y, string Colour)[] card =
        [
            ("left", -20, 0, "red"),
            ("first copy on the right", 20, 20, "blue"),
            ("last copy", 20, -20, "blue"),
            ("before another that is drawn later", 0, 30, "green"),
            ("before another that was drawn first", 0, -30, "green"),
            ("where its bone is", -20, -15, "yellow"),
            ("in its panel", 7, 0, "cyan"),
            ("cut off by its panel", 11, 0, "sky"),
        ];
        Assert.Equal(card, card.Select(spot => spot with { Colour = Colour(spot.X, spot.Y) }));

        // where something is seen that stands so far aside and above, 100 ahead
        string Colour(float x, float y)
        {
            // About 8.3 pixels to a unit at a distance of 100, for a view that reaches 30 degrees
            // up from the middle at (270, 480). The spot at x = -20 is read at column 103. Rows
            // count downwards, hence the minus for y.
            var scale = 480 / (100 * MathF.Tan(MathF.PI / 6));
            var pixel = picture.GetPixel((int)(270 + x * scale), (int)(480 - y * scale));
            // A channel must be clearly on or off; whatever fits none of the five colours, a blend
            // included, counts as sky.
            return (pixel.Red, pixel.Green, pixel.Blue) switch
            {
                ( > 200, < 60, < 60) => "red",
                ( < 60, > 200, < 60) => "green",
                ( < 60, < 60, > 200) => "blue",
                ( > 200, > 200, < 60) => "yellow",
                ( < 60, > 200, > 200) => "cyan",
                _ => "sky",
            };
        }
    }
}
