namespace Laneway;

/// <summary>Shows whoever stands on it from all sides but the back.</summary>
public sealed class Turntable : Component
{
    const float Degrees = 48;
    const float Seconds = 9;

    /// <summary>He leans towards the player, and turns about his own middle.</summary>
    public required Vector3 axis;
    float time;

    protected override void TurnedOn() => Begin();

    /// <summary>From the front.</summary>
    public void Begin() => time = 0;

    protected override void Step()
    {
        time = (time + Clock.RealDelta) % Seconds;
        Node.LocalRotation = Quaternion.CreateFromAxisAngle(axis, Degrees * MathF.PI / 180 * MathF.Sin(time / Seconds * MathF.Tau));
    }
}
