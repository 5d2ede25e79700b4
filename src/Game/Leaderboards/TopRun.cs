namespace Laneway;

/// <summary>Somebody's best run.</summary>
/// <param name="headId">One of the faces, from 1 to 24.</param>
public sealed record TopRun(string playerName, int highestScore, int headId);
