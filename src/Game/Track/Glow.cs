namespace Laneway;

/// <summary>The light around a pickup.</summary>
public sealed class Glow : Component
{
    public Renderer? meshRenderer;

    public void SetVisible(bool visible) => meshRenderer?.Enabled = visible;
}
