namespace Gallery;

/// <summary>A run from the press of Play on, in a rich costume, with one power-up after the other.</summary>
sealed class BusyRun
{
    const int Mine = 3;
    static readonly Characters.CharacterType[] costumes =
        [Characters.CharacterType.brazil, Characters.CharacterType.princess, Characters.CharacterType.vikingWarrior];

    readonly World world;
    readonly bool goesDown;
    int frames;

    /// <param name="city">Where it begins; "Mine" lies below the first one.</param>
    /// <param name="seed">Another one makes another run.</param>
    public BusyRun(World world, string city, int seed)
    {
        this.world = world;
        goesDown = city == "Mine";
        world.Random = new(seed);
        Journey.Load(world, goesDown ? null : city);
        var player = PlayerInfo.Instance;
        player.tutorialStep = TutorialStep.Taught;
        player.currentCharacter = (int)costumes[seed % costumes.Length];
        player.currentHelmet = Helmets.HelmType.peacock;
        player.UnlockHelmet(player.currentHelmet);
        CharacterRendering.Instance.characterModel.ChangeCharacterOfPlayByPlayerInfo();
        world.Run(3);
        world.Add(new Node("Robot") { new Robot() });
        Game.Instance.StartGame();
    }

    public void Step()
    {
        world.Step();
        var game = Game.Instance;
        if (!game.IsIntroEnd || game.CharacterState is not (Running or MineCar) || game.isDead)
            return;
        var things = game.Attachment;
        switch (++frames % 1500)
        {
            case 1 when goesDown && frames == 1:
                TrackController.Instance.nextTrackOrder = Mine;
                game.SetCurrentCityType(Mine);
                game.PickupTransition();
                break;
            case 20 when game.CharacterState is Running:
                things.Add(Helmet.Instance);
                break;
            case 40:
                things.Add(CoinMagnet.Instance);
                break;
            case 60 when game.CharacterState is Running:
                things.Add(SuperShoes.Instance);
                break;
            case 80:
                things.Add(DoubleScoreMultiplier.Instance);
                break;
            case 600 when game.CharacterState is Running:
                game.StartFlypack();
                break;
            case 1100 when game.CharacterState is Running:
                game.StartSpringJump(true);
                break;
        }
    }
}
