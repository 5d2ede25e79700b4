namespace Laneway;

/// <summary>Plays the runner's clips.</summary>
public sealed class CharacterRendering : Component
{
    public ClipPlayer characterAnimation = null!;
    public CharacterModel characterModel = null!;

    public void Initialize() { }

    /// <summary>Where the splash of a fall into water will be.</summary>
    public void SetPYFallIntoWaterPs(float y) { }

    /// <summary>A ring on the water at this height.</summary>
    public void ShowLianYiPs(float y) { }
}
