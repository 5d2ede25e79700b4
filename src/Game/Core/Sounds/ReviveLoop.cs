namespace Laneway;

/// <summary>The runner is on his feet again.</summary>
public sealed class ReviveLoop : Jingle
{
    public ReviveLoop() => (pauseTime, fadeUpTime) = (1, 2);
}
