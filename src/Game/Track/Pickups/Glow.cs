namespace Laneway;

/// <summary>The light around a pickup, and how it floats.</summary>
public sealed class Glow : Component
{
    public Renderer? meshRenderer;
    public ClipPlayer? anim;

    public void SetVisible(bool visible)
    {
        meshRenderer?.Enabled = visible;
        if (visible)
            anim?.Play();
        else
            anim?.Stop();
    }
}
