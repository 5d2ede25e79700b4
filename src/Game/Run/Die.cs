namespace Laneway;

/// <summary>The run is over, or the player goes on.</summary>
public sealed class Die : CharacterState
{
    /// <summary>The player has declined to go on.</summary>
    public bool SkipRevive { get; set; }
}
