namespace Laneway;

/// <summary>A possible prize: how likely in its pool, and how much of it; <paramref name="max"/> is never drawn. A prize that was won has its amount in both.</summary>
public readonly record struct PrizeEntry(PrizeEntryType itemType, float weight, int min, int max);
