namespace Laneway;

/// <summary>The palm of the runner who waits on the menu's stage: a tap on it is a high five.</summary>
public sealed class RightHandCollider : Component
{
    /// <summary>As near to the palm as a thumb comes that means it.</summary>
    const float Reach = 2.2f;

    /// <summary>Seconds until his hand is there.</summary>
    const float Swing = .3f;
    static readonly Vector3 palm = new(.8f, 0, 0);

    public required CharacterModel _characterModel;
    public required Particles clap;

    public event Action? OnHi5Pressed;

    protected override void Wake() => Disable();

    public void Enable()
    {
        _characterModel.rightHand.Add(Node);
        Node.LocalPosition = palm;
        Node.Active = true;
    }

    public void Disable() => Node.Active = false;

    protected override void Step()
    {
        if (!World.Pointer.WentDown || World.Pointer.Over is not null || !IsHit())
            return;
        StopRoutines();
        StartRoutine(Clap());
        OnHi5Pressed.Raise();
    }

    bool IsHit()
    {
        var (from, way) = CharacterCamera.Instance.Camera.Ray(World.Pointer.Position);
        return Vector3.Cross(way, Node.Position - from).Length() < Reach;
    }

    Steps Clap()
    {
        yield return Wait.Seconds(Swing);
        clap.Play();
        AudioPlayer.Instance.PlaySound("high_five");
    }
}
