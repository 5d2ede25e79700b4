namespace Laneway;

/// <summary>Knows the coin lines high above the track.</summary>
public sealed class CoinLineManager : Component
{
    readonly List<CoinLine> topLevelPlaced = [];

    public void AddLine(CoinLine line)
    {
        if (!topLevelPlaced.Contains(line))
            topLevelPlaced.Add(line);
    }

    public void RemoveLine(CoinLine line) => topLevelPlaced.Remove(line);

    /// <summary>A high jump begins: they show.</summary>
    public void ToggleLines(bool active)
    {
        foreach (var line in topLevelPlaced)
            line.ToggleCoinVisibility(active);
    }

    /// <summary>A flight needs the room.</summary>
    public void ClearTopLevelLines()
    {
        foreach (var line in topLevelPlaced)
            line.RemoveCoins();
        Reset();
    }

    public void Reset() => topLevelPlaced.Clear();
}
