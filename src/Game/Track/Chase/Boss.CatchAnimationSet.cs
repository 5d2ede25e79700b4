namespace Laneway;

public sealed partial class Boss
{
    /// <summary>How the guard catches a runner who went down in a certain way.</summary>
    /// <param name="death">The runner's clip as he goes down.</param>
    /// <param name="avatar">His clip in the guard's hands.</param>
    /// <param name="guard">The guard's clip.</param>
    /// <param name="catchAvatarAnimationPlayOffset">When the guard has him, in 1/25 s.</param>
    /// <param name="waitTimeBeforeScreen">Seconds to look at it.</param>
    public sealed record CatchAnimationSet(
        string death,
        string avatar,
        string guard,
        float catchAvatarAnimationPlayOffset,
        float waitTimeBeforeScreen
    );
}
