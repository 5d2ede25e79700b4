/*
 * Builds clouds and balloons as backdrop models separate from the horizons. Lists of places and
 * sizes go through Of, while balloons are drawn directly; both end in Backdrop of Horizons. Clouds
 * at 1500 lie behind the skyline at 1200 and before the sun's glow at 1700.
 */
using static Art.Horizons;

namespace Art;

/// <summary>What drifts over the cities.</summary>
public static class Skies
{
    public static Model ParisClouds() =>
        Of(Palette.Paris, 5, 1500, (-330, 520, 130), (260, 660, 150), (-90, 400, 74), (330, 350, 70), (-420, 240, 60));

    public static Model BangkokClouds() =>
        Of(Palette.Bangkok, 25, 1500, (-300, 560, 130), (300, 470, 110), (-200, 340, 60), (230, 690, 120));

    public static Model NewYorkClouds() => Of(Palette.NewYork, 45, 1500, (-340, 600, 120), (150, 720, 120), (40, 470, 54), (330, 420, 80));

    // in front of the rainbow
    public static Model CandyClouds() =>
        Of(Palette.Candy, 65, 1250, (-275, 450, 108), (225, 516, 117), (-58, 350, 58), (283, 275, 67), (-350, 216, 58), (75, 250, 42));

    public static Model ParisBalloons() => Backdrop(static mesh =>
    {
        // The pale colour is given twice, so every second stripe is pale.
        Clouds.Balloon(mesh, new(105, 330, 1100), 34, Rgb(0xFF6B4A), Rgb(0xFFF3DC), Rgb(0xFFC83A), Rgb(0xFFF3DC));
        Clouds.Balloon(mesh, new(-70, 250, 1150), 15, Rgb(0x2BB3C8), Rgb(0xFFF3DC), Rgb(0x7A4DF0), Rgb(0xFFF3DC));
    });

    public static Model NewYorkBalloons() => Backdrop(static mesh =>
        Clouds.Balloon(mesh, new(-60, 400, 1150), 20, Rgb(0xFF6B4A), Rgb(0xFFF3DC), Rgb(0x2BB3C8), Rgb(0xFFF3DC)));

    public static Model CandyBalloons() => Backdrop(static mesh =>
        Clouds.Balloon(mesh, new(100, 310, 1100), 30, Rgb(0x5FD8BC), Rgb(0xFFF3DC), Rgb(0xFF8FB4), Rgb(0xFFF3DC)));

    static Model Of(Palette palette, int seed, float depth, params (float X, float Y, float Size)[] clouds) => Backdrop(mesh =>
    {
        // Each cloud takes the next seed, 5 to 9 for Paris, so a cloud put into the middle of a
        // list reshapes those after it. The first seeds lie 20 apart, which keeps the cities from
        // sharing any.
        foreach (var (x, y, size) in clouds)
            Clouds.Draw(mesh, palette, new(x, y, depth), size, seed++);
    });
}
