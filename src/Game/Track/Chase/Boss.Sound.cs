/*
 * Handles the loop heard while the guard is near: StartProximityLoop fades it in from silence,
 * FadeProximityLoop moves the volume from wherever it stands, and a pause of the game holds it.
 */
namespace Laneway;

public sealed partial class Boss
{
    public float guardProximityLoopVolume = .9f;

    /// <summary>His steps and keys, heard while he is close.</summary>
    public required Speaker audioSource;
    bool isPaused;

    public void MuteProximityLoop()
    {
        audioSource.Stop();
        // Forgotten too, or the end of a pause would start a loop that was muted meanwhile.
        isPaused = false;
    }

    void StartProximityLoop()
    {
        AudioPlayer.Instance.PlaySound("guard_whistle");
        audioSource.Volume = 0;
        audioSource.Pitch = World.Random.Range(.9f, 1.05f);
        audioSource.Play();
        StartRoutine(FadeProximityLoop(catchUpDuration, guardProximityLoopVolume));
    }

    Steps FadeProximityLoop(float duration, float volume) =>
        myTween.To(duration, audioSource.Volume, volume, now => audioSource.Volume = now);

    /// <summary>Sounds do not stop with the game's time.</summary>
    void HandleOnPauseChange(bool pause)
    {
        if (pause)
        {
            // A second pause in a row finds the speaker silent; |= keeps what the first one saw.
            isPaused |= audioSource.IsPlaying;
            audioSource.Pause();
        }
        else if (isPaused)
        {
            isPaused = false;
            audioSource.Play();
        }
    }
}
