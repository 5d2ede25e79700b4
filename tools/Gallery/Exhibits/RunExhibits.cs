namespace Gallery;

/// <summary>Moments of a real run.</summary>
static class RunExhibits
{
    static readonly Exhibit[] all =
    [
        new("run-guard-near", world => Run(world).Runner.StartStumble(), Seconds: 1.2f),
        new("run-arrow", Arrow, Seconds: .5f),
        new("run-guard-catch", Catch, Seconds: .9f),
    ];

    static (Game Game, Character Runner) Run(World world, string city = "Paris")
    {
        world.Add(new Node("GlobalInit") { new GlobalInit() });
        world.Catalog.Make("Scenes/Merge", world.Root);
        world.Catalog.Make("Scenes/" + city, world.Root);
        world.Step();
        PlayerInfo.Instance.tutorialStep = 1;
        Game.Instance.StartGame();
        world.RunUntil(() => Game.Instance.IsIntroEnd);
        Canvas.Instance.Node.Active = false;
        return (Game.Instance, Character.Instance);
    }

    static void Arrow(World world)
    {
        Run(world);
        world.StartRoutine(SwipeArrow.Instance.Fly(90, 1));
    }

    static void Catch(World world)
    {
        var (game, runner) = Run(world);
        runner.StartStumble();
        world.Run(1);
        game.CharacterRendering.characterAnimation.Play("death_bounce");
        game.WillDie();
    }
}
