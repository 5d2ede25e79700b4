/*
 * Keeps the player's doubleScore flag up while a registered power-up has time left; Begain lowers
 * it after its loop, so the routine has to be stepped to its end.
 */
namespace Laneway;

/// <summary>Doubles the score multiplier for a while.</summary>
public sealed class DoubleScoreMultiplier : ICharacterAttachment, IService
{
    public Steps? Current { get; set; }
    public bool Paused { get; set; }
    public bool ShouldPauseInFlypack => false;
    public StopFlag Stop { get; set; }

    public Steps Begain()
    {
        Paused = false;
        Stop = StopFlag.DONT_STOP;
        GameStats.Instance.pickedUpPowerups++;
        var powerup = GameStats.Instance.RegisterPowerup(PropType.doubleMultiplier);
        PlayerInfo.Instance.doubleScore = true;
        // Stop is read once a frame; a stop with time left ends the wait without the sound.
        while (powerup.timeLeft > 0 && Stop == StopFlag.DONT_STOP)
            yield return Wait.Frame;
        PlayerInfo.Instance.doubleScore = false;
        if (powerup.timeLeft <= 0)
            AudioPlayer.Instance.PlaySound("pavno_Hr_powerDown");
    }

    public void Pause() => Paused = true;

    public void Reset() => Paused = false;

    public void Resume() => Paused = false;
}
