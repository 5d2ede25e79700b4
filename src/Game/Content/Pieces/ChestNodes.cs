/*
 * Builds a chest with a wooden and a festive body, a curtain of light and one touch box, all
 * handed to ChestPickup, which needs both renderers to be hung in the node as well.
 */
namespace Laneway;

/// <summary>A chest that waits on the track.</summary>
static class ChestNodes
{
    public static Node Build(Vector3 at)
    {
        var wood = new Renderer("Models/Chests/Wood");
        var festive = new Renderer("Models/Chests/Star");
        var touch = new BoxCollider { Size = new(17, 20, 10), Center = new(0, 10, 0), Trigger = true };
        // The turner's target is this node alone; Star and Light are its siblings and do not turn
        // with it.
        var body = new Node("Wood") { wood };
        var light = new Node("Light") { new Renderer("Models/Chests/Light") };
        var turning = new PickupRotate { target = body };
        return new("chest", at, layer: Layers.Obstacle)
        {
            new TrackObject(),
            new ChestPickup
            {
                pickupCollider = touch,
                gameMeshRenderer = wood,
                superMeshRenderer = festive,
                lightCurtain = light,
                pickupRotate = turning,
            },
            touch,
            turning,
            body,
            new Node("Star") { festive },
            light,
        };
    }
}
