namespace Gallery;

/// <summary>A deed and what came of it.</summary>
/// <param name="HasChosen">The mark stood where arrows or Tab had led it.</param>
/// <param name="IsOpen">The player can go on; unknown as long as something may still come.</param>
sealed record Step(Visit Visit, Spot From, Deed Deed, bool HasChosen, bool? IsOpen);
