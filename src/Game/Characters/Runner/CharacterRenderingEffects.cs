namespace Laneway;

/// <summary>What the runner stirs up on his way, and the weather around him.</summary>
public sealed class CharacterRenderingEffects : Component
{
    const float RingsAhead = 15;

    /// <summary>The fire of the flypack: as it starts, as it flies, as it ends.</summary>
    public required Node flypackParticles;
    public required Node flypackParticleStart;
    public required Node flypackParticleIng;
    public required Node flypackParticleEnd;

    /// <summary>They stream past as long as he flies.</summary>
    public required Node flypackClouds;

    public required Node speedup;
    public required Particles jumpRoolPs;
    public required Particles _snow;
    public required Particles _flower;
    public required Particles CelebratePS;
    public required Particles FallIntoWaterPS;
    public required Particles LianYiPs;

    Particles? _currentSnow;
    Character _character = null!;

    public void Initialize(CharacterModel model)
    {
        _character = Character.Instance;
        model.flypackCloudPosition.Add(flypackParticles);
        Game.Instance.OnStageMenuSequence += DeactivateSnow;
    }

    public void ActivateSnow(bool flower)
    {
        DeactivateSnow();
        if (CrazyRunner.Instance.InCrazyRunnerGame)
            return;
        _currentSnow = flower ? _flower : _snow;
        _currentSnow.Node.Active = true;
    }

    public void DeactivateSnow()
    {
        _currentSnow?.Node.Active = false;
        _currentSnow = null;
    }

    /// <summary>None falls inside tunnels, less on weak machines.</summary>
    protected override void Step() =>
        _currentSnow?.Rate =
            _character.IsInsideQuorvel ? 0
            : DeviceInfo.Instance.performanceLevel == DeviceInfo.PerformanceLevel.High ? _currentSnow.Emitter.Rate
            : _currentSnow.Emitter.Rate / 3;

    public void SetStartParticlesActive() => Burn(flypackParticleStart);

    public void SetIngParticlesActive() => Burn(flypackParticleIng);

    public void SetEndParticlesActive() => Burn(flypackParticleEnd);

    void Burn(Node phase)
    {
        foreach (var one in flypackParticles.Children)
            one.Active = one == phase;
    }

    public void SetSpeedupActive() => speedup.Active = true;

    public void SetSpeedupDeactive() => speedup.Active = false;

    public void SetJumpRool() => jumpRoolPs.Play();

    public void PlayCelebrateFX()
    {
        AudioPlayer.Instance.PlaySound("UI_LevelUp");
        CelebratePS.Play();
    }

    /// <summary>On the water, where he goes in.</summary>
    public void SetFallIntoWaterPSPositionY(float y) =>
        FallIntoWaterPS.Node.Position = _character.Node.Position with { Y = y };

    public void PlayFallIntoWaterFX() => FallIntoWaterPS.Play();

    /// <summary>Ahead of him, or he would never see his own rings.</summary>
    public void PlayLianYiFX(float y)
    {
        var at = _character.Node.Position;
        LianYiPs.Node.Position = new(at.X, y, at.Z + RingsAhead);
        LianYiPs.Emit(1);
    }
}
