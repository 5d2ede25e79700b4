namespace Laneway;

public sealed partial class Game
{
    /// <summary>A popup or the pause screen stops the run.</summary>
    public bool isPaused { get; private set; }

    /// <summary>A video stops the game and silences it.</summary>
    public bool Paused { get; private set; }

    public void TriggerPause(bool pauseGame)
    {
        isPaused = pauseGame;
        StopTime(pauseGame);
        OnPauseChange.Raise(pauseGame);
    }

    public void Pause(bool active)
    {
        Paused = active;
        StopTime(active);
        World.Volume = !active && Settings.optionSound ? 1 : 0;
    }

    // Both switches move one lever: time runs again whichever is released last.
    void StopTime(bool stop)
    {
        if (stop)
            Clock.Claim(this, 0);
        else
            Clock.Release(this);
    }
}
