/*
 * Links the flypack, the spring jump and the bound jump to clips, particles and the flypack's
 * mesh. A start handler lays its clip set over the one in use and then fades to Act.Run, which by
 * then means flying or springing. Both stop handlers end in FallFromFlight, which restores the
 * clips for feet or board and sees to the fall. Leaving the game runs both, whether or not a
 * flight was on.
 */
namespace Laneway;

public sealed partial class CharacterRendering
{
    void ListenToFlights()
    {
        var pack = Flypack.Instance;
        pack.OnStart += _ => OnSwitchToFlypack();
        pack.OnStop += FlypackOnStop;
        pack.OnFlyAheadUpdate += FlypackOnFlyAheadUpdate;
        pack.OnFlyAheadEnd += effects.SetIngParticlesActive;
        pack.OnHidTurboHeadstartButtons += effects.SetEndParticlesActive;
        game.OnTurboHeadstartInput += HandleOnTurboHeadstart;

        var spring = SpringJump.Instance;
        spring.OnStart += SpringJumpOnStart;
        spring.OnHangtime += () => Fade(Act.Hangtime, .2f);
        spring.OnStop += SpringJumpOnStop;
        BoundJump.Instance.OnStart += SpringJumpOnStart;
        BoundJump.Instance.OnStop += SpringJumpOnStop;
        game.IsInGame.OnChange += IsInGame_OnChange;
    }

    void IsInGame_OnChange(bool isInGame)
    {
        if (isInGame)
            return;
        FlypackOnStop();
        SpringJumpOnStop();
    }

    void OnSwitchToFlypack()
    {
        animations.Use(ClipSets.jetpackAnimations);
        effects.flypackClouds.Active = true;
        effects.flypackParticles.Active = true;
        characterModel.meshFlypack.Active = true;
        effects.SetStartParticlesActive();
        Fade(Act.Run, .3f);
    }

    /// <summary>On the way up the fire grows long, and short again.</summary>
    void FlypackOnFlyAheadUpdate(float ratio) =>
        effects.flypackParticles.LocalScale = new(1, 1 + 2 * MathF.Sin(Math.Clamp(ratio, 0, 1) * MathF.PI), 1);

    void FlypackOnStop()
    {
        // A fly-ahead may end while the flames are stretched, up to 1 + 2 * sin(π/2) = 3 times at
        // a ratio of .5, so the scale is put back here.
        effects.flypackParticles.LocalScale = Vector3.One;
        characterModel.meshFlypack.Active = false;
        effects.flypackParticles.Active = false;
        effects.flypackClouds.Active = false;
        FallFromFlight();
    }

    /// <summary>A roll under way ends, and whatever else he was about to do.</summary>
    void HandleOnTurboHeadstart()
    {
        // Stopping the routines also cuts off Roll before its own call of EndRollAnim, so the roll
        // has to be ended first.
        if (isRolling)
            EndRollAnim();
        StopRoutines();
        StartRoutine(myTween.To(1, FlypackOnFlyAheadUpdate));
    }

    void SpringJumpOnStart()
    {
        animations.Use(ClipSets.pogostickClips);
        Fade(Act.Run, .3f);
    }

    void SpringJumpOnStop()
    {
        characterModel.ShowBlobShadow();
        FallFromFlight();
    }

    /// <summary>Down he comes, on his board if he has one.</summary>
    void FallFromFlight()
    {
        // Set before GoOnAsBefore, because OnSwitchToHelmet reads it to pick the hangtime clip
        // instead of queueing the run.
        if (helmet.IsActive)
            character.IsFalling = true;
        GoOnAsBefore();
        if (!helmet.IsActive)
            OnHangtime();
    }
}
