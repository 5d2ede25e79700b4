namespace Laneway;

/// <summary>A run begins.</summary>
public sealed class StartSound : Jingle
{
    public StartSound() => (pauseTime, fadeUpTime) = (1, 2);
}
