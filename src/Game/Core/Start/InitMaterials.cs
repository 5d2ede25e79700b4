namespace Laneway;

/// <summary>Gives the models below it the materials that are theirs to change.</summary>
public sealed class InitMaterials : Component
{
    protected override void FirstStep() => InitAssets.Instance.NotifyInitMaterials([.. Node.AllBelow<Renderer>(hidden: true)]);
}
