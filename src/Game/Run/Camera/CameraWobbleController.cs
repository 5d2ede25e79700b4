namespace Laneway;

/// <summary>Nods with the runner who comes down on his feet.</summary>
public sealed class CameraWobbleController : Component
{
    /// <summary>0 as it begins, 1 at rest.</summary>
    public float AnimationTime = 1;
    public float WobbleIntensity = 2.5f;

    /// <summary>In seconds.</summary>
    public float WobbleLength = .35f;

    // both end at 0: the end counts on
    public KeyCurve WobbleX_AC = new((0, 0), (.25f, -1), (.7f, .15f), (1, 0));
    public KeyCurve WobbleY_AC = new((0, 0));

    public void Wobble() => AnimationTime = 0;

    /// <summary>Degrees by which the camera looks past its aim in this frame.</summary>
    public Vector3 UpdateWobbleController()
    {
        var turn = new Vector3(-WobbleX_AC.At(AnimationTime), WobbleY_AC.At(AnimationTime), 0) * WobbleIntensity;
        AnimationTime = Math.Min(AnimationTime + Clock.Delta / WobbleLength, 1);
        return turn;
    }
}
