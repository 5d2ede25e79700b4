using System.Globalization;

namespace Engine.Desktop;

/// <summary>Size and place of the window, or of a screen.</summary>
readonly record struct Placement(int Left, int Top, int Width, int Height, string State = "")
{
    public const string Maximized = "maximized";
    public const string Full = "full";

    /// <summary>At the first start: in the middle of the screen, 16 to 9 or upright as that is, smaller where there is no room for it.</summary>
    public static Placement First(Placement screen, float density)
    {
        var (across, down) = screen.Width < screen.Height ? (9, 16) : (16, 9);
        // title bar and task bar need room, too
        var height = (int)Math.Min(Math.Min(900 * density, screen.Height - 100 * density), screen.Width * down / across);
        var width = height * across / down;
        return new(screen.Left + (screen.Width - width) / 2, screen.Top + (screen.Height - height) / 2, width, height);
    }

    /// <summary>Whether the player can see the window's upper edge there, and take hold of it.</summary>
    public bool IsOn(Placement screen)
    {
        var x = Left + Width / 2 - screen.Left;
        var y = Top - screen.Top;
        return x >= 0 && x < screen.Width && y >= 0 && y < screen.Height - 50;
    }

    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{Left} {Top} {Width} {Height} {State}");

    public static Placement? Parse(string? text)
    {
        var words = (text ?? "").Split(' ');
        var numbers = new int[4];
        for (var i = 0; i < numbers.Length; i++)
            if (i >= words.Length || !int.TryParse(words[i], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        return new(numbers[0], numbers[1], numbers[2], numbers[3], words[^1] is Maximized or Full ? words[^1] : "");
    }
}
