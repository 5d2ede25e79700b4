namespace Laneway;

/// <summary>A coin on something that moves: each time it begins where it was built.</summary>
public sealed class MovingCoin : Component
{
    Vector3 originePos;
    Node? coin;

    protected override void Wake()
    {
        originePos = Node.LocalPosition;
        if (Game.Found is null)
            return;
        if (Node.Children.Count > 0)
            coin = Node.Children[0];
        else
            World.Log.Info("No coin child");
        var hub = Node.Get<TrackObject>()!;
        hub.OnActivate += OnActivate;
        hub.OnDeactivate += OnDeactivate;
        Enabled = false;
    }

    void OnActivate()
    {
        Enabled = true;
        Node.LocalPosition = originePos;
        coin?.LocalPosition = default;
    }

    void OnDeactivate() => Enabled = false;
}
