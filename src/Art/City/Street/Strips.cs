/*
 * Covers the four strips along a stretch of street, in the look that the palette's Strips names.
 * Draw goes from strip to strip: Tiles lays its own chequered ground, and the other kinds get a
 * plain ground first and their details on top. Details lie a little above the ground at 0.25, so
 * that the two do not share a plane. The scattered kinds all draw from the one dice passed in, so
 * each strip continues where the last one left it.
 */
namespace Art;

/// <summary>The strips between the lanes; what lies on them tells the stretch.</summary>
static class Strips
{
    /// <summary>
    /// The middles of the strips. Draw and Road tell the outer pair, beside the kerb, from the
    /// inner pair by a distance above 20.
    /// </summary>
    static readonly float[] places = [-29.5f, -10, 10, 29.5f];

    // nothing grows where a crossing may lie
    const float Border = 6.5f;

    public static void Draw(MeshBuilder mesh, Palette palette, float length, Dice dice)
    {
        foreach (var x in places)
        {
            // Outer strips are 5 wide, from 27 to 32, and inner ones 6 wide, from 7 to 13.
            var half = MathF.Abs(x) > 20 ? 2.5f : 3;
            if (palette.Strips == StripKind.Tiles)
            {
                // Tiles fill the whole strip at the height of the plain ground, so that ground is
                // skipped; both together would lie in one plane.
                Tiles(mesh, palette, x, half, length);
                continue;
            }
            // Two halves that meet in the middle, so the colour runs from Strip there to
            // StripShade at both edges.
            foreach (var side in Sides)
                Track.Strip(mesh, x, x + side * half, 0.25f, 0, length, palette.Strip, palette.StripShade);
            switch (palette.Strips)
            {
                case StripKind.Slabs:
                    Lines(mesh, x, half, length, 10, 0.5f, palette.StripShade * 0.82f);
                    break;
                case StripKind.Planks:
                    Lines(mesh, x, half, length, 5, 0.45f, palette.StripShade * 0.8f);
                    break;
                case StripKind.Road:
                    Road(mesh, x, length);
                    break;
                // The order of the cases matters: joints and road lines stand above this one and
                // are drawn on a simplified mesh too, while the small scattered things below it
                // are dropped.
                case var _ when mesh.Simplified:
                    break;
                case StripKind.Meadow:
                    Meadow(mesh, palette, x, length, dice);
                    break;
                case StripKind.Flowers:
                    Flowers(mesh, palette, x, length, dice);
                    break;
                case StripKind.Gravel:
                    Gravel(mesh, palette, x, length, dice);
                    break;
                case StripKind.Sprinkles:
                    Sprinkles(mesh, palette, x, length, dice);
                    break;
            }
        }
    }

    /// <summary>Joints across the strip.</summary>
    static void Lines(MeshBuilder mesh, float x, float half, float length, float step, float width, Vector3 color)
    {
        // A joint lies at 0 but none at the far end, where the next stretch starts with its own.
        // With length 80 and step 10 they lie at 0, 10 and so on to 70.
        for (var z = 0f; z < length; z += step)
            mesh.Tile(x - half, x + half, 0.3f, z, z + width, color);
    }

    /// <summary>White dashes between lanes, a white line at the kerb.</summary>
    static void Road(MeshBuilder mesh, float x, float length)
    {
        // Dashes are 8 long with gaps of 8. Over 80 units they start at 4, 20, 36, 52 and 68; the
        // 4 left at each end join to a full gap between two stretches.
        var white = Rgb(0xF6F4FF);
        if (MathF.Abs(x) > 20)
            Track.Strip(mesh, x - 0.4f, x + 0.4f, 0.3f, 0, length, white, white);
        else
            for (var z = 4f; z < length; z += 16)
                mesh.Tile(x - 0.55f, x + 0.55f, 0.3f, z, z + 8, white);
    }

    static void Tiles(MeshBuilder mesh, Palette palette, float x, float half, float length)
    {
        const float Step = 5;
        for (var z = 0f; z < length; z += Step)
            foreach (var side in Sides)
            {
                // The comparisons bind before the equality, so this asks whether "right half" and
                // "odd row" agree. In row 0 the left half is dark, in row 1 the right one, which
                // gives a chequered pattern.
                var dark = side > 0 == (int)(z / Step) % 2 > 0;
                mesh.Tile(
                    MathF.Min(x, x + side * half), MathF.Max(x, x + side * half), 0.25f, z, z + Step,
                    dark ? palette.StripShade : palette.Strip);
            }
    }

    /// <summary>Tufts of grass and a few flowers.</summary>
    static void Meadow(MeshBuilder mesh, Palette palette, float strip, float length, Dice dice)
    {
        // The step itself is drawn by lot, so the number of tufts, and of draws from the dice,
        // differs from strip to strip.
        for (var z = Border; z < length - Border; z += dice.Between(5, 10))
        {
            var x = strip + dice.Between(-1.7f, 1.7f);
            if (dice.OneIn(3))
                Blossom(mesh, new(x, 0.62f, z), 0.62f, dice.Pick(White, Rgb(0xFFE25A), Rgb(0xFF9CC0)));
            else
                for (var i = -1; i <= 1; i++)
                    mesh.Polygon(
                        new(0, 0.6f, -1), i == 0 ? palette.Strip * 1.16f : palette.StripShade * 0.9f,
                        new(x + i * 0.45f - 0.28f, 0.25f, z), new(x + i * 0.45f + 0.28f, 0.25f, z),
                        new(x + i * 0.95f, 1.5f - MathF.Abs(i) * 0.35f, z + 0.2f));
        }
    }

    /// <summary>Beds of tulips with lawn between them, one colour after the other.</summary>
    static void Flowers(MeshBuilder mesh, Palette palette, float strip, float length, Dice dice)
    {
        Vector3[] colors = [Rgb(0xFF7FA8), White, Rgb(0xB98AF0), Rgb(0xFFB0C8)];
        // Each bed has six rows 1.5 apart, alternately left and right of the middle, and then lawn
        // up to the next multiple of 20. A length of 80 gives four beds, one in each colour, the
        // first from 6.5 to 14.
        for (var bed = 0; bed < length / 20; bed++)
            for (var row = 0; row < 6; row++)
            {
                var x = row % 2 * 2.6f - 1.3f;
                var z = Border + bed * 20 + row * 1.5f;
                Blossom(
                    mesh, new(strip + x + dice.Between(-0.4f, 0.4f), 0.9f, z + dice.Between(-0.5f, 0.5f)), 0.85f,
                    colors[bed % colors.Length]);
            }
    }

    /// <summary>
    /// A five-sided cone half as high as its radius; the place is the middle of its foot.
    /// </summary>
    static void Blossom(MeshBuilder mesh, Vector3 place, float radius, Vector3 color)
    {
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Lathe(5, color, 0.86f, 1, flat: true, (radius, 0), (0, radius * 0.5f));
        mesh.Pop();
    }

    static void Gravel(MeshBuilder mesh, Palette palette, float strip, float length, Dice dice)
    {
        // Flat stones may lie closer to the ends than Border, which the kinds with plants use.
        for (var z = 1f; z < length - 2; z += 2.6f)
        {
            var x = strip + dice.Between(-2.2f, 2.2f);
            var size = dice.Between(0.3f, 0.8f);
            mesh.Polygon(
                Vector3.UnitY, palette.Strip * dice.Pick(0.84f, 1.14f),
                new(x - size, 0.3f, z), new(x, 0.3f, z - size), new(x + size, 0.3f, z), new(x, 0.3f, z + size * 0.7f));
        }
    }

    /// <summary>Sugar in all colours.</summary>
    static void Sprinkles(MeshBuilder mesh, Palette palette, float strip, float length, Dice dice)
    {
        for (var z = 1f; z < length - 2; z += 2.4f)
        {
            var place = new Vector3(strip + dice.Between(-2, 2), 0.32f, z);
            // Half a turn covers every direction, since a sprinkle looks the same from both ends.
            var (sin, cos) = MathF.SinCos(dice.Between(0, MathF.PI));
            Vector3 along = new Vector3(cos, 0, sin) * 0.8f;
            // At right angles to along. Both reach from the middle to an edge, so a sprinkle is
            // 1.6 long and 0.48 wide.
            Vector3 across = new Vector3(-sin, 0, cos) * 0.24f;
            mesh.Polygon(
                Vector3.UnitY, dice.Pick<Vector3>([White, .. palette.Accents]), place - along - across, place + along - across,
                place + along + across, place - along + across);
        }
    }
}
