namespace Service;

/// <summary>What game and server have agreed on.</summary>
/// <param name="TokenWord">Shared by both; goes into each token.</param>
/// <param name="HasServer">The player has set the address of another server: then the network may be used.</param>
public sealed record Terms(string AppId, string TokenWord, bool HasServer)
{
    /// <summary>Seals what players send of their own; without one it is only encoded.</summary>
    public string DataKey { get; init; } = "";

    /// <summary>Tells the device of a player who has logged in at another server, and comes with the id that he has there.</summary>
    public Func<string>? Device { get; init; }

    /// <summary>When the game was started for the first time.</summary>
    public Func<DateTime> Born { get; init; } = static () => World.Current.Clock.UtcNow;

    /// <summary>A text by its key, in the language of the game, with a number filled in.</summary>
    public Func<string, int, string> Text { get; init; } = static (key, number) => $"{key} {number}";
}
