namespace Laneway;

/// <summary>What something costs.</summary>
public readonly record struct Price(InAppData.DataType Currency, int Amount);
