namespace Gallery;

/// <summary>Moments of the game with all its counters and buttons, as players see them in windows of every shape.</summary>
static class WideExhibits
{
    static readonly (string City, float Time)[] moments =
        [("Paris", 4.6f), ("Bangkok", 30.2f), ("NewYork", 19.9f), ("Candy", 10.9f), ("Mine", 4.6f)];

    static readonly Exhibit[] all =
    [
        new("wide-menu", static world => Menu(world), 2.4f, 1600, 900),
        .. moments.SelectMany(static moment => Of(moment.City, moment.Time)),
        new("wide-event-result", Event, 5, 1600, 900),
    ];

    static IEnumerable<Exhibit> Of(string city, float time)
    {
        var name = "wide-" + city.ToLowerInvariant();
        yield return new(name, world => Run(world, city, time), 0, 1600, 900);
        yield return new(name + "-pause", world => Pause(world, city, time), .5f, 1600, 900);
        yield return new(name + "-result", world => Result(world, city), 5, 1600, 900);
    }

    static void Menu(World world, string? city = null)
    {
        Journey.Load(world, city);
        ScreenStates.Prepare("FrontUI");
        world.Run(4);
        UIScreenController.Instance.CloseAllPopups();
        world.Run(1);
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

    static void Pause(World world, string city, float time)
    {
        Run(world, city, time);
        UIScreenController.Instance.PushScreen("PauseUI");
    }

    /// <summary>The guard has him.</summary>
    static void Result(World world, string city)
    {
        Run(world, city, city == "Mine" ? 3 : .5f);
        if (city != "Mine")
            Character.Instance.StartStumble();
        world.Run(1);
        if (city != "Mine")
            CharacterRendering.Instance.characterAnimation.Play("death_bounce");
        End(world);
    }

    static void Event(World world)
    {
        Journey.Begin(world, EventMode.Race.Scene);
        // the news of the menu
        UIScreenController.Instance.CloseAllPopups();
        world.Run(1);
        End(world);
    }

    /// <summary>He does not go on, whoever offers to.</summary>
    static void End(World world)
    {
        Game.Instance.WillDie();
        var screens = UIScreenController.Instance;
        world.RunUntil(() => screens.GetCurrentPopupName() == "SaveMePopup");
        ScreenStates.Prepare("GameoverUI");
        foreach (var no in (string[])["End", "Refuse"])
        {
            world.Run(1.5f);
            if (screens.GetScreenFromCache("SaveMePopup")!.Node.AllBelow<HitBox>().Find(box => box.Node.Name == no) is { } button)
                world.Pointer.Tap(button.Node);
        }
    }
}
