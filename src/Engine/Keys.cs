namespace Engine;

/// <summary>The keyboard: each press counts for one frame.</summary>
public static class Keys
{
    static readonly PerWorld<(int Coming, int Now)> presses = new();
    static readonly PerWorld<bool> held = new();

    /// <summary>The key went down in this frame.</summary>
    public static bool Pressed(Key key) => (presses.Value.Now & 1 << (int)key) != 0;

    /// <summary>For the window and tests: the key has gone down. A press shorter than a frame is not lost.</summary>
    public static void Press(Key key) => presses.Value.Coming |= 1 << (int)key;

    /// <summary>The key that presses buttons is still down.</summary>
    public static bool IsHeld { get => held.Value; set => held.Value = value; }

    /// <summary>Some key went down in this frame.</summary>
    public static bool Any => presses.Value.Now != 0;

    internal static void Step() => presses.Value = (0, presses.Value.Coming);
}
