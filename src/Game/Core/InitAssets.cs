namespace Laneway;

/// <summary>Sky, fog and light of the scene.</summary>
public sealed class InitAssets : Component
{
    public void ApplySkyFogRate(float rate) { }

    /// <summary>The sky of another city, and what stands behind it.</summary>
    public void SetDifferentSky(City city, float rate) { }

    /// <summary>Gives models the materials that belong to this scene.</summary>
    public void NotifyInitMaterials(params ReadOnlySpan<Renderer?> renderers) { }

    /// <summary>The light that throws the runner's shadow, for his height above the ground.</summary>
    public void SetCharacterShadowLight(float height) { }
}
