namespace Engine;

/// <summary>The keys that the game itself listens to; all others act as strokes of the finger or write text.</summary>
public enum Key
{
    /// <summary>The way back.</summary>
    Escape,
}
