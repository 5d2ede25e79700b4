/*
 * Drains the window library's queues of letters and keys once per call and sends each to the first
 * taker. Letters go only to the chosen text field. A key is offered to the seat first, then to the
 * chosen field, and otherwise becomes a game key, which the world's choice may hear before the
 * hand turns it into a swipe or a double tap. The queues are filled by the poll that the mouse
 * makes, so that must come before the read.
 */
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Passes on what is typed: into the chosen text field, else as strokes of the finger.</summary>
sealed class Keyboard(Hand hand)
{
    static readonly KeyboardKey[] repeating = [KeyboardKey.Backspace, KeyboardKey.Delete, KeyboardKey.Left, KeyboardKey.Right];
    static readonly KeyboardKey[] pressing = [KeyboardKey.Enter, KeyboardKey.KpEnter, KeyboardKey.Space];

    /// <summary>False when the player leaves it alone.</summary>
    public bool Read(Seat seat)
    {
        // Letters are taken before keys, so an Enter pressed in the same picture submits a text
        // that already has them.
        for (var letter = GetCharPressed(); letter != 0; letter = GetCharPressed())
            TextField.Chosen?.Type(char.ConvertFromUtf32(letter));
        // The library reports only the repeats of a held key here; its first press comes through
        // the queue below.
        foreach (var key in repeating)
            if (TextField.Chosen is { } field && IsKeyPressedRepeat(key))
                Edit(field, key);
        Keys.IsHeld = Array.Exists(pressing, static key => IsKeyDown(key));
        var shift = IsKeyDown(KeyboardKey.LeftShift) || IsKeyDown(KeyboardKey.RightShift);
        var command = IsKeyDown(KeyboardKey.LeftControl) || IsKeyDown(KeyboardKey.RightControl) || IsKeyDown(KeyboardKey.LeftSuper);
        // A held Enter or Space counts as use in each picture, other keys only when they are
        // pressed.
        var isUsed = Keys.IsHeld;
        for (var key = GetKeyPressed(); key != 0; key = GetKeyPressed())
        {
            isUsed = true;
            if (!seat.Hears((KeyboardKey)key))
                Press((KeyboardKey)key, command, shift);
        }
        return isUsed;
    }

    /// <summary>
    /// A chosen field swallows the remaining keys, even those it has no use for: A does not swipe
    /// left while a name is typed.
    /// </summary>
    public void Press(KeyboardKey key, bool command = false, bool back = false)
    {
        // what a field leaves to others leads out of it
        if (TextField.Chosen is { } field && key is not (KeyboardKey.Escape or KeyboardKey.Tab or KeyboardKey.Up or KeyboardKey.Down))
            Edit(field, key, command);
        else if (command && key == KeyboardKey.C)
            Keys.Press(Key.Copy);
        else if (key == KeyboardKey.F3)
            Keys.Press(Key.Debug);
        else if (MeaningOf(key, back) is { } meaning)
            Press(meaning);
    }

    /// <summary>
    /// A key that the choice does not hear, and that is neither Space nor a direction, is dropped.
    /// </summary>
    void Press(Key key)
    {
        var choice = World.Current.Choice;
        choice.Show();
        if (choice.Hears(key))
            Keys.Press(key);
        else if (key == Key.Space)
            hand.DoubleTap();
        else if (WayOf(key) is { } way)
            hand.Swipe(way);
    }

    static void Edit(TextField field, KeyboardKey key, bool command = false)
    {
        if (key == KeyboardKey.Backspace)
            field.Erase();
        else if (key == KeyboardKey.Delete)
            field.Delete();
        else if (key is KeyboardKey.Left or KeyboardKey.Right)
            field.Move(on: key == KeyboardKey.Right);
        else if (key is KeyboardKey.Home or KeyboardKey.End)
            field.MoveToEnd(last: key == KeyboardKey.End);
        else if (key is KeyboardKey.Enter or KeyboardKey.KpEnter)
            field.Submit();
        else if (command && key == KeyboardKey.C)
            SetClipboardText(field.Text);
        else if (command && key == KeyboardKey.V)
            // null when a picture or nothing has been copied
            field.Type(GetClipboardText_() ?? "");
    }

    /// <summary>
    /// Null ends the press without effect. Only Tab heeds Shift.
    /// </summary>
    static Key? MeaningOf(KeyboardKey key, bool back) =>
        key switch
        {
            KeyboardKey.Escape => Key.Escape,
            KeyboardKey.Enter or KeyboardKey.KpEnter => Key.Enter,
            KeyboardKey.Space => Key.Space,
            KeyboardKey.Tab => back ? Key.Previous : Key.Next,
            KeyboardKey.Left or KeyboardKey.A => Key.Left,
            KeyboardKey.Right or KeyboardKey.D => Key.Right,
            KeyboardKey.Up or KeyboardKey.W => Key.Up,
            KeyboardKey.Down or KeyboardKey.S => Key.Down,
            KeyboardKey.P or KeyboardKey.Pause => Key.Pause,
            _ => null,
        };

    /// <summary>
    /// Up is positive Y: the hand adds .12 of the picture's height, so 120 in a picture 1000 high.
    /// </summary>
    static Vector2? WayOf(Key key) =>
        key switch
        {
            Key.Left => -Vector2.UnitX,
            Key.Right => Vector2.UnitX,
            Key.Up => Vector2.UnitY,
            Key.Down => -Vector2.UnitY,
            _ => null,
        };
}
