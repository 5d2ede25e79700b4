using Art;

namespace Laneway;

/// <summary>The platform on which the runner waits.</summary>
sealed class MenuStage : Component
{
    const float Street = -60;

    /// <summary>Where runs lead: only between them, because the track lays its own.</summary>
    public required Node street;

    protected override void Wake() => World.Daylight = Lights.Menu;

    protected override void FirstStep()
    {
        Game.Instance.OnIntroRun += () => street.Active = false;
        Game.Instance.OnStageMenuSequence += Show;
    }

    void Show()
    {
        street.Active = true;
        var track = TrackController.Instance;
        track.ResetALLtrack();
        // in an event's street the cities are not there
        if (track.GetCacheCity(0) is { } start)
            InitAssets.Instance.SetDifferentSky(start, 1);
        World.Daylight = Lights.Menu;
    }

    public static Node Build()
    {
        var street = new Node("Street", at: new(0, 0, Street)) { StreetNodes.Of("Paris", 800) };
        return new("MenuStage")
        {
            new MenuStage { street = street },
            new Node("Platform", at: new(0, Station.Height, -120))
            {
                new Renderer("Models/Menu/Station"),
                Solid("Floor", new(10.3f, -2, -7), new(41.4f, 4, 106)),
                Solid("Inlay", new(0, -1.8f, 0), new(14, 4.4f, 14)),
                Turned(new("Board", at: new(7.8f, 5.95f, 7.5f)) { new Renderer("Models/Boards/normal") }, new(-80, 0, -9)),
            },
            new Node("Train", at: new(-20, 0, -58)) { TrainNodes.Train("Teal", 50) },
            Block(1),
            Block(2),
            street,
        };
    }

    /// <summary>One of the two blocks in which the platform stands.</summary>
    static Node Block(int number) =>
        new("Houses", at: new(0, 0, Street + (number - 3) * Art.Street.Block))
        {
            new Renderer($"Models/Menu/Street {number}"), new Renderer($"Models/Paris/Houses {number + 3}"),
        };

    static Node Solid(string name, Vector3 center, Vector3 size) => new(name) { new BoxCollider { Center = center, Size = size } };

    static Node Turned(Node node, Vector3 angles)
    {
        node.LocalRotation = Angles.ToQuaternion(angles);
        return node;
    }
}
