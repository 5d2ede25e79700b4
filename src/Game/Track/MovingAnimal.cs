namespace Laneway;

/// <summary>An animal that waits, and then runs towards the runner.</summary>
public sealed class MovingAnimal : MovingO;
