using Art;
using static Art.Shorthand;

namespace Gallery;

/// <summary>Groups of figures, and one figure in many poses.</summary>
static class FigureExhibits
{
    static readonly Exhibit[] all = [new("hero", Hero, Width: 1000, Height: 640), new("characters", Characters), new("poses", Poses),
        new("dances", Dances, Width: 1200, Height: 1300), new("catches", Catches, Width: 1000, Height: 1000)];

    static readonly Daylight bright =
        new() { Bend = 0, FogNear = 900, FogFar = 2000, SkyTop = Rgb(0x2FA7E8), SkyMiddle = Rgb(0x8FDCF2), Horizon = Rgb(0xFFF0CF) };

    static void Hero(World world)
    {
        world.Daylight = bright with { SkyTop = Rgb(0x86CDF2), SkyMiddle = Rgb(0xC4E8F6) };
        world.Look(new(0, 17, -62), new(0, 6.5f, 0), 17);
        world.Pose("slick", new(-10.5f, 0, 0), "idle", 0, 180);
        world.Pose("slick", new(-3.5f, 0, 0), "run", .1f, 120);
        world.Pose("slick", new(3.5f, 0, 0), "run", .1f, 8);
        world.Pose("Guard", new(11, 0, 0), "chase", .1f, 200);
    }

    /// <summary>Six runners and the guard on a podium, three boards before it.</summary>
    static void Characters(World world)
    {
        world.Daylight = bright with { SunDirection = new(-.45f, .62f, -.64f) };
        world.Look(new(0, 11.5f, -104), new(0, 9, 0), 30);
        world.Show(new(new ModelPart(Pass.Backdrop, Rays().ToMesh())));
        var mesh = new MeshBuilder();
        Podium(16, 9, 29.4f, 0xFFD9A8);
        Podium(0, -2, 36, 0x7FD3D6);
        Podium(-14.6f, -20, 60, 0xF7846A);
        foreach (var (i, color) in new[] { 0xF7846Au, 0x6FC8F0u, 0xFFC94Du, 0xB79BF0u }.Index())
            Niche((i - 1.5f) * 7.25f, 3.5f, 8.8f, Outline.RoundedRectangle(6.3f, 20, 3.1f, 6), Mix(Rgb(color), White, .12f));
        for (var i = -1; i < 2; i++)
            Niche(i * 9.2f, -7.4f, -2.2f, Outline.RoundedRectangle(8, 12, 3.8f, 8), Rgb(0xA9E6E4));
        world.Show(new(new ModelPart(Pass.Solid, mesh.ToMesh())));

        world.Pose("rugby", new(-9.6f, 16.2f, 12), "wave", .4f, 186);
        world.Pose("Guard", new(0, 16.2f, 13.5f), "signal", 0, 180);
        world.Pose("agentKaka", new(9.6f, 16.2f, 12), "idle", .3f, 174);
        world.Pose("spike", new(-11, .2f, 2), "cool", .2f, 186);
        world.Pose("slick", new(-3.9f, .2f, 0), "idle", 0, 183);
        world.Pose("headset", new(3.9f, .2f, 0), "wave", 0, 177);
        world.Pose("yutani", new(11, .2f, 2), "proud", .5f, 174);
        foreach (var (i, name) in new[] { "normal", "miami", "skeleton" }.Index())
            world.Board(name, new((i - 1) * 9.2f, -7.4f, -9), new(-78, (i - 1) * -16, 0));

        void Podium(float top, float z, float width, uint color)
        {
            mesh.Box(new(0, top - 30, z + 20), new(width, 60, 40), Rgb(color), .6f, .8f, 1.02f);
            mesh.Box(new(0, top - .5f, z + 20), new(width + 1, 1.4f, 41), Rgb(0xFFFBF0), .45f);
        }

        void Niche(float x, float y, float z, Vector2[] outline, Vector3 color)
        {
            mesh.Push(x, y, z);
            mesh.Extrude(outline, .9f, .2f, color, .25f, .84f, 1.05f);
            mesh.Pop();
        }
    }

    /// <summary>A dance in each row, and what follows it.</summary>
    static void Dances(World world)
    {
        world.Daylight = bright;
        world.Look(new(0, 0, -330), default, 24);
        string[] dances = ["disco", "twist", "stars", "swing", "chicken", "kicks", "roof"];
        for (var i = 0; i < 8 * 8; i++)
        {
            var row = i / 8;
            var column = i % 8;
            var clip = row < dances.Length ? "dance_" + dances[row] : "give";
            world.Pose("slick", new((column - 3.5f) * 15, 52 - row * 16.5f, 0), clip, column / 8f, 165).LocalScale = new(.85f);
        }
    }

    /// <summary>How the guard catches runners, as the player sees it.</summary>
    static void Catches(World world)
    {
        world.Daylight = bright;
        world.Look(new(0, 60, -190), new(0, 6, 0), 17);
        foreach (var (column, way) in new[] { "collar", "foot", "arm" }.Index())
            for (var row = 0; row < 3; row++)
            {
                var at = new Vector3(column * 20 - 18, 18 - 19 * row, 0);
                world.Pose("Guard", at - new Vector3(0, 0, 3.5f), "catch_" + way, .05f + .09f * row);
                world.Pose("slick", at, "caught_" + way, .05f + .09f * row);
            }
    }

    static MeshBuilder Rays()
    {
        var mesh = new MeshBuilder();
        for (var i = 0; i < 24; i++)
        {
            var middle = mesh.Vertex(new(0, 60, 900), -Vector3.UnitZ, White, .34f);
            foreach (var degrees in new[] { i * 15 + 7.5f, i * 15 })
            {
                var (y, x) = MathF.SinCos(degrees * Degree);
                mesh.Vertex(new(x * 600, 60 + y * 600, 900), -Vector3.UnitZ, White, .05f);
            }
            mesh.Triangle(middle, middle + 1, middle + 2);
        }
        return mesh;
    }

    /// <summary>Run in eight phases, jump, roll, and a last row of everything else.</summary>
    static void Poses(World world)
    {
        world.Daylight = bright with { SkyTop = Rgb(0x9ADCF2), SkyMiddle = Rgb(0xCDEFF5), Horizon = Rgb(0xFFF0D8) };
        world.Look(new(0, 0, -230), default, 20);
        var mesh = new MeshBuilder();
        foreach (var (row, color) in new[] { 0xF7846Au, 0xF7846Au, 0x6FC8F0u, 0xFFC94Du, 0xB79BF0u }.Index())
            mesh.Box(new(0, 23.4f - row * 16, 4), new(46, 2, 12), Rgb(color), .4f);
        world.Show(new(new ModelPart(Pass.Solid, mesh.ToMesh())));

        for (var i = 0; i < 8; i++)
            Put(i % 4, i / 4, "run", i / 8f);
        Put(0, 2, "jump", 0);
        Put(1, 2, "jump", .28f, lift: 1.6f);
        Put(2, 2, "jump", .72f, lift: 3);
        Put(3, 2, "landing", 0);
        for (var i = 0; i < 4; i++)
            Put(i, 3, "roll", i * .22f);
        Put(0, 4, "idle", 0, turn: 165);
        Put(1, 4, "ride", 0, turn: 100, board: "normal");
        Put(2, 4, "ride", 0, turn: 20, board: "normal");
        Put(3, 4, "chase", .52f, who: "Guard");

        void Put(
            int column, int row, string clip, float phase, float lift = 0, float turn = 112, string who = "slick", string board = "") =>
            world.Pose(who, new((column - 1.5f) * 10.9f, 24.4f - row * 16, 0), clip, phase, turn, lift, board).LocalScale = new(.88f);
    }
}
