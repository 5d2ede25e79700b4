/*
 * Checks what a DrawList collects for a camera: which objects are in view, which copies share a
 * batch, where they stand and how they are tinted. Stage builds a world with the eye at z 1000,
 * and Show makes a node with the shared model, its z counted from the eye. Gather fills a new list
 * from the world's camera, and the tests read its batches by pass. Tests with particles step the
 * world first, so that some are flying.
 */
namespace Tests;

public sealed class DrawListTests
{
    static readonly Mesh near = Triangle();
    static readonly Mesh far = Triangle();
    /// <summary>
    /// Static fields are set in the order they are written, so the two meshes must stand above the
    /// model that takes them. Nodes from Show share this model, which lets their copies fall into
    /// one batch.
    /// </summary>
    static readonly Model model = new(new ModelPart(Pass.Solid, near, far));

    /// <summary>With fewer triangles it is drawn together with others.</summary>
    static Mesh Triangle(int times = 100)
    {
        Vector3[] corners = [default, Vector3.UnitX, Vector3.UnitY];
        int[] faces = [.. Enumerable.Range(0, times).SelectMany(static _ => (int[])[0, 2, 1])];
        return new([.. corners.Select(corner => new Vertex(corner, -Vector3.UnitZ, Vector4.One))], faces);
    }

    static DrawList Gather(World world)
    {
        var list = new DrawList();
        list.Gather(world.FindObject<Camera>()!);
        return list;
    }

    static World Stage(params Node[] nodes)
    {
        var world = new World();
        world.Add(new("Eye", new(0, 0, 1000)) { new Camera() });
        foreach (var node in nodes)
            world.Add(node);
        return world;
    }

    static Node Show(float x, float y, float z, int layer = 0) => new("Thing", new(x, y, 1000 + z), layer: layer) { new Renderer(model) };

    /// <summary>
    /// The last two cases enclose the upper edge of the view: at a distance of 500 a height of 260
    /// (slope .52) is inside and 330 (slope .66) is outside.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 100, true)]
    [InlineData(0, 0, -10, false)]
    [InlineData(0, 0, 800, false)]
    [InlineData(300, 0, 100, false)]
    [InlineData(0, -1000, 100, false)]
    [InlineData(0, 260, 500, true)]
    [InlineData(0, 330, 500, false)]
    public void OnlyWhatIsInViewIsDrawn(float x, float y, float z, bool seen)
    {
        using var world = Stage(Show(x, y, z));
        Assert.Equal(seen ? 1 : 0, Gather(world)[Pass.Solid].Count);
    }

    [Fact]
    public void EqualMeshesAreOneDrawAndFarOnesAreSimpler()
    {
        using var world = Stage(Show(0, 0, 50), Show(5, 0, 60), Show(0, 0, 300), Show(2, 0, 70, layer: 3), Show(0, 0, 90));
        world.Root.Children[^1].Active = false;
        var camera = world.FindObject<Camera>()!;
        camera.LayerReach[3] = 60;
        camera.Layers = ~0u;
        var list = Gather(world);

        // The thing at 300 takes the far mesh, the one at 90 is switched off, and the one at 70
        // lies beyond the reach of 60 set for its layer. That leaves 50 and 60 for the near mesh.
        Assert.Equal([(near, 2), (far, 1)], list[Pass.Solid].Select(batch => (batch.Mesh, batch.Copies.Length)));
        Assert.Equal(50, list[Pass.Solid][0].Copies[0].Place.Z.W);
        // A reach of 0 sets no limit, so the thing at 70 joins the two near ones.
        camera.LayerReach[3] = 0;
        Assert.Equal(3, Gather(world)[Pass.Solid][0].Copies.Length);
        camera.Layers = 1 << 3;
        Assert.Equal(1, Assert.Single(Gather(world)[Pass.Solid]).Copies.Length);
    }

    [Fact]
    public void ASharedMaterialChangesAllThatShowItACopyOnlyItsOwn()
    {
        using var world = Stage(Show(0, 0, 50), Show(5, 0, 50), Show(0, 5, 50));
        var renderers = world.Root.AllBelow<Renderer>();
        renderers[0].Materials[0]["_Factor"] = 2;
        // The copy is made after _Factor became 2 and has that value too; the world's .5 then
        // brings the factor of both materials back to 1.
        renderers[2].Materials = [renderers[2].Materials[0].Copy("clone_")];
        renderers[2].Materials[0]["_MainColor"] = new Vector4(1, 0, 0, .5f);
        world.Globals["_Factor"] = .5f;

        var batches = Gather(world)[Pass.Solid];
        Assert.Equal([2, 1], batches.Select(batch => batch.Copies.Length));
        Assert.Equal(Vector4.One, batches[0].Copies[1].Tint);
        Assert.Equal(new(1, 0, 0, .5f), batches[1].Copies[0].Tint);
    }

    [Fact]
    public void AFigureIsMovedByTheObjectsNamedLikeItsBones()
    {
        var skin = new Model(new ModelPart(Pass.Character, near)) { Bones = ["Hand", "Tail"] };
        var hand = new Node("Hand", new(0, 3, 0));
        using var world = Stage(
            new Node("Hero", new(0, 0, 1050))
            {
                new Node("Arm", new(2, 0, 0)) { hand },
                new Node("Skin") { new Renderer(skin) },
            }
        );
        var renderer = world.FindObject<Renderer>()!;
        renderer.Skeleton = renderer.Node.Parent;
        // The hand adds up its parents, (0, 0, 1050) + (2, 0, 0) + (0, 3, 0), less the eye's 1000.
        // No node is called Tail, so that bone stays at the figure's own place.
        Assert.Equal([new(2, 3, 50), new(0, 0, 50)], Places());

        hand.Destroy();
        world.Step();
        renderer.Node.Parent!.Add(new Node("Hand", new(0, 7, 0)));
        Assert.Equal(new(0, 7, 50), Places()[0]);

        Vector3[] Places()
        {
            var bones = Gather(world)[Pass.Character][0].Bones.ToArray();
            return [.. bones.Select(bone => new Vector3(bone.X.W, bone.Y.W, bone.Z.W))];
        }
    }

    [Fact]
    public void SmallThingsOfManyKindsAreOneDraw()
    {
        using var world = Stage(
            [.. Enumerable.Range(1, 3)
                .Select(i => new Node("Thing", new(i, 0, 1050)) { new Renderer(new Model(new ModelPart(Pass.Shadow, Triangle(1)))) })]);
        var list = Gather(world);
        Assert.Empty(list[Pass.Shadow]);
        // Joined gives corners already moved to their places, three to a triangle. The first is
        // the mesh's zero point, so its X is that of the node.
        Assert.Equal([1, 2, 3], list.Joined(Pass.Shadow).ToArray().Chunk(3).Select(corners => corners[0].Position.X));
    }

    [Fact]
    public void EqualParticlesAreOneDrawWhoeverSendsThem()
    {
        using var world = Stage(
            [.. new[] { -50, -50, 50, 60 }
                .Select(z => new Node("Source", new(0, 0, 1000 + z)) { new Particles(new() { Burst = 2, Life = 9 }) })]);
        world.Step();
        Assert.Equal([4], Gather(world)[Pass.Pale].Select(batch => batch.Copies.Length));
    }

    /// <summary>The street runs into the snow, and the camera with it.</summary>
    [Theory]
    [InlineData(15, 0)]
    [InlineData(30, .5f)]
    [InlineData(60, 1)]
    public void NoFlakeFillsThePicture(float way, float size)
    {
        using var world = Stage(new Node("Source", new(0, 0, 1000 + way)) { new Particles(new() { Burst = 1, Life = 9, Near = 20 }) });
        world.Step();
        // The sizes fit a growth from 0 at Near to 1 at twice Near: (30 - 20) / 20 = .5. Sum also
        // gives 0 if there is no batch.
        Assert.Equal(size, Gather(world)[Pass.Pale].Sum(static batch => batch.Copies[0].Place.X.X), .01f);
    }

    [Fact]
    public void ARibbonSlidesOutOnOneSideAndInOnTheOther()
    {
        var ribbon = new Model(new ModelPart(Pass.Solid, near) { Repeats = true });
        using var world = Stage(new Node("Clouds", new(0, 0, 1050)) { new Renderer(ribbon) });
        world.FindObject<Renderer>()!.Materials[0]["_MainTex"] = 3.25f;
        // Whole turns drop out of 3.25, which leaves .25; the second copy lies one mesh width, 1,
        // beside it and fills the gap.
        Assert.Equal([.25f, -.75f], Gather(world)[Pass.Solid][0].Copies.ToArray().Select(copy => copy.Place.X.W));
    }

    [Fact]
    public void WhatStandsInTheInterfaceIsNotOnTheStage()
    {
        using var world = Stage(new Node("Canvas") { new Canvas(), Show(0, 0, 50) });
        // At scale one the thing stands 50 before the eye, where it would be seen if no canvas
        // were above it.
        world.Root.GetBelow<Canvas>()!.Node.LocalScale = Vector3.One;
        Assert.Empty(Gather(world)[Pass.Solid]);
    }
}
