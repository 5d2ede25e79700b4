namespace Laneway;

/// <summary>An arrow before the camera that shows which way to swipe.</summary>
public sealed class SwipeArrow : Component
{
    const float Way = 7;
    static readonly Vector3 away = new(1000, 1000, 0);

    public required Node mesh;

    /// <summary>A wide picture shows less of what is above: farther away the arrow is whole there, too.</summary>
    static Vector3 Middle => new(0, 0, 20 + 15 * Device.Breadth);

    protected override void Wake() => Hide();

    /// <summary>Flies its way once.</summary>
    /// <param name="direction">In degrees: 0 up, 90 right.</param>
    public Steps Fly(float direction, float duration)
    {
        mesh.LocalRotation = Angles.ToQuaternion(new(0, 180, direction));
        mesh.Active = true;
        // a word of praise would stand in its way
        UISliderInController.Found?.messageHelper.Leave();
        KeyHint.Found?.Show(direction);
        var up = Vector3.Transform(Vector3.UnitY, mesh.LocalRotation);
        yield return Wait.For(myTween.To(duration, -Way / 2, Way / 2, at =>
            mesh.LocalPosition = Game.Instance.IsInGame.Value ? Middle + up * at : away));
        Hide();
    }

    public void Hide()
    {
        mesh.Active = false;
        KeyHint.Found?.Hide();
    }
}
