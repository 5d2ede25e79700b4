namespace Laneway;

/// <summary>A way to another city; who runs past it stays.</summary>
static class PortalNodes
{
    public static Node Build(Vector3 at) =>
        new("portal", at, layer: Layers.Obstacle)
        {
            new TrackObject(),
            new TransltionPickup(),
            new BoxCollider { Size = new(17, 36, 4), Center = new(0, 18, 0), Trigger = true },
            new Renderer("Models/Portal"),
            new Node("Light", at: new(0, Art.Portal.Middle, 0)) { new Renderer("Models/Portal/Light") },
        };
}
