using SkiaSharp;

namespace Engine.Desktop;

/// <summary>The pages with all small pictures of the interface, painted once for the scale of the window.</summary>
sealed class Sheet
{
    const int MostPages = 8;
    readonly List<SheetPage> pages = [];
    int most;

    /// <summary>Whether pictures that are long gone fill the memory, so that it is better to begin anew; asked once a frame.</summary>
    public bool IsFull()
    {
        // what a single picture needs must have room
        if (most == 0)
            most = Math.Max(MostPages, 2 * pages.Count);
        return pages.Count > most;
    }

    /// <summary>Paints a picture; <paramref name="origin"/> is where the paint's 0 0 lies.</summary>
    public Cell Add(int width, int height, Vector2 origin, Action<SKCanvas> paint)
    {
        if (pages.Count > 0 && pages[^1].Add(width, height, origin, paint) is { } cell)
            return cell;
        if (pages.Count > 0)
            pages[^1].Close();
        pages.Add(new());
        return pages[^1].Add(width, height, origin, paint) ?? throw new ArgumentException($"{width} x {height} is too large for a page.");
    }

    public void Clear()
    {
        pages.ForEach(static page => page.Dispose());
        pages.Clear();
        most = 0;
    }
}
