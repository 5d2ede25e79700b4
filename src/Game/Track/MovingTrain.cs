namespace Laneway;

/// <summary>A train that comes towards the runner.</summary>
public sealed class MovingTrain : MovingO;
