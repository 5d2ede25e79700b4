using BenchmarkDotNet.Attributes;

namespace Bench;

/// <summary>A street piece of 150 objects with 50 colliders, among 300 others.</summary>
[InvocationCount(300)]
public class PieceBenchmark
{
    World world = null!;
    Node piece = null!;
    float way;

    [IterationSetup(Target = nameof(Build))]
    public void Begin() => world = new();

    [IterationSetup(Target = nameof(Move))]
    public void Fill()
    {
        world = new();
        piece = world.Add(Piece());
        for (var i = 1; i < 300; i++)
            world.Add(Piece());
        way = 0;
    }

    [IterationCleanup]
    public void End() => world.Dispose();

    [Benchmark]
    public void Build() => world.Add(Piece());

    [Benchmark]
    public void Move()
    {
        way += 200;
        piece.Position = new(0, 0, way);
        world.Step();
    }

    static Node Piece() => new("Piece") { Enumerable.Range(0, 50).Select(Barrier) };

    static Node Barrier(int number) =>
        new("Barrier", at: new(0, 0, number * 4), tag: "HitBarrier")
        {
            new BoxCollider { Size = new(17, 12, 2) },
            new Node("Mesh"),
            new Node("Glow"),
        };
}
