namespace Laneway;

/// <summary>Makes the models of boards.</summary>
public sealed class HelmetModelPreviewFactory : Component
{
    public void PrepareHelmet(Helmets.HelmType helmet) { }
}
