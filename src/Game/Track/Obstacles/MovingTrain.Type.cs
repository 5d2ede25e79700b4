namespace Laneway;

public sealed partial class MovingTrain
{
    /// <summary>Whether it runs in a lane or crosses all of them.</summary>
    public enum Type
    {
        Across = 0,
        Along = 1,
    }
}
