/*
 * Turns a press on the runner's hand into an event, and the release after it into another; Wake
 * hides the node until Enable shows it and hangs it on the right hand.
 */
namespace Laneway;

/// <summary>The runner's raised hand, waiting for a slap.</summary>
public sealed class RightHandCollider : Component
{
    public required CharacterModel _characterModel;
    bool pressed;

    public event Action? OnHi5Pressed;
    public event Action? OnHi5Released;

    protected override void Wake() => Node.Active = false;

    public void Enable()
    {
        Node.Active = true;
        Node.SetParent(_characterModel.rightHand);
        (Node.LocalPosition, Node.LocalRotation, Node.LocalScale) = (new(.8f, 0, 0), Quaternion.Identity, Vector3.One);
    }

    protected override void Step()
    {
        // The press has to begin on the hand, but the release counts anywhere, since pressed
        // remembers it.
        if (Pointer.WentDown && Pointer.Over is null && IsBelowPointer())
        {
            pressed = true;
            OnHi5Pressed.Raise();
        }
        else if (Pointer.WentUp && pressed)
        {
            pressed = false;
            OnHi5Released.Raise();
        }
    }

    bool IsBelowPointer()
    {
        var (from, direction) = CharacterCamera.Instance.Camera.Ray(Pointer.Position);
        // Something else hit by the ray hides the hand.
        return Physics.RayCast(from, direction, Camera.Far, out var hit) && hit.Collider.Node == Node;
    }
}
