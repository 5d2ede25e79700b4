/*
 * Runs the ClipPlayer of its own node between OnActivate and OnDeactivate, at rest from Wake on;
 * without a player nothing happens.
 */
namespace Laneway;

/// <summary>Moves while its piece is laid.</summary>
public sealed class AnimationActivator : BaseO
{
    ClipPlayer? anim;

    protected override void Wake()
    {
        anim = Node.Get<ClipPlayer>();
        base.Wake();
        OnDeactivate();
    }

    public override void OnActivate() => anim?.Run();

    public override void OnDeactivate() => anim?.Rest();
}
