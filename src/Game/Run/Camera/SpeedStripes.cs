namespace Laneway;

/// <summary>Lines that rush past the picture's rim while he is fast: in a head start, on a quick board, downhill in the cart.</summary>
public sealed class SpeedStripes : Component
{
    const string Color = "_MainColor";

    /// <summary>Adds nothing to the picture.</summary>
    static readonly Vector4 black = new(0, 0, 0, 1);

    public float _fadeInTime = .5f;
    public required Renderer _renderer;

    /// <summary>Holds and moves them.</summary>
    public required Node _animator;

    Material _material = null!;
    Vector4 _originalColor;

    protected override void FirstStep()
    {
        _originalColor = _renderer.Materials[0][Color].Vector;
        _material = _renderer.Materials[0].Copy(nameof(SpeedStripes));
        _renderer.Materials = [_material];
        Deactivate();
        var flight = Flypack.Instance;
        var board = Helmet.Instance;
        flight.OnStart += isHeadstart => Show(isHeadstart);
        flight.OnStop += Deactivate;
        board.OnStartHelmet += ShowForBoard;
        board.OnResumeHelmet += ShowForBoard;
        board.OnEndHelmet += Deactivate;
        board.OnPauseHelmet += Deactivate;
        board.OnHardReset += Deactivate;
        Game.Instance.OnGameEnded += Reset;
        Game.Instance.OnStageMenuSequence += Reset;
    }

    public void Activate() => Activate(_fadeInTime);

    public void Activate(float time)
    {
        StopRoutines();
        _animator.Active = true;
        StartRoutine(myTween.To(time, share => _material[Color] = Vector4.Lerp(black, _originalColor, share)));
    }

    public void Deactivate()
    {
        _material[Color] = black;
        _animator.Active = false;
    }

    public void MineStartSpeedUp() => Activate();

    public void MineStopSpeedUp() => Deactivate();

    public void Reset()
    {
        StopRoutines();
        Deactivate();
    }

    // one that has just burst is still among the power-ups
    void ShowForBoard() =>
        Show(Helmet.Instance.IsActive && Helmets.helmData.GetValueOrDefault(HelmetManager.Instance.CurrentlyEquippedHelmet).speed);

    void Show(bool isFast)
    {
        if (isFast)
            Activate();
        else
            Deactivate();
    }
}
