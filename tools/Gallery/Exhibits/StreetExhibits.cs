using Art;
using static Art.Shorthand;

namespace Gallery;

static class StreetExhibits
{
    static readonly Exhibit[] all = [new("run-street", Street)];

    static void Street(World world)
    {
        world.Follow();
        Put("Paris/Horizon", 0, 0);
        for (var i = 0; i < 10; i++)
        {
            Put("Paris/Floor " + (i % 2 + 1), 0, i * 80 - 80);
            Put("Paris/Houses " + (i % 6 + 1), 0, i * 80 - 80);
        }
        Put("Car", -20, 66);
        Put("Trains/Teal 140", -20, 122);
        Put("Trains/Express 140", 20, 176);
        Put("Barriers/Jump", 0, 92);
        Put("Barriers/Roll", 20, 74);
        Put("Pickup", -20, 28, 9);
        for (var i = 0; i < 3; i++)
            Put("Coin", 0, 22 + i * 15, 8, 20 + i * 24);

        void Put(string name, float x, float z, float y = 0, float turn = 0)
        {
            var node = new Node(name, at: new(x, y, z)) { new Renderer("Models/" + name) };
            node.LocalRotation = Angles.ToQuaternion(new(0, turn, 0));
            world.Add(node);
        }
    }
}
