/*
 * Builds the raft and the three clips that move its pennant and wake. Build gives one ClipPlayer
 * both to the node and to HelmetRendering, whose pairs tie the runner's jump and hangtime clips to
 * "leap" and "glide". The clips find their targets by the names "Pennant" and "Wake", so those
 * must match the nodes in Build.
 */
namespace Laneway;

/// <summary>The raft below its rider: a pennant flaps, and the wake ends where it leaves the water.</summary>
static class RaftRendering
{
    /// <summary>
    /// Both motions end as they began, so the loop has no jump.
    /// </summary>
    static readonly Clip cruise = new(.8f, Wrap.Loop) { Flap(.8f, 18), Foam((0, 1), (.4f, 1.12f), (.8f, 1)) };
    /// <summary>
    /// The wake is gone after .12 seconds and stays at 0, which is where glide takes it up.
    /// </summary>
    static readonly Clip leap = new(.3f) { Flap(.3f, 34), Foam((0, 1), (.12f, 0), (.3f, 0)) };
    static readonly Clip glide = new(.4f, Wrap.Loop) { Flap(.4f, 30), Foam((0, 0), (.4f, 0)) };

    public static Node Build()
    {
        var player = new ClipPlayer { { "cruise", cruise }, { "leap", leap }, { "glide", glide } };
        AnimationPair[] pairs =
        [
            .. ClipSets.Raft[Act.Jump].Select(static clip => new AnimationPair(clip, "leap")),
            .. ClipSets.Raft[Act.Hangtime].Select(static clip => new AnimationPair(clip, "glide")),
        ];
        return new("Raft")
        {
            new Renderer("Models/Raft"),
            player,
            new HelmetRendering { pairs = pairs, helmetAnimation = player },
            new Node("Pennant", at: Art.Raft.Mast) { new Renderer("Models/Raft/Pennant") },
            new Node("Wake", at: Art.Raft.Bow) { new Renderer("Models/Raft/Wake") },
        };
    }

    static Motion Flap(float seconds, float degrees) =>
        Motion.Turn("Pennant", (0, new(0, -degrees, 0)), (seconds / 2, new(0, degrees, 0)), (seconds, new(0, -degrees, 0)));

    static Motion Foam(params (float Time, float Size)[] sizes) => Motion.Scale("Wake", sizes);
}
