using Art;

namespace Laneway;

/// <summary>A runner waits on the platform.</summary>
sealed class MenuStage : Component
{
    protected override void Wake() => World.Daylight = Lights.Menu;

    public static Node Build() => new("MenuStage")
    {
        new MenuStage(),
        new Node("Platform", at: new(0, Station.Height, -120))
        {
            new Renderer("Models/Menu/Station"),
            Turned(Runner(), new(0, 176, 0)),
            Turned(new("Board", at: new(6.2f, 5.95f, 7.5f)) { new Renderer("Models/Boards/normal") }, new(-80, 0, -9)),
        },
        new Node("Train", at: new(-20, 0, -58)) { TrainNodes.Train("Teal", 50) },
        new Node("City", at: new(0, 0, -180)) { StreetNodes.Of("Paris", 800) },
        new Node("Horizon") { new Renderer("Models/Paris/Horizon") },
    };

    static Node Runner()
    {
        var figure = Skeleton.Build(Contents.Catalog.Model("Models/Figures/slick")!);
        var player = figure.Get<ClipPlayer>()!;
        player.Add("idle", Contents.Catalog.Clip("Clips/idle")!);
        player.Play();
        figure.LocalPosition = new(0, .4f, 0);
        return figure;
    }

    static Node Turned(Node node, Vector3 angles)
    {
        node.LocalRotation = Angles.ToQuaternion(angles);
        return node;
    }
}
