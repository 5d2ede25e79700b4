namespace Laneway;

/// <summary>Makes the camera tremble for a moment.</summary>
public sealed class CameraShakeController : Component
{
    /// <summary>0 as it begins, 1 at rest.</summary>
    public float AnimationTime = 1;
    public float ShakeIntensity = 30;

    /// <summary>In seconds.</summary>
    public float ShakeLength = .5f;

    Vector3 diff;

    public void Shake()
    {
        AnimationTime = 0;
        diff = default;
    }

    /// <summary>How far the camera is off its place in this frame.</summary>
    public Vector3 UpdateShakeController()
    {
        diff += World.Random.InSphere() * ShakeIntensity;
        var off = diff * (1 - AnimationTime) * Clock.Delta;
        AnimationTime = Math.Min(AnimationTime + Clock.Delta / ShakeLength, 1);
        return off;
    }
}
