namespace Gallery;

/// <summary>Screens and popups of the game.</summary>
static class ScreenExhibits
{
    static readonly Exhibit[] all = [new("screen-loading", static world => world.Catalog.Make("Scenes/Start", world.Root), Seconds: .3f)];
}
