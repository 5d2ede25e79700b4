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
        string[] words = ["-a", Path.Combine(AppContext.BaseDirectory, "Gallery"), "test-card", "--out", folder.FullName];
        using (var gallery = Process.Start(new ProcessStartInfo("xvfb-run", words) { RedirectStandardOutput = true })!)
            gallery.WaitForExit();
        using var picture = SKBitmap.Decode(Path.Combine(folder.FullName, "test-card.png"));
        folder.Delete(recursive: true);

        Assert.Equal("left red, right blue 3, above green, below green, hand yellow, panel cyan, beside it sky", string.Join(", ", [
            "left " + Colour(-20, 0),
            "right " + (Colour(20, 20) == Colour(20, 0) && Colour(20, 0) == Colour(20, -20) ? Colour(20, 0) + " 3" : "different"),
            "above " + Colour(0, 30),
            "below " + Colour(0, -30),
            "hand " + Colour(-20, -15),
            "panel " + Colour(7, 0),
            "beside it " + Colour(11, 0),
        ]));

        // where something is seen that stands so far aside and above, 100 ahead
        string Colour(float x, float y)
        {
            var scale = 480 / (100 * MathF.Tan(MathF.PI / 6));
            var pixel = picture.GetPixel((int)(270 + x * scale), (int)(480 - y * scale));
            return (pixel.Red > 200, pixel.Green > 200, pixel.Blue > 200) switch
            {
                (true, false, false) => "red",
                (false, true, false) => "green",
                (false, false, true) => "blue",
                (true, true, false) => "yellow",
                (false, true, true) => "cyan",
                _ => "sky",
            };
        }
    }
}
