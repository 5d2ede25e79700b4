/*
 * Builds the still scenery at the end of a street, one model for each place. Each public method
 * hands its drawing steps to Backdrop, which runs them at once on a new mesh and wraps the outcome
 * in a single part for the backdrop pass. The steps go from far to near, because a
 * half-transparent layer such as the haze has to come after what it covers. Stand moves landmarks
 * that are drawn around the origin to their place.
 */
namespace Art;

/// <summary>What stands behind a street, seen from the camera of a run.</summary>
public static class Horizons
{
    public static Model Paris() => Backdrop(mesh =>
    {
        // The skyline fills z 1200, 1140 and 1080, so the landmarks at 1060 and 1050 stand before
        // it and the haze at 1040 before both.
        Skyline.Draw(mesh, Palette.Paris, 1200, 0.8f, -20, 4);
        Stand(mesh, Palette.Paris, new(48, -10, 1060), Landmarks.IronTower);
        Stand(mesh, Palette.Paris, new(-62, -10, 1050), Landmarks.Domes);
        Haze(mesh, Lights.Paris.Horizon, 70);
    });

    public static Model Bangkok() => Backdrop(mesh =>
    {
        Stars(mesh, 420, 1100);
        mesh.FacingDisc(new(0, 60, 1700), 640, Rgb(0xFFD08A), 0.75f, 32);
        mesh.FacingDisc(new(0, 52, 1690), 128, Rgb(0xFFF2C2), 1, 40, 0.96f);
        Skyline.Draw(mesh, Palette.Bangkok, 1200, 0.42f, -40, 14);
        Stand(mesh, Palette.Bangkok, new(-14, -30, 1050), Landmarks.TempleSpires);
        Haze(mesh, Lights.Bangkok.Horizon, 40);
    });

    public static Model NewYork() => Backdrop(mesh =>
    {
        mesh.FacingDisc(new(70, 150, 1700), 620, Rgb(0xFFF0CE), 0.8f, 32);
        Skyline.Draw(mesh, Palette.NewYork, 1200, 1.7f, -30, 7);
        Stand(mesh, Palette.NewYork, new(22, -20, 1060), Landmarks.SteppedTower);
        Haze(mesh, Lights.NewYork.Horizon, 130);
    });

    public static Model Candy() => Backdrop(mesh =>
    {
        Landmarks.Rainbow(mesh, new(10, -60, 1280), 420);
        Landmarks.SugarPeaks(mesh, new(0, -40, 1200), Mix(Palette.Candy.FarCity, Palette.Candy.NearCity, 0.5f), Palette.Candy.CloudTop);
        Stand(mesh, Palette.Candy, new(-6, -20, 1060), Landmarks.Castle);
        Haze(mesh, Lights.Candy.Horizon, 60);
    });

    /// <summary>The far end of the mine.</summary>
    public static Model Mine() => Backdrop(mesh =>
    {
        mesh.FacingDisc(new(0, -14, 900), 130, Rgb(0x3FB4E8), 1, 24, 0.9f);
        mesh.FacingDisc(new(0, -34, 899), 80, Rgb(0xE8FFFF), 1, 24);
    });

    /// <summary>The first ones of the evening: the higher, the brighter.</summary>
    static void Stars(MeshBuilder mesh, float low, float high)
    {
        var dice = new Dice(11);
        for (var x = -1500f; x < 1500; x += dice.Between(20, 56))
        {
            var share = dice.Between(0, 1);
            // One share sets height and strength together: 0 gives the low edge at 0.4, 1 the high
            // edge at full strength.
            mesh.FacingDisc(new(x, float.Lerp(low, high, share), 1750), dice.Between(7, 15), Rgb(0xFFF4FA), .4f + .6f * share, 4);
        }
    }

    /// <summary>The far city stands in the same mist as the end of the street.</summary>
    static void Haze(MeshBuilder mesh, Vector3 color, float height)
    {
        // Solid from -180 to -60, then thinning to nothing at the given height: for Paris, with
        // 70, it is half gone at y 5. The solid part hides where the houses end below.
        foreach (var (low, high, thick, thin) in new[] { (-180f, -60f, 1f, 1f), (-60, height, 1, 0) })
        {
            var first = mesh.Vertex(new(-1500, low, 1040), -Vector3.UnitZ, color, thick);
            mesh.Vertex(new(1500, low, 1040), -Vector3.UnitZ, color, thick);
            mesh.Vertex(new(1500, high, 1040), -Vector3.UnitZ, color, thin);
            mesh.Vertex(new(-1500, high, 1040), -Vector3.UnitZ, color, thin);
            // Both triangles wind so that their face points to -z, like the normals.
            mesh.Triangle(first, first + 2, first + 1);
            mesh.Triangle(first, first + 3, first + 2);
        }
    }

    static void Stand(MeshBuilder mesh, Palette palette, Vector3 place, Action<MeshBuilder, Vector3, Vector3> landmark)
    {
        mesh.Push(place.X, place.Y, place.Z);
        // The top share of 0.7 is above the 0.48 of the nearest skyline layer, so the landmark
        // stands out from the houses behind it.
        landmark(mesh, Mix(palette.FarCity, palette.NearCity, 0.42f), Mix(palette.FarCity, palette.NearCity, 0.7f));
        mesh.Pop();
    }

    internal static Model Backdrop(Action<MeshBuilder> draw)
    {
        var mesh = new MeshBuilder();
        draw(mesh);
        return new(new ModelPart(Pass.Backdrop, mesh.DropUnseen(goesAlong: true).ToMesh()));
    }
}
