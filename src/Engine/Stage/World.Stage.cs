namespace Engine;

/// <summary>What the window shows of the world.</summary>
public sealed partial class World
{
    public Daylight Daylight { get; set; } = new();
    internal readonly List<Renderer> Renderers = [];
    internal readonly List<Camera> Cameras = [];
}
