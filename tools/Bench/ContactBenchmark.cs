using BenchmarkDotNet.Attributes;

namespace Bench;

/// <summary>A runner's capsule and magnet between 300 obstacles.</summary>
public class ContactBenchmark
{
    readonly World world = new();
    readonly Node runner = new("Runner") { Runner.Capsule, Runner.Magnet };
    float way;

    [GlobalSetup]
    public void Build()
    {
        for (var i = 0; i < 300; i++)
            world.Add(new Node("Bar", at: new(i % 3 * 20 - 20, 0, i * 5)) { new BoxCollider { Size = new(17, 12, 2) } });
        world.Add(runner);
    }

    [Benchmark]
    public void Contacts()
    {
        way = (way + 5) % 1500;
        runner.Position = new(0, 0, way);
        world.Step();
    }
}
