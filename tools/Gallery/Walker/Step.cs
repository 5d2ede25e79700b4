namespace Gallery;

/// <summary>A deed and what came of it.</summary>
sealed record Step(Visit Visit, Spot From, Deed Deed, bool IsSettled);
