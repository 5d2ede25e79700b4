/*
 * Builds two walls, a poster pavilion and a stone pier with a niche. Boxes give the body, while
 * lofts and lathes give the round parts, as rings listed from the foot up. Detail at the runner's
 * end is drawn through Front with x mirrored; the posters on the long sides are placed directly in
 * lane space. In both cases each layer lies a little further out than the one it covers.
 */
namespace Art;

public static partial class Walls
{
    /// <summary>A pavilion of iron that is full of posters.</summary>
    public static void Kiosk(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var green = Rgb(0x1F8F86);
        var palette = Palette.Paris;
        mesh.Box(new(0, 16, Length / 2), new(15.4f, 32, Length - 1.6f), green, 0.6f, 0.74f, 1.04f);
        mesh.Box(new(0, 2, Length / 2), new(17, 4, Length), green * 0.8f, 0.5f);
        mesh.Box(new(0, 32.6f, Length / 2), new(17.4f, 2.4f, Length + 0.6f), palette.Trim, 0.6f);
        Front(mesh, 0.7f, () =>
        {
            foreach (var (x, y, wide, tall, color) in new[]
            {
                (-3.6f, 12.6f, 6.2f, 14f, Rgb(0xFF7A5C)), (3.6f, 12.6f, 6.2f, 14, Rgb(0xFFD07A)), (-3.6f, 25.8f, 6.2f, 8.6f, Rgb(0x7FC4F0)),
                (3.6f, 25.8f, 6.2f, 8.6f, Rgb(0xC7AEEE)),
            })
            {
                mesh.Panel(x - wide / 2, x + wide / 2, y - tall / 2, y + tall / 2, 0.1f, palette.Trim, palette.Trim);
                // The picture is 0.6 smaller than its frame on each side and 0.15 further out, so
                // the frame shows as a border.
                mesh.Panel(x - wide / 2 + 0.6f, x + wide / 2 - 0.6f, y - tall / 2 + 0.6f, y + tall / 2 - 0.6f, 0.25f, color * 0.9f, color);
                mesh.Push(x, y + tall * 0.12f, 0.3f);
                mesh.Sign(x < 0 == y < 20 ? Outline.Star(1.9f, 0.9f, 5) : Outline.Circle(1.7f, 12), 0.1f, palette.Trim);
                mesh.Pop();
                mesh.Panel(x - wide * 0.3f, x + wide * 0.3f, y - tall * 0.34f, y - tall * 0.26f, 0.4f, palette.Trim, palette.Trim);
            }
        });
        Vector3[] colors = [Rgb(0xFFD07A), Rgb(0x7FC4F0), Rgb(0xC7AEEE)];
        foreach (var side in Sides)
            for (var i = 0; i < 3; i++)
            {
                // The frames are 7.4 long and the step is 8.6, so gaps of 1.2 remain: 2.7 to 10.1,
                // 11.3 to 18.7 and 19.9 to 27.3, all within the body.
                var z = 6.4f + i * 8.6f;
                // The + 1 keeps the index from going below 0 when side is -1. That side takes
                // colours 0, 1, 2 and side 1 takes 2, 0, 1, so facing posters differ.
                var color = colors[(i + side + 1) % 3];
                // The body's flank is at 7.7; the frame lies at 7.8 and the picture at 7.95, so
                // neither sinks into the wall or into the other.
                Poster(side, 7.8f, z, 3.7f, 6, 28, palette.Trim, palette.Trim);
                Poster(side, 7.95f, z, 3.1f, 6.6f, 27.4f, color * 0.9f, color);
            }
        // a round roof with a knob
        mesh.Loft(
            mesh.Simplified ? 8 : 16, 3.4f, Rgb(0x3E78B8), 0.82f, 1.14f,
            (33.6f, 8.2f, Length / 2 - 0.2f, Length / 2), (37, 7.4f, Length / 2 - 1.6f, Length / 2), (41, 5, Length / 2 - 5, Length / 2),
            (43.4f, 1.6f, Length / 2 - 9, Length / 2), (43.8f, 0, 0, Length / 2));
        // The roof ring at 43.4 reaches 6 each way from the middle, so its ridge ends at z 9 and
        // 21, where the two knobs sit.
        foreach (var z in new[] { 9f, Length - 9 })
            mesh.Bud(new(0, 44.4f, z), new(1.3f), Rgb(0xF29A1F), Rgb(0xFFC83A));
        sketch.CastShadow(-Half, Half, 0.5f, Length, 22);

        // Draws an upright rectangle on one flank: aside is its distance from the lane's middle,
        // and half is half its length along z. The normal points away from the middle.
        void Poster(int side, float aside, float z, float half, float low, float high, Vector3 foot, Vector3 top)
        {
            var x = side * aside;
            mesh.Quad(
                new(side, 0, 0), new(x, low, z - half), new(x, low, z + half), new(x, high, z + half), new(x, high, z - half), foot, top);
        }
    }

    /// <summary>A pier of golden stone with a niche.</summary>
    public static void Pillar(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var stone = Rgb(0xF2BE82);
        var trim = Rgb(0xFFF3DC);
        mesh.Box(new(0, 22, Length / 2), new(14.6f, 44, Length - 2.6f), stone, 0.8f, 0.8f, 1.05f);
        mesh.Box(new(0, 2.6f, Length / 2), new(17, 5.2f, Length), trim, 0.7f, 0.78f, 1);
        mesh.Box(new(0, 6.2f, Length / 2), new(16, 2, Length - 1.2f), trim * 0.95f, 0.6f);
        mesh.Box(new(0, 40.4f, Length / 2), new(16, 2, Length - 1.2f), trim * 0.95f, 0.6f);
        mesh.Box(new(0, 43.4f, Length / 2), new(17.4f, 3.4f, Length + 0.4f), trim, 0.7f);
        Front(mesh, 1.2f, () =>
        {
            const int Steps = 8;
            // The order of corners must stay unbroken round the arch: foot left, foot right, then
            // nine points from the right over the crown to the left.
            foreach (var (half, foot, z, color) in new[] { (5.4f, 9.4f, 0.1f, trim), (4.5f, 10.4f, 0.25f, Rgb(0x8A6AA8)) })
                mesh.Polygon(
                    Vector3.UnitZ, color,
                    [
                        new(-half, foot, z), new(half, foot, z),
                        .. Enumerable.Range(0, Steps + 1).Select(
                            i => new Vector3(half * MathF.Cos(i * MathF.PI / Steps), 29 + half * MathF.Sin(i * MathF.PI / Steps), z)),
                    ]);
            // a vase with flowers stands in it
            mesh.Push(0, 11, 1);
            // Each pair is a radius and a height. The last radius of 0 closes the vase at its rim,
            // height 9, and the flowers rise from there.
            mesh.Lathe(
                mesh.Simplified ? 6 : 12, Rgb(0x3FA9C8), 0.84f, 1.08f, false, (2, 0), (1.3f, 1), (2.9f, 5), (2.5f, 8), (2.9f, 9), (0, 9));
            mesh.Puff(new(0, 12.4f, 0), new(3.9f, 4, 2.6f), Rgb(0xE0608F), Rgb(0xFFC0D4), 3, 0.12f);
            mesh.Pop();
            mesh.Glow = 0.9f;
            mesh.Bud(new(0, 36.6f, 0.9f), new(1.5f), Rgb(0xFFD98A), Rgb(0xFFF6DC));
            mesh.Glow = 0;
        });
        sketch.CastShadow(-Half, Half, 0.5f, Length, 22);
    }
}
