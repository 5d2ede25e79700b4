namespace Laneway;

/// <summary>Moves what hangs from the upper edge below a part of the device that covers the picture.</summary>
public sealed class FreshUIAnchor(Anchor anchor) : Component
{
    protected override void TurnedOn()
    {
        if (UIScreenController.IphoneXshowBanner && VantuSdk.Instance.HasNotch())
            anchor.Offset = new(0, -VantuSdk.Instance.GetNotchHeight());
    }
}
