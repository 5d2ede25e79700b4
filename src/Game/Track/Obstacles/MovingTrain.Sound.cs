/*
 * Times a train's horn and passing sound by the seconds left until the runner reaches the meeting
 * place. Wake calls AddVoice, OnActivate arms both sounds through Listen, Step polls Sound while
 * the train moves, and OnDeactivate silences it through Hush. Each sound starts at most once per
 * activation, apart from resuming after a pause.
 */
namespace Laneway;

public sealed partial class MovingTrain
{
    /// <summary>Seconds in which the recording swells: it is loudest when the train's front is beside the runner.</summary>
    const float Swell = .6f;

    /// <summary>Seconds before he would be run over, enough to leave the lane.</summary>
    const float WarningTime = 1.5f;
    const float Lane = 10;

    public string? trianPassClip = "train_pass";
    public string? hornClip = "train_horn";

    Speaker? trainPassSource;
    bool startSound;
    bool startHorn;
    bool isPaused;

    void AddVoice()
    {
        if (trianPassClip is not null && Catalog.Sound(trianPassClip) is { } sound)
            Node.Add(trainPassSource = new() { Sound = sound, Blend = 1 });
    }

    void Listen()
    {
        // Unsubscribes first, so activating twice in a row still leaves one pause handler.
        Hush();
        Game.Instance.OnPauseChange += HandleOnPauseChange;
        startSound = true;
        startHorn = true;
    }

    void Hush()
    {
        Game.Found?.OnPauseChange -= HandleOnPauseChange;
        trainPassSource?.Stop();
        isPaused = false;
    }

    void Sound()
    {
        if (!startSound && !startHorn || !IsToCome)
            return;
        // With a gap of 90 at speed 100 this is .9: near enough for the horn, too early for the
        // passing sound.
        var time = Gap / Game.Instance.currentSpeed;
        if (startHorn && time < WarningTime && Math.Abs(Node.Position.X - Character.Instance.Node.Position.X) < Lane)
        {
            startHorn = false;
            if (hornClip is not null)
                AudioPlayer.Instance.PlaySound(hornClip);
        }
        if (!startSound || time > Swell)
            return;
        startSound = false;
        // Once the passing sound starts, an unused horn is dropped, even if the runner then enters
        // this lane.
        startHorn = false;
        trainPassSource?.Pitch = World.Random.Range(.8f, 1.1f);
        trainPassSource?.Volume = World.Random.Range(.1f, .6f);
        trainPassSource?.Play();
    }

    /// <summary>Sounds do not stop with the game's time.</summary>
    public void HandleOnPauseChange(bool pause)
    {
        if (pause)
        {
            // A repeated pause finds the source silent; |= keeps the flag from the first.
            isPaused |= trainPassSource is { IsPlaying: true };
            trainPassSource?.Pause();
        }
        else if (isPaused)
        {
            isPaused = false;
            if (AudioPlayer.MusicVolume == 1)
                trainPassSource?.Play();
        }
    }
}
