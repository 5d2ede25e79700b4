/*
 * Plays the speaker it was given, or else one that Wake finds below, from OnActivate until
 * OnDeactivate; Wake leaves it stopped.
 */
namespace Laneway;

/// <summary>Sounds while its piece is laid.</summary>
public sealed class AudioSourceActivator : BaseO
{
    public Speaker? audioSource;

    protected override void Wake()
    {
        audioSource ??= Node.GetBelow<Speaker>();
        base.Wake();
        OnDeactivate();
    }

    public override void OnActivate() => audioSource?.Play();

    public override void OnDeactivate() => audioSource?.Stop();
}
