namespace Laneway;

/// <summary>Everything here and below moves while its piece is laid.</summary>
public sealed class AnimationsActivator : BaseO
{
    List<ClipPlayer> animations = [];

    protected override void Wake()
    {
        animations = Node.AllBelow<ClipPlayer>();
        base.Wake();
        OnDeactivate();
    }

    public override void OnActivate() => animations.ForEach(static player => player.Run());

    public override void OnDeactivate() => animations.ForEach(static player => player.Rest());
}
