using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Holds the picture in the window, between dim walls that reflect it where the window is wider.</summary>
sealed class Easel
{
    static readonly Color wall = new(24, 34, 78, 255);
    readonly World world;
    readonly Painter painter = new();
    readonly Reflection reflection = new();

    public Easel(World world)
    {
        this.world = world;
        Fit();
    }

    public PictureFrame Picture { get; private set; }

    /// <summary>There is something to see.</summary>
    public bool Shows => painter.Draws > 0;

    void Fit()
    {
        var now = PictureFrame.In(GetRenderWidth(), GetRenderHeight());
        // a minimised window has no size
        if (now == Picture || now.Width == 0)
            return;
        Picture = now;
        Device.DotsPerInch = Density.DotsPerInch;
        Device.Resize(now.Width, now.Height);
        world.Glide.Forget();
    }

    public void Paint()
    {
        Fit();
        Aim(new(Picture.Left, 0, Picture.Width, Picture.Height));
        ClearBackground(wall);
        painter.Draw(world, Picture.Width, Picture.Height);
        Rlgl.DrawRenderBatchActive();
        if (Picture.Left > 0)
            reflection.Paint(Picture, GetRenderWidth());
        SwapScreenBuffer();
    }

    /// <summary>From now on the library draws into this part of what is bound, counted in its pixels.</summary>
    internal static void Aim(PixelBox box)
    {
        Rlgl.Viewport(box.Left, box.Foot, box.Width, box.Height);
        Rlgl.MatrixMode(MatrixMode.Projection);
        Rlgl.LoadIdentity();
        Rlgl.Ortho(0, box.Width, box.Height, 0, 0, 1);
        Rlgl.MatrixMode(MatrixMode.ModelView);
        Rlgl.LoadIdentity();
    }
}
