namespace Engine;

/// <summary>A mesh of a <see cref="Model"/>, with a simpler one for far away. Parts outside the view are not drawn.</summary>
public sealed record ModelPart(Pass Pass, Mesh Mesh, Mesh? Far = null);
