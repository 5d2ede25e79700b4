namespace Art;

/// <summary>Round houses: a muffin with a swirl of cream, and a cake of several layers.</summary>
static class CakeHouse
{
    /// <summary>It stands around x 0 and z 0 and is as wide as twice the radius.</summary>
    public static void Muffin(MeshBuilder mesh, Palette palette, float radius, float height, Vector3 cup, Vector3 cream)
    {
        var sides = mesh.Simplified ? 8 : 16;
        // the paper has pleats
        mesh.Surface(
            sides, 2, closed: true,
            (i, j) =>
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) * 2 * MathF.PI / sides);
                var reach = radius * (j == 0 ? 0.8f : 1) * (i % 2 == 0 ? 1 : 0.93f);
                return new(cos * reach, j * height, sin * reach);
            },
            (i, j) => (i % 2 == 0 ? cup : Mix(cup, palette.Trim, 0.45f)) * (j == 0 ? 0.8f : 1.04f), flat: true);
        mesh.Push(0, height - 1, 0);
        (float, float)[] swirl =
        [
            (radius * 0.9f, 0), (radius * 1.12f, radius * 0.2f), (radius * 0.98f, radius * 0.46f), (radius * 0.82f, radius * 0.5f),
            (radius * 0.9f, radius * 0.68f), (radius * 0.68f, radius * 0.92f), (radius * 0.5f, radius * 0.96f),
            (radius * 0.56f, radius * 1.12f),
            (radius * 0.2f, radius * 1.42f), (0, radius * 1.5f),
        ];
        mesh.Lathe(
            mesh.Simplified ? 6 : 11, cream, 0.84f, 1.06f, false, mesh.Simplified ? [swirl[0], swirl[1], swirl[5], swirl[^1]] : swirl);
        mesh.Ellipsoid(new(0, radius * 1.62f, 0), new(radius * 0.2f), palette.Accents[0], mesh.Simplified ? 5 : 8);
        mesh.Pop();
        Door(mesh, palette, radius * 0.86f, cup);
    }

    public static void Layers(MeshBuilder mesh, Palette palette, float radius, int layers, Vector3 dough, Vector3 cream, int seed)
    {
        const float Tall = 17;
        var sides = mesh.Simplified ? 8 : 16;
        for (var i = 0; i < layers; i++)
        {
            var wide = radius * (1 - 0.24f * i);
            mesh.Push(0, i * Tall, 0);
            mesh.Lathe(sides, i % 2 == 0 ? dough : Mix(dough, cream, 0.5f), 0.84f, 1.03f, false, (wide, 0), (wide, Tall - 2));
            mesh.Lathe(
                sides, cream, 0.96f, 1.03f, false,
                (wide, Tall - 6), (wide + 0.9f, Tall - 5), (wide + 0.9f, Tall - 1.4f), (wide - 0.4f, Tall), (wide - 0.4f, Tall), (0, Tall));
            for (var drop = 0; drop < sides && !mesh.Simplified; drop += 2)
            {
                mesh.Push(Move(0, 0, wide + 0.7f) * TurnY(drop * 360f / sides));
                Icing.Drips(mesh, -wide * 0.16f, wide * 0.16f, Tall - 4.6f, 0, cream, seed + drop, 0.9f);
                mesh.Pop();
            }
            mesh.Pop();
        }
        mesh.Push(0, layers * Tall, 0);
        for (var i = 0; i < 3 && !mesh.Simplified; i++)
        {
            var at = new Vector3((i - 1) * radius * 0.22f, 0, 0);
            Sweets.Pole(mesh, at, 7, 0.8f, palette.Trim, palette.Accents[i]);
            mesh.Glow = 0.9f;
            mesh.Bud(at + new Vector3(0, 8.2f, 0), new(0.8f, 1.4f, 0.8f), Rgb(0xFF9A3C), Rgb(0xFFE28A));
            mesh.Glow = 0;
        }
        mesh.Pop();
        Door(mesh, palette, radius, palette.Accents[seed % palette.Accents.Length]);
    }

    /// <summary>Round above, with a window on each side.</summary>
    static void Door(MeshBuilder mesh, Palette palette, float distance, Vector3 color)
    {
        mesh.Push(0, 0, distance);
        mesh.Push(0, 6, 0);
        mesh.Extrude(Outline.RoundedRectangle(8, 12, 3.8f), 2, 0.3f, palette.Trim);
        mesh.Extrude(Outline.RoundedRectangle(6, 10.4f, 2.8f), 2.6f, 0.1f, color * 0.86f);
        mesh.Pop();
        mesh.Pop();
    }
}
