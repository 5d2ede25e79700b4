/*
 * Builds the trampoline from the outside in: a padded rim, a sunken mat with a star, springs under
 * the rim and arrows of light above. Solid parts go to the sketch's solid mesh, while the arrows
 * need transparency and go to the pale one. Glow and the pushed transforms are state of the
 * builder, so they are set before a part and undone after it.
 */
namespace Art;

/// <summary>A round spring mat in the middle of a lane, 15 wide: whoever steps on it flies. It stands around its origin.</summary>
public static class Trampoline
{
    public static void Draw(Sketch sketch)
    {
        const int Pads = 12;
        const float Rim = 4;
        var mesh = sketch.Solid;
        Vector3[] colors = [Rgb(0xFF6FA0), Rgb(0xFFF6E6)];
        for (var i = 0; i < Pads; i++)
        {
            Vector3 At(int step, float radius, float y)
            {
                // Step 12 is a full turn and meets step 0 again, which closes the ring.
                var (sin, cos) = MathF.SinCos(step * 2 * MathF.PI / Pads);
                return new(cos * radius, y, sin * radius);
            }
            var color = colors[i % 2];
            // The pad climbs from 4 at radius 5.3 to 4.5 at 6.8; the next quad falls back to 4 at
            // 7.7, and the third is the upright skirt from there down to 2.4.
            mesh.Quad(Vector3.UnitY, At(i, 5.3f, Rim), At(i + 1, 5.3f, Rim), At(i + 1, 6.8f, Rim + 0.5f), At(i, 6.8f, Rim + 0.5f), color);
            mesh.Quad(
                Vector3.UnitY, At(i, 6.8f, Rim + 0.5f), At(i + 1, 6.8f, Rim + 0.5f), At(i + 1, 7.7f, Rim), At(i, 7.7f, Rim), color * 0.96f);
            mesh.Quad(
                At(i, 1, 0) + At(i + 1, 1, 0), At(i, 7.7f, Rim - 1.6f), At(i + 1, 7.7f, Rim - 1.6f), At(i + 1, 7.7f, Rim), At(i, 7.7f, Rim),
                color * 0.82f);
        }
        mesh.Push(0, Rim - 0.4f, 0);
        mesh.Lathe(mesh.Simplified ? 10 : 20, Rgb(0x7A4DF0), 1, 1, false, (5.4f, 0), (0, 0));
        mesh.Glow = 0.6f;
        // Tips the star from facing +z to facing up and lifts it 0.1 off the mat. It ends at 3.7,
        // still below the rim.
        mesh.Push(TurnX(-90) * Move(0, 0.1f, 0));
        mesh.Sign(Outline.Star(3.9f, 1.85f, 5), 0, Rgb(0x38E8E0));
        mesh.Pop();
        mesh.Glow = 0;
        mesh.Pop();
        foreach (var degrees in new[] { 45, 135, 225, 315 })
            Spring(mesh, new(6.4f * MathF.Cos(degrees * Degree), 0, 6.4f * MathF.Sin(degrees * Degree)));
        Arrows(sketch.Pale);
        sketch.Shadow.GroundDisc(new(1.4f, 0.16f, 1.3f), 9.6f, Rgb(0x2A2560), 0.42f, 18, 0.6f);
    }

    static void Spring(MeshBuilder mesh, Vector3 place)
    {
        // Boxes 1.9, 1.4 and 1.9 wide suggest the coils; the third reaches 2.65 and so ends behind
        // the skirt. A simplified mesh keeps the lowest.
        for (var i = 0; i < (mesh.Simplified ? 1 : 3); i++)
            mesh.Box(place + new Vector3(0, 0.6f + i * 0.9f, 0), new(1.9f - i % 2 * 0.5f, 0.5f, 1.9f - i % 2 * 0.5f), Rgb(0xF2F5FF));
    }

    /// <summary>Pale arrows over it that point up and fade.</summary>
    static void Arrows(MeshBuilder pale)
    {
        var color = Rgb(0x2FC4F0);
        pale.Glow = 1;
        foreach (var (y, alpha) in new[] { (11f, 0.85f), (16, 0.55f), (21, 0.3f) })
            foreach (var side in Sides)
            {
                var first = pale.Vertex(new(side * 4.2f, y, 0), -Vector3.UnitZ, color, alpha);
                pale.Vertex(new(0, y + 3.4f, 0), -Vector3.UnitZ, color, alpha);
                pale.Vertex(new(0, y + 5.6f, 0), -Vector3.UnitZ, color, alpha);
                pale.Vertex(new(side * 4.2f, y + 2.2f, 0), -Vector3.UnitZ, color, alpha);
                // The four corners follow one another from first. The left half mirrors the right
                // one, so its indices are swapped to keep the same winding.
                pale.Triangle(first, first + (side < 0 ? 2 : 1), first + (side < 0 ? 1 : 2));
                pale.Triangle(first, first + (side < 0 ? 3 : 2), first + (side < 0 ? 2 : 3));
            }
        pale.Glow = 0;
    }
}
