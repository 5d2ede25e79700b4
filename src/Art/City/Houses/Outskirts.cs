namespace Art;

/// <summary>The rest of a city behind the first houses of a street: plain, for it is only seen from above or between others.</summary>
public static class Outskirts
{
    /// <summary>How far from the middle of the street the ground between them begins, below the first houses.</summary>
    public const float Ground = 80;

    const float End = 340;
    const float Deep = 34;
    const float Alley = 15;

    /// <summary>Roof after roof, for those who fly over them.</summary>
    public static void Roofs(MeshBuilder mesh, Palette palette, int side, float from) =>
        Draw(
            mesh, palette, side, from, End, new(side), static dice => dice.Between(40, 62),
            palette.RoofKinds.Contains(RoofKind.Tiered) ? Gabled : Mansard);

    /// <summary>Towers fill the gaps above low houses.</summary>
    public static void Towers(MeshBuilder mesh, Palette palette, int side, float from, int seed) =>
        Draw(mesh, palette, side, from, from + 90, new(seed * 2 + side), static dice => dice.Between(70, 190), Tower);

    static void Draw(
        MeshBuilder mesh, Palette palette, int side, float from, float to, Dice dice, Func<Dice, float> height,
        Action<MeshBuilder, Palette, Vector3, Vector3, Dice> draw)
    {
        mesh.Tile(side * Ground, side * 600, 0.8f, 0, Street.Block, palette.PavementShade);
        for (var x = from; x < to; x += Deep + Alley)
        {
            var z = 1f;
            foreach (var width in dice.Pick<float[]>([46, 34], [38, 42], [30, 50]))
            {
                draw(mesh, palette, new(side * (x + Deep / 2), 0, z + width / 2), new(Deep, height(dice), width - 2), dice);
                z += width;
            }
        }
    }

    /// <summary>Walls under a steep roof with a flat top.</summary>
    static void Mansard(MeshBuilder mesh, Palette palette, Vector3 place, Vector3 size, Dice dice)
    {
        const float Slope = 4;
        var low = size.Y * 0.78f;
        var roof = dice.Pick(palette.Roofs);
        Walls(mesh, place, size with { Y = low }, dice.Pick(palette.Walls));
        var x = size.X / 2 + 1;
        var z = size.Z / 2 + 1;
        Vector3 Foot(int across, int along) => place + new Vector3(across * x, low, along * z);
        Vector3 Top(int across, int along) => place + new Vector3(across * (x - Slope), size.Y, along * (z - Slope));
        mesh.Quad(new(0, 1, -1), Foot(-1, -1), Foot(1, -1), Top(1, -1), Top(-1, -1), roof * 0.84f, roof);
        foreach (var side in Sides)
            mesh.Quad(new(side, 1, 0), Foot(side, -1), Foot(side, 1), Top(side, 1), Top(side, -1), roof * 0.8f, roof * 0.96f);
        mesh.Quad(Vector3.UnitY, Top(-1, -1), Top(1, -1), Top(1, 1), Top(-1, 1), roof * 1.1f);
    }

    /// <summary>A steep roof; every third house has a flat one, and here and there stands a golden spire.</summary>
    static void Gabled(MeshBuilder mesh, Palette palette, Vector3 place, Vector3 size, Dice dice)
    {
        var wall = dice.Pick(palette.Walls);
        var kind = dice.Below(12);
        var roof = Mix(dice.Pick(palette.Accents), dice.Pick(palette.Roofs), 0.25f);
        if (kind == 0)
        {
            mesh.Push(place.X, 0, place.Z);
            mesh.Lathe(6, Rgb(0xFFC58A), 0.7f, 1.1f, true, (12, 0), (12, 22), (7, 36), (3, 44), (0, 78));
            mesh.Pop();
            return;
        }
        if (kind < 5)
        {
            Walls(mesh, place, size, wall);
            return;
        }
        Walls(mesh, place, size with { Y = size.Y * 0.6f }, wall);
        Roof(mesh, place, size, size.Y * 0.6f, size.Z / 2 + 1, roof, wall * 0.94f);
    }

    static void Walls(MeshBuilder mesh, Vector3 place, Vector3 size, Vector3 wall) =>
        mesh.Box(place + new Vector3(0, size.Y / 2, 0), size, wall, 0, 0.74f, 1);

    /// <param name="low">Where it begins; it ends at the full height.</param>
    /// <param name="ridge">Half as long as its upper edge.</param>
    static void Roof(MeshBuilder mesh, Vector3 place, Vector3 size, float low, float ridge, Vector3 color, Vector3 front)
    {
        var x = size.X / 2 + 1;
        var z = size.Z / 2 + 1;
        Vector3 near = place + new Vector3(0, size.Y, -ridge);
        Vector3 far = place + new Vector3(0, size.Y, ridge);
        Vector3 Corner(int across, int along) => place + new Vector3(across * x, low, along * z);
        mesh.Polygon(new(0, 1, -1), front, Corner(-1, -1), Corner(1, -1), near);
        foreach (var side in Sides)
            mesh.Quad(new(side, 1, 0), Corner(side, -1), Corner(side, 1), far, near, color * 0.88f, color * 1.08f);
    }

    /// <summary>Bands of glass on two sides.</summary>
    static void Tower(MeshBuilder mesh, Palette palette, Vector3 place, Vector3 size, Dice dice)
    {
        const int Bands = 3;
        var wall = dice.Pick(palette.Walls);
        mesh.Box(place + new Vector3(0, size.Y / 2, 0), size, wall, 0, 0.8f, 1.04f);
        mesh.Push(TurnY(180) * Move(place.X, 0, place.Z - size.Z / 2));
        Glass(size.X);
        mesh.Pop();
        mesh.Push(TurnY(place.X < 0 ? 90 : -90) * Move(place.X - MathF.Sign(place.X) * size.X / 2, 0, place.Z));
        Glass(size.Z);
        mesh.Pop();

        void Glass(float across)
        {
            for (var i = 0; i < Bands; i++)
            {
                var x = (i - (Bands - 1) / 2f) * across / Bands;
                mesh.Panel(
                    x - across * 0.1f, x + across * 0.1f, 20, size.Y - 6, 0.2f, Mix(palette.GlassFoot, wall, 0.4f),
                    Mix(palette.GlassTop, wall, 0.2f));
            }
        }
    }
}
