using BenchmarkDotNet.Attributes;

namespace Bench;

/// <summary>50 routines, half of them resumed in every frame.</summary>
public class RoutineBenchmark
{
    readonly World world = new();

    [GlobalSetup]
    public void Start()
    {
        var runner = world.Add(new Node("Runner") { new Mover(), new Runner() }).Get<Runner>()!;
        runner.Enabled = false;
        for (var i = 0; i < 50; i++)
            runner.StartRoutine(runner.Blink(everyFrame: i % 2 == 0));
    }

    [Benchmark]
    public void Routines() => world.Step();
}
