namespace Engine;

/// <summary>Many small short-lived things that fly from their object.</summary>
public sealed class Particles : Component;
