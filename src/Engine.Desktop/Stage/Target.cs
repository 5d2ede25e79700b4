using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A picture that is drawn aside first, with more samples or fewer pixels than the window.</summary>
sealed class Target
{
    const uint ColorPlace = 0x8CE0;
    const uint DepthPlace = 0x8D00;
    const uint Color = 0x8058;
    const uint Depth = 0x81A6;
    uint color;
    uint depth;
    int samples;

    public uint Id { get; private set; }
    public PixelBox Box { get; private set; }

    /// <summary>All that is drawn from now on goes here.</summary>
    public void Begin(int width, int height, int samples)
    {
        Resize(width, height, samples);
        Rlgl.EnableFramebuffer(Id);
        Rlgl.Viewport(0, 0, width, height);
    }

    public void Resize(int width, int height, int samples)
    {
        var box = new PixelBox(0, 0, width, height);
        if (box != Box || samples != this.samples)
            Make(box, samples);
    }

    void Make(PixelBox box, int samples)
    {
        Box = box;
        this.samples = samples;
        if (Id != 0)
        {
            Gl.DeleteBuffer(color);
            Gl.DeleteBuffer(depth);
        }
        else
            Id = Rlgl.LoadFramebuffer();
        Rlgl.EnableFramebuffer(Id);
        color = Gl.AddBuffer(ColorPlace, Color, samples, box.Width, box.Height);
        depth = Gl.AddBuffer(DepthPlace, Depth, samples, box.Width, box.Height);
    }

    /// <summary>Puts the picture where it belongs and goes on drawing there.</summary>
    public void End(uint screen, PixelBox window)
    {
        Gl.Copy(Id, Box, screen, window);
        Rlgl.Viewport(window.Left, window.Foot, window.Width, window.Height);
    }
}
