namespace Engine;

/// <summary>One of the places where a mesh is seen, and the colour that multiplies its own there.</summary>
public readonly record struct Copy(Place Place, Vector4 Tint);
