namespace Laneway;

/// <summary>Sky, fog and shadows of the scene, and the materials that single models may change for themselves.</summary>
public sealed partial class InitAssets : Component
{
    /// <summary>Not a height but the sign for the menu and the start of a run: the full shadow below his feet.</summary>
    public const float MenuLight = 3.8f;

    const float FullShadow = .5f;

    /// <summary>The sky of the city where the game is; the third colour multiplies those of the skyline.</summary>
    public Vector4 fogGradientTop = new(new Daylight().SkyTop, 1);
    public Vector4 fogGradientBottom = new(new Daylight().Horizon, 1);
    public Vector4 fogSilhouetteColor = Vector4.One;
    public float fogGradientOffset;

    /// <summary>How bright sky and fog of the place are: 1 in the open, less in tunnels and on the way to another city.</summary>
    public float SkyFogRate { get; private set; } = 1;

    /// <summary>Null when the runner stands on it.</summary>
    internal float? Ground { get; private set; }

    protected override void Wake()
    {
        PrepareMaterials();
        World.Globals["_Factor"] = 1;
    }

    protected override void FirstStep()
    {
        ApplySkyFogRate(1);
        CameraCulling.Found?.TransparentFXCullingDistance = glowGoldFalloff;
        SetCharacterShadowLight(MenuLight);
    }

    protected override void AppPause(bool paused)
    {
        if (!paused && MineCar.Found is not { isActive: true })
            ApplySkyFogRate(SkyFogRate);
    }

    public void ApplySkyFogRate(float rate)
    {
        SkyFogRate = rate;
        var globals = World.Globals;
        globals["_SkyGradientTopColor"] = fogGradientTop * rate;
        globals["_SkyGradientBottomColor"] = fogGradientBottom * rate;
        globals["_FogSilhouetteColor"] = fogSilhouetteColor * rate;
        globals["_SkyGradientOffset"] = fogGradientOffset * rate;
    }

    public void SetDifferentSky(City city, float rate)
    {
        fogGradientTop = city.fogGradientTop;
        fogGradientBottom = city.fogGradientBottom;
        fogSilhouetteColor = city.fogSilhouetteColor;
        fogGradientOffset = city.fogGradientOffset;
        ApplySkyFogRate(rate);
        ChangeSihouette(city);
    }

    /// <summary>Shows the skyline of this city alone.</summary>
    public void ChangeSihouette(City city)
    {
        RetSetSihouette();
        if (Silhouette?.Find(city.sceneName) is { } skyline)
            skyline.Active = true;
    }

    public void RetSetSihouette()
    {
        foreach (var skyline in Silhouette?.Children ?? [])
            skyline.Active = false;
    }

    static Node? Silhouette => CharacterCamera.Found?.Node.Find("Silhouette");

    /// <summary>How much is seen of the runner's shadow: 0 nothing, 0.5 all.</summary>
    public void SetCharacterShadowColor(float a) =>
        World.Material(GroundShadow.Material)["_Color"] = Vector4.One with { W = a / FullShadow };

    /// <param name="height">Of the ground below the runner, where nothing solid tells; <see cref="MenuLight"/> for where he stands.</param>
    public void SetCharacterShadowLight(float height)
    {
        Ground = height == MenuLight ? null : height;
        if (height == MenuLight)
            SetCharacterShadowColor(FullShadow);
    }
}
