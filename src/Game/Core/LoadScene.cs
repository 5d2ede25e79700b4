namespace Laneway;

/// <summary>Shows how far the game has loaded.</summary>
public sealed class LoadScene : Component
{
    static readonly PerWorld<bool> _finished = new();

    /// <summary>Everything is loaded and awake.</summary>
    public static bool finished { get => _finished.Value; set => _finished.Value = value; }
}
