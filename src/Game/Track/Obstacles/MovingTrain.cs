namespace Laneway;

/// <summary>A train that comes towards the runner, and may stop in front of him.</summary>
public sealed partial class MovingTrain : MovingO
{
    const float BrakingDistance = 500;

    public Type type = Type.Along;
    public bool willStop;

    /// <summary>How far from the runner it then halts.</summary>
    public int distanceWhenStop;

    /// <summary>How near he is when what moves on it begins to.</summary>
    public int distanceWhenAnimation = 200;

    /// <summary>Moves with the body.</summary>
    public Node? childFollow;

    List<ClipPlayer> anims = [];
    bool startAnimation;
    bool hasStopped;

    public override float Distance => Gap - distanceWhenStop;
    public override float Speed => willStop ? speed * Math.Clamp(Distance / BrakingDistance, 0, 1) : speed;

    protected override void Wake()
    {
        base.Wake();
        anims = Node.AllBelow<ClipPlayer>();
        anims.ForEach(static player => player.Rest());
        AddVoice();
        if (type == Type.Along && Collider is { } box)
            Shorten(box);
    }

    /// <summary>What is solid stays in its place, so the runner passes it more slowly than he passes the train.</summary>
    void Shorten(BoxCollider box)
    {
        box.Size = box.Size with { Z = box.Size.Z / (speed + 1) };
        box.Center = new(0, box.Center.Y, box.Center.Z / (speed + 1) + 1);
    }

    public override void OnActivate()
    {
        base.OnActivate();
        startAnimation = false;
        hasStopped = false;
        Listen();
    }

    public override void OnDeactivate()
    {
        base.OnDeactivate();
        anims.ForEach(static player => player.Rest());
        Hush();
    }

    protected override void Step()
    {
        if (hasStopped)
            return;
        base.Step();
        if (autoPilot)
            return;
        Sound();
        if (willStop && Gap <= distanceWhenStop)
        {
            hasStopped = true;
            if (IsToCome)
                AudioPlayer.Instance.PlaySound("train_bell");
        }
        if (startAnimation || Gap > distanceWhenAnimation)
            return;
        startAnimation = true;
        foreach (var player in anims)
            if (player.Node.ActiveInTree)
                player.Run();
    }

    protected override void Place(Vector3 body)
    {
        base.Place(body);
        childFollow?.LocalPosition = body;
    }
}
