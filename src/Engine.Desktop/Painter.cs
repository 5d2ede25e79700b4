namespace Engine.Desktop;

/// <summary>Draws a world as the player sees it: its cameras in order, then the interface.</summary>
public sealed class Painter
{
    readonly StagePainter stage = new();
    readonly InterfacePainter widgets = new();

    /// <summary>How much the last picture took.</summary>
    public int Draws => stage.Draws + widgets.Draws;
    public int Triangles => stage.Triangles;

    /// <summary>Fills the window or texture that is being drawn to, which has this size in pixels.</summary>
    public void Draw(World world, int width, int height)
    {
        foreach (var camera in world.Cameras)
            stage.Draw(camera, new(width, height));
        if (world.Find<Canvas>() is { } canvas)
            widgets.Draw(canvas, width, height, static _ => { });
    }
}
