using Gallery;

namespace Tests;

/// <summary>What a run asks for before it gets hard.</summary>
public sealed class FirstMinuteTests
{
    const int Runs = 20;
    const float Minute = 8000;
    const int Mine = 3;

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

    /// <summary>
    /// Who has reached a level that opens a city is led there in his next run, wherever he is when the time has come; once he has been
    /// there, portals lead anywhere again. A beginner meets none in his first three runs, and then that of the mine.
    /// </summary>
    [Fact]
    public void ANewCityIsMetInTheNextRun()
    {
        using var world = new World(Contents.Catalog);
        Journey.Load(world);
        var player = PlayerInfo.Instance;
        var track = TrackController.Instance;
        player.tutorialStep = TutorialStep.Taught;
        for (var run = 0; run < 3; run++)
            Assert.Empty(Portals(30_000));
        Assert.Contains(Mine, Enumerable.Range(0, 4).SelectMany(static _ => Portals(60_000)));
        foreach (var (level, city) in new[] { (5, 1), (15, 2), (25, 4) })
        {
            while (player.amountOfLevel < level)
                player.amountOfExp += player.GetExpNeed(player.amountOfLevel);
            for (var run = 0; run < 5; run++)
                Assert.Equal([city], Portals(5500));
            track.nextTrackOrder = city;
            track.ChangeToNextCity();
        }
        Assert.Contains(Lay(track.trackPieceZ, 60_000), static piece => piece.nextCityOrder >= 0);
        Assert.NotEqual([4], Portals(60_000));
        Assert.Empty(world.Log.Errors);
    }

    /// <summary>Where those of a new run lead. It has a chest, and who gets far sees more than one kind of street.</summary>
    static HashSet<int> Portals(float length)
    {
        Game.Instance.StartGame();
        Assert.Equal(0, TrackController.Instance.GetCurrentSubScene()!.order);
        var pieces = Lay(0, length);
        Assert.Contains(pieces, static piece => piece.trackPieceType == TrackPieceType.Chest);
        Assert.True(length < 30_000 || pieces.Any(static piece => piece.subscene > 0));
        return [.. pieces.Select(static piece => piece.nextCityOrder).Where(static order => order >= 0)];
    }

    static HashSet<TrackPiece> Lay(float from, float length)
    {
        var track = TrackController.Instance;
        HashSet<TrackPiece> pieces = [];
        for (var z = from; z < from + length; z += 100)
        {
            track.LayTrackPieces(z);
            pieces.UnionWith(track.activeTrackPieces);
        }
        return pieces;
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
