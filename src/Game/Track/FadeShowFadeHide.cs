namespace Laneway;

/// <summary>Things that appear where obstacles were cleared.</summary>
public sealed class FadeShowFadeHide : Component
{
    public void Show() { }
}
