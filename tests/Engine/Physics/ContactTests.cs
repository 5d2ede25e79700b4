namespace Tests;

public sealed class ContactTests : IDisposable
{
    readonly World world = new();
    readonly List<string> log = [];

    public void Dispose() => world.Dispose();

    Node Runner(out CapsuleCollider capsule, float z = 0)
    {
        capsule = new() { Probe = true, Trigger = true, Radius = 1, Height = 4 };
        return world.Add(new Node("me", at: new(0, 0, z)) { new Mover(), capsule, new Spy("me", log) });
    }

    Node Thing(string name, float z, float length, params Component[] parts)
    {
        var node = new Node(name, at: new(0, 0, z)) { new BoxCollider { Trigger = true, Size = new(20, 20, length) } };
        foreach (var part in parts)
            node.Add(part);
        return world.Add(node);
    }

    string Step()
    {
        world.Step();
        var heard = string.Join(", ", log.Where(line => line.Contains("began") || line.Contains("ended")));
        log.Clear();
        return heard;
    }

    [Fact]
    public void BothSidesHearBeginningAndEnd()
    {
        var region = Thing("region", 0, 40, new Spy("region", log));
        var me = Runner(out var capsule, -60);
        me.Add(new Node("magnet") { new BoxCollider { Probe = true, Trigger = true, Size = new(3, 3, 3) } });
        Assert.Equal("", Step());
        me.Position = default;
        Assert.Equal("me began region, region began me, region began magnet", Step());
        Assert.Equal("", Step());

        // a probe that is off sleeps
        capsule.Enabled = false;
        Assert.Equal("", Step());
        me.Position = new(0, 0, 60);
        Assert.Equal("region ended magnet", Step());
        capsule.Enabled = true;
        Assert.Equal("me ended region, region ended me", Step());
        me.Position = default;
        Step();
        capsule.Enabled = false;
        Step();
        capsule.Enabled = true;
        Assert.Equal("me began region, region began me", Step());

        // the other side ends the contact in every way of going
        region.Active = false;
        Assert.Contains("me ended region", Step());
        region.Active = true;
        Assert.Contains("me began region", Step());
        region.Get<BoxCollider>()!.Size = new(20, 20, 1);
        region.Get<BoxCollider>()!.Center = new(0, 0, 5);
        Assert.Contains("me ended region", Step());
        region.Position = new(0, 0, -5);
        Assert.Contains("me began region", Step());
        region.Destroy();
        world.Step();
        Assert.Contains("me ended region", Step());
    }

    [Fact]
    public void NothingOnTheWayIsMissed()
    {
        var me = Runner(out _, 94);
        foreach (var z in new[] { 104, 97, 100 })
            Thing("thin" + z, z, .2f);
        Step();
        me.Position = new(0, 0, 107);
        Assert.Equal("me began thin97, me began thin100, me began thin104", Step());
        Assert.Equal("me ended thin97, me ended thin100, me ended thin104", Step());
        me.Position = new(0, 0, 80); // too far for a step: it has been put there
        Assert.Equal("", Step());
    }

    /// <summary>Who dies of the first thing must not take the pickup behind it, and a coin that is gone does not pay again.</summary>
    [Fact]
    public void WhoIsSwitchedOffHearsNoMore()
    {
        var me = Runner(out var capsule, -10);
        var coin = Thing("coin", 0, 1, new Spy("coin", log));
        var wall = Thing("wall", 3, 1, new Spy("wall", log));
        me.Add(new Reaction(other => (other.Node == coin ? other : capsule).Enabled = false));
        Step();
        me.Position = new(0, 0, 8);
        Assert.Equal("me began coin, me began wall", Step());
        capsule.Enabled = true;
        Assert.Equal("me ended coin, me ended wall", Step());
    }

    /// <summary>The contact capsule grows when a roll ends; neither the roof below nor the bar behind is hit by that.</summary>
    [Theory]
    [InlineData(28, 0, 28, 400)]
    [InlineData(0, 7.5f, 32, 2)]
    public void StandingUpTouchesNothing(float height, float foot, float top, float length)
    {
        var size = new Vector3(17, top - foot, length);
        world.Add(new Node("Thing") { new BoxCollider { Size = size, Center = new(0, (foot + top) / 2, 0) } });
        var capsule = new CapsuleCollider { Probe = true, Trigger = true, Radius = 3.5f, Height = 4, Center = new(0, 4, 0) };
        var runner = world.Add(new Node("Runner", at: new(0, height, 2)) { capsule, new Spy("runner", log) });
        Step();
        capsule.Height = 10;
        capsule.Center = new(0, 7, 0);
        runner.Position += new Vector3(0, 0, 4);
        Assert.Equal("", Step());
    }

    /// <summary>Does something at the first touch.</summary>
    sealed class Reaction(Action<Collider> react) : Component
    {
        protected override void ContactBegan(Collider other) => react(other);
    }
}
