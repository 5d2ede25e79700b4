namespace Tests;

public sealed class StageTests
{
    [Fact]
    public void WhoComesByIsHeardWhileNothingCoversTheStage()
    {
        using var run = new TestRun();
        var screens = UIScreenController.Instance;
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        run.Game.StartTopMenu();
        screens.SwitchScreen("RankScreen");
        run.World.Run(3);
        Assert.False(run.World.RunUntil(IsHeard, 20));
        screens.SwitchScreen("FrontUI");
        Assert.True(run.World.RunUntil(IsHeard, 20));

        bool IsHeard() => run.World.Root.AllBelow<PointsManager>().Exists(static actor => actor.audioSource?.IsPlaying == true);
    }

    /// <summary>The menu has its own view again afterwards.</summary>
    [Theory]
    [InlineData(540, 960)]
    [InlineData(600, 1300)]
    [InlineData(1180, 960)]
    public void TheHighestHatStandsBelowTheScore(int width, int height)
    {
        using var run = new TestRun();
        Device.Resize(width, height);
        var screens = UIScreenController.Instance;
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        run.Game.StartTopMenu();
        run.World.Run(.1f);
        var camera = CharacterCamera.Instance.Camera;
        var menu = camera.Node.Position;
        screens.SwitchScreen("GameoverUI");
        run.World.Run(2);
        var clown = Art.Skeleton.HeightOf(run.World.Catalog.Model("Models/Figures/circusClown")!);
        var hat = Canvas.FromPixel(camera.ToScreen(run.Place + new Vector3(0, clown, 0)).AsVector2());
        var words = ((GameOverScreen)screens.GetScreenFromCache("GameoverUI")!).bestLabel.Place;
        Assert.InRange(hat.Y, words.Min.Y - .15f, words.Min.Y);

        screens.SwitchScreen("FrontUI");
        run.World.Run(2);
        Assert.Equal(menu, camera.Node.Position);
    }

    [Theory]
    [InlineData(1280, 1024)]
    [InlineData(1024, 768)]
    public void AfterARunSheStandsBetweenTheHonoursAndTheCoins(int width, int height)
    {
        using var run = new TestRun();
        Device.Resize(width, height);
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        run.Game.StartTopMenu();
        UIScreenController.Instance.SwitchScreen("GameoverUI");
        run.World.Run(2);
        var screen = (GameOverScreen)UIScreenController.Instance.GetScreenFromCache("GameoverUI")!;
        var honours = screen.Node.AllBelow<GameoverHornorRank>()[0].Node.AllBelow<Sprite>().Max(static sprite => sprite.Place.Max.X);
        var coins = screen.lower.AllBelow<Sprite>().Min(static sprite => sprite.Place.Min.X);
        foreach (var side in (int[])[-3, 3])
        {
            var pixel = CharacterCamera.Instance.Camera.ToScreen(run.Place + new Vector3(side, 8, 0));
            Assert.InRange(Canvas.FromPixel(pixel.AsVector2()).X, honours, coins);
        }
    }

    [Fact]
    public void TheRunnerMeetsNobodyWhoLooksLikeHim()
    {
        using var run = new TestRun();
        run.Game.StartTopMenu();
        run.World.Run(1);
        var passersBy = PointsManager.Shown.ToArray();
        Assert.Equal(2, passersBy.Length);
        foreach (var who in passersBy)
        {
            UIModelController.Instance.SelectCharacterForPlay(Enum.Parse<Characters.CharacterType>(who), 0, isInRunning: false);
            run.World.Run(1);
            Assert.DoesNotContain(who, PointsManager.Shown);
            Assert.Equal(2, PointsManager.Shown.Count);
        }
    }
}
