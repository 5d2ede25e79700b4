/*
 * Lists the coin lines now laid, each once, so that they can all be emptied together.
 */
namespace Laneway;

/// <summary>Knows the coins above trampolines.</summary>
public sealed class BoundJumpCoinManager : Component
{
    readonly List<BoundJumpCoins> topLevelPlaced = [];

    public void Add(BoundJumpCoins line)
    {
        if (!topLevelPlaced.Contains(line))
            topLevelPlaced.Add(line);
    }

    public void Remove(BoundJumpCoins line) => topLevelPlaced.Remove(line);

    /// <summary>A flight needs the room.</summary>
    public void ClearTopLevelLines()
    {
        // RemoveCoins leaves this list alone, so the loop is not disturbed; Reset empties it
        // afterwards.
        foreach (var line in topLevelPlaced)
            line.RemoveCoins();
        Reset();
    }

    public void Reset() => topLevelPlaced.Clear();
}
