/*
 * Keeps a fixed set of speakers, made in Wake, and reuses them for short sounds at given
 * positions. Apart from these it remembers one current loop: SetLoopState chooses it among the
 * components below this node, and BackgroundSoundChange then starts or stops it, so the choice has
 * to come first.
 */
namespace Laneway;

/// <summary>Plays sounds where they happen, with a few speakers that take turns, and switches the loops below it.</summary>
public sealed class SoundManager : Component
{
    const int initialCapacity = 5;
    const string Empty = "empty";
    readonly List<Speaker> _soundList = [];
    SoundLoop? currentSound;

    protected override void Wake()
    {
        // A second manager takes itself off its node before it makes any speakers.
        if (SoundManager.Instance != this)
        {
            Node.Remove(this);
            return;
        }
        for (var i = 0; i < initialCapacity; i++)
        {
            var speaker = new Speaker { Blend = 1 };
            _soundList.Add(speaker);
            Node.Add(new Node(Empty) { speaker });
        }
    }

    /// <summary>
    /// Only chooses: the loop chosen before is not stopped, and later calls no longer reach it. The
    /// type none keeps the present choice.
    /// </summary>
    public void SetLoopState(LoopType type) =>
        currentSound = type switch
        {
            LoopType.flypack => Below<FlybackLoop>(),
            LoopType.magnet => Below<MagnetLoop>(),
            LoopType.revive => Below<ReviveLoop>(),
            LoopType.unlock => Below<UnlockSound>(),
            LoopType.start => Below<StartSound>(),
            LoopType.chestopen => Below<ChestOpenSound>(),
            LoopType.chestshow => Below<ChestShowSound>(),
            LoopType.ingame => Below<IngameLoop>(),
            LoopType.topmenu => Below<TopMenuLoop>(),
            _ => currentSound,
        };

    public void BackgroundSoundChange(bool stop)
    {
        if (stop)
            currentSound?.Stop();
        else
            currentSound?.Play();
    }

    public Speaker? PlayAudioClip(AudioClipInfo info) => PlayAudioClip(info, Node.Position);

    /// <summary>When all speakers are busy the first one breaks off for it. None for an unknown sound.</summary>
    public Speaker? PlayAudioClip(AudioClipInfo info, Vector3 position)
    {
        if (Catalog.Sound(info.Clip) is not { } sound)
            return null;
        // An idle speaker that last played this clip comes first, then an unused one, then the
        // last idle one, then the first of all. With five idle speakers that have played five
        // other clips, a sixth clip takes the fifth speaker.
        var speaker =
            _soundList.Find(speaker => !speaker.IsPlaying && speaker.Node.Name == info.Clip)
            ?? _soundList.Find(static speaker => !speaker.IsPlaying && speaker.Node.Name == Empty)
            ?? _soundList.FindLast(static speaker => !speaker.IsPlaying)
            ?? _soundList[0];
        speaker.Stop();
        speaker.Sound = sound;
        // The name records the clip for the next search, and the speaker no longer counts as
        // unused.
        speaker.Node.Name = info.Clip;
        speaker.Node.Position = position;
        speaker.Volume = World.Random.Range(info.minVolume, info.maxVolume);
        speaker.Pitch = World.Random.Range(info.minPitch, info.maxPitch);
        speaker.Play();
        return speaker;
    }

    T? Below<T>()
        where T : Component => Node.GetBelow<T>(hidden: true);
}
