using Art;
using static Art.Shorthand;

namespace Gallery;

static class ShapeExhibits
{
    static readonly Exhibit[] all = [new("shapes", Shapes)];

    static void Shapes(World world)
    {
        world.Follow();
        var ground = new MeshBuilder();
        ground.Box(new(0, -1, 300), new(90, 2, 700), Rgb(0xB9B2CF), 0);
        world.Show(new(new ModelPart(Pass.Solid, ground.ToMesh())));
        var box = new MeshBuilder();
        box.Box(new(0, 6, 0), new(12, 12, 12), Rgb(0xE8457A), .7f);
        var model = new Model(new ModelPart(Pass.Solid, box.ToMesh()));
        for (var i = 0; i < 12; i++)
            world.Show(model, at: new(i % 3 * 20 - 20, 0, 20 + 25 * i), turn: 15 * i);
    }
}
