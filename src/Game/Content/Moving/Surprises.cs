/*
 * Builds things in and beside the lanes that come to life as the runner nears or touches them.
 * Lurker and Bin share one device: an OnTriggerObject is hung in the wide box made by Ahead and
 * also given to the component that reacts. Both must hold the same instance, or the reaction would
 * listen to a relay that nothing sets off. Kick needs no relay, as its own box is the trigger.
 */
namespace Laneway;

/// <summary>Small surprises in the lanes and beside them.</summary>
static class Surprises
{
    static readonly Clip stand = new(.1f) { Motion.Turn("Body", (0, default)), Motion.Move("Body", (0, default)) };
    /// <summary>
    /// Down to 92 degrees by .35, back up to 78 at .5, flat again at .65, then it slides off and
    /// turns by 24. Both clips address "Body", the child node in Bin, and stand sets turn and place
    /// to zero, which rights a fallen bin.
    /// </summary>
    static readonly Clip topple = new(.9f)
    {
        Motion.Turn("Body", (0, default), (.35f, new(92, 0, 0)), (.5f, new(78, 0, 0)), (.65f, new(92, 0, 0)), (.9f, new(92, 24, 0))),
        Motion.Move("Body", (0, default), (.35f, new(0, 2.6f, 2)), (.9f, new(3, 2.6f, 7))),
    };

    /// <summary>A crocodile that lies in the lane and then rushes at the runner: jump.</summary>
    public static Node Lurker(int lane, float z)
    {
        var beast = AnimalNodes.Coming("Crocodile");
        var relay = new OnTriggerObject();
        // The beast starts 75 further on than the box that hurts, which is 10 high.
        beast.LocalPosition = new(0, 0, 75);
        return new("animal", new(Obstacles.LaneX(lane), 0, z), "HitBarrier", Layers.Obstacle)
        {
            new FlagObject(),
            new BoxCollider { Size = new(17, 10, 15), Center = new(0, 5, 0) },
            new TrackObject(),
            new TriggerOMoveOCrocodile { onTrigger = relay, idleClip = "idle", triggerClip = "run", interval = 1.2f },
            beast,
            Ahead(relay),
        };
    }

    /// <summary>"Cone" or "Can": flies off when it is kicked.</summary>
    public static Node Kick(string what) =>
        new("kick", layer: Layers.Obstacle)
        {
            new TrackObject(),
            new KickedInFly { kickedClip = "kick_" + what.ToLowerInvariant() },
            new BoxCollider { Size = new(5, 7, 5), Center = new(0, 3.5f, 0), Trigger = true },
            new Renderer("Models/" + what),
        };

    /// <summary>A bin beside the way that falls over as the runner comes.</summary>
    public static Node Bin(Vector3 at)
    {
        var relay = new OnTriggerObject();
        var player = new ClipPlayer { { "stand", stand }, { "fall", topple } };
        return new("bin", at, layer: Layers.Scenery)
        {
            new TrackObject(),
            player,
            new TriggerOAnimation
            {
                onTrigger = relay, anim = player, idleClip = "stand", triggerClip = "fall", triggerAudio = new("kick_can"), interval = 1.3f,
            },
            new Node("Body") { new Renderer("Models/Bin") },
            Ahead(relay),
        };
    }

    static Node Ahead(OnTriggerObject relay) =>
        new("Trigger") { relay, new BoxCollider { Size = new(150, 100, 2), Center = new(0, 45, 0), Trigger = true } };
}
