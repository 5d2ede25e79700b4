namespace Engine.Desktop;

/// <summary>Draws a world as the player sees it: its cameras in order, then the interface.</summary>
public sealed class Painter
{
    readonly StagePainter stage = new();
    readonly InterfacePainter widgets = new();
    readonly Action<PaintItem> drawModel;
    PixelBox picture;
    int widgetsBelow;

    public Painter() => drawModel = Draw;

    /// <summary>How much the last picture took.</summary>
    public int Draws => stage.Draws + widgets.Draws;
    public int Triangles => stage.Triangles;

    /// <summary>Fills the window or texture that is being drawn to, which has this size in pixels.</summary>
    public void Draw(World world, int width, int height)
    {
        picture = new(0, 0, width, height);
        stage.NextPicture();
        foreach (var camera in world.Cameras)
            stage.Draw(camera, picture);
        widgetsBelow = -1;
        if (world.Find<Canvas>() is { } canvas)
            widgets.Draw(canvas, width, height, drawModel);
    }

    // Models between which no widget was drawn stand in one room: the nearer covers the other.
    void Draw(PaintItem item)
    {
        stage.Draw(item, picture, alone: widgets.Draws != widgetsBelow);
        widgetsBelow = widgets.Draws;
    }
}
