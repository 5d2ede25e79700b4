using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Holds the picture in the window, between dim walls that reflect it where the window is wider.</summary>
sealed class Easel
{
    static readonly Color wall = new(24, 34, 78, 60);
    static readonly Color shade = new(17, 24, 51, 190);
    readonly World world;
    readonly Painter painter = new();
    readonly Reflection reflection = new();

    public Easel(World world)
    {
        this.world = world;
        Fit();
    }

    public Portrait Picture { get; private set; }

    /// <summary>There is something to see.</summary>
    public bool Shows => painter.Draws > 0;

    void Fit()
    {
        var now = Portrait.In(GetRenderWidth(), GetRenderHeight());
        // a minimised window has no size
        if (now == Picture || now.Width == 0)
            return;
        Picture = now;
        Device.DotsPerInch = Density.DotsPerInch;
        Device.Resize(now.Width, now.Height);
    }

    public void Paint()
    {
        Fit();
        Aim(Picture.Left, Picture.Width);
        ClearBackground(wall);
        painter.Draw(world, Picture.Width, Picture.Height);
        Rlgl.DrawRenderBatchActive();
        if (Picture.Left > 0)
            PaintWalls();
        SwapScreenBuffer();
    }

    void PaintWalls()
    {
        var (left, height) = (Picture.Left, Picture.Height);
        var right = left + Picture.Width;
        reflection.Paint(Picture, GetRenderWidth());
        Aim(0, GetRenderWidth());
        DrawRectangleGradientH(0, 0, left, height, wall, shade);
        DrawRectangleGradientH(right, 0, GetRenderWidth() - right, height, shade, wall);
        Rlgl.DrawRenderBatchActive();
    }

    /// <summary>From now on the library draws into this upright strip of the window, counted in its pixels.</summary>
    void Aim(int left, int width)
    {
        Rlgl.Viewport(left, 0, width, Picture.Height);
        Rlgl.MatrixMode(MatrixMode.Projection);
        Rlgl.LoadIdentity();
        Rlgl.Ortho(0, width, Picture.Height, 0, 0, 1);
        Rlgl.MatrixMode(MatrixMode.ModelView);
        Rlgl.LoadIdentity();
    }
}
