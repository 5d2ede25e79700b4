namespace Tests;

public sealed class RayTests
{
    /// <summary>The ray that tells what a jump goes over: the coin in the air and the runner himself must not hide the train.</summary>
    [Fact]
    public void FindsTheNearestSolidThing()
    {
        using var world = new World();
        world.Add(new Node("parked", at: new(0, -1000, 0)) { new BoxCollider { Size = new(99, 9, 99) } });
        world.Add(new Node("train") { new BoxCollider { Size = new(17, 28, 80), Center = new(0, 14, 0) } });
        world.Add(new Node("coin", at: new(0, 33, 0)) { new BoxCollider { Size = new(4, 4, 4), Trigger = true } });
        var runner = world.Add(new Node("runner", at: new(0, 40, 0)) { new Node("body") { new BoxCollider { Size = new(4, 12, 4) } } });

        Assert.True(world.Physics.RayCast(new(0, 50, 0), new(0, -2, 0), float.PositiveInfinity, out var hit));
        Assert.Equal(("body", 4f), (hit.Collider.Node.Name, hit.Distance));
        Assert.True(world.Physics.RayCast(new(0, 50, 0), -Vector3.UnitY, float.PositiveInfinity, out hit, runner));
        Assert.Equal(("train", 22f, Vector3.UnitY), (hit.Collider.Node.Name, hit.Distance, hit.Normal));
        Assert.False(world.Physics.RayCast(new(0, 50, 0), -Vector3.UnitY, 21.9f, out _, runner));
        Assert.False(world.Physics.RayCast(new(0, 14, 0), -Vector3.UnitY, float.PositiveInfinity, out _));
    }
}
