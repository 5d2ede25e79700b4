/*
 * Checks the figures, boards and clips of the catalog for their weight and for the poses they
 * give. Most pose tests dress a skeleton with Add, set a phase by hand through Sample and then
 * read bones or corners, without letting time pass. The order matters: what is read belongs to the
 * phase sampled last.
 */
using Art;

namespace Tests;

public sealed class FigureTests
{
    [Theory]
    [InlineData("figures", 5500)]
    [InlineData("outfits", 5500)]
    [InlineData("boards", 900)]
    public void NobodyIsTooHeavyToDraw(string label, int ceiling)
    {
        var names = Contents.Catalog.Labelled(label);
        // The next check would pass on an empty list, for instance after a label was renamed.
        Assert.NotEmpty(names);
        Assert.DoesNotContain(names, name => Contents.Catalog.Model(name)!.Parts.Sum(part => part.Mesh.Triangles) > ceiling);
    }

    /// <summary>Short and long legs, large and small heads: a sole may sink in, which is .5 thick, but no foot.</summary>
    [Theory]
    [InlineData("slick")]
    [InlineData("turtlefok")]
    [InlineData("venice")]
    [InlineData("Guard")]
    public void EveryClipFitsEveryBody(string who)
    {
        using var world = new World(Contents.Catalog);
        foreach (var name in world.Catalog.Labelled("clips").Except(["Clips/intoWater", "Clips/guard_sink", "Clips/cart_drop"]))
        {
            var (figure, player) = Add(world, who, name);
            // Twenty-five phases, from 0 to 1 in steps of 1/24, both ends included.
            var heights = Enumerable.Range(0, 25).Select(i => FootOver(figure, player, i / 24f)).ToArray();
            Assert.True(heights.Min() > -.4f, $"{name} drives a foot {heights.Min()} into the ground");
            // In these clips one sole has to be on the ground at each phase, so the highest value
            // of the lower sole is bounded too. Others, such as a jump, may leave it.
            if (name is "Clips/idle" or "Clips/wave" or "Clips/proud" or "Clips/cool" or "Clips/signal")
                Assert.True(heights.Max() < .1f, $"{name} floats {heights.Max()} over the ground");
        }
    }

    /// <summary>Capes and gowns fold with the body, or they would stand upright under the barrier.</summary>
    [Fact]
    public void NothingStandsUpInARoll()
    {
        using var world = new World(Contents.Catalog);
        foreach (var name in world.Catalog.Labelled("figures"))
        {
            // Add puts the folder before the name itself, so it is cut off here.
            var (figure, player) = Add(world, name["Models/Figures/".Length..], "Clips/roll");
            var renderer = figure.Get<Renderer>()!;
            foreach (var phase in new[] { .1f, .2f, .3f, .5f })
            {
                Sample(player, phase);
                // The corners are placed by the bones as they stand now, which is why the phase
                // has to be sampled first.
                var highest = renderer.Model!.Parts[0].Mesh.Vertices.ToArray().Max(corner => renderer.PlaceOf(corner).Y);
                Assert.True(highest < 13, $"{name} is {highest} high at {phase}");
            }
        }
    }

    [Fact]
    public void LoopsEndWhereTheyBegin()
    {
        using var world = new World(Contents.Catalog);
        foreach (var name in world.Catalog.Labelled("clips").Where(name => world.Catalog.Clip(name)!.Wrap == Wrap.Loop))
        {
            var (figure, player) = Add(world, "slick", name);
            var ends = new[] { 0f, 1f }.Select(phase =>
            {
                Sample(player, phase);
                // ToArray keeps the places before the other phase moves the same bones. A point
                // beside the bone's origin is taken, as a bone that only turns would leave the
                // origin where it is.
                return Skeleton.Bones.Select(bone => figure.Find(Skeleton.PathTo(bone))!.ToWorld(Vector3.One)).ToArray();
            });
            Assert.All(ends.First().Zip(ends.Last()), pair => Assert.True(Vector3.Distance(pair.First, pair.Second) < .01f, name));
        }
    }

    /// <summary>Another runner is chosen while the old one plays a clip.</summary>
    [Fact]
    public void AFigureBecomesSomebodyElseInTheMiddleOfAClip()
    {
        using var world = new World(Contents.Catalog);
        var (figure, player) = Add(world, "venice", "Clips/idle");
        world.Run(.5f);
        var tall = figure.Find(Skeleton.PathTo(Bone.Head))!.Position.Y;

        Skeleton.Dress(figure, world.Catalog.Model("Models/Figures/turtlefok")!);
        world.Run(.5f);

        // The same node now carries a shorter body: the head has to sink to between .4 and .8 of
        // its old height although the clip goes on.
        Assert.InRange(figure.Find(Skeleton.PathTo(Bone.Head))!.Position.Y, tall * .4f, tall * .8f);
        // The player's own phase is passed, so the pose is measured where the clip has come to.
        Assert.InRange(FootOver(figure, player, player["clip"]!.Phase), -.1f, .1f);
    }

    /// <summary>
    /// The clip is entered under the fixed name "clip", by which Sample finds it. Each call adds
    /// another figure to the world.
    /// </summary>
    static (Node, ClipPlayer) Add(World world, string who, string clip)
    {
        var figure = world.Add(Skeleton.Build(world.Catalog.Model("Models/Figures/" + who)!));
        var player = figure.Get<ClipPlayer>()!;
        player.Add("clip", world.Catalog.Clip(clip)!);
        player.Play("clip");
        return (figure, player);
    }

    /// <summary>
    /// Setting the phase alone does not move the bones; the second call does.
    /// </summary>
    static void Sample(ClipPlayer player, float phase)
    {
        player["clip"]!.Phase = phase;
        player.Sample();
    }

    /// <summary>How high the lower sole is.</summary>
    static float FootOver(Node figure, ClipPlayer player, float phase)
    {
        Sample(player, phase);
        var feet = new[] { Bone.LeftFoot, Bone.RightFoot }.ToDictionary(bone => (int)bone, bone => figure.Find(Skeleton.PathTo(bone))!);
        var lowest = float.MaxValue;
        // Corners are stored relative to their bone, so a foot's node brings them into the world.
        // Corners of other bones are passed over; a mesh without any on the feet would give
        // float.MaxValue.
        foreach (var vertex in figure.Get<Renderer>()!.Model!.Parts[0].Mesh.Vertices)
            if (feet.TryGetValue((int)vertex.Bone, out var foot))
                lowest = MathF.Min(lowest, foot.ToWorld(vertex.Position).Y);
        return lowest;
    }
}
