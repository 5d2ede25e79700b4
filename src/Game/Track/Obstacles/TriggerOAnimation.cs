/*
 * Answers the runner's entry into its trigger with up to three independent effects: a clip on the
 * player below its node, a sound and particles. Other colliders are turned away by IsRunner, and a
 * missing clip is logged without holding back the sound or the particles.
 */
namespace Laneway;

/// <summary>Plays an animation with sound and particles as the runner comes.</summary>
public sealed class TriggerOAnimation : TriggerO
{
    public string? triggerClip;
    public AudioClipInfo? triggerAudio;

    Speaker? audioSource;

    protected override void TriggerOnEnter(Collider other)
    {
        if (!IsRunner(other))
            return;
        anim ??= Node.GetBelow<ClipPlayer>();
        if (triggerClip is null)
            World.Log.Error("triggerClip is null");
        else if (anim is not null)
            PlayClip(anim, triggerClip);
        if (triggerAudio is not null)
            PlayAudio(triggerAudio);
        triggerParticle?.Play();
    }

    void PlayClip(ClipPlayer player, string clip)
    {
        if (!player.Has(clip))
        {
            World.Log.Error(Node.Name + "'s animation has not triggerClip.");
            return;
        }
        player.Enabled = true;
        player.Fade(clip, .2f);
    }

    void PlayAudio(AudioClipInfo audio)
    {
        // The speaker is made at the first sound and kept, so later triggers only draw a new
        // volume and pitch.
        if (audioSource is null)
            Node.Add(audioSource = new() { Sound = Catalog.Sound(audio.Clip) });
        audioSource.Volume = World.Random.Range(audio.minVolume, audio.maxVolume);
        audioSource.Pitch = World.Random.Range(audio.minPitch, audio.maxPitch);
        audioSource.Play();
    }
}
