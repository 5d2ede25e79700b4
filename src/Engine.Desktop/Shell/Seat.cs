using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Puts the window where the player left it, fills the screen with it when he asks, and remembers both.</summary>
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
        if (place.State == Placement.Maximized)
            MaximizeWindow();
    }

    static bool IsFull => IsWindowState(ConfigFlags.BorderlessWindowMode);

    /// <summary>Lets the player see the window.</summary>
    public void Show()
    {
        ClearWindowState(ConfigFlags.HiddenWindow);
        if (place.State == Placement.Full)
            ToggleBorderlessWindowed();
    }

    /// <summary>F11 and Alt+Enter switch the full screen; other keys are left to others.</summary>
    public bool Hears(KeyboardKey key)
    {
        var withAlt = IsKeyDown(KeyboardKey.LeftAlt) || IsKeyDown(KeyboardKey.RightAlt);
        if (key != KeyboardKey.F11 && !(withAlt && key is KeyboardKey.Enter or KeyboardKey.KpEnter))
            return false;
        place = Now();
        ToggleBorderlessWindowed();
        return true;
    }

    /// <summary>To be called while the window and the world are still there.</summary>
    public void Remember()
    {
        try
        {
            Files.Write(File, Now().ToString());
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            World.Current.Log.Warn("The place of the window is not kept: " + fault.Message);
        }
    }

    // A window that fills the screen keeps the place to which it will go back.
    Placement Now()
    {
        var corner = GetWindowPosition();
        return IsFull ? place with { State = Placement.Full }
            : IsWindowMaximized() ? place with { State = Placement.Maximized }
            : IsWindowMinimized() ? place
            : new((int)corner.X, (int)corner.Y, GetScreenWidth(), GetScreenHeight());
    }

    static Placement ScreenAt(int index)
    {
        var corner = GetMonitorPosition(index);
        return new((int)corner.X, (int)corner.Y, GetMonitorWidth(index), GetMonitorHeight(index));
    }
}
