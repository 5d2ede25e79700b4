using BenchmarkDotNet.Attributes;

namespace Bench;

/// <summary>A popup of 60 objects, built 300 times into one world.</summary>
[InvocationCount(300)]
public class PopupBenchmark
{
    World world = null!;
    Node popup = null!;

    [IterationSetup]
    public void Begin()
    {
        world = new();
        popup = world.Add(Popup());
    }

    [IterationCleanup]
    public void End() => world.Dispose();

    [Benchmark]
    public void BuildAndShow() => world.Add(Popup());

    [Benchmark]
    public void HideAndShow()
    {
        popup.Active = false;
        popup.Active = true;
    }

    static Node Popup() => new("Popup") { new Panel { Depth = 5 }, Enumerable.Range(0, 20).Select(Row) };

    static Node Row(int number) =>
        new("Row" + number, at: new(0, number * 40, 0))
        {
            new Sprite("bg"),
            new Node("Label") { new Label("x") },
            new Node("Button") { new Sprite("b"), new HitBox() },
        };
}
