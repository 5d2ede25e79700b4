namespace Laneway;

/// <summary>Something beside the way that stirs a fixed time before the runner arrives, however fast he is.</summary>
public abstract class TriggerO : BaseO
{
    /// <summary>The volume that he runs into; it is put as far ahead as that time needs.</summary>
    public OnTriggerObject? onTrigger;
    public ClipPlayer? anim;
    public string? idleClip;

    /// <summary>Seconds that it stirs before the runner arrives.</summary>
    public float interval = .5f;
    public Particles? triggerParticle;

    protected override void Wake()
    {
        onTrigger?.OnEnter += TriggerOnEnter;
        base.Wake();
        OnDeactivate();
    }

    public override void OnActivate()
    {
        if (onTrigger is null)
            return;
        var game = Game.Instance;
        onTrigger.Node.LocalPosition = new(0, 0, -interval * (game.currentSpeed > 0 ? game.currentSpeed : game.speed.min));
        if (idleClip is not null && anim?.Has(idleClip) == true)
            anim.Run(idleClip);
        triggerParticle?.Stop();
    }

    public override void OnDeactivate()
    {
        if (onTrigger is not null)
            anim?.Rest();
        triggerParticle?.Stop();
    }

    protected virtual void TriggerOnEnter(Collider other) { }

    protected static bool IsRunner(Collider other) => other.Node.Layer == Layers.Character;
}
