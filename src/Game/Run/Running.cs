namespace Laneway;

/// <summary>On foot: the way to move to which all others return.</summary>
public sealed class Running : CharacterState
{
    /// <summary>The runner stands still, on his way back to a checkpoint.</summary>
    public bool Pause { get; set; }
}
