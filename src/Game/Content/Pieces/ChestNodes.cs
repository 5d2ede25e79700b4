namespace Laneway;

/// <summary>A chest that waits on the track.</summary>
static class ChestNodes
{
    public static Node Build(Vector3 at)
    {
        var (wood, festive) = (new Renderer("Models/Chests/Wood"), new Renderer("Models/Chests/Star") { Enabled = false });
        return new("chest", at, layer: Layers.Obstacle)
        {
            new TrackObject(),
            new ChestPickup(),
            new BoxCollider { Size = new(17, 16, 10), Center = new(0, 8, 0), Trigger = true },
            new Node("Wood") { wood },
            new Node("Star") { festive },
            new Node("Light") { new Renderer("Models/Chests/Light") },
        };
    }
}
