namespace Laneway;

/// <summary>Ticks while numbers count up, higher and higher.</summary>
public sealed class ScoreCounterSoundPlayer : Component
{
    const float volume = .3f;
    const float stepDelay = .0625f;
    Speaker? scoreSource;
    float count;
    bool playScore;

    protected override void Wake()
    {
        if (Catalog.Sound("score_tick") is { } sound)
            Node.Add(scoreSource = new() { Sound = sound, Volume = volume });
    }

    /// <param name="countFactor">How far the count is.</param>
    public void PlayCoinSound(float countFactor)
    {
        count = countFactor;
        if (playScore || scoreSource is null || AudioPlayer.EffectVolume == 0 || PlayerInfo.Instance.leveluping)
            return;
        playScore = true;
        StartRoutine(Tick(scoreSource));
    }

    public void StopScoreSound() => playScore = false;

    protected override void TurnedOff() => playScore = false;

    Steps Tick(Speaker source)
    {
        while (playScore)
        {
            Play(count);
            yield return Wait.RealSeconds(stepDelay);
        }
        Play(1);

        void Play(float height)
        {
            source.Pitch = MathF.Pow(2, height);
            source.Play();
        }
    }
}
