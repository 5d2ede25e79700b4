namespace Laneway;

/// <summary>A crocodile that comes running and snaps at the runner once he is near.</summary>
public sealed class MovingOCrocodile : MovingO
{
    /// <summary>How near he is when it snaps.</summary>
    public float trigger = 40;
    public ClipPlayer? anim;
    public string runClip = "run";

    /// <summary>Moves the neck alone, over the run.</summary>
    public string attackClip = "snap";
    public string? audioClip = "crocodile_snap";

    bool firstPlayAttackClip;

    protected override void Wake()
    {
        anim ??= Node.GetBelow<ClipPlayer>();
        base.Wake();
        anim?.Rest();
    }

    public override void OnActivate()
    {
        base.OnActivate();
        anim?.Run(runClip);
        anim?[attackClip].Enabled = false;
        firstPlayAttackClip = true;
    }

    public override void OnDeactivate()
    {
        base.OnDeactivate();
        anim?.Rest();
    }

    protected override void Step()
    {
        base.Step();
        if (!firstPlayAttackClip || Distance >= trigger || !IsToCome)
            return;
        firstPlayAttackClip = false;
        anim?.Play(attackClip);
        if (audioClip is not null)
            AudioPlayer.Instance.PlaySound(audioClip, restart: true);
    }
}
