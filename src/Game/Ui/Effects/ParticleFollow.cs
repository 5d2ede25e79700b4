namespace Laneway;

/// <summary>Goes along with something, but comes after it when that steps aside.</summary>
public sealed class ParticleFollow : Component
{
    /// <summary>Unset, what it hangs below.</summary>
    public Node? Target;

    /// <summary>About how long it takes to come after.</summary>
    public float TweenTime = .5f;
    float tweenVelocity;
    float x;

    protected override void TurnedOn()
    {
        Target ??= Node.Parent!;
        x = Target.Position.X;
        tweenVelocity = 0;
    }

    protected override void LateStep()
    {
        x = SmoothDamp.Next(x, Target!.Position.X, ref tweenVelocity, TweenTime, Clock.Delta);
        Node.Position = Target.Position with { X = x };
    }
}
