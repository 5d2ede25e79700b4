namespace Laneway;

/// <summary>Sends the particles of its object along the track as fast as the run is, or he would leave them behind at once.</summary>
public sealed class SetParticleZVelo : Component
{
    /// <summary>Their speed as a share of the runner's.</summary>
    public Between _speedMultiplier = 1;

    Particles _particleSystem = null!;
    Game _game = null!;

    protected override void Wake() => _particleSystem = Node.Get<Particles>()!;

    protected override void FirstStep() => _game = Game.Instance;

    protected override void Step()
    {
        Node.Rotation = Quaternion.Identity;
        _particleSystem.StartSpeed = (_game.currentSpeed * _speedMultiplier.Low, _game.currentSpeed * _speedMultiplier.High);
    }
}
