using Art;
using static Art.Shorthand;

namespace Gallery;

static class StreetExhibits
{
    static readonly Exhibit[] all = [new("run-street", Street), new("run-second-city", SecondCity), new("mine", Mine), new("menu-stage", Menu)];

    static void Mine(World world)
    {
        world.Follow();
        world.Daylight = Lights.Mine;
        Put(world, "Mine/Horizon", 0, 0);
        for (var i = 0; i < 6; i++)
            Put(world, "Mine/Cave " + (i % 2 + 1), 0, i * Cave.Block - 60);
        Put(world, "Barriers/Jump", -20, 62);
        Put(world, "Barriers/Roll", 0, 150);
        Put(world, "Mine/Cart", 0, 0);
        Put(world, "Mine/Cart", 20, 96);
    }

    static void Menu(World world)
    {
        var stage = new Vector3(0, Station.Height, -120);
        world.Look(stage + new Vector3(1.5f, 10.2f, -37), stage + new Vector3(0.3f, 7.6f, 0), 43);
        world.Daylight = Lights.Menu;
        Put(world, "Paris/Horizon", 0, 0);
        for (var i = 0; i < 10; i++)
        {
            Put(world, "Paris/Floor " + (i % 2 + 1), 0, i * 80 - 180);
            Put(world, "Paris/Houses " + (i % 6 + 1), 0, i * 80 - 180);
        }
        Put(world, "Menu/Station", 0, stage.Z, stage.Y);
        Put(world, "Trains/Teal 50", -20, -58);
    }

    static void SecondCity(World world)
    {
        world.Follow();
        world.Daylight = Lights.Bangkok;
        Put(world, "Bangkok/Horizon", 0, 0);
        for (var i = 0; i < 10; i++)
        {
            Put(world, "Bangkok/Floor " + (i % 2 + 1), 0, i * 80 - 80);
            Put(world, "Bangkok/Houses " + (i % 6 + 1), 0, i * 80 - 80);
        }
        Put(world, "Bangkok/Bridge", 0, 330);
        Put(world, "Trains/Blue 140", 20, 100);
        Put(world, "Trains/Express 140", -20, 168);
        Put(world, "Barriers/Jump", -20, 64);
        Put(world, "Barriers/Roll", 0, 112);
    }

    static void Street(World world)
    {
        world.Follow();
        Put(world, "Paris/Horizon", 0, 0);
        for (var i = 0; i < 10; i++)
        {
            Put(world, "Paris/Floor " + (i % 2 + 1), 0, i * 80 - 80);
            Put(world, "Paris/Houses " + (i % 6 + 1), 0, i * 80 - 80);
        }
        Put(world, "Car", -20, 66);
        Put(world, "Trains/Teal 140", -20, 122);
        Put(world, "Trains/Express 140", 20, 176);
        Put(world, "Barriers/Jump", 0, 92);
        Put(world, "Barriers/Roll", 20, 74);
        Put(world, "Pickup", -20, 28, 9);
        for (var i = 0; i < 3; i++)
            Put(world, "Coin", 0, 22 + i * 15, 8, 20 + i * 24);
    }

    static void Put(World world, string name, float x, float z, float y = 0, float turn = 0)
    {
        var node = new Node(name, at: new(x, y, z)) { new Renderer("Models/" + name) };
        node.LocalRotation = Angles.ToQuaternion(new(0, turn, 0));
        world.Add(node);
    }
}
