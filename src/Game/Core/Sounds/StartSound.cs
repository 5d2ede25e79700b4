/*
 * Sets the Jingle's pauseTime to 1 and its fadeUpTime to 2.
 */
namespace Laneway;

/// <summary>A run begins.</summary>
public sealed class StartSound : Jingle
{
    public StartSound()
    {
        pauseTime = 1;
        fadeUpTime = 2;
    }
}
