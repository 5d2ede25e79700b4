namespace Laneway;

/// <summary>What a city sounds like, far behind the music, comes with its skyline, too.</summary>
sealed class CityAir(string sound) : Component
{
    Speaker? speaker;

    protected override void TurnedOn()
    {
        speaker = AudioPlayer.Found?.GetAudioSource(sound);
        speaker?.Play();
    }

    protected override void TurnedOff() => speaker?.Stop();
}
