namespace Laneway;

public sealed partial class TrackPiece
{
    /// <summary>A place to begin anew: how high, and how far from the start of the piece.</summary>
    public sealed record TrackCheckPoint(float y, float Z);
}
