namespace Engine.Desktop;

/// <summary>A picture on a page, in pixels, y down.</summary>
/// <param name="Origin">The point from which it was painted, counted from its upper left corner.</param>
sealed record Cell(SheetPage Page, Vector2 Place, Vector2 Size, Vector2 Origin);
