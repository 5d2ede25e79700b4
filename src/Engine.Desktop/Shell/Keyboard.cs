using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Passes on what is typed: into the chosen text field, else as strokes of the finger.</summary>
sealed class Keyboard(Hand hand)
{
    const float Stroke = .12f;

    public void Read()
    {
        for (var letter = GetCharPressed(); letter != 0; letter = GetCharPressed())
            TextField.Chosen?.Type(char.ConvertFromUtf32(letter));
        if (TextField.Chosen is { } field && IsKeyPressedRepeat(KeyboardKey.Backspace))
            field.Erase();
        var control = IsKeyDown(KeyboardKey.LeftControl) || IsKeyDown(KeyboardKey.RightControl) || IsKeyDown(KeyboardKey.LeftSuper);
        for (var key = GetKeyPressed(); key != 0; key = GetKeyPressed())
            Press((KeyboardKey)key, control);
    }

    public void Press(KeyboardKey key, bool control = false)
    {
        if (key == KeyboardKey.Escape)
            Keys.Press(Key.Escape);
        else if (TextField.Chosen is { } field)
            Edit(field, key, control);
        else
            Move(key);
    }

    static void Edit(TextField field, KeyboardKey key, bool control)
    {
        switch (key)
        {
            case KeyboardKey.Backspace:
                field.Erase();
                break;
            case KeyboardKey.Enter or KeyboardKey.KpEnter:
                field.Submit();
                break;
            case KeyboardKey.C when control:
                SetClipboardText(field.Text);
                break;
            case KeyboardKey.V when control:
                field.Type(GetClipboardText_());
                break;
        }
    }

    void Move(KeyboardKey key)
    {
        switch (key)
        {
            case KeyboardKey.Left or KeyboardKey.A:
                hand.Swipe(new(-Stroke, 0));
                break;
            case KeyboardKey.Right or KeyboardKey.D:
                hand.Swipe(new(Stroke, 0));
                break;
            case KeyboardKey.Up or KeyboardKey.W:
                hand.Swipe(new(0, Stroke));
                break;
            case KeyboardKey.Down or KeyboardKey.S:
                hand.Swipe(new(0, -Stroke));
                break;
            case KeyboardKey.Space:
                hand.DoubleTap();
                break;
        }
    }
}
