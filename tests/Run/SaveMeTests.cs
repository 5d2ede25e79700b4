using Art;

namespace Tests;

public sealed class SaveMeTests : IDisposable
{
    readonly TestRun run;
    readonly Node train = TestRun.Box("train", "HitTrain", new(0, 13, 400), new(17, 26, 140));

    static PlayerInfo Player => PlayerInfo.Instance;
    static UIScreenController Screens => UIScreenController.Instance;
    static string Popup => Screens.GetCurrentPopupName();

    public SaveMeTests() => run = new([train]);

    /// <summary>His first crash is free. Trains stand on the whole street, two close together.</summary>
    [Fact]
    public void KeysLetTheRunGoOnAndCostTwiceAsMuchTheNextTimeUntilTheNextRun()
    {
        // somebody has just cheered
        Assert.True(VantuSdk.Instance.HasRewardedAd());
        WatchFreeViewSystem.Instance.SetFreeTime("Cheer");
        Player.IncreaseUpgradeAmount(PropType.headstart2000, 1);
        train.Active = false;
        foreach (var piece in run.World.Root.AllBelow<TrackPiece>())
            foreach (var place in (float[])[300, 450])
            {
                var other = TestRun.Box("train", "HitTrain", new(0, 13, place), new(17, 26, 140));
                other.Add(new FlagObject());
                piece.Node.Add(other);
            }
        var who = (Characters.CharacterType)Player.currentCharacter;
        Characters.characterData[who] = Characters.characterData[who] with { freeReviveCount = 1 };
        GoOn(7, 5, 1);
        run.Leave();
        GoOn(7, 5);

        // too few: the shop is offered, and the run may still be ended
        Player.amountOfKeys = 1;
        run.Crash();
        run.Tap("SaveMePopup", "Keys");
        run.World.Run(10);
        Assert.Equal((1, "NotEnoughCurencyPopup"), (Player.amountOfKeys, Screens.GetCurrentPopupName()));
        Screens.ClosePopupplus("NotEnoughCurencyPopup");
        run.World.Run(1.2f);
        Assert.True(run.Tap("SaveMePopup", "End"));
        run.World.Run(1);
        Assert.Equal("GameoverUI", Screens.GetTopScreenName());

        // in a new run, with 7 keys
        void GoOn(params ReadOnlySpan<int> keys)
        {
            Player.amountOfKeys = 7;
            run.Game.StartTopMenu();
            run.Game.StartGame();
            foreach (var left in keys)
            {
                run.Crash();
                var button = left == 7 ? "Free" : "Keys";
                Assert.True(run.Tap("SaveMePopup", button));
                run.Tap("SaveMePopup", button);
                Assert.Equal(left, Player.amountOfKeys);
                run.World.Run(5);
                Assert.False(run.Game.isDead || run.Game.isPaused || Screens.isShowingPopup);
                // what is offered at the start is offered again
                Assert.True(run.World.Pointer.Reaches(Interface.Button("IngameUI", "headstart2000", hidden: true)));
            }
        }
    }

    /// <summary>It shows at once, and its clock runs.</summary>
    [Fact]
    public void TheOfferIsCompleteInItsFirstPicture()
    {
        Assert.True(run.World.RunUntil(static () => Popup == "SaveMePopup", 10));
        var popup = (SaveMePopup)Screens.GetScreenFromCache("SaveMePopup")!;
        Assert.Equal("6", popup.timeLabel.Text);
        var places = popup.Node.AllBelow<Widget>().Select(static widget => widget.Node.Position).ToArray();
        run.World.Run(.1f);
        Assert.Equal(places, popup.Node.AllBelow<Widget>().Select(static widget => widget.Node.Position));
    }

    [Fact]
    public void TheRunnerWhoCameWithAPackInTheMiddleOfARunIsCelebratedAfterIt()
    {
        WatchFreeViewSystem.Instance.SetFreeTime("Cheer");
        Player.amountOfCoins = 1_000_000;
        Player.amountOfKeys = 0;
        run.Crash();
        foreach (var (popup, button) in ((string, string)[])
            [("SaveMePopup", "Keys"), ("NotEnoughCurencyPopup", "Shop"), ("BuyPopup", "Buy"), ("GetFreeRewardPopup", "Get")])
        {
            Assert.True(run.Tap(popup, button));
            run.World.Run(3);
        }
        Assert.Equal("SaveMePopup", Popup);
        run.Tap("SaveMePopup", "End");
        run.World.Run(2);
        Assert.Equal(("CelebrationPopup", true), (Popup, Player.IsUnlockCharacterType(Characters.CharacterType.cricket)));

        // once is enough
        Screens.CloseAllPopups();
        train.Active = false;
        run.Game.StartGame();
        run.World.Run(3);
        run.Leave();
        Assert.Equal(("GameoverUI", ""), (Screens.GetTopScreenName(), Popup));
    }

    [Fact]
    public void AVideoLetsTheRunGoOnWithThePowerUpThatWasShown()
    {
        run.Crash();
        var bonus = SaveMeManager.propType;
        Assert.NotEqual(PropType._notset, bonus);
        Assert.True(run.Tap("SaveMePopup", "Video"));
        run.Tap("SaveMePopup", "Video");
        train.Active = false;
        run.World.Run(3.6f);
        Assert.False(run.Game.isDead || Screens.isShowingPopup);
        Assert.True(run.Game.isPaused);
        // while the player gets ready he is on his feet again
        var head = run.Runner.characterModel.characterAnimation.Node.Find(Skeleton.PathTo(Bone.Head))!;
        Assert.Equal(run.Place.X, head.Position.X, 1f);
        run.World.Run(2);
        Assert.False(run.Game.isPaused);
        // a head start is a flight, whatever else it is
        Assert.True(run.Game.IsInFlypackMode || GameStats.Instance.GetActivePowerups().Exists(powerup => powerup.type == bonus));
        Assert.Equal(1, GameStats.Instance.adsavemeUseInGame);
    }

    [Theory]
    [InlineData("Reward Closed", true)]
    [InlineData("Closed Reward Reward", true)]
    [InlineData("Closed", false)]
    [InlineData("", false)]
    public void AVideoIsPaidAlsoWhenItsRewardComesLateAndAMissingAnswerEndsTheRun(string answers, bool goesOn)
    {
        run.Crash();
        Assert.True(run.Tap("SaveMePopup", "Video"));
        Cheer.Instance.Node.Destroy();
        train.Active = false;
        foreach (var answer in answers.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            run.World.Run(1);
            var message = answer == "Reward" ? "onAdRewardUser" : "onAdClosed";
            var first = answer == "Reward" ? 1 : 2;
            VantuSdkListener.Instance.Hear(message, $"{first}|default|999");
        }
        run.World.Run(goesOn ? 2 : 42);
        Assert.Equal((goesOn, goesOn ? 1 : 0), (!run.Game.isDead, GameStats.Instance.adsavemeUseInGame));
        Assert.Equal(goesOn ? "IngameUI" : "GameoverUI", Screens.GetTopScreenName());
    }

    public void Dispose()
    {
        Assert.Empty(run.World.Log.Errors);
        run.Dispose();
    }
}
