namespace Tests;

/// <summary>Somebody who cannot read plays for a while: whatever he taps, on any screen and any day, the game goes on.</summary>
public sealed class RandomTapTests
{
    /// <summary>Taps without a way out of a screen.</summary>
    const int Stuck = 400;

    static readonly Key[] keys = [Key.Enter, Key.Enter, Key.Up, Key.Down, Key.Left, Key.Right, Key.Next, Key.Escape];
    readonly Queue<string> trail = new();
    Random random = null!;
    World world = null!;

    static PlayerInfo Player => PlayerInfo.Instance;
    static UIScreenController Screens => UIScreenController.Instance;
    static string Shown => Screens.GetCurrentPopupName() is "" ? Screens.GetTopScreenName() ?? "" : Screens.GetCurrentPopupName();

    [Theory]
    [InlineData(1, 600)]
    [InlineData(2, 600)]
    public void NoTapStopsTheGame(int seed, int seconds)
    {
        Open(seed);
        var (place, taps) = ("", 0);
        while (world.Clock.RealNow < seconds)
        {
            (place, taps) = Shown == place ? (place, taps + 1) : (Shown, 0);
            Tap();
            Run();
            world.Run(random.Next(4) == 0 ? 3 : .1f + random.NextSingle());
            if (random.Next(200) == 0)
                world.Clock.UtcNow += TimeSpan.FromHours(random.Next(30));
            Assert.True(
                taps < Stuck && Player is { amountOfCoins: >= 0, amountOfKeys: >= 0 } && !world.Log.Errors.Any(),
                string.Join('\n', trail.Concat(world.Log.Errors).Prepend($"{Player.amountOfCoins} coins, {Player.amountOfKeys} keys")));
        }
        world.Dispose();
    }

    void Open(int seed)
    {
        random = new(seed);
        world = new(Contents.Catalog, new MemoryFolder());
        world.Clock.UtcNow = Season.At(new(2026, 6, 1)).Start.AddDays(random.Next(1, 30)).AddHours(random.Next(24));
        world.Scenes.Load("Scenes/Start").Release();
        Assert.True(world.RunUntil(static () => UIScreenController.Found?.GetTopScreenName() == "FrontUI", 60));
        (Player.amountOfLevel, Player.tutorialStep, Player.tutorialCompleted) = (random.Next(3, 30), TutorialStep.Taught, true);
        (Player.amountOfCoins, Player.amountOfKeys, Player.amountOfDaibi) = (20_000, 900, 5000);
    }

    void Tap()
    {
        var what = "";
        if (random.Next(5) == 0)
        {
            var key = keys[random.Next(keys.Length)];
            what = key.ToString();
            Keys.Press(key);
        }
        else if (world.Root.AllBelow<HitBox>().Where(box => world.Pointer.Reaches(box.Node)).ToArray() is { Length: > 0 } boxes)
        {
            var button = boxes[random.Next(boxes.Length)].Node;
            what = button.Name;
            world.Pointer.Tap(button);
        }
        trail.Enqueue($"{world.Clock.RealNow:0.0} {Shown}: {what}");
        if (trail.Count > 20)
            trail.Dequeue();
    }

    /// <summary>He runs better than he would by tapping.</summary>
    void Run()
    {
        if (Shown != "IngameUI" || !Game.Instance.IsIntroEnd || random.Next(10) > 0)
            return;
        GameStats.Instance.score += random.Next(300_000);
        GameStats.Instance.duration = 10_000;
        if (random.Next(3) == 0)
            Game.Instance.WillDie();
    }
}
