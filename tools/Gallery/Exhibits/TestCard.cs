using Art;

namespace Gallery;

/// <summary>Plain boxes whose colours tell whether everything is drawn where it belongs; a test reads them.</summary>
static class TestCard
{
    static readonly Exhibit[] all = [new("test-card", Draw, Scale: 1)];
    static readonly Vector3 red = Vector3.UnitX;
    static readonly Vector3 green = Vector3.UnitY;
    static readonly Vector3 blue = Vector3.UnitZ;

    static void Draw(World world)
    {
        world.Daylight = new() { Bend = 0 };
        world.Look(default, Vector3.UnitZ, 60);
        world.Show(Box(red), new(-20, 0, 100));
        var copies = Box(blue);
        for (var i = 0; i < 3; i++)
            world.Show(copies, new(20, 20 - 20 * i, 100));
        // the nearer one covers the other, whichever comes first
        world.Show(Box(green), new(0, 30, 100));
        world.Show(Box(red), new(0, 36, 120));
        world.Show(Box(red), new(0, -36, 120));
        world.Show(Box(green), new(0, -30, 100));
        world.Add(new("Figure", new(-20, -30, 100)) { new Renderer(Box(red + green, "Hand")), new Node("Hand", new(0, 15, 0)) });

        // of a box half outside its panel only the inner half is seen
        var model = new Node("Model", new(100, 0, 0)) { new Renderer(Box(blue + green)) };
        model.LocalScale = new(10);
        var panel = new Panel { Clip = new(default, new(200, 200)) };
        // what cannot be drawn costs nothing else; down there the camera does not look for it
        var broken = new Node("Broken", new(0, -1e6f, 0)) { new Renderer(new Model(new ModelPart(Pass.Solid, null!))) };
        world.Add(new("Canvas") { new Canvas(), broken, new Node("Panel") { panel, model } });
    }

    static Model Box(Vector3 color, params string[] bones)
    {
        var mesh = new MeshBuilder { Glow = 1 };
        mesh.Box(default, new(10, 10, 10), color, 0);
        return new(new ModelPart(bones.Length > 0 ? Pass.Character : Pass.Solid, mesh.ToMesh())) { Bones = bones };
    }
}
