namespace Tests;

public sealed class PickupTests
{
    /// <summary>The way of every pickup through the engine: a runner's contact, a routine, an object that hides itself.</summary>
    [Fact]
    public void ABagPaysOnceAlthoughItIsTouchedTwice()
    {
        using var world = new World();
        world.Add(new Node("Floor") { new BoxCollider { Size = new(70, 10, 400), Center = new(0, -5, 0) } });
        var first = world.Add(new Node("Bag", at: new(0, 0, 60)) { new BoxCollider { Size = new(8, 12, 8), Trigger = true }, new Bag() });
        var second = first.Copy();
        second.Position = new(0, 0, 120);
        var runner = world.Add(
            new Node("Runner", at: new(0, 0, 40), tag: "Player")
            {
                new Mover(),
                new Legs(),
                new CapsuleCollider { Probe = true, Trigger = true, Radius = 3.5f, Height = 10, Center = new(0, 7, 0) },
            }
        );

        Assert.True(world.RunUntil(() => first.Get<Bag>()!.paid > 0));
        runner.Position = new(0, 0, 40); // back, while the bag still flies away
        world.Run(1);

        Assert.Equal((10, 10), (first.Get<Bag>()!.paid, second.Get<Bag>()!.paid));
        Assert.Equal((false, false), (first.Active, second.Active));
    }

    sealed class Legs : Component
    {
        protected override void Step() => Node.Get<Mover>()!.Move(new(0, -1, 110 * Clock.Delta));
    }

    sealed class Bag : Component
    {
        public int paid;
        bool canPickup = true;

        protected override void ContactBegan(Collider other)
        {
            if (!canPickup || other.Node.Tag != "Player")
                return;
            canPickup = false;
            paid += 10;
            StartRoutine(FlyAway());
        }

        Steps FlyAway()
        {
            yield return Wait.Seconds(.2f);
            Node.Active = false;
        }
    }
}
