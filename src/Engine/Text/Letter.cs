namespace Engine;

/// <summary>A shape in its place.</summary>
/// <param name="Place">In units from the start of the line, y up from the foot of the capitals.</param>
/// <param name="Size">The font size in units.</param>
/// <param name="Thick">Its typeface is too thin and needs a stroke.</param>
/// <param name="Color">In place of the colour of the label.</param>
public readonly record struct Letter(Face Face, ushort Glyph, Vector2 Place, float Size, bool Thick, Vector3? Color);
