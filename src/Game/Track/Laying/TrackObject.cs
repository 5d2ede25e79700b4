namespace Laneway;

/// <summary>Tells all behaviours of a thing on the track when its piece is laid and when it is taken away.</summary>
public class TrackObject : Component
{
    public event Action? OnActivate;
    public event Action? OnDeactivate;

    public void Activate() => OnActivate.Raise();

    public void Deactivate() => OnDeactivate.Raise();

    /// <summary>Of several things in one place only this is there.</summary>
    public static void ShowOne(TrackObject[] things, TrackObject chosen)
    {
        foreach (var thing in things)
        {
            thing.Deactivate();
            thing.Node.Active = thing == chosen;
        }
        chosen.Activate();
    }
}
