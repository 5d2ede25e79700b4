namespace Laneway;

/// <summary>When a piece of track is laid.</summary>
public enum TrackPieceType
{
    Normal = 0,
    Tutorial = 1,
    Jetpack = 2,
    Jetpacklanding = 3,
    SubsceneTransition = 4,
    CityTransition = 5,
    Transition = 6,
    TransitionEnd = 7,
    Chest = 8,
}
