namespace Laneway;

/// <summary>Plays the runner's clips.</summary>
public sealed class CharacterRendering : Component
{
    public ClipPlayer characterAnimation = null!;
    public CharacterModel characterModel = null!;

    public void Initialize() { }
}
