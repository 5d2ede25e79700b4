/*
 * Builds one wall as three tiers, each 14.2 higher and narrower than the one below, so the
 * uppermost icing ends at 42.6.
 */
namespace Art;

public static partial class Walls
{
    /// <summary>A cake of three layers with icing that runs down.</summary>
    public static void Cake(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var cream = Rgb(0xFFFBF2);
        Vector3[] doughs = [Rgb(0xFF9FBC), Rgb(0xE0A268), Rgb(0x8FE0C6)];
        var sides = mesh.Simplified ? 8 : 14;
        for (var i = 0; i < doughs.Length; i++)
        {
            var y = i * 14.2f;
            var rx = Half - 0.5f - i * 0.7f;
            var rz = Length / 2 - 0.6f - i * 1.2f;
            mesh.Loft(sides, 5, doughs[i], 0.8f, 1.04f, (y, rx, rz, Length / 2), (y + 12, rx, rz, Length / 2));
            mesh.Loft(
                sides, 5, cream, 0.95f, 1.02f,
                (y + 9.6f, rx, rz, Length / 2), (y + 10.6f, rx + 0.6f, rz + 0.6f, Length / 2), (y + 13, rx + 0.6f, rz + 0.6f, Length / 2),
                (y + 14.2f, rx - 0.4f, rz - 0.4f, Length / 2),
                (y + 14.2f, 0, 0, Length / 2));
            // The cream rim stands 0.6 out from rz, and this plane lies 0.05 before the rim: for i
            // = 1, rz is 13.2, the rim is at z 1.2 and the drips hang at 1.15.
            Front(mesh, Length / 2 - rz - 0.65f, () => Icing.Drips(mesh, -rx * 0.82f, rx * 0.82f, y + 11.4f, 0, cream, i + 4));
        }
        foreach (var x in new[] { -4.6f, 0, 4.6f })
            mesh.Ellipsoid(new(x, 43.6f, 4.4f), new(1.7f), Rgb(0xFF5F8F), mesh.Simplified ? 5 : 9);
        sketch.CastShadow(-Half, Half, 0.5f, Length, 22);
    }
}
