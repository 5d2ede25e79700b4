namespace Service;

/// <summary>What game and server have agreed on.</summary>
/// <param name="TokenWord">Shared by both; goes into each token.</param>
/// <param name="HasServer">The player has set the address of another server: then the network may be used.</param>
public sealed record Terms(string AppId, string TokenWord, bool HasServer);
