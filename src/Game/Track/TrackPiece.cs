namespace Laneway;

/// <summary>A stretch of track, laid again and again.</summary>
public sealed class TrackPiece : Component
{
    /// <summary>What appears in place of obstacles that were cleared.</summary>
    public FadeShowFadeHide[] fadeShowFadeHides = [];
}
