/*
 * Builds the nodes for the runner's states: one holds the ceiling bricks, the other the state
 * components. Both come from one Build call because Flypack, among the states, needs a reference
 * to the particles in the ceiling node. Each call makes its own particles and state components.
 */
using Art;
using static Art.Shorthand;

namespace Laneway;

/// <summary>All ways in which the runner moves, with what belongs to them.</summary>
static class StateObjects
{
    public static Node[] Build()
    {
        // Auto is off, so the burst waits to be started; Flypack gets the very instance that hangs
        // under Ceiling.
        var bricks = new Particles(CeilingBricks) { Auto = false };
        return
        [
            new("Ceiling") { bricks },
            new("States")
            {
                new Running(),
                new Die(),
                new Flypack
                {
                    ceilingBrickExpolsion = bricks, HeadstartPickupPrefab = PickupNodes.Choice("HeadstartPickup"),
                },
                new BoundJump(),
                new MineBoundJump(),
                new SpringJump
                {
                    mysteryBoxPrefab = PickupNodes.Choice("MysteryBox"),
                    weightList =
                    [
                        new("doubleScoreMultiplier", PropType.doubleMultiplier), new("superShoes", PropType.supershoes),
                        new("magnetBooster", PropType.coinmagnet),
                    ],
                },
                new MineCar(),
                new SpeedUp(),
                new TraversingCity(),
                new WallWalking(),
            },
        ];
    }

    /// <summary>
    /// Each read builds a new emitter with a new mesh. With Duration .1 and Life up to 1.4, the
    /// last brick is gone about 1.5 s after the start.
    /// </summary>
    static Emitter CeilingBricks => new()
    {
        Burst = 40,
        Duration = .1f,
        Life = (.8f, 1.4f),
        Speed = (120, 250),
        Towards = new(0, .4f, 1),
        Spread = 24,
        Gravity = new(0, -160, 0),
        Spin = (100, 500),
        Size = (1.2f, 3),
        Mesh = Brick(),
        Pass = Pass.Solid,
    };

    static Mesh Brick()
    {
        var mesh = new MeshBuilder();
        mesh.Box(default, new(1.7f, .8f, .8f), Rgb(0xC98A66), 0);
        return mesh.ToMesh();
    }
}
