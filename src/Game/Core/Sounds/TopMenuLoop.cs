namespace Laneway;

/// <summary>Lends the music of the run another song while the player is in the menu.</summary>
public sealed class TopMenuLoop : Component, SoundLoop
{
    public string topmenuLoop = "";

    public void Play() => IngameLoop.Found?.ChangeAudioClip(topmenuLoop);

    public void Stop() => IngameLoop.Found?.ResetAudioClip();
}
