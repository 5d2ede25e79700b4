namespace Engine;

/// <summary>What the keys of the keyboard mean to screens; in a run most of them are strokes of the finger.</summary>
public enum Key
{
    /// <summary>The way back.</summary>
    Escape,
    Enter,
    Space,

    /// <summary>The next button, line by line.</summary>
    Next,
    Previous,
    Left,
    Right,
    Up,
    Down,
    Pause,

    /// <summary>What is marked shall lie on the clipboard.</summary>
    Copy,

    /// <summary>For who looks for a fault.</summary>
    Debug,
}
