namespace Laneway;

/// <summary>Leads one actor of the menu's stage from point to point.</summary>
public sealed class PointsManager : Component
{
    public void OnUpdate() { }
}
