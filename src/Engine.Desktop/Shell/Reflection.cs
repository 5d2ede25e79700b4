using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>What the walls beside the picture show of it: its outer parts, mirrored, blurred and dim.</summary>
sealed class Reflection
{
    /// <summary>The picture is made so many times smaller, again and again, then a little larger, which blurs it.</summary>
    static readonly int[] steps = [4, 16, 48, 20];

    /// <summary>So much of the picture's width a wall reflects.</summary>
    const float Share = .4f;

    // darkest beside the picture
    static readonly Color shade = new(17, 24, 51, 190);
    static readonly Color dusk = new(24, 34, 78, 60);
    readonly Target[] sizes = [.. steps.Select(static _ => new Target())];

    /// <summary>Reads the picture in the window and fills the walls on both sides of it.</summary>
    public void Paint(PictureFrame picture, int windowWidth)
    {
        var from = 0u;
        var box = new PixelBox(picture.Left, 0, picture.Width, picture.Height);
        for (var i = 0; i < steps.Length; i++)
        {
            var size = sizes[i];
            size.Resize(Math.Max(4, picture.Width / steps[i]), Math.Max(4, picture.Height / steps[i]), 0);
            Gl.Copy(from, box, size.Id, size.Box);
            from = size.Id;
            box = size.Box;
        }

        var part = (int)(box.Width * Share);
        // the one beyond is mixed in at the rim
        Dim(box, part + 1);
        var right = picture.Left + picture.Width;
        Gl.Copy(from, new(part, 0, -part, box.Height), 0, new(0, 0, picture.Left, picture.Height));
        Gl.Copy(from, new(box.Width, 0, -part, box.Height), 0, new(right, 0, windowWidth - right, picture.Height));
    }

    /// <summary>While it is small: thousands of pixels fewer than on the walls.</summary>
    static void Dim(PixelBox box, int part)
    {
        Easel.Aim(box);
        DrawRectangleGradientH(0, 0, part, box.Height, shade, dusk);
        DrawRectangleGradientH(box.Width - part, 0, part, box.Height, dusk, shade);
        Rlgl.DrawRenderBatchActive();
    }
}
