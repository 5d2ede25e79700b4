namespace Laneway;

/// <summary>Lets the events of a clip play other clips of the same object.</summary>
public sealed class CharacterAnimationControl : Component
{
    ClipPlayer animationComponent = null!;

    protected override void Wake() => animationComponent = Node.Get<ClipPlayer>()!;

    public void Play(string name) => animationComponent.Play(name);

    public void Speed(string name, float speed) => animationComponent[name].Speed = speed;
}
