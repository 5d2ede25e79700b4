namespace Laneway;

/// <summary>All boards, and in which order lists show them.</summary>
public static partial class Helmets;
