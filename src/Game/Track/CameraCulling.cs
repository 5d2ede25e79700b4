namespace Laneway;

/// <summary>How far the camera sees each layer, and the colour that covers the picture for a moment.</summary>
public sealed class CameraCulling : Component
{
    public float TransparentFXCullingDistance { set => Node.Get<Camera>()!.LayerReach[Layers.TransparentFX] = value; }
}
