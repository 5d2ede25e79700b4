namespace Laneway;

/// <summary>Plays the clip of its object whenever that is switched on.</summary>
public sealed class Starter : Component
{
    protected override void TurnedOn() => Node.Get<ClipPlayer>()!.Play();
}
