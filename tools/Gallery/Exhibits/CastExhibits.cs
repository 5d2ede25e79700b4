using Art;
using Laneway;
using static Art.Shorthand;

namespace Gallery;

/// <summary>All figures and boards on sheets, like coats on a rail.</summary>
static class CastExhibits
{
    const float Away = 620;

    static readonly Exhibit[] all =
        [
            .. Sheets("cast", "figures", 6, 4, new(18.3f, 19), FrontAndBack),
            .. Sheets("outfits", "outfits", 6, 4, new(18.3f, 19), FrontAndBack),
            .. Sheets("boards", "boards", 10, 4, new(11.5f, 18), Upright),
        ];

    static IEnumerable<Exhibit> Sheets(string name, string label, int columns, int rows, Vector2 cell, Action<World, string, Vector3> put) =>
        Contents.Catalog.Labelled(label).Chunk(columns * rows).Select((names, page) => new Exhibit(
            $"{name}-{page + 1}", world => Fill(world, names, columns, rows, cell, put), Width: 1680, Height: (int)(1680 * rows * cell.Y / (columns * cell.X))));

    static void Fill(World world, string[] names, int columns, int rows, Vector2 cell, Action<World, string, Vector3> put)
    {
        world.Daylight = new()
        {
            Bend = 0,
            FogNear = 1900,
            FogFar = 3000,
            SkyTop = Rgb(0xC4E8F6),
            SkyMiddle = Rgb(0xDFF0EE),
            Horizon = Rgb(0xFFF1D6),
        };
        var camera = world.Look(new(0, Away * .15f, -Away), default, 2 * MathF.Atan(rows * cell.Y / 2 / Away) / Degree);
        var up = Vector3.Transform(Vector3.UnitY, camera.Node.Rotation);
        for (var i = 0; i < names.Length; i++)
        {
            var (column, row) = (i % columns - (columns - 1) / 2f, (rows - 1) / 2f - i / columns);
            put(world, names[i], new Vector3(column * cell.X, 0, 0) + up * (row * cell.Y));
        }
    }

    /// <summary>Standing, and running away as the player sees it.</summary>
    static void FrontAndBack(World world, string name, Vector3 at)
    {
        var isGuard = name.EndsWith("Guard");
        world.Pose(name, at + new Vector3(-4.7f, -7.9f, 0), "run", .1f, 172);
        world.Pose(name, at + new Vector3(4.7f, -7.9f, 0), isGuard ? "chase" : "run", .1f, 8);
    }

    static void Upright(World world, string name, Vector3 at)
    {
        var board = new Node(name, at) { new Renderer(name) };
        board.LocalRotation = Angles.ToQuaternion(new(-80, -10, 0));
        world.Add(board);
    }
}
