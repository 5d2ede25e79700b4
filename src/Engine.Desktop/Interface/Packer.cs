/*
 * Keeps the skyline of the pile as steps from left to right. Add tries each step as a left edge
 * through TopAt, takes the smallest y, and Raise then puts the new top into the skyline.
 */
namespace Engine.Desktop;

/// <summary>Finds places for rectangles on a square page: each goes where the pile of earlier ones is lowest.</summary>
sealed class Packer(int side)
{
    readonly record struct Step(int X, int Y, int Width);

    /// <summary>
    /// Steps stay sorted by X and cover the whole side without gaps; TopAt relies on this to stay
    /// inside the list.
    /// </summary>
    readonly List<Step> steps = [new(0, 0, side)];

    /// <summary>None when the page has no such place left.</summary>
    public (int X, int Y)? Add(int width, int height)
    {
        var best = -1;
        // One more than the last y that fits, so the strict comparison admits that one too and
        // later keeps the leftmost of equals.
        var top = side - height + 1;
        for (var i = 0; i < steps.Count; i++)
            if (TopAt(i, width) is { } y && y < top)
            {
                best = i;
                top = y;
            }
        if (best < 0)
            return null;
        var x = steps[best].X;
        Raise(best, new(x, top + height, width));
        return (x, top);
    }

    int? TopAt(int first, int width)
    {
        if (steps[first].X + width > side)
            return null;
        var top = 0;
        for (var i = first; width > 0; width -= steps[i++].Width)
            top = Math.Max(top, steps[i].Y);
        return top;
    }

    /// <summary>
    /// On a side of 100, a 30 x 20 rectangle turns (0, 0, 100) into (0, 20, 30) and (30, 0, 70).
    /// </summary>
    void Raise(int at, Step raised)
    {
        steps.Insert(at, raised);
        var end = raised.X + raised.Width;
        while (at + 1 < steps.Count && steps[at + 1].X < end)
        {
            var covered = steps[at + 1];
            steps.RemoveAt(at + 1);
            var left = covered.X + covered.Width - end;
            if (left > 0)
                steps.Insert(at + 1, new(end, covered.Y, left));
        }
    }
}
