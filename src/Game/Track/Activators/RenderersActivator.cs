namespace Laneway;

/// <summary>Everything here and below shows while its piece is laid.</summary>
public sealed class RenderersActivator : BaseO
{
    List<Renderer> renderers = [];

    protected override void Wake()
    {
        renderers = Node.AllBelow<Renderer>();
        base.Wake();
        OnDeactivate();
    }

    public override void OnActivate() => renderers.ForEach(static renderer => renderer.Enabled = true);

    public override void OnDeactivate() => renderers.ForEach(static renderer => renderer.Enabled = false);
}
