namespace Laneway;

/// <summary>One of these is won.</summary>
public sealed partial record PrizeEntryPool(PrizeEntry[] prizeEntries);
