namespace Laneway;

/// <summary>An animal that waits at its own spot until the runner is as far from the place where they meet, and then runs there.</summary>
public sealed class MovingAnimal : MovingO
{
    public ClipPlayer? anim;
    public string idleClip = "idle";
    public string runClip = "run";

    float originLPosZForChild;
    bool moveFirstUpdate;

    protected override void Wake()
    {
        anim ??= Node.GetBelow<ClipPlayer>();
        base.Wake();
        originLPosZForChild = child?.LocalPosition.Z ?? 0;
        anim?.Rest();
    }

    public override void OnActivate()
    {
        base.OnActivate();
        Wait();
        anim?.Run(idleClip);
        moveFirstUpdate = true;
    }

    public override void OnDeactivate()
    {
        base.OnDeactivate();
        Wait();
        anim?.Rest();
    }

    protected override void Step()
    {
        if (originLPosZForChild < Distance * Speed)
            return;
        if (moveFirstUpdate)
            anim?.Fade(runClip, .1f);
        moveFirstUpdate = false;
        base.Step();
    }

    void Wait() => Place(new(0, 0, originLPosZForChild));
}
