namespace Laneway;

/// <summary>Turns a pickup. The pool of coins steps them all, so that a street full of them costs one step.</summary>
public sealed class PickupRotate : BaseO
{
    const float Passed = 5;

    public required Node target;

    /// <summary>Degrees in a second.</summary>
    public float speed = 180;

    /// <summary>Degrees for each unit of the way: neighbours turn one after another.</summary>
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
        target.Active = true;
        Enabled = true;
    }

    public override void OnDeactivate()
    {
        CoinPool.Instance.RemoveActiveRotatePickups(this);
        Enabled = false;
    }

    /// <summary>What hangs over the runner's head is not seen once he has passed it: it would cover him.</summary>
    /// <param name="z">Where he is.</param>
    public void PhasedRotate(float z, float head)
    {
        target.Active = Z > z - Passed || target.Position.Y < head;
        target.LocalRotation = Angles.ToQuaternion(new(0, (float)((Clock.Now * speed + Z * rotatePhase) % 360), 0));
    }
}
