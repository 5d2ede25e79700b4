namespace Laneway;

/// <summary>Lets the runner go on after a crash, or the run end.</summary>
public sealed class Revive : Component
{
    /// <summary>Seconds of the burst before the runner stands again.</summary>
    public float WaitForParticlesDelay = .144f;

    /// <summary>How far ahead obstacles go, at the speed of a run's start.</summary>
    public float RemoveObstaclesDistance = 250;
    public Particles? reviveParticle;

    /// <summary>The track ahead is clear; the run goes on at once.</summary>
    public event Action? OnRevive;

    /// <summary>He goes on on his own feet.</summary>
    public event Action? OnSwitchToRunning;

    public void NotifyOnRevive() => OnRevive.Raise();

    public void SendRevive() => StartRoutine(ReviveNow());

    public void SendSkipRevive() => StartRoutine(Game.Instance.SkipRevive());

    public Steps ReviveNow()
    {
        var game = Game.Instance;
        var track = TrackController.Instance;
        var runner = game.Character;
        reviveParticle?.Node.Position = runner.Node.Position;
        reviveParticle?.Play();
        AudioPlayer.Found?.PlaySound("pavno_deat combo", down: .5f, pause: .5f, up: 1.5f);
        yield return Wait.Seconds(WaitForParticlesDelay);

        track.LayEmptyPieces(runner.z, RemoveObstaclesDistance * game.NormalizedGameSpeed);
        OnRevive.Raise();
        game.Revive1();
        if (!MineCar.Instance.isActive)
            OnSwitchToRunning.Raise();
        yield return Wait.Frame;

        runner.IsFalling = false;
        runner.IsJumping = true;
        var screens = UIScreenController.Instance;
        if (screens.GetTopScreenName() == "IngameUI")
            ((IngameScreen)screens.GetScreenFromCache("IngameUI")!).CountDown();
        game.isReadyForSlideinPowerups = true;
        if (!track.CanFlyAhead)
            game.canshowHead2000 = false;
    }
}
