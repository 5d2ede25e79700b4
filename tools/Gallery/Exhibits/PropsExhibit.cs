using Art;
using static Art.Shorthand;

namespace Gallery;

static class PropsExhibit
{
    static readonly Exhibit[] all = [new("props", Props)];

    static void Props(World world)
    {
        world.Daylight = new()
        {
            Bend = 0,
            FogNear = 1900,
            FogFar = 3000,
            SkyTop = Rgb(0xBFE9F2),
            SkyMiddle = Rgb(0xDDF3F3),
            Horizon = Rgb(0xFFF0D8),
        };
        world.Look(new(0, 112, -260), Vector3.Zero, 24);
        float[] shelves = [22.5f, -9.5f, -35.8f, -58.5f];
        Put("Trains/Express 44", -18, shelves[1], -28, 0.62f);
        Put("Trains/Teal 44", 4, shelves[1], -28, 0.62f);
        Put("Bus", 25, shelves[1], -28, 0.62f);
        Put("Car", -20, shelves[2], -28, 0.82f);
        Put("Barriers/Jump", -4, shelves[2], -20, 0.82f);
        Put("Barriers/Roll", 13, shelves[2], -20, 0.82f);
        Put("Barriers/Either", 30, shelves[2], -20, 0.82f);

        void Put(string name, float x, float y, float turn, float size)
        {
            var node = new Node(name, at: new(x, y, -2)) { new Renderer("Models/" + name) };
            (node.LocalRotation, node.LocalScale) = (Angles.ToQuaternion(new(0, turn, 0)), new(size));
            world.Add(node);
        }
    }
}
