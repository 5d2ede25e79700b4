using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Tells the hand where the mouse is, and of clicks so short that the drawing library has missed them.</summary>
sealed class Mouse(Hand hand)
{
    readonly PressCounter presses = new();
    int unseen;
    int missed;

    /// <summary>Looks for news of the mouse and of all else that the window is told.</summary>
    public void Poll()
    {
        var counted = presses.Count();
        PollInputEvents();
        var seen = IsMouseButtonPressed(MouseButton.Left) ? 1 : 0;
        // the library may hear of a press one look earlier or later than the counter
        missed = Math.Max(0, unseen - seen);
        unseen = counted + seen == 0 ? 0 : counted + Math.Min(0, unseen - seen);
    }

    /// <summary>False when the player leaves it alone.</summary>
    public bool Read(PictureFrame picture)
    {
        var moves = missed > 0 || GetMouseDelta() != default || GetMouseWheelMove() != 0;
        var pixel = picture.FromWindow(GetMousePosition() * Density.Pixels);
        for (; missed > 0 && IsCursorOnScreen(); missed--)
        {
            hand.Point(pixel, true);
            hand.Point(pixel, false);
        }
        var isDown = IsMouseButtonDown(MouseButton.Left);
        hand.Point(pixel, isDown);
        World.Current.Pointer.Wheel(GetMouseWheelMove());
        return moves || isDown;
    }
}
