namespace Laneway;

/// <summary>Turns a pickup. The pool of coins steps them all, so that a street full of them costs one step.</summary>
public sealed class PickupRotate : BaseO
{
    public required Node target;

    /// <summary>In degrees per second, and per unit of the way: neighbours turn one after another.</summary>
    public float speed = 180;
    public float rotatePhase = .9f;

    /// <summary>Where it lay when its piece was laid.</summary>
    public float Z { get; private set; }

    protected override void Wake()
    {
        base.Wake();
        Enabled = false;
    }

    public override void OnActivate()
    {
        Z = Node.Position.Z;
        CoinPool.Instance.AddActiveRotatePickups(this);
        Enabled = true;
    }

    public override void OnDeactivate()
    {
        CoinPool.Instance.RemoveActiveRotatePickups(this);
        Enabled = false;
    }

    public void PhasedRotate() =>
        target.LocalRotation = Angles.ToQuaternion(new(0, (float)((Clock.Now * speed + Z * rotatePhase) % 360), 0));
}
