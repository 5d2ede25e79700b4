namespace Laneway;

/// <summary>High above the track.</summary>
public sealed class Flypack : CharacterState
{
    public bool headStart;
    public PropType powerType;
    public bool activateHeadstart;

    public void ResetTurboHeadstart() { }

    /// <summary>The piece to land on begins at this z.</summary>
    public void PlacePickups(float z) { }
}
