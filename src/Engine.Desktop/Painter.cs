using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Draws a world as the player sees it: its cameras in order, then the interface.</summary>
public sealed class Painter
{
    readonly StagePainter stage = new();
    readonly InterfacePainter widgets = new();
    readonly Target target = new();
    readonly Action<PaintItem> drawModel;
    PixelBox picture;
    int widgetsBelow;
    bool isRehearsed;

    public Painter() => drawModel = Draw;

    /// <summary>Samples for each pixel. A program that stands in for graphics hardware has no time for more than one.</summary>
    public int Smoothing { get; set; } = IsHardware ? 4 : 1;

    /// <summary>Else a processor has to draw.</summary>
    internal static bool IsHardware => !new[] { "llvmpipe", "softpipe", "SwiftShader", "Basic Render", "GDI" }.Any(Gl.Renderer.Contains);

    /// <summary>How much the last picture took.</summary>
    public int Draws => stage.Draws + widgets.Draws;
    public int Triangles => stage.Triangles;

    /// <summary>Fills the viewport of the window or texture that is being drawn to, which has this size in pixels.</summary>
    public void Draw(World world, int width, int height)
    {
        world.Glide.Show();
        Rlgl.DrawRenderBatchActive();
        var screen = Rlgl.GetActiveFramebuffer();
        var window = Gl.View;
        var scale = Device.StageScale;
        var smooth = Smoothing > 1 && scale == 1;
        if (!isRehearsed && Smoothing == 1 && world.Cameras.Count > 0)
            Rehearse(world.Cameras, screen, window);
        stage.NextPicture();
        if (smooth)
            target.Begin(width, height, Smoothing);
        else if (scale != 1)
            target.Begin((int)(width * scale), (int)(height * scale), 0);
        picture = smooth || scale != 1 ? target.Box : window;
        var canvas = world.FindObject<Canvas>();
        if (canvas is null || !widgets.Gather(canvas))
            Draw(world.Cameras);
        if (scale != 1)
        {
            target.End(screen, window);
            picture = window;
        }
        widgetsBelow = -1;
        if (canvas is not null)
            widgets.Draw(canvas, picture.Width, picture.Height, drawModel);
        if (smooth)
            target.End(screen, window);
        world.Glide.Hide();
    }

    /// <summary>
    /// What stands in for graphics hardware makes itself ready for each new kind of target, which takes longer than a picture: now, not
    /// when it cannot keep up in a run and has to draw fewer pixels.
    /// </summary>
    void Rehearse(List<Camera> cameras, uint screen, PixelBox window)
    {
        isRehearsed = true;
        target.Begin(window.Width / 2, window.Height / 2, 0);
        picture = target.Box;
        Draw(cameras);
        target.End(screen, window);
    }

    // A camera that fills the picture leaves nothing of those before it.
    void Draw(List<Camera> cameras)
    {
        var first = cameras.FindLastIndex(static camera => camera.Viewport == Camera.Whole);
        if (first != 0)
            StagePainter.Clear(picture);
        for (var i = Math.Max(0, first); i < cameras.Count; i++)
            stage.Draw(cameras[i], picture);
        Rlgl.Viewport(picture.Left, picture.Foot, picture.Width, picture.Height);
    }

    // Models between which no widget was drawn stand in one room: the nearer covers the other.
    void Draw(PaintItem item)
    {
        stage.Draw(item, picture, alone: widgets.Draws != widgetsBelow);
        widgetsBelow = widgets.Draws;
    }
}
