namespace Gallery;

/// <summary>Power-ups at work in a run.</summary>
static class PowerupExhibits
{
    static readonly Exhibit[] all =
    [
        new("power-pickups", Pickups),
        new("power-magnet", world => Play(world, CoinMagnet.Instance, .55f)),
        new("power-shoes", world => Play(world, SuperShoes.Instance, .3f)),
        new("power-board", world => Play(world, Helmet.Instance, .6f)),
        new("power-crash", Crash),
        new("power-bag", Bag),
        new("power-raft", world => Feature(world, "Bangkok", Art.Lights.Bangkok, "Sub1/crossing", 2.3f)),
    ];

    /// <summary>All that a slot may hold, and what else lies on the track.</summary>
    static void Pickups(World world)
    {
        Start(world);
        var z = Character.Instance.z + 40;
        var slot = PickupNodes.Slot(default);
        foreach (var (i, pickup) in slot.Children.ToArray().Index())
            Put(pickup, i);
        Put(PickupNodes.CoinBag(default), 7);
        Put(PickupNodes.SuperChest(default, new PickupSuperChest()).Children[0], 8);

        void Put(Node pickup, int place)
        {
            pickup.LocalPosition = new(place % 3 * 20 - 20, 0, z + place / 3 * 32);
            world.Add(pickup).Get<TrackObject>()!.Activate();
        }
    }

    static void Play(World world, ICharacterAttachment powerup, float seconds)
    {
        Start(world);
        Coins(world);
        Game.Instance.Attachment.Add(powerup);
        world.Run(seconds);
    }

    static void Crash(World world)
    {
        Play(world, Helmet.Instance, .5f);
        Game.Instance.WillDie();
        world.Run(.1f);
    }

    static void Bag(World world)
    {
        Start(world);
        var bag = world.Add(PickupNodes.CoinBag(new(0, 0, Character.Instance.z + 20)));
        bag.Get<TrackObject>()!.Activate();
        world.Run(.5f);
    }

    /// <summary>Puts a piece of another city below the runner's feet.</summary>
    static void Feature(World world, string city, Daylight light, string name, float seconds)
    {
        Start(world);
        world.Catalog.Make("Scenes/" + city, world.Root);
        world.Step();
        foreach (var other in (string[])["Paris", "Merge/MenuStage"])
            world.Root.Find(other)!.Active = false;
        InitAssets.Instance.SetDifferentSky(world.Root.Find(city)!.Get<Track>()!.City, 1);
        var piece = world.Root.Find(city + "/" + name)!;
        piece.Position = new(0, 0, Character.Instance.z);
        foreach (var thing in piece.AllBelow<TrackObject>())
            thing.Activate();
        world.Run(seconds);
        world.Daylight = light;
        var eye = CharacterCamera.Instance.Node.Position;
        world.Put(city + "/Horizon", eye with { Y = 0 });
    }

    static void Start(World world)
    {
        Rehearsal.Open(world, "Paris");
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        Rehearsal.Run(world);
        world.Run(.3f);
        Game.Instance.ResetEnemy();
        Rehearsal.HideInterface(world);
    }

    /// <summary>Lines in all lanes from the runner on.</summary>
    static void Coins(World world)
    {
        for (var lane = -1; lane < 2; lane++)
        {
            var line = new CoinLine { length = 300 };
            var node = world.Add(new Node("Coins", at: new(lane * 20, 0, Character.Instance.z + 15)) { new TrackObject(), line });
            node.Get<TrackObject>()!.Activate();
        }
    }
}
