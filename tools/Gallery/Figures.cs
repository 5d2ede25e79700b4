using Art;

namespace Gallery;

/// <summary>Stands figures and boards up for a picture.</summary>
static class Figures
{
    static readonly Model shadow = Disc();

    /// <summary>A figure in the middle of a movement; the phase goes from 0 to 1.</summary>
    public static Node Pose(this World world, string model, Vector3 at, string clip, float phase = 0, float turn = 0)
    {
        var figure = Skeleton.Build(world.Catalog.Model(model)!);
        figure.LocalRotation = Angles.ToQuaternion(new(0, turn, 0));
        var place = world.Add(new Node(model, at) { figure, new Node("Shadow") { new Renderer(shadow) } });
        var player = figure.Get<ClipPlayer>()!;
        player.Add(clip, world.Catalog.Clip("Clips/" + clip)!);
        player.Play(clip);
        (player[clip]!.Phase, player[clip]!.Speed) = (phase, 0);
        player.Sample();
        return place;
    }

    static Model Disc()
    {
        var mesh = new MeshBuilder();
        mesh.GroundDisc(new(0, .05f, 0), 3.8f, Shorthand.Rgb(0x2A2560), .5f);
        return new(new ModelPart(Pass.Shadow, mesh.ToMesh()));
    }
}
