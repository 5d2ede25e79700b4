namespace Laneway;

public sealed partial class Game
{
    /// <summary>The player has stopped the run: a popup or the pause screen covers it.</summary>
    public bool isPaused { get; private set; }

    /// <summary>Something from outside, such as a video, has stopped the whole game and silenced it.</summary>
    public bool Paused { get; private set; }

    public void TriggerPause(bool pauseGame)
    {
        isPaused = pauseGame;
        StopTime();
        if (pauseGame)
            player.SaveIfDirty();
        OnPauseChange.Raise(pauseGame);
    }

    public void Pause(bool active)
    {
        Paused = active;
        StopTime();
        World.Volume = !active && Settings.optionSound ? 1 : 0;
    }

    /// <summary>Time runs when neither holds it.</summary>
    void StopTime()
    {
        if (Paused || isPaused)
            Clock.Claim(this, 0);
        else
            Clock.Release(this);
    }
}
