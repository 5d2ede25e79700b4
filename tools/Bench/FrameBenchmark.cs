using BenchmarkDotNet.Attributes;

namespace Bench;

/// <summary>A whole frame of a large game: 400 steps, a tenth of the objects with colliders, 50 routines and a runner among them.</summary>
public class FrameBenchmark
{
    readonly World world = new();

    [Params(3_000, 25_000)]
    public int Objects { get; set; }

    [GlobalSetup]
    public void Build()
    {
        var random = new Random(3);
        var made = 0;
        var steps = 0;
        var colliders = 0;
        while (made < Objects)
        {
            var group = new Node("Group", at: new(random.Next(-20, 21), 0, random.Next(0, 3000)));
            for (var i = 0; i < 9; i++, made++)
            {
                var part = new Node("Part", at: new(random.Next(-3, 3), random.Next(0, 12), random.Next(0, 30)));
                if (steps < 400 && made % 7 == 0)
                {
                    part.Add(new Spin { speed = i * 10 });
                    steps++;
                }
                if (colliders < Objects / 10 && made % 5 == 0)
                {
                    part.Add(new BoxCollider { Size = new(6, 6, 6), Trigger = true });
                    colliders++;
                }
                group.Add(part);
            }
            made++;
            world.Add(group);
        }
        world.Add(new Node("Floor") { new BoxCollider { Center = new(0, -5, 50_000), Size = new(200, 10, 200_000) } });
        var runner = world.Add(Runner.Build()).Get<Runner>()!;
        for (var i = 0; i < 50; i++)
            runner.StartRoutine(runner.Blink(everyFrame: i % 2 == 0));
        world.Run(30);
    }

    [Benchmark]
    public void Frame() => world.Step();
}
