namespace Laneway;

/// <summary>The tabs of the shop.</summary>
public sealed class UIFooterHandler : Component
{
    public void CloseUpgradeTip() { }
}
