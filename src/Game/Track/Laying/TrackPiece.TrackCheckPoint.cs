namespace Laneway;

public sealed partial class TrackPiece
{
    /// <summary>A place to begin anew: how high, and how far from the start of the piece.</summary>
    /// <param name="Lane">The one in which nothing stands between the runner and the camera behind him, if that is not any.</param>
    public sealed record TrackCheckPoint(float y, float Z, int? Lane = null);
}
