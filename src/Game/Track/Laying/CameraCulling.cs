namespace Laneway;

/// <summary>How far the camera sees each layer, and the colour that covers the picture for a moment.</summary>
public sealed class CameraCulling : Component
{
    const int OverAll = 9;
    static readonly PerWorld<Action?> fadeIn = new();
    static readonly PerWorld<Action?> fadeOut = new();

    /// <summary>A little behind the runner: a bar that he has passed must not hide him.</summary>
    const float PassedObstacles = 42;

    public FadeData defaultFadeData = new(Vector4.One, .4f, .5f, .5f);

    Sprite? UITexture;
    Routine? flash;

    public bool IsFlashing => flash is { Done: false };

    /// <summary>The colour begins to come.</summary>
    public static event Action OnFadeInEvent { add => fadeIn.Value += value; remove => fadeIn.Value -= value; }

    /// <summary>The colour has gone.</summary>
    public static event Action OnFadeOutEvent { add => fadeOut.Value += value; remove => fadeOut.Value -= value; }

    public float TransparentFXCullingDistance { set => Node.Get<Camera>()!.LayerReach[Layers.TransparentFX] = value; }

    protected override void Wake()
    {
        Device.Resized += Fit;
        Fit();
    }

    protected override void Destroyed() => Device.Resized -= Fit;

    void Fit() => Node.Get<Camera>()!.LayerStart[Layers.Obstacle] = PassedObstacles + CameraConfig.Back * Device.Breadth;

    public FadeData SetToAndThenBack()
    {
        SetToAndThenBack(defaultFadeData);
        return defaultFadeData;
    }

    public void SetToAndThenBack(FadeData fade)
    {
        flash?.Stop();
        flash = StartRoutine(Flash(fade));
    }

    Steps Flash(FadeData fade)
    {
        UITexture ??= Cover();
        var cover = UITexture;
        cover.Color = fade.color with { W = 0 };
        cover.Enabled = true;
        fadeIn.Value.Raise();
        yield return Wait.For(myTween.To(fade.fadeInDuration, 0, 1, alpha => cover.Alpha = alpha));
        yield return Wait.Seconds(fade.onDuration);
        yield return Wait.For(myTween.To(fade.fadeOutDuration, 1, 0, alpha => cover.Alpha = alpha));
        cover.Enabled = false;
        fadeOut.Value.Raise();
    }

    static Sprite Cover()
    {
        var cover = new Sprite("white") { Size = new(Canvas.Widest, 4 * Canvas.Height) };
        Canvas.Instance.Node.Add(new Node("Flash") { new Panel { Layer = OverAll }, cover });
        return cover;
    }
}
