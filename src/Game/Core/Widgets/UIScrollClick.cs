namespace Laneway;

/// <summary>Hands clicks on a list to its screen.</summary>
public sealed class UIScrollClick : Component
{
    public required IScrollClick target;

    protected override void Clicked() => target.ScrollClicked(Pointer.Position);
}
