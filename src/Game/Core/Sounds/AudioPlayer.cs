namespace Laneway;

/// <summary>Plays effects and music by name; names that nobody knows are silent.</summary>
public sealed partial class AudioPlayer : Component
{
    static readonly PerWorld<bool> changeMusic = new(static () => true);
    readonly Dictionary<string, Speaker> sources = [];

    /// <summary>0 is off.</summary>
    public static float MusicVolume
    {
        get => Prefs.Get("MusicVolume", 1f);
        set
        {
            Prefs.Set("MusicVolume", value);
            changeMusic.Value = true;
        }
    }

    /// <summary>0 is off.</summary>
    public static float EffectVolume
    {
        get => Prefs.Get("EffectVolume", 1f);
        set => Prefs.Set("EffectVolume", value);
    }

    /// <summary>What the game plays often must not be recorded in the moment in which it is due.</summary>
    protected override void Wake()
    {
        foreach (var name in Catalog.Labelled("effect"))
            Catalog.Sound(name)!.Prepare();
        foreach (var name in (string[])["pavno_Hr_coin", "pavno_Hr_run_dodge", "mine_side", "UI_upgrades_props_line"])
            WarmUp(name);
    }

    protected override void Step()
    {
        World.EffectVolume = EffectVolume;
        if (!changeMusic.Value || currentMusicAudioSource is not { } music)
            return;
        music.Volume = MusicVolume;
        changeMusic.Value = false;
    }

    /// <summary>The one source of an effect or a song; null for an unknown name.</summary>
    public Speaker? GetAudioSource(string name)
    {
        if (sources.TryGetValue(name, out var source))
            return source;
        if (Catalog.Sound(name) is not { } sound)
            return null;
        source = new() { Sound = sound, Loop = sound.Loops };
        Node.Add(new Node(name) { source });
        return sources[name] = source;
    }

    public bool IsPlaying(string name) => sources.TryGetValue(name, out var source) && source.IsPlaying;
}
