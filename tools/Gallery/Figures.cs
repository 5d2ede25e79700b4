using Art;

namespace Gallery;

/// <summary>Stands figures and boards up for a picture.</summary>
static class Figures
{
    static readonly Model shadow = Disc();

    /// <summary>A figure in the middle of a movement; the phase goes from 0 to 1.</summary>
    public static Node Pose(
        this World world, string who, Vector3 at, string clip, float phase = 0, float turn = 0, float lift = 0, string board = "")
    {
        var figure = Skeleton.Build(world.Catalog.Model("Models/Figures/" + who)!);
        figure.LocalPosition = new(0, lift, 0);
        figure.LocalRotation = Angles.ToQuaternion(new(0, turn, 0));
        var place = world.Add(new Node(who, at) { figure, new Node("Shadow") { new Renderer(shadow) } });
        if (board != "")
            figure.Find(Skeleton.PathTo(Bone.Board))!.Add(new Renderer("Models/Boards/" + board));
        var player = figure.Get<ClipPlayer>()!;
        player.Add(clip, world.Catalog.Clip("Clips/" + clip)!);
        player.Play(clip);
        player[clip]!.Phase = phase;
        player[clip]!.Speed = 0;
        player.Sample();
        return place;
    }

    public static Node Board(this World world, string name, Vector3 at, Vector3 turn)
    {
        var board = new Node(name, at) { new Renderer("Models/Boards/" + name) };
        board.LocalRotation = Angles.ToQuaternion(turn);
        return world.Add(board);
    }

    /// <summary>Writes a model of the catalog for other programs.</summary>
    public static void Export(string name, string folder)
    {
        using var world = new World(Contents.Catalog);
        var model = world.Catalog.Model(name) ?? throw new ArgumentException($"There is no model {name}.");
        var node = world.Add(model.Bones.Count > 0 ? Skeleton.Build(model) : new("Model") { new Renderer(model) });
        ObjExporter.MeshToFile(node.Get<Renderer>()!, Path.Combine(folder, name.Replace('/', ' ') + ".obj"), 1);
    }

    static Model Disc()
    {
        var mesh = new MeshBuilder();
        mesh.GroundDisc(new(0, .05f, 0), 3.8f, Shorthand.Rgb(0x2A2560), .5f);
        return new(new ModelPart(Pass.Shadow, mesh.ToMesh()));
    }
}
