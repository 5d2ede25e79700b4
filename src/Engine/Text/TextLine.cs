namespace Engine;

/// <summary>A line of a text that is set.</summary>
/// <param name="Text">What of the whole text stands in it.</param>
/// <param name="Letters">Its part of the list of letters.</param>
/// <param name="Width">In units, without spaces at its end.</param>
public readonly record struct TextLine(Range Text, Range Letters, float Width);
