namespace Laneway;

/// <summary>A list of scores on the ranking server.</summary>
/// <param name="Key">"allrank" for everybody, "viprank" for subscribers.</param>
/// <param name="Period">None for a list that goes by its key alone.</param>
/// <param name="Date">Which day, week or month it is.</param>
/// <param name="IsSealed">What is sent about it travels in one encoded field.</param>
public readonly record struct RankList(string Key, RankType? Period = null, string Date = "", bool IsSealed = true);
