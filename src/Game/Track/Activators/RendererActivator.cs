/*
 * Switches the Renderer of its own node with OnActivate and OnDeactivate, hidden from Wake on; a
 * node without one is left alone.
 */
namespace Laneway;

/// <summary>Shows while its piece is laid.</summary>
public sealed class RendererActivator : BaseO
{
    Renderer? render;

    protected override void Wake()
    {
        render = Node.Get<Renderer>();
        base.Wake();
        OnDeactivate();
    }

    public override void OnActivate() => render?.Enabled = true;

    public override void OnDeactivate() => render?.Enabled = false;
}
