namespace Laneway;

/// <summary>High above the track.</summary>
public sealed class Flypack : CharacterState
{
    public bool isActive;
    public bool headStart;
    public PropType powerType;
    public bool activateHeadstart;

    /// <summary>How long a change of lanes is up there.</summary>
    public float characterChangeTrackLength = 60;

    public void ResetTurboHeadstart() { }

    /// <summary>The piece to land on begins at this z.</summary>
    public void PlacePickups(float z) { }
}
