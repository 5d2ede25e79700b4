/*
 * Builds walls that shut a lane: each public method fills the sketch's solid mesh and ends by
 * casting a shadow as wide as the lane. Bodies are placed in lane space, where z runs from about 0
 * at the runner's end to Length. Flat detail goes through Front, which turns the mesh half round,
 * runs the given lambda and takes the turn back. Inside such a lambda x is mirrored and a larger z
 * lies nearer the runner, so small steps in z decide which layer covers which.
 */
namespace Art;

public static partial class Walls
{
    /// <summary>A pavilion of iron that is full of posters.</summary>
    public static void Kiosk(Sketch sketch)
    {
        var (mesh, green, palette) = (sketch.Solid, Rgb(0x1F8F86), Palette.Paris);
        mesh.Box(new(0, 16, Length / 2), new(15.4f, 32, Length - 1.6f), green, 0.6f, 0.74f, 1.04f);
        mesh.Box(new(0, 2, Length / 2), new(17, 4, Length), green * 0.8f, 0.5f);
        mesh.Box(new(0, 32.6f, Length / 2), new(17.4f, 2.4f, Length + 0.6f), palette.Trim, 0.6f);
        // The body begins at z 0.8, so this plane lies 0.1 before it. Frame, picture, emblem and
        // strip then start at 0.1, 0.25, 0.3 and 0.4, as layers at equal depth would flicker.
        Front(mesh, 0.7f, () =>
        {
            foreach (var (x, y, wide, tall, color) in new[]
            {
                (-3.6f, 12.6f, 6.2f, 14f, Rgb(0xFF7A5C)), (3.6f, 12.6f, 6.2f, 14, Rgb(0xFFD07A)), (-3.6f, 25.8f, 6.2f, 8.6f, Rgb(0x7FC4F0)), (3.6f, 25.8f, 6.2f, 8.6f, Rgb(0xC7AEEE)),
            })
            {
                mesh.Panel(x - wide / 2, x + wide / 2, y - tall / 2, y + tall / 2, 0.1f, palette.Trim, palette.Trim);
                mesh.Panel(x - wide / 2 + 0.6f, x + wide / 2 - 0.6f, y - tall / 2 + 0.6f, y + tall / 2 - 0.6f, 0.25f, color * 0.9f, color);
                mesh.Push(x, y + tall * 0.12f, 0.3f);
                // The comparisons bind before ==, so a star goes where both hold or both fail:
                // (-3.6, 12.6) and (3.6, 25.8). The other two posters get a circle, so like
                // emblems lie on a diagonal.
                mesh.Sign(x < 0 == y < 20 ? Outline.Star(1.9f, 0.9f, 5) : Outline.Circle(1.7f, 12), 0.1f, palette.Trim);
                mesh.Pop();
                mesh.Panel(x - wide * 0.3f, x + wide * 0.3f, y - tall * 0.34f, y - tall * 0.26f, 0.4f, palette.Trim, palette.Trim);
            }
        });
        // a round roof with a knob
        mesh.Loft(
            mesh.Simplified ? 8 : 16, 3.4f, Rgb(0x3E78B8), 0.82f, 1.14f,
            (33.6f, 8.2f, Length / 2 - 0.2f, Length / 2), (37, 7.4f, Length / 2 - 1.6f, Length / 2), (41, 5, Length / 2 - 5, Length / 2),
            (43.4f, 1.6f, Length / 2 - 9, Length / 2), (43.8f, 0, 0, Length / 2));
        foreach (var z in new[] { 9f, Length - 9 })
            mesh.Bud(new(0, 44.4f, z), new(1.3f), Rgb(0xF29A1F), Rgb(0xFFC83A));
        sketch.CastShadow(-Half, Half, 0.5f, Length, 22);
    }

    /// <summary>A pier of golden stone with a niche.</summary>
    public static void Pillar(Sketch sketch)
    {
        var (mesh, stone, trim) = (sketch.Solid, Rgb(0xF2BE82), Rgb(0xFFF3DC));
        mesh.Box(new(0, 22, Length / 2), new(14.6f, 44, Length - 2.6f), stone, 0.8f, 0.8f, 1.05f);
        mesh.Box(new(0, 2.6f, Length / 2), new(17, 5.2f, Length), trim, 0.7f, 0.78f, 1);
        mesh.Box(new(0, 6.2f, Length / 2), new(16, 2, Length - 1.2f), trim * 0.95f, 0.6f);
        mesh.Box(new(0, 40.4f, Length / 2), new(16, 2, Length - 1.2f), trim * 0.95f, 0.6f);
        mesh.Box(new(0, 43.4f, Length / 2), new(17.4f, 3.4f, Length + 0.4f), trim, 0.7f);
        Front(mesh, 1.2f, () =>
        {
            const int Steps = 8;
            // The pale arch comes first and the violet one lies 0.15 before it, leaving a rim of
            // 0.9 at the sides and 1 at the foot. After the two foot corners the outline climbs on
            // the right: i = 0 gives (half, 29), i = 4 the crown at 29 + half, i = 8 the left end.
            foreach (var (half, foot, z, color) in new[] { (5.4f, 9.4f, 0.1f, trim), (4.5f, 10.4f, 0.25f, Rgb(0x8A6AA8)) })
                mesh.Polygon(
                    Vector3.UnitZ, color,
                    [
                        new(-half, foot, z), new(half, foot, z),
                        .. Enumerable.Range(0, Steps + 1).Select(i => new Vector3(half * MathF.Cos(i * MathF.PI / Steps), 29 + half * MathF.Sin(i * MathF.PI / Steps), z)),
                    ]);
            // a vase with flowers stands in it
            mesh.Push(0, 11, 1);
            mesh.Lathe(mesh.Simplified ? 6 : 12, Rgb(0x3FA9C8), 0.84f, 1.08f, false, (2, 0), (1.3f, 1), (2.9f, 5), (2.5f, 8), (2.9f, 9), (0, 9));
            mesh.Puff(new(0, 12.4f, 0), new(3.9f, 4, 2.6f), Rgb(0xE0608F), Rgb(0xFFC0D4), 3, 0.12f);
            mesh.Pop();
            // Glow stays set on the mesh until it is changed, so it must go back to 0 after the
            // lamp.
            mesh.Glow = 0.9f;
            mesh.Bud(new(0, 36.6f, 0.9f), new(1.5f), Rgb(0xFFD98A), Rgb(0xFFF6DC));
            mesh.Glow = 0;
        });
        sketch.CastShadow(-Half, Half, 0.5f, Length, 22);
    }

    /// <summary>Crates and sacks as the boats bring them.</summary>
    public static void Crates(Sketch sketch)
    {
        var (mesh, dice) = (sketch.Solid, new Dice(5));
        Vector3[] woods = [Rgb(0xD98F5A), Rgb(0xC97A5C), Rgb(0xE0A56A)];
        float[] rows = [0, 12, 23, 34];
        for (var row = 0; row < rows.Length; row++)
        {
            // A row ends where the next one starts, and the last ends at 45, which gives 12, 11,
            // 11 and 11. Testing for the last row first keeps row + 1 inside the array.
            var tall = (row == rows.Length - 1 ? 45 : rows[row + 1]) - rows[row];
            if (row == 2)
            {
                // one row is covered by a bright cloth
                mesh.Box(new(0, rows[row] + tall / 2, Length / 2), new(16.4f, tall, Length - 1), Rgb(0x2A9D8F), 1.6f, 0.78f, 1.06f);
                Stripes.Slanted(mesh, new(0, rows[row] + tall / 2, Length / 2), new(16.2f, 4, Length - 0.9f), Rgb(0xFFEBD8), 4);
                continue;
            }
            // Arguments are evaluated from left to right, so a crate draws its shift before its
            // wood. The cloth row draws nothing; a draw added there would alter the crates above
            // it.
            foreach (var side in Sides)
                Crate(side * 4.25f, rows[row], dice.Between(0, 1.2f), 8.3f, tall, dice.Pick(woods));
        }
        sketch.CastShadow(-Half, Half, 0.5f, Length, 22);

        // Takes the crate's middle x and its foot y in lane space. Half the shift moves the centre
        // and the whole shift shortens the box, so the back stays at z 29.5 and only the front
        // moves: a shift of 1 puts it at 1.5. The boards are drawn at -x because Front mirrors
        // them.
        void Crate(float x, float y, float shift, float wide, float tall, Vector3 wood)
        {
            mesh.Box(new(x, y + tall / 2, Length / 2 + shift / 2), new(wide, tall - 0.2f, Length - 1 - shift), wood, 0.3f, 0.78f, 1.04f);
            Front(mesh, 0.45f + shift, () =>
            {
                var (rim, light) = (1.1f, Mix(wood, White, 0.28f));
                mesh.Panel(-x - wide / 2 + 0.2f, -x + wide / 2 - 0.2f, y + 0.2f, y + rim, 0.2f, light, light);
                mesh.Panel(-x - wide / 2 + 0.2f, -x + wide / 2 - 0.2f, y + tall - rim, y + tall - 0.3f, 0.2f, light, light);
                mesh.Quad(
                    Vector3.UnitZ, new(-x - wide / 2 + 0.4f, y + rim, 0.15f), new(-x - wide / 2 + 1.8f, y + rim, 0.15f),
                    new(-x + wide / 2 - 0.4f, y + tall - rim, 0.15f), new(-x + wide / 2 - 1.8f, y + tall - rim, 0.15f), light * 0.96f);
            });
        }
    }

    /// <summary>Pipes and planks round a house that is painted.</summary>
    public static void Scaffold(Sketch sketch)
    {
        var (mesh, pipe, plank) = (sketch.Solid, Rgb(0x3F6FD0), Rgb(0xF0B878));
        mesh.Box(new(0, 22, Length / 2 + 1), new(13, 44, Length - 5), Rgb(0x3FB0A0), 0.4f, 0.8f, 1.04f);
        foreach (var y in new[] { 1f, 15.4f, 29.8f, 44.2f })
            mesh.Box(new(0, y, Length / 2), new(17, 1.4f, Length), plank, 0.2f, 0.84f, 1.04f);
        // Sets five poles: at x 0 only the one at z 0.8 passes the test, and the middle of the far
        // end stays open.
        foreach (var x in new[] { -8, 0, 8 })
            foreach (var z in new[] { 0.8f, Length - 0.8f })
                if (z < 2 || x != 0)
                    mesh.Box(new(x, 22.4f, z), new(1, 44.8f, 1), pipe, 0, 0.8f, 1.1f);
        Front(mesh, 0.6f, () =>
        {
            for (var i = 0; i < 3; i++)
            {
                // A brace fits between two planks: the lowest plank ends at 1.7 and the next
                // begins at 14.7, while the brace runs from 2 to 14.6. The sign in turned changes
                // with each storey, so the braces zigzag.
                var (y, turned) = (2 + i * 14.4f, i % 2 == 0 ? 1 : -1);
                mesh.Quad(
                    Vector3.UnitZ, new(-turned * 7.6f, y, 0.2f), new(-turned * 6.4f, y, 0.2f), new(turned * 7.6f, y + 12.6f, 0.2f),
                    new(turned * 6.4f, y + 12.6f, 0.2f), pipe * 1.1f);
                mesh.Panel(-8, 8, y + 6, y + 6.8f, 0.3f, pipe, pipe);
            }
        });
        // pots of paint
        foreach (var (x, y, color) in new[] { (-4.6f, 16.1f, Rgb(0xFF7A5C)), (4.2f, 30.5f, Rgb(0xFFD23F)), (1.6f, 30.5f, Rgb(0xC7AEEE)) })
        {
            mesh.Push(x, y, 1.2f);
            mesh.Lathe(mesh.Simplified ? 5 : 9, color, 0.86f, 1.05f, false, (1.4f, 0), (1.5f, 3), (1.5f, 3), (0, 3));
            mesh.Pop();
        }
        sketch.CastShadow(-Half, Half, 0.5f, Length, 22);
    }

    /// <summary>A pier of steel beams with a round sign.</summary>
    public static void Steel(Sketch sketch)
    {
        var (mesh, steel) = (sketch.Solid, Rgb(0x3FA594));
        mesh.Box(new(0, 22, Length / 2), new(12, 44, Length - 3), steel * 0.66f, 0, 0.8f, 1.1f);
        foreach (var x in Sides)
            mesh.Box(new(x * 7.2f, 21.5f, Length / 2), new(2.4f, 43, Length - 0.8f), steel, 0.3f, 0.78f, 1.08f);
        mesh.Box(new(0, 1.6f, Length / 2), new(17, 3.2f, Length), Mix(steel, White, 0.3f), 0.4f, 0.8f, 1);
        mesh.Box(new(0, 43.4f, Length / 2), new(17, 3.2f, Length), Mix(steel, White, 0.3f), 0.4f, 0.9f, 1.04f);
        Front(mesh, 0.5f, () =>
        {
            for (var i = 0; i < 4; i++)
                foreach (var turn in Sides)
                {
                    // The crosses start at 3.4, 13.2, 23 and 32.8 and are 9.4 high. The first
                    // clears the foot beam, which ends at 3.2; the last reaches 42.2 and so ends
                    // behind the head beam, which begins at 41.8.
                    var y = 3.4f + i * 9.8f;
                    mesh.Quad(
                        Vector3.UnitZ, new(turn * -6.2f, y, -0.2f), new(turn * -4.6f, y, -0.2f), new(turn * 6.2f, y + 9.4f, -0.2f),
                        new(turn * 4.6f, y + 9.4f, -0.2f), steel * 1.12f);
                }
            mesh.Push(0, 23, 0);
            mesh.Sign(Outline.Circle(6.4f, mesh.Simplified ? 10 : 22), 0.6f, White);
            // Transforms add up, so this step starts from the sign's centre at height 23 and
            // brings the blue disc and star before the white one. Each Push needs its own Pop.
            mesh.Push(0, 0, 0.65f);
            mesh.Sign(Outline.Circle(5.2f, mesh.Simplified ? 10 : 20), 0, Rgb(0x3A6FD0));
            mesh.Sign(Outline.Star(3.4f, 1.6f, 5), 0.1f, White);
            mesh.Pop();
            mesh.Pop();
        });
        sketch.CastShadow(-Half, Half, 0.5f, Length, 22);
    }

    /// <summary>A cake of three layers with icing that runs down.</summary>
    public static void Cake(Sketch sketch)
    {
        var (mesh, cream) = (sketch.Solid, Rgb(0xFFFBF2));
        Vector3[] doughs = [Rgb(0xFF9FBC), Rgb(0xE0A268), Rgb(0x8FE0C6)];
        var sides = mesh.Simplified ? 12 : 20;
        for (var i = 0; i < doughs.Length; i++)
        {
            var (y, rx, rz) = (i * 14.2f, Half - 0.5f - i * 0.7f, Length / 2 - 0.6f - i * 1.2f);
            mesh.Loft(sides, 5, doughs[i], 0.8f, 1.04f, (y, rx, rz, Length / 2), (y + 12, rx, rz, Length / 2));
            // The icing starts inside the dough, swells by 0.6 and closes with a ring of size 0 at
            // 14.2, the height where the next tier stands.
            mesh.Loft(
                sides, 5, cream, 0.95f, 1.02f,
                (y + 9.6f, rx, rz, Length / 2), (y + 10.6f, rx + 0.6f, rz + 0.6f, Length / 2), (y + 13, rx + 0.6f, rz + 0.6f, Length / 2), (y + 14.2f, rx - 0.4f, rz - 0.4f, Length / 2),
                (y + 14.2f, 0, 0, Length / 2));
            // The loop has a single i that the lambda shares, so it must run now, as Front does,
            // and not after i has moved on.
            Front(mesh, Length / 2 - rz - 0.65f, () => Icing.Drips(mesh, -rx * 0.82f, rx * 0.82f, y + 11.4f, 0, cream, i + 4));
        }
        foreach (var x in new[] { -4.6f, 0, 4.6f })
            mesh.Ellipsoid(new(x, 43.6f, 4.4f), new(1.7f), Rgb(0xFF5F8F), mesh.Simplified ? 5 : 9);
        sketch.CastShadow(-Half, Half, 0.5f, Length, 22);
    }

    /// <summary>Draws on the side that looks at the runner, so far from z 0; x runs from right to left.</summary>
    static void Front(MeshBuilder mesh, float z, Action draw)
    {
        // The turn comes before the move, so z stays a distance in lane space: a local point (x,
        // y, d) lands at (-x, y, z - d). With z 0.7, a poster at d 0.25 lies at 0.45.
        mesh.Push(TurnY(180) * Move(0, 0, z));
        draw();
        mesh.Pop();
    }
}
