namespace Laneway;

/// <summary>Things that appear where obstacles were cleared.</summary>
public sealed class FadeShowFadeHide : Component
{
    TrackObject[] trackObjects = [];
    bool shown;

    protected override void Wake()
    {
        trackObjects = [.. Node.AllBelow<TrackObject>()];
        Hide();
    }

    /// <summary>Once is enough: what already shows would be laid a second time. What this time is not there stays away.</summary>
    public void Show()
    {
        if (shown || Node.Parent is { ActiveInTree: false })
            return;
        shown = true;
        Node.Active = true;
        foreach (var thing in trackObjects)
            thing.Activate();
    }

    public void Hide()
    {
        Node.Active = false;
        shown = false;
    }
}
