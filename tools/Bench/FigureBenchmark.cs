using BenchmarkDotNet.Attributes;

namespace Bench;

/// <summary>10 figures of 20 bones, each with three clips that play at once.</summary>
public class FigureBenchmark
{
    readonly World world = new();

    [GlobalSetup]
    public void Build()
    {
        for (var i = 0; i < 10; i++)
            world.Add(Figure());
    }

    static Node Figure()
    {
        var player = new ClipPlayer
        {
            { "run", Sway(20) },
            { "lean", Sway(50) },
            { "hold", Sway(9), 3 },
        };
        player.Play("run");
        player["lean"].Enabled = true;
        player["hold"].Enabled = true;
        player["lean"].Weight = .5f;
        return new("Figure") { player, Enumerable.Range(0, 20).Select(i => new Node("Bone" + i)) };
    }

    static Clip Sway(float angle) =>
        new(1, Wrap.Loop)
        {
            Enumerable.Range(0, 20).Select(i => Motion.Turn("Bone" + i, (0, default), (.5f, new(angle, i, 0)), (1, default))),
        };

    [Benchmark]
    public void Clips() => world.Step();
}
