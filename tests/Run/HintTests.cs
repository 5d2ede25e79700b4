/*
 * Checks what is shown to the player on the way: the arrow at a wall, the flash over the picture,
 * the scale at which the stage is drawn, and the scene with the cat. Pieces of street are built
 * here from nodes and handed to a TestRun, then laid with TrackObject.Activate, after which the
 * runner meets them by running on. The flash is timed by the world's clock, while the test of the
 * scale feeds its numbers in directly and runs no frame.
 */
namespace Tests;

public sealed class HintTests
{
    /// <summary>
    /// The box begins at the node, 150 + 200 - 400 / 2 = 150, and ends at 550. It is 17 wide around
    /// X 0, so a swipe to the next lane, 20 away, leads out of it.
    /// </summary>
    static Node Wall() => new("Wall", at: new(0, 0, 150))
    {
        new TrackObject(),
        new BoxCollider { Size = new(17, 20, 400), Center = new(0, 10, 200), Trigger = true },
        new Wall { swipeDir = SwipeDir.Right, trackIndex = 1, height = 18, meshDir = 90 },
    };

    [Theory]
    [InlineData(9, true)]
    [InlineData(10, false)]
    public void TheFirstTenWallsOfACityAreExplained(int known, bool isShown)
    {
        var wall = Wall();
        using var run = new TestRun([wall]);
        // With 9 known this wall is the tenth and still explained; with 10 the limit has been
        // reached.
        for (var i = 0; i < known; i++)
            PlayerInfo.Instance.AddWallWalkingTutorial("");
        wall.Get<TrackObject>()!.Activate();
        Assert.True(run.World.RunUntil(() => run.Place.Z > 170));
        Assert.Equal(isShown, SwipeArrow.Instance.mesh.Active);

        // who leaves the lane is shown nothing any more
        run.Swipe(SwipeDir.Left);
        run.World.Run(.05f);
        Assert.False(SwipeArrow.Instance.mesh.Active);
        // Both rows end here with the limit reached, since the showing in the first row was
        // counted as the tenth.
        Assert.False(PlayerInfo.Instance.CheckWallWalkingTutorial(""));
    }

    [Fact]
    public void AFlashComesStaysAndGoes()
    {
        using var run = new TestRun();
        var told = new List<string>();
        CameraCulling.OnFadeInEvent += () => told.Add("in");
        CameraCulling.OnFadeOutEvent += () => told.Add("out");
        CameraCulling.Instance.SetToAndThenBack(new(new(1, 0, 0, 1), .3f, .3f, .3f));
        var cover = Canvas.Instance.Node.Find("Flash")!.Get<Sprite>()!;
        // Told at once, before a frame has run, so the listeners must be added before the call.
        Assert.Equal(["in"], told);
        run.World.Run(.15f);
        // The three times of .3 follow each other: .15 is half of the coming, .45 lies in the
        // staying, and 1.05 is past the end at .9.
        Assert.Equal(.5f, cover.Alpha, .06f);
        run.World.Run(.3f);
        Assert.Equal(1, cover.Alpha);
        run.World.Run(.6f);
        Assert.False(cover.Enabled);
        Assert.Equal(["in", "out"], told);
    }

    /// <summary>Pictures a second in turn, and how large the stage is drawn at last.</summary>
    [Theory]
    [InlineData("60 20 20 60 20 20", 1)]
    [InlineData("40 40 40 58", .75f)]
    [InlineData("40 40 40 50 50 50", .5f)]
    [InlineData("40 40 40 40 40 40 40 40 40", 1)]
    [InlineData("40 40 40 60 60 60 60 60 60 60 60", 1)]
    [InlineData("40 40 40 60 60 60 60 60 60 60 60 40 40 40 60 60 60 60 60 60 60 60", .75f)]
    [InlineData("40 40 40 50 50 50 resized", .75f)]
    [InlineData("40 40 40 40 40 40 resized 30 30 30", .75f)]
    public void PixelsAreSavedOnlyWhereAndAsLongAsThatHelps(string rates, float scale)
    {
        using var world = new World();
        var stage = new DynamicResolution { Enabled = false };
        world.Add(new Node("Light") { stage });
        // Three low rates in a row bring a step down, two do not. A step that brings no better
        // rate is taken back, as nine times 40 ends at 1. Eight good rates lead back up, but after
        // a second fall they no longer do. A new size of the window lifts .5 to .75, and after one
        // three low rates can again bring a step down.
        foreach (var rate in rates.Split(' '))
            if (rate == "resized")
                Device.Resize(1600, 900);
            else
                stage.CheckUpdateResoultion(float.Parse(rate));
        Assert.Equal(scale, Device.StageScale);
    }

    [Fact]
    public void TheBlackCatTakesTheReinsAndIsBackWhenHerPieceComesAgain()
    {
        var player = new ClipPlayer { { "scratch", new Clip(.5f) } };
        var rubble = new Node("Rubble");
        var cat = new Node("Cat", at: new(30, 0, 0)) { player };
        var eye = new Camera();
        var scene = new Node("Scene", at: new(0, 0, 400))
        {
            new TrackObject(),
            new BoxCollider { Size = new(60, 60, 4), Trigger = true },
            new MineBlackCatController
            {
                hide = true, IsBalckCat = true, blackCatTrans = cat, boomCopy = rubble, charAni = new(player, "scratch"),
                cameraBC = eye,
            },
            cat,
            new Node("Eye") { eye },
            rubble,
        };
        using var run = new TestRun([scene]);
        scene.Get<TrackObject>()!.Activate();
        Assert.False(rubble.Active);
        Assert.True(run.World.RunUntil(() => MineCar.Instance.IntoNewCar));
        // The new car takes over 1.5 seconds before the scene: at speed 110, for example, at 400 -
        // 165 = 235.
        Assert.Equal(400 - 1.5f * run.Game.currentLevelSpeed, run.Place.Z, 8f);

        run.World.Run(1);
        Assert.True(rubble.Active && cat.LocalPosition.Z > 30);
        // Laying the piece again must undo the ride: the cat is back at her first local place, the
        // rubble hidden and the car given up.
        scene.Get<TrackObject>()!.Activate();
        run.World.Run(.5f);
        Assert.Equal(new Vector3(30, 0, 0), cat.LocalPosition);
        Assert.False(rubble.Active || MineCar.Instance.IntoNewCar);

        // the run ends while her picture shows
        scene.Position = new(0, 0, run.Place.Z + 300);
        // The scene now lies 300 ahead of him, so he comes to it a second time and the camera goes
        // on.
        Assert.True(run.World.RunUntil(() => eye.Enabled));
        // Taking the piece away has to switch off its camera, or the picture would stay over the
        // next run.
        scene.Get<TrackObject>()!.Deactivate();
        Assert.False(eye.Enabled);
        Assert.Empty(run.World.Log.Errors);
    }
}
