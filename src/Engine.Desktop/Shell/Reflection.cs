namespace Engine.Desktop;

/// <summary>What the walls beside the picture show of it: its outer parts, mirrored and blurred.</summary>
sealed class Reflection
{
    /// <summary>It is made ever smaller, then a little larger again, which blurs it without steps.</summary>
    const int Halvings = 6;
    const int Doublings = 3;

    /// <summary>So much of the picture's width a wall reflects.</summary>
    const float Share = .4f;
    readonly Target[] sizes = [.. Enumerable.Range(0, Halvings).Select(static _ => new Target())];

    /// <summary>Reads the picture in the window and fills the walls on both sides of it.</summary>
    public void Paint(Portrait picture, int windowWidth)
    {
        var whole = new PixelBox(picture.Left, 0, picture.Width, picture.Height);
        var (from, box) = (0u, whole);
        for (var i = 0; i < Halvings; i++)
            (from, box) = Copy(from, box, sizes[i], picture, i);
        for (var i = Halvings - 2; i > Halvings - 2 - Doublings; i--)
            (from, box) = Copy(from, box, sizes[i], picture, i);

        var part = (int)(box.Width * Share);
        var right = picture.Left + picture.Width;
        Gl.Copy(from, new(part, 0, -part, box.Height), 0, new(0, 0, picture.Left, picture.Height));
        Gl.Copy(from, new(box.Width, 0, -part, box.Height), 0, new(right, 0, windowWidth - right, picture.Height));
    }

    static (uint Id, PixelBox Box) Copy(uint from, PixelBox source, Target to, Portrait picture, int halving)
    {
        to.Resize(Math.Max(2, picture.Width >> halving + 1), Math.Max(2, picture.Height >> halving + 1), 0);
        Gl.Copy(from, source, to.Id, to.Box);
        return (to.Id, to.Box);
    }
}
