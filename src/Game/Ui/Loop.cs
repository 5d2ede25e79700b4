namespace Laneway;

/// <summary>Plays the clip beside it over and over, from the moment it is seen.</summary>
public sealed class Loop : Component
{
    protected override void TurnedOn() => Node.Get<ClipPlayer>()!.Play();
}
