namespace Tests;

public sealed class GlideTests
{
    static readonly Mesh corner = new([new(default, Vector3.UnitY, Vector4.One)], [0, 0, 0]);

    /// <summary>Where the picture shows a thing, in units from the eye.</summary>
    static Vector3 Seen(World world, float share, string name)
    {
        world.Glide.Share = share;
        world.Glide.Show();
        var place = world.Root.Find(name)!.Position - world.FindObject<Camera>()!.Node.Position;
        world.Glide.Hide();
        return place;
    }

    static World Play(Node thing, Action step)
    {
        var world = new World();
        world.Glide.Share = .5f;
        world.Add(new("Eye", new(0, 5, -20)) { new Camera() });
        world.Add(thing);
        world.Add(new("Hand") { new Doer { stepped = step } });
        world.Run(.1f);
        return world;
    }

    [Fact]
    public void BetweenTwoStepsThingsAreOnTheirWay()
    {
        Node arm = new("Arm", new(0, 2, 0));
        Node thing = new("Thing") { arm };
        using var world = Play(thing, () =>
        {
            thing.LocalPosition += new Vector3(0, 0, 3);
            arm.LocalPosition += new Vector3(0, 1, 0);
        });
        var there = thing.Position;
        var hand = arm.Position;
        Assert.Equal(there.Z - 3 * .75f + 20, Seen(world, .25f, "Thing").Z, .001f);
        Assert.Equal(hand.Y - .75f - 5, Seen(world, .25f, "Thing/Arm").Y, .001f);
        Assert.Equal((there, hand), (thing.Position, arm.Position));
    }
}
