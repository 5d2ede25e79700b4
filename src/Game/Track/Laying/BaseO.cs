namespace Laneway;

/// <summary>What a thing on the track does when its piece is laid and taken away. Needs a <see cref="TrackObject"/> beside it.</summary>
public abstract class BaseO : Component
{
    protected override void Wake()
    {
        var hub = Node.Get<TrackObject>()!;
        hub.OnActivate += OnActivate;
        hub.OnDeactivate += OnDeactivate;
    }

    public virtual void OnActivate() { }

    public virtual void OnDeactivate() { }
}
