namespace Laneway;

/// <summary>From when on a touch is a swipe, and two are a double tap.</summary>
public sealed class SwipeInfo
{
    /// <summary>In world units, two units ahead of the camera.</summary>
    public float distanceMin = .1f;

    /// <summary>Seconds from the first touch on in which a second one makes a double tap.</summary>
    public float doubleTapDuration = .3f;
}
