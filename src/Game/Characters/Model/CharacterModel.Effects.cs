using static Laneway.Characters;

namespace Laneway;

public sealed partial class CharacterModel
{
    /// <summary>How bright he is in the moment of a new level, and for how long.</summary>
    const float Flash = 3;
    const float FlashTime = .3f;

    /// <summary>Stars that circle his head.</summary>
    public required Node FX_Vertigo;
    public required Particles levelup;
    public required Node meshBlobShadow;

    /// <summary>What the racers of the events leave behind them: three kinds.</summary>
    public required Node[] crazyPs;

    /// <summary>Small things that always fly around certain characters.</summary>
    public required IReadOnlyDictionary<string, Node> companions;

    /// <summary>The trails that super shoes leave on the way up.</summary>
    public required Node[] FX_Prop_Feixie_Trail;

    Material Skin => characterAnimation.Node.Get<Renderer>()!.Materials[0];

    public void ShowBlobShadow() => meshBlobShadow.Active = true;

    public void HideBlobShadow() => meshBlobShadow.Active = false;

    public void SetStumbleActive(bool active) => FX_Vertigo.Active = active;

    public void StartIdleAnimations() => avatar.StartIdleAnimations();

    /// <summary>In a popup over a game that stands still.</summary>
    public void StartUnscaleIdle(bool IsUnlock) => avatar.StartIdleAnimationsUnscale(IsUnlock);

    /// <summary>Somebody new shows himself from all sides.</summary>
    public void StartUnlockAnimations() => avatar.StartUnlockAnimations();

    public void StartHighScoreAnimations() => avatar.StartHighscoreAnimations();

    public void StopIdleAnimations() => avatar.StopIdleAnimations();

    /// <summary>Too small to be seen, while somebody else has the stage: all that he does goes on.</summary>
    public void StepAside(bool aside) => Node.LocalScale = new(aside ? .001f : 1);

    /// <summary>Whom he has with him in menus stays there when he runs.</summary>
    public void Other(bool show) => customize.Other(show);

    public void PlayLevelup()
    {
        AudioPlayer.Instance.PlaySound("UI_LevelUp");
        levelup.Play();
        StartRoutine(Shine());
    }

    public void ResetFactor() => Skin["_Factor"] = 1;

    public void HideAllPowerups()
    {
        showSuperShoes(false);
        foreach (var thing in (ReadOnlySpan<Node>)[meshFlypack, meshCoinMagnet, coinMagnetPs, meshMineCoinMagnet, .. FX_Prop_Feixie_Trail])
            thing.Active = false;
    }

    public void ShowCrazy1PS(bool show) => crazyPs[0].Active = show;

    public void ShowCrazy2PS(bool show) => crazyPs[1].Active = show;

    public void ShowCrazy3PS(bool show) => crazyPs[2].Active = show;

    public void ShowEventEffects(CharacterType who)
    {
        ShowCrazy1PS(who is CharacterType.crazyRunner01 or CharacterType.crazyRunnerKelvin or CharacterType.crazyRunner05);
        ShowCrazy2PS(who == CharacterType.crazyRunner02);
        ShowCrazy3PS(who == CharacterType.crazyRunner03);
    }

    void ShowCompanions(string modelName)
    {
        foreach (var (who, thing) in companions)
            thing.Active = who == modelName && (who != nameof(CharacterType.vampire) || themeIndex == 0);
    }

    Steps Shine()
    {
        Skin["_Factor"] = Flash;
        yield return Wait.Seconds(FlashTime);
        ResetFactor();
    }
}
