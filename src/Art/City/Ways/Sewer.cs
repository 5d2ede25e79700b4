/*
 * Builds a block of vaulted sewer along +z, with the grass above it and a barred grate for one
 * walk. Draw tilts the mesh first and then lays the vault, walks, water, lamps and pipes, so all
 * of them follow the same slope. Vault gets its cross-section from Curve. Roof and Grate are drawn
 * apart and take no slope. NoWay is shared: Grate uses it, and so does the buoy in Raft.
 */
namespace Art;

/// <summary>A vault below the street with three walks between channels of water. Its blocks are 40 long and may sink or rise.</summary>
public static class Sewer
{
    public const float Length = 40;
    const float Wall = 35;

    /// <summary>How high its vault is.</summary>
    public const float Top = 57;
    const int Steps = 8;
    static readonly Vector3 brick = Rgb(0x3F9C94);
    static readonly Vector3 rib = Rgb(0x7CCFBE);
    static readonly Vector3 walk = Rgb(0xC9BFE0);
    static readonly Vector3 copper = Rgb(0xF08A4A);

    /// <param name="rise">How much higher its end is than its beginning.</param>
    public static void Draw(Sketch sketch, float rise = 0)
    {
        var mesh = sketch.Solid;
        // A shear, not a rotation: y grows by z * rise / Length, while x and z stay. With a rise
        // of 10 the middle at z 20 is lifted by 5 and the end by 10. Upright edges stay upright
        // and the block stays 40 long, so the next one can join at the raised end.
        mesh.Push(Matrix4x4.Identity with { M32 = rise / Length });
        Vault(mesh);
        foreach (var lane in new[] { -20, 0, 20 })
        {
            Track.Strip(mesh, lane - 7.6f, lane + 7.6f, 0, 0, Length, walk, walk * 0.94f);
            for (var z = 0f; z < Length; z += 10)
                mesh.Tile(lane - 7.6f, lane + 7.6f, 0.06f, z, z + 0.8f, walk * 0.82f);
            foreach (var side in Sides)
                Track.Wall(mesh, side, lane + side * 7.6f, -1.6f, 0.1f, 0, Length, brick * 0.6f, walk);
        }
        mesh.Glow = 0.7f;
        // The channels are the gaps that the walks leave, whose edges lie 7.6 to both sides of
        // -20, 0 and 20. These numbers must follow if the walks change. The water at -1.3 covers
        // the feet of the side walls, which go down to -1.6.
        foreach (var (from, to) in new[] { (-Wall, -27.6f), (-12.4f, -7.6f), (7.6f, 12.4f), (27.6f, Wall) })
            Track.Strip(mesh, from, to, -1.3f, 0, Length, Rgb(0x2FC4B8), Rgb(0x3FA0D8));
        mesh.Glow = 1;
        foreach (var side in Sides)
            mesh.Box(new(side * 31, 25, 12), new(1.6f, 3, 5), Rgb(0xFFE27A), 0.4f, 1, 1);
        mesh.Glow = 0;
        foreach (var side in Sides)
        {
            // A lathe builds along y; the quarter turn lays that axis along z, so its heights 0 to
            // Length become the length of the pipe.
            mesh.Push(TurnX(90) * Move(side * 32, 14, 0));
            mesh.Lathe(mesh.Simplified ? 4 : 6, copper, 0.9f, 1.05f, false, (1.5f, 0), (1.5f, Length));
            mesh.Pop();
            mesh.Box(new(side * 32, 14, 26), new(4, 4, 2.4f), copper * 0.8f, 0.4f);
        }
        mesh.Pop();
    }

    /// <summary>Grass over it, as high as the roof of its mouth.</summary>
    public static void Roof(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var palette = Palette.Paris;
        mesh.Tile(-50, 50, Tunnel.Roof, 0, Length, palette.Strip, palette.StripShade);
        mesh.Puff(new(18, Tunnel.Roof + 3, 14), new(6, 5, 6), palette.LeafFoot, palette.LeafTop, 3);
    }

    static void Vault(MeshBuilder mesh)
    {
        for (var i = 0; i < Steps; i++)
        {
            Vector3 from = Curve(i);
            Vector3 to = Curve(i + 1);
            // Points from the strip towards the axis and down, as the vault is seen from within.
            Vector3 inwards = new(-from.X - to.X, -1, 0);
            var color = brick * Lerp(0.66f, 0.94f, MathF.Sin((i + 0.5f) * MathF.PI / Steps));
            mesh.Quad(inwards, from, to, to + new Vector3(0, 0, Length), from + new Vector3(0, 0, Length), color);
            // Ribs are the same curve at 0.98 of its size, which brings them just inside the
            // bricks.
            foreach (var z in new[] { 0, Length / 2 })
                mesh.Quad(
                    inwards, from * 0.98f + new Vector3(0, 0, z), to * 0.98f + new Vector3(0, 0, z),
                    to * 0.98f + new Vector3(0, 0, z + 2.4f),
                    from * 0.98f + new Vector3(0, 0, z + 2.4f), rib * Lerp(0.7f, 1, from.Y / Top));
        }
    }

    /// <summary>
    /// A point on the vault, from the right foot at step 0 over the crown at step 4 to the left
    /// foot at step 8. Powers below 1 make it boxier than an ellipse: at 45 degrees x is about 28.9
    /// instead of 24.7. The feet lie at -2, under the water, and the crown at 59 - 2 = Top.
    /// </summary>
    static Vector3 Curve(int step)
    {
        var (sin, cos) = MathF.SinCos(step * MathF.PI / Steps);
        // A fractional power of a negative number is NaN. So the sign of the cosine is taken out
        // and put back, and a sine that rounding leaves just below 0 at the last step is raised to
        // 0.
        return new(
            MathF.Sign(cos) * MathF.Pow(MathF.Abs(cos), 0.55f) * Wall, MathF.Pow(MathF.Max(0, sin), 0.7f) * (Top + 2) - 2, 0);
    }

    /// <summary>Iron bars that shut one of the walks.</summary>
    public static void Grate(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var iron = Rgb(0x5A4FA0);
        for (var i = -3; i <= 3; i++)
            mesh.Box(new(i * 2.5f, 15, 0), new(0.9f, 30, 0.9f), iron, 0, 0.76f, 1.2f);
        foreach (var y in new[] { 3, 15, 29 })
            mesh.Box(new(0, y, 0), new(17, 1.8f, 1.6f), iron * 1.15f, 0.3f);
        NoWay(mesh, new(0, 15, -1.2f));
    }

    /// <summary>A round sign with a red bar.</summary>
    internal static void NoWay(MeshBuilder mesh, Vector3 at)
    {
        // The turn goes before the move, so the face looks to -z while the given place is not
        // mirrored.
        mesh.Push(TurnY(180) * Move(at.X, at.Y, at.Z));
        mesh.Extrude(Outline.Circle(4.6f, mesh.Simplified ? 8 : 16), 0.8f, 0.2f, White * 0.98f);
        mesh.Push(0, 0, 0.5f);
        mesh.Sign(Outline.RoundedRectangle(6, 1.8f, 0.3f), 0.1f, Rgb(0xF0383C));
        mesh.Pop();
        mesh.Pop();
    }
}
