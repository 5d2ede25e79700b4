namespace Gallery;

/// <summary>Moments of the game with all its counters and buttons, for pictures of a wide window: --size 1600x900.</summary>
static class WideExhibits
{
    static readonly (string City, float Time)[] moments = [("Paris", 4.6f), ("Bangkok", 29.3f), ("NewYork", 16.3f), ("Candy", 4.6f), ("Mine", 4.6f)];

    static readonly Exhibit[] all =
    [
        new("wide-menu", static world => Menu(world), 2.4f),
        new("wide-result", Result, 5),
        .. moments.Select(static moment =>
            new Exhibit("wide-" + moment.City.ToLowerInvariant(), world => Run(world, moment.City, moment.Time))),
    ];

    static void Menu(World world, string? city = null)
    {
        Journey.Load(world, city);
        ScreenStates.Prepare("FrontUI");
        world.Run(5);
    }

    static void Run(World world, string city, float time)
    {
        Menu(world, city == "Mine" ? null : city);
        world.Add(new Node("Robot") { new Robot() });
        Game.Instance.StartGame();
        world.RunUntil(static () => Game.Instance.IsIntroEnd);
        if (city == "Mine")
            Journey.Enter(world, 3);
        world.Run(time);
    }

    /// <summary>The guard has him.</summary>
    static void Result(World world)
    {
        Run(world, "Paris", .5f);
        Character.Instance.StartStumble();
        world.Run(1);
        CharacterRendering.Instance.characterAnimation.Play("death_bounce");
        Game.Instance.WillDie();
        var screens = UIScreenController.Instance;
        world.RunUntil(() => screens.GetCurrentPopupName() == "SaveMePopup");
        screens.ClosePopup();
        world.Run(.5f);
        ScreenStates.Prepare("GameoverUI");
        screens.SwitchScreen("GameoverUI");
    }
}
