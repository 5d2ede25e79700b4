using Art;
using static Art.Shorthand;

namespace Gallery;

/// <summary>Houses, vehicles, obstacles and small things close up, on shelves.</summary>
static class PropsExhibit
{
    static readonly Exhibit[] all = [new("props", Props), new("things", Things), new("traffic", Traffic), new("river-things", RiverThings)];

    // smaller than life, so that all of it is near enough to be drawn with its details
    const float Size = 0.45f;

    static void Props(World world)
    {
        Shelves(world, 22.5f, -9.5f, -35.8f, -58.5f);
        House(world, -16.5f, 22.5f, Palette.Paris, new(30, 49.5f, Rgb(0xFFEFD6), Rgb(0xE8893A), Rgb(0x3F6FE0), RoofKind.Mansard, 21));
        House(world, 3.5f, 22.5f, Palette.Paris, new(32, 61, Rgb(0x86D3B4), Rgb(0x3E78B8), Rgb(0x1FA7A0), RoofKind.Flat, 5));
        House(world, 20.5f, 22.5f, Palette.Bangkok, new(26, 38, Rgb(0xF2B279), Rgb(0x4B3B7A), Rgb(0xF2545B), RoofKind.Tiered, 8));
        Stand(world, -18, -9.5f, "Trains/Express 40", 0.62f);
        Stand(world, 4, -9.5f, "Trains/Teal 40", 0.62f);
        Stand(world, 25, -9.5f, "Buses/Paris", 0.62f);
        Stand(world, -22, -35.8f, "Cars/Paris 1", 0.82f);
        Stand(world, -5, -35.8f, "Barriers/Paris/Jump", 0.82f);
        Stand(world, 11, -35.8f, "Barriers/Paris/Roll", 0.82f);
        Stand(world, 27, -35.8f, "Barriers/Paris/Either", 0.82f);
        Stand(world, -24, -53.5f, "Coin", 1.5f, turn: 0);
        Stand(world, -11, -52.5f, "Pickups/Violet", 1);
        Stand(world, 1, -54.5f, "Magnet", 1.9f, turn: 0);
        Draw(world, 12, -58.5f, 0.52f, sketch => Plants.Tree(sketch, Palette.Paris, Vector3.Zero, 1, 5));
        Draw(world, 29, -58.5f, 0.44f, sketch => Lamp.Draw(sketch, Palette.Paris, Vector3.Zero, -1));
    }

    static void Things(World world)
    {
        Shelves(world, 22.5f, -9.5f, -35.8f, -58.5f);
        Stand(world, -20, 22.5f, "Walls/Containers", 0.62f);
        Stand(world, 4, 22.5f, "Walls/Market", 0.62f);
        Stand(world, 25, 22.5f, "Walls/Rock", 0.62f);
        Stand(world, -18, -9.5f, "Ramps/Teal", 0.62f);
        Stand(world, 8, -9.5f, "Mine/Cart", 1);
        Stand(world, 26, -9.5f, "Cars/Paris 2", 0.82f);
        Stand(world, -20, -35.8f, "Soft/Hedge", 0.9f);
        Stand(world, 0, -35.8f, "Soft/Baskets", 0.9f);
        Stand(world, 18, -35.8f, "Signals/Stop", 0.8f);
        Stand(world, 26, -35.8f, "Signals/Go", 0.8f);
        Stand(world, -24, -58.5f, "Cone", 1.6f);
        Stand(world, -12, -58.5f, "Can", 2);
        Stand(world, 0, -58.5f, "Bin", 1.4f);
    }

    static void Traffic(World world)
    {
        Shelves(world, 22.5f, -9.5f, -35.8f, -58.5f);
        Stand(world, -17, 22.5f, "Buses/Coming", 0.62f);
        Stand(world, -3, 22.5f, "Buses/Bangkok", 0.62f);
        Stand(world, 11, 22.5f, "Buses/NewYork", 0.62f);
        Stand(world, 25, 22.5f, "Buses/Candy", 0.62f);
        foreach (var (i, city) in new[] { "Paris", "Bangkok", "NewYork", "Candy" }.Index())
        {
            Stand(world, i * 15 - 20, -9.5f, $"Cars/{city} coming", 0.82f);
            Stand(world, i * 15 - 20, -35.8f, "Flower beds/" + city, 0.6f);
        }
        Stand(world, -24, -58.5f, "Barriers/Paris/High", 0.9f);
        Stand(world, -6, -58.5f, "Barriers/NewYork/High", 0.9f);
        Stand(world, 12, -58.5f, "Soft/Power boxes", 0.9f);
        Stand(world, 28, -58.5f, "Signals/Lane", 0.8f);
    }

    static void RiverThings(World world)
    {
        var palette = Palette.Bangkok;
        var paris = Palette.Paris;
        Shelves(world, 22.5f, -9.5f, -35.8f, -58.5f);
        Draw(world, -12, 22.5f, 0.8f, StiltHouse, turn: 158);
        Draw(world, 18, 22.5f, 0.6f, sketch => Stupa.Draw(sketch.Solid, palette), 20);
        Draw(world, -14, -9.5f, 0.9f, sketch => Boat.Draw(sketch.Solid, Vector3.Zero, 0, palette.Accents[1], palette.Accents[0], 3), 130);
        Draw(world, 22, -9.5f, 1.1f, sketch => Stall.Draw(sketch.Solid, palette, palette.Accents[0], 3), 158);
        Draw(world, -20, -35.8f, 0.7f, sketch => Plants.Palm(sketch, palette, Vector3.Zero, 1, 7));
        Draw(world, 0, -35.8f, 0.7f, sketch => Plants.Tree(sketch, palette, Vector3.Zero, 1, 7));
        Draw(world, 20, -35.8f, 0.7f, sketch => Lamp.Draw(sketch, palette, Vector3.Zero, 1));
        Draw(world, -24, -58.5f, 0.8f, sketch => Furniture.Cafe(sketch.Solid, paris, Vector3.Zero, paris.Accents[0]), 20);
        Draw(world, -6, -58.5f, 0.8f, sketch => Furniture.PosterColumn(sketch.Solid, paris, Vector3.Zero, paris.Accents[1]), 20);
        Draw(world, 10, -58.5f, 0.8f, sketch => Furniture.Bench(sketch.Solid, paris, Vector3.Zero, 1), 60);
        Draw(world, 26, -58.5f, 0.8f, sketch => Plants.Planter(sketch.Solid, paris, Vector3.Zero), 60);
    }

    static void StiltHouse(Sketch sketch)
    {
        var palette = Palette.Bangkok;
        sketch.Push(0, -Canal.Water, 0);
        Art.StiltHouse.Draw(sketch.Solid, palette, 22, palette.Walls[1], palette.Roofs[0], palette.Accents[1]);
        sketch.Pop();
    }

    static void Shelves(World world, params float[] rows)
    {
        world.Daylight = Shots.Studio(0xBFE9F2, 0xDDF3F3, 0xFFF0D8) with { SkyFoot = -36, SkyCrown = -10 };
        world.Look(new Vector3(0, 112, -260) * Size, Vector3.Zero, 24);
        Vector3[] colors = [Rgb(0xBFE7C9), Rgb(0xD9D3EE), Rgb(0xFFE3B8), Rgb(0xC9E6F5)];
        var mesh = new MeshBuilder();
        for (var i = 0; i < rows.Length; i++)
            mesh.Box(new(0, rows[i] - 1.2f, i < 2 ? 3 : 0), new(78, 2.4f, i < 2 ? 34 : 14), colors[i], 0.8f, 0.82f, 1.02f);
        world.Show(new Model(new ModelPart(Pass.Solid, mesh.ToMesh()))).LocalScale = new(Size);
    }

    static void House(World world, float x, float y, Palette palette, HousePlan plan) =>
        Draw(world, x + 8, y, 0.42f, sketch => Art.House.Draw(sketch.Solid, palette, plan), turn: 158);

    static void Draw(World world, float x, float y, float size, Action<Sketch> draw, float turn = 0) =>
        world.Show(Sketch.Model(draw), new Vector3(x, y, -2) * Size, turn).LocalScale = new(size * Size);

    static void Stand(World world, float x, float y, string model, float size, float turn = -28) =>
        world.Put(model, new Vector3(x, y, -4) * Size, new(0, turn, 0), size * Size);
}
