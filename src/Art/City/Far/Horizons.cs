namespace Art;

/// <summary>All that stands behind a street, seen from the camera of a run.</summary>
public static class Horizons
{
    public static Model Paris() => Backdrop(mesh =>
    {
        Cloud(mesh, Palette.Paris, 5, (-330, 520, 130), (260, 660, 150), (-90, 400, 74), (330, 350, 70), (-420, 240, 60));
        Skyline.Draw(mesh, Palette.Paris, 1200, 1.25f, -20, 4);
        Clouds.Balloon(mesh, new(105, 330, 1100), 34, Rgb(0xFF6B4A), Rgb(0xFFF3DC), Rgb(0xFFC83A), Rgb(0xFFF3DC));
        Clouds.Balloon(mesh, new(-70, 250, 1150), 15, Rgb(0x2BB3C8), Rgb(0xFFF3DC), Rgb(0x7A4DF0), Rgb(0xFFF3DC));
    });

    static void Cloud(MeshBuilder mesh, Palette palette, int seed, params (float X, float Y, float Size)[] clouds)
    {
        foreach (var (x, y, size) in clouds)
            Clouds.Draw(mesh, palette, new(x, y, 1500), size, seed++);
    }

    static Model Backdrop(Action<MeshBuilder> draw)
    {
        var mesh = new MeshBuilder();
        draw(mesh);
        return new(new ModelPart(Pass.Backdrop, mesh.ToMesh()));
    }
}
