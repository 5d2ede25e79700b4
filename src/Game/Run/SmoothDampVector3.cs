/*
 * Bundles three SmoothDampFloat, one for each axis. Set Target, call Update to move on, then read
 * Value and Velocity.
 */
namespace Laneway;

/// <summary>A place that follows its target smoothly, each axis by itself.</summary>
public sealed class SmoothDampVector3(Vector3 value, float smoothTime)
{
    readonly SmoothDampFloat x = new(value.X, smoothTime);
    readonly SmoothDampFloat y = new(value.Y, smoothTime);
    readonly SmoothDampFloat z = new(value.Z, smoothTime);

    public float SmoothTime
    {
        // The constructor and the setter give the three axes the same time, so x can speak for
        // all.
        get => x.SmoothTime;
        set => x.SmoothTime = y.SmoothTime = z.SmoothTime = value;
    }

    public Vector3 Target
    {
        get => new(x.Target, y.Target, z.Target);
        set => (x.Target, y.Target, z.Target) = (value.X, value.Y, value.Z);
    }

    public Vector3 Value
    {
        get => new(x.Value, y.Value, z.Value);
        set => (x.Value, y.Value, z.Value) = (value.X, value.Y, value.Z);
    }

    public Vector3 Velocity => new(x.Speed, y.Speed, z.Speed);

    public void Update()
    {
        x.Update();
        y.Update();
        z.Update();
    }
}
