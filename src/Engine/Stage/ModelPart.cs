namespace Engine;

/// <summary>
/// A mesh of a <see cref="Model"/>, with a simpler one for far away. It reaches along z from <paramref name="From"/> to
/// <paramref name="To"/>; what lies outside the view is not drawn.
/// </summary>
public sealed record ModelPart(Pass Pass, Mesh Mesh, Mesh? Far = null, float From = 0, float To = 0);
