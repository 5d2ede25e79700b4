using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Draws what cameras see, and what stands in the interface.</summary>
sealed class StagePainter
{
    readonly ListPainter painter = new();
    readonly SkyPainter sky = new();
    readonly DrawList list = new();

    /// <summary>Around a picture within the picture.</summary>
    static readonly Vector3 frame = new(1, .984f, .941f);

    // What stands in the interface has its own light, wherever the game is.
    readonly Daylight studio = new();

    // Wiping the depth of the whole picture takes longer than many a model: each group lies nearer than all before it.
    const int Slices = 32;
    int slice;

    public int Draws => painter.Draws;
    public int Triangles => painter.Triangles;

    public void NextPicture()
    {
        painter.NextPicture();
        slice = 0;
        Gl.UseDepth(0, 1);
    }

    /// <summary>A calm ground for an interface without a stage behind it.</summary>
    public static void Clear(PixelBox picture) => SkyPainter.Clear(new(.141f, .188f, .369f), picture, picture);

    public void Draw(Camera camera, PixelBox picture)
    {
        var box = picture.Part(camera.Viewport);
        var light = camera.World.Light;
        list.Gather(camera);
        if (camera.Viewport != Camera.Whole)
            SkyPainter.Clear(frame, box.Grown(picture.Width / 90), picture);
        Rlgl.Viewport(box.Left, box.Foot, box.Width, box.Height);
        sky.Draw(camera, light, box, picture);
        painter.Draw(list, light, camera.Projection, box, box);
    }

    /// <summary>Draws a model or particles at its place among the widgets.</summary>
    /// <param name="alone">Nothing that was drawn before covers it.</param>
    public void Draw(in PaintItem item, PixelBox picture, bool alone)
    {
        list.Gather(item);
        if (alone && slice-- == 0)
        {
            slice = Slices - 1;
            Gl.ClearDepth();
        }
        Gl.UseDepth((double)slice / Slices, (slice + 1d) / Slices);
        painter.Draw(list, studio, DrawList.Flat(picture.Width / (float)picture.Height), picture, picture.Within(item.Clip), near: true);
    }
}
