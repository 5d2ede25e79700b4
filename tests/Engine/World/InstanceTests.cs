/*
 * Tests how components and services are found through their class, and how handlers are called.
 * Found and Instance look in the current world, and PerWorld gives a static field a value for each
 * world. Raise calls the handlers of a delegate one by one and logs the failing ones, so the tests
 * count both the calls and the errors.
 */
namespace Tests;

public sealed class InstanceTests
{
    [Fact]
    public void AnInstanceIsTheFirstInTheScenesAlsoHiddenAndNeverADestroyedOne()
    {
        using var world = new World();
        Assert.Null(Doer.Found);
        // Found answers null where Instance throws, and the message has to name the class that is
        // missing.
        Assert.Contains(nameof(Doer), Assert.Throws<InvalidOperationException>(() => Doer.Instance).Message);
        var hidden = new Doer();
        var second = new Doer();
        var node = world.Add(new Node(active: false) { hidden });
        world.Add(new Node { second });
        Assert.Same(hidden, Doer.Instance);
        node.Destroy();
        world.Step();
        Assert.Same(second, Doer.Instance);
        Assert.Null(hidden.OrNone());
    }

    [Fact]
    public void WhoIsDestroyedLaterFindsNothingThatHasGoneBefore()
    {
        using var world = new World();
        Speaker? found = null;
        // When the Doer hears of its end, the Speaker beside it is no longer found, though both go
        // in the same frame.
        var scene = world.Add(new Node { new Speaker(), new Doer { destroyed = () => found = Speaker.Found } });
        var staying = new Speaker();
        world.Add(new Node { staying });
        scene.Destroy();
        world.Step();
        Assert.Same(staying, found);
    }

    [Fact]
    public void EveryWorldHasItsOwnServicesAndClassWideValues()
    {
        using var world = new World();
        var calls = 0;
        void Good() => calls++;
        Score.OnChanged += () => throw new InvalidOperationException("x");
        Score.OnChanged += Good;
        Score.OnChanged -= Good;
        // Added, removed and added again, Good is called once for a raise, and also after the
        // handler before it has thrown.
        Score.OnChanged += Good;
        Score.Instance.Add(3);
        // The inner world becomes the current one until it is disposed of. Its Score starts from
        // nothing and its event has no handlers, so calls stays at 1.
        using (new World())
        {
            Score.Instance.Add(4);
            Assert.Equal((4, 1), (Score.Instance.Points, calls));
        }
        Assert.Equal((3, 1), (Score.Instance.Points, world.Log.Errors.Count));
    }

    [Fact]
    public void AnEventWithSeveralValuesCallsASnapshotOfItsHandlers()
    {
        using var world = new World();
        List<string> heard = [];
        Action<int, string>? stumbled = null;
        // This handler adds another while the event is being raised; the new one is not in the
        // snapshot, so "new" is not heard.
        stumbled += (_, _) => stumbled += (_, _) => heard.Add("new");
        stumbled += (_, _) => throw new InvalidOperationException("x");
        stumbled += (side, name) => heard.Add(side + name);
        stumbled.Raise((2, "bush"), static (handler, hit) => handler(hit.Item1, hit.Item2));
        Assert.Equal(["2bush"], heard);
        Assert.Single(world.Log.Errors);
    }

    sealed class Score : IService
    {
        static readonly PerWorld<Action?> changed = new();

        public static event Action OnChanged
        {
            add => changed.Value += value;
            remove => changed.Value -= value;
        }

        public int Points { get; private set; }

        public void Add(int points)
        {
            Points += points;
            // In a world where nobody has subscribed the value is null, and Raise has to take
            // that.
            changed.Value.Raise();
        }
    }
}
