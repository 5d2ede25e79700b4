namespace Laneway;

/// <summary>Plays sounds and music by name.</summary>
public sealed class AudioPlayer : Component
{
    public static float MusicVolume { get => Prefs.Get("MusicVolume", 1f); set => Prefs.Set("MusicVolume", value); }
    public static float EffectVolume { get => Prefs.Get("EffectVolume", 1f); set => Prefs.Set("EffectVolume", value); }

    public void PlaySound(string name, bool restart = false) { }

    /// <summary>The music makes room: it fades down, waits and fades up again.</summary>
    public void PlaySound(string name, float fadeDown, float pause, float fadeUp) { }

    /// <summary>May sound several times at once.</summary>
    public void PlaySound(string name, Vector3 position) { }

    public void PlaySound(string name, float pitch, Vector3 position) { }

    public void StopSound(string name) { }

    public void PlayMusic(string name) { }

    public void PlayMusic(string name, float fadeUp) { }

    public void PlayMusic(string name, float fadeDown, float pause, float fadeUp) { }

    public void StopMusic() { }
}
