using BenchmarkDotNet.Attributes;
using Gallery;

namespace Bench;

/// <summary>A frame in the middle of a run at top speed, without the window; pieces of track are laid meanwhile.</summary>
public class RunBenchmark
{
    readonly World world = new(Contents.Catalog);

    [GlobalSetup]
    public void Begin()
    {
        var robot = Journey.Begin(world);
        Game.Instance.ChangeCurrentSpeed(200);
        world.Run(20);
        // from here on nothing can stop him
        robot.Enabled = false;
        Character.Instance.stopColliding = true;
        Character.Instance.characterController.Collides = false;
    }

    [Benchmark]
    public void Frame() => world.Step();
}
