using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Passes on what is typed: into the chosen text field, else as strokes of the finger.</summary>
sealed class Keyboard(Hand hand)
{
    static readonly KeyboardKey[] repeating = [KeyboardKey.Backspace, KeyboardKey.Delete, KeyboardKey.Left, KeyboardKey.Right];

    public void Read()
    {
        for (var letter = GetCharPressed(); letter != 0; letter = GetCharPressed())
            TextField.Chosen?.Type(char.ConvertFromUtf32(letter));
        foreach (var key in repeating)
            if (TextField.Chosen is { } field && IsKeyPressedRepeat(key))
                Edit(field, key);
        var command = IsKeyDown(KeyboardKey.LeftControl) || IsKeyDown(KeyboardKey.RightControl) || IsKeyDown(KeyboardKey.LeftSuper);
        for (var key = GetKeyPressed(); key != 0; key = GetKeyPressed())
            Press((KeyboardKey)key, command);
    }

    public void Press(KeyboardKey key, bool command = false)
    {
        if (key == KeyboardKey.Escape)
            Keys.Press(Key.Escape);
        else if (TextField.Chosen is { } field)
            Edit(field, key, command);
        else if (key == KeyboardKey.Space)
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

    static Vector2? WayOf(KeyboardKey key) =>
        key switch
        {
            KeyboardKey.Left or KeyboardKey.A => -Vector2.UnitX,
            KeyboardKey.Right or KeyboardKey.D => Vector2.UnitX,
            KeyboardKey.Up or KeyboardKey.W => Vector2.UnitY,
            KeyboardKey.Down or KeyboardKey.S => -Vector2.UnitY,
            _ => null,
        };
}
