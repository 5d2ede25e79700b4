namespace Laneway;

public sealed partial class MineBlackCatController
{
    /// <param name="clips">Played in turn.</param>
    public sealed record AnimationAndClips(ClipPlayer curAnimation, params string[] clips);
}
