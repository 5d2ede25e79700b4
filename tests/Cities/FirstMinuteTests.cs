using Gallery;

namespace Tests;

/// <summary>What a run asks for before it gets hard.</summary>
public sealed class FirstMinuteTests
{
    const int Runs = 20;
    const float Minute = 8000;

    /// <summary>Neither in another lane nor a little longer.</summary>
    [Theory]
    [InlineData("Paris")]
    [InlineData("Bangkok")]
    [InlineData("NewYork")]
    [InlineData("Candy")]
    [InlineData("CrazyRunner")]
    [InlineData("TeamWork")]
    [InlineData("Marathon")]
    public void NoQuestionComesTwiceInARow(string city)
    {
        using var world = new World(Contents.Catalog);
        Journey.Load(world, city);
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        var track = TrackController.Instance;
        for (var run = 0; run < Runs; run++)
        {
            track.Restart();
            var last = "";
            for (var z = 0f; z < Minute; z += 100)
            {
                var laid = track.trackPieceZ;
                track.LayTrackPieces(z);
                foreach (var piece in track.activeTrackPieces.Where(piece => piece.Node.Position.Z >= laid))
                {
                    Assert.NotEqual(last, piece.Node.Name);
                    last = piece.Node.Name;
                }
            }
        }
        Assert.Empty(world.Log.Errors);
    }

    /// <summary>Who has reached a level that opens a city is led there in his next run, wherever he is when the time has come.</summary>
    [Fact]
    public void ANewCityIsMetInTheNextRun()
    {
        using var world = new World(Contents.Catalog);
        Journey.Load(world);
        var player = PlayerInfo.Instance;
        var track = TrackController.Instance;
        player.tutorialStep = TutorialStep.Taught;
        foreach (var (level, city) in new[] { (5, 1), (15, 2), (25, 4) })
        {
            while (player.amountOfLevel < level)
                player.amountOfExp += player.GetExpNeed(player.amountOfLevel);
            for (var run = 0; run < 5; run++)
            {
                track.Restart();
                HashSet<int> portals = [];
                for (var z = 0f; z < 5500; z += 100)
                {
                    track.LayTrackPieces(z);
                    portals.UnionWith(
                        track.activeTrackPieces.Select(static piece => piece.nextCityOrder).Where(static order => order >= 0));
                }
                Assert.Equal([city], portals);
            }
        }
        Assert.Empty(world.Log.Errors);
    }

    [Fact]
    public void TheMenuTellsOfANewCityOnceAndTheNextRunStillLeadsThere()
    {
        using var world = new World(Contents.Catalog);
        Journey.Load(world);
        var player = PlayerInfo.Instance;
        var screens = UIScreenController.Instance;
        player.tutorialStep = TutorialStep.Taught;
        while (player.amountOfLevel < 5)
            player.amountOfExp += player.GetExpNeed(player.amountOfLevel);
        List<string> told = [];
        foreach (var screen in (string[])["FrontUI", "UpgradesUI_shop", "FrontUI"])
        {
            screens.SwitchScreen(screen);
            world.Run(1);
            for (; screens.isShowingPopup; world.Run(1))
            {
                told.Add(screens.GetCurrentPopupName());
                screens.ClosePopupplus(told[^1]);
            }
        }
        Assert.Single(told, UnlockNewScreenPopup.Name);
        TrackController.Instance.Restart();
        Assert.Equal(1, TrackController.Instance.forceNextCityOrder);
    }

    /// <summary>Counted are the moves of one who moves only when he must, in the first half minute.</summary>
    [Theory]
    [InlineData("Paris")]
    [InlineData("Bangkok")]
    [InlineData("NewYork")]
    [InlineData("Candy")]
    public void ARunHasSomethingToDoFromTheStart(string city)
    {
        const int Seconds = 30;
        var moves = 0;
        for (var seed = 0; seed < Runs; seed++)
        {
            using var world = new World(Contents.Catalog) { Random = new(seed) };
            var robot = Journey.Begin(world, city, player: new Robot { IsLazy = true });
            world.Run(Seconds);
            Assert.Empty(robot.Mishaps);
            moves += robot.Moves.Count;
        }
        Assert.InRange(moves / (float)Runs / (Seconds / 10), 2, 4);
    }
}
