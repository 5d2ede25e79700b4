namespace Laneway;

public sealed partial class Character
{
    /// <summary>To which side a lane change goes.</summary>
    public enum OnChangeTrackDirection
    {
        Left,
        Right,
    }
}
