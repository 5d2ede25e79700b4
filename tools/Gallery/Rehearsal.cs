namespace Gallery;

/// <summary>The real game without its loading screen.</summary>
static class Rehearsal
{
    /// <summary>Up to the menu.</summary>
    public static void Open(World world, params ReadOnlySpan<string> cities)
    {
        world.Add(new Node("GlobalInit") { new GlobalInit() });
        world.Catalog.Make("Scenes/Merge", world.Root);
        foreach (var city in cities)
            world.Catalog.Make("Scenes/" + city, world.Root);
        world.Step();
    }

    /// <summary>Up to the moment when the player may steer.</summary>
    public static Character Run(World world)
    {
        Game.Instance.StartGame();
        world.RunUntil(static () => Game.Instance.IsIntroEnd);
        return Character.Instance;
    }

    public static void HideInterface(World world)
    {
        foreach (var canvas in world.Root.AllBelow<Canvas>())
            canvas.Node.Active = false;
    }
}
