namespace Laneway;

/// <summary>The runner is on his feet again.</summary>
public sealed class ReviveLoop : Jingle
{
    public ReviveLoop()
    {
        pauseTime = 1;
        fadeUpTime = 2;
    }
}
