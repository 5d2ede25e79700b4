namespace Engine;

/// <summary>The shape of a letter before its text is broken into lines, measured in parts of the font size.</summary>
/// <param name="Id">Its number in the typeface.</param>
/// <param name="Start">Index of its first character in the text.</param>
/// <param name="Scale">Some scripts are drawn small in their typefaces and come larger.</param>
readonly record struct Glyph(Face Face, ushort Id, int Start, float Scale, float Advance, Vector2 Offset);
