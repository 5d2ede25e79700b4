using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Puts the window where the player left it, and remembers where that is.</summary>
sealed class Seat
{
    const string File = "window";
    Placement place;

    public Seat()
    {
        var screens = Enumerable.Range(0, GetMonitorCount()).Select(ScreenAt).ToList();
        place = Placement.Parse(Files.ReadText(File)) is { } known && screens.Exists(known.IsOn)
            ? known
            : Placement.First(ScreenAt(GetCurrentMonitor()), Density.Units);
        SetWindowSize(place.Width, place.Height);
        SetWindowPosition(place.Left, place.Top);
        if (place.Maximized)
            MaximizeWindow();
    }

    /// <summary>To be called while the window and the world are still there.</summary>
    public void Remember()
    {
        var corner = GetWindowPosition();
        if (IsWindowMaximized())
            place = place with { Maximized = true };
        else if (!IsWindowMinimized())
            place = new((int)corner.X, (int)corner.Y, GetScreenWidth(), GetScreenHeight());
        try
        {
            Files.Write(File, place.ToString());
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            World.Current.Log.Warn("The place of the window is not kept: " + fault.Message);
        }
    }

    static Placement ScreenAt(int index)
    {
        var corner = GetMonitorPosition(index);
        return new((int)corner.X, (int)corner.Y, GetMonitorWidth(index), GetMonitorHeight(index));
    }
}
