namespace Laneway;

/// <summary>Names of the clips for some of what the runner does.</summary>
public sealed class ClipSet : Dictionary<Act, string[]>;
