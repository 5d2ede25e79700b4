namespace Laneway;

/// <summary>From when on a touch is a swipe.</summary>
public sealed class SwipeInfo
{
    /// <summary>In world units, two units ahead of the camera.</summary>
    public float distanceMin = .1f;
}
