namespace Laneway;

/// <summary>What a thing on the track does when its piece is laid and taken away.</summary>
public abstract class BaseO : Component;
