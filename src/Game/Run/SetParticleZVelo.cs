/*
 * Sets the start speed of the node's particles from the current speed of the run, anew at every
 * step.
 */
namespace Laneway;

/// <summary>Particles that stream past as fast as the run.</summary>
public sealed class SetParticleZVelo : Component
{
    public float _speedMultiplier = 1;

    Game _game = null!;
    Particles? _particleSystem;

    protected override void Wake()
    {
        (_game, _particleSystem) = (Game.Instance, Node.Get<Particles>());
        // Step uses the field without a check and relies on this.
        if (_particleSystem is null)
            Node.Remove(this);
    }

    protected override void Step()
    {
        Node.Rotation = Quaternion.Identity;
        _particleSystem!.StartSpeed = _game.currentSpeed * _speedMultiplier;
    }
}
