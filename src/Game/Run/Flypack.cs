namespace Laneway;

/// <summary>High above the track.</summary>
public sealed class Flypack : CharacterState
{
    public bool headStart;
    public PropType powerType;
    public bool activateHeadstart;

    public void ResetTurboHeadstart() { }
}
