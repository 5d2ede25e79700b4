using static Art.Shorthand;

namespace Gallery;

/// <summary>Many things in rows, like coats on a rail; they are seen from far away, a little or much from above.</summary>
sealed record Sheet(int Columns, int Rows, float Width, float Height, float Slope = .15f)
{
    const float Away = 620;
    const int Pixels = 1680;

    /// <summary>Pictures of everything with a label in the catalog.</summary>
    public IEnumerable<Exhibit> Exhibits(string name, IEnumerable<string> things, Action<World, string, Vector3> put) =>
        things.Chunk(Columns * Rows).Select((page, i) => new Exhibit(
            $"{name}-{i + 1}", world => Fill(world, page, put), 0, Pixels, (int)(Pixels * Rows * Height / (Columns * Width))));

    void Fill(World world, string[] things, Action<World, string, Vector3> put)
    {
        world.Daylight = Shots.Studio(0xC4E8F6, 0xDFF0EE, 0xFFF1D6);
        var eye = new Vector3(0, Away * Slope, -Away);
        var camera = world.Look(eye, default, 2 * MathF.Atan(Rows * Height / 2 / eye.Length()) / Degree);
        var up = Vector3.Transform(Vector3.UnitY, camera.Node.Rotation);
        for (var i = 0; i < things.Length; i++)
        {
            var column = i % Columns - (Columns - 1) / 2f;
            var row = (Rows - 1) / 2f - i / Columns;
            put(world, things[i], new Vector3(column * Width, 0, 0) + up * row * Height);
        }
    }
}
