/*
 * Checks what happens between a crash and either the continued run or the result: the offer to go
 * on for nothing, for a video or for keys. The constructor starts a run with a train ahead; a test
 * lets the runner crash, answers the offer by tapping, and advances the world until he runs again
 * or the result appears. Player, screens, the chosen bonus and the rest between cheers live in
 * shared instances, so tests set them explicitly and move the clock when a rest has to be over.
 */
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

    /// <summary>
    /// His first crash is free; from the first cheer on keys are offered beside the next one. Trains stand on the whole street, two close
    /// together.
    /// </summary>
    [Fact]
    public void KeysLetTheRunGoOnAndCostTwiceAsMuchTheNextTimeUntilTheNextRun()
    {
        run.World.Random = new Dice(new int[999]); // a cheer brings the magnet: no flight over the trains
        var asked = new Asked(TaskType.SpendKeys); // no new level comes before the result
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
        // Gives the present runner one free crash per run by replacing his entry in the table with
        // a changed copy.
        Characters.characterData[who] = Characters.characterData[who] with { freeReviveCount = 1 };
        // Each pair is the button and the keys left after it. Free and video cost nothing; the
        // first keys cost 2 (7 to 5), the next 4 (5 to 1). The second call expects 2 again, as the
        // price starts anew with the run.
        GoOn(("Free", 7), ("Video", 7), ("Keys", 5), ("Keys", 1));
        run.Leave();
        GoOn(("Free", 7), ("Video", 7), ("Keys", 5));

        // too few: the shop is offered, and the run may still be ended; nobody new comes while all rest
        WatchFreeViewSystem.Instance.SetFreeTime("Cheer");
        // One key is less than the lowest price of 2, so the tap must lead to the shop's popup and
        // take nothing.
        Player.amountOfKeys = 1;
        run.Crash();
        run.Tap("SaveMePopup", "Keys");
        // Longer than the offer's own clock, which starts at 6. The offer must wait beneath the
        // other popup, since it can still be answered afterwards.
        run.World.Run(10);
        Assert.Equal((1, "NotEnoughCurencyPopup"), (Player.amountOfKeys, Screens.GetCurrentPopupName()));
        Screens.ClosePopupplus("NotEnoughCurencyPopup");
        run.World.Run(1.2f);
        Assert.True(run.Tap("SaveMePopup", "End"));
        run.World.Run(1);
        Assert.Equal("GameoverUI", Screens.GetTopScreenName());

        // in a new run, with 7 keys
        void GoOn(params (string Button, int Left)[] crashes)
        {
            Player.amountOfKeys = 7;
            var spent = asked.Progress[0];
            // Looked up before the run starts, while it may still be hidden; the loop waits until
            // the pointer can reach it.
            var offer = Interface.Button("IngameUI", "headstart2000", hidden: true);
            run.Game.StartTopMenu();
            run.Game.StartGame();
            foreach (var (button, left) in crashes)
            {
                run.Crash();
                if (button == "Keys")
                    Assert.Equal($"{Player.amountOfKeys - left}", run.World.Root.GetBelow<SaveMePopup>()!.saveMePrice.Text);
                Assert.True(run.Tap("SaveMePopup", button));
                // A second tap while the popup is closing must not take keys again.
                run.Tap("SaveMePopup", button);
                Assert.Equal((left, 7 - left), (Player.amountOfKeys, asked.Progress[0] - spent));
                // what is offered at the start is offered again
                Assert.True(run.World.RunUntil(() => run.World.Pointer.Reaches(offer), 10));
                Assert.False(run.Game.isDead || run.Game.isPaused || Screens.isShowingPopup);
                // Lets the rest after a cheer pass, so that a crash later in the list can be
                // offered a video.
                run.World.Clock.UtcNow += TimeSpan.FromSeconds(Cheer.Rest);
            }
        }
    }

    /// <summary>It shows at once, and its clock runs.</summary>
    [Fact]
    public void TheOfferIsCompleteInItsFirstPicture()
    {
        // Nobody calls for the crash here: he runs into the train by himself, so the popup is
        // caught in the step in which it opens.
        Assert.True(run.World.RunUntil(static () => Popup == "SaveMePopup", 10));
        var popup = (SaveMePopup)Screens.GetScreenFromCache("SaveMePopup")!;
        Assert.Equal("6", popup.timeLabel.Text);
        var places = popup.Node.AllBelow<Widget>().Select(static widget => widget.Node.Position).ToArray();
        run.World.Run(.1f);
        // No widget may move after the first picture, which would mean that the layout was
        // completed late.
        Assert.Equal(places, popup.Node.AllBelow<Widget>().Select(static widget => widget.Node.Position));
    }

    [Fact]
    public void TheRunnerWhoCameWithAPackInTheMiddleOfARunIsCelebratedAfterIt()
    {
        WatchFreeViewSystem.Instance.SetFreeTime("Cheer");
        var asked = new Asked(TaskType.HaveCharacters);
        Player.amountOfCoins = 1_000_000;
        Player.amountOfKeys = 0;
        run.Crash();
        // With coins but no keys he is led from the offer to the shop, buys the pack and takes
        // what it holds. Every popup must be open in turn for its button to be tapped.
        foreach (var (popup, button) in ((string, string)[])
            [("SaveMePopup", "Keys"), ("NotEnoughCurencyPopup", "Shop"), ("BuyPopup", "Buy"), ("GetFreeRewardPopup", "Get")])
        {
            Assert.True(run.Tap(popup, button));
            run.World.Run(3);
        }
        // The purchase returns him to the open offer; the celebration has to wait until the run
        // has ended.
        Assert.Equal("SaveMePopup", Popup);
        run.Tap("SaveMePopup", "End");
        run.World.Run(2);
        Assert.Equal(
            ("CelebrationPopup", true, 1), (Popup, Player.IsUnlockCharacterType(Characters.CharacterType.cricket), asked.Progress[0]));

        // once is enough
        Screens.CloseAllPopups();
        train.Active = false;
        run.Game.StartGame();
        run.World.Run(3);
        run.Leave();
        Assert.Equal(("GameoverUI", ""), (Screens.GetTopScreenName(), Popup));
    }

    [Theory]
    [InlineData(PropType.coinmagnet)]
    [InlineData(PropType.supershoes)]
    [InlineData(PropType.flypack)]
    [InlineData(PropType.headstart2000)]
    public void AVideoLetsTheRunGoOnWithThePowerUpThatWasShown(PropType bonus)
    {
        run.Crash();
        Assert.NotEqual(PropType._notset, SaveMeManager.propType);
        // The crash chooses a bonus itself, so the wanted one can only be set after it and before
        // the video.
        SaveMeManager.propType = bonus;
        Assert.True(run.Tap("SaveMePopup", "Video"));
        run.Tap("SaveMePopup", "Video");
        train.Active = false;
        run.World.Run(3.6f);
        Assert.False(run.Game.isDead || Screens.isShowingPopup);
        // The popup is gone, but the run still stands still for the countdown, which is over two
        // seconds later.
        Assert.True(run.Game.isPaused);
        // while the player gets ready he is on his feet again
        var head = run.Runner.characterModel.characterAnimation.Node.Find(Skeleton.PathTo(Bone.Head))!;
        // His head must be above his place within one unit; lying from the crash it would be off
        // to the side.
        Assert.Equal(run.Place.X, head.Position.X, 1f);
        run.World.Run(2);
        Assert.False(run.Game.isPaused);
        // a head start is a flight, whatever else it is
        Assert.Equal(bonus is PropType.flypack or PropType.headstart2000, run.Game.IsInFlypackMode);
        Assert.True(run.Game.IsInFlypackMode || GameStats.Instance.GetActivePowerups().Exists(powerup => powerup.type == bonus));
        // Two taps, but one video is counted.
        Assert.Equal(1, GameStats.Instance.adsavemeUseInGame);
    }

    [Fact]
    public void APowerUpComesOnceAndOnlyWithItsVideo()
    {
        foreach (var answer in (string[])["Video", "Keys", "End"])
        {
            // The run goes on from round to round, so the train is set up again 300 ahead of
            // wherever he is now.
            train.Position = new(0, 13, run.Place.Z + 300);
            train.Active = true;
            run.Crash();
            // A bonus is set for all three answers, so keys and ending are shown to ignore it.
            SaveMeManager.propType = PropType.coinmagnet;
            Assert.True(run.Tap("SaveMePopup", answer));
            train.Active = false;
            run.World.Run(3);
            if (answer == "End")
            {
                Screens.CloseAllPopups();
                run.World.Run(1);
                run.Game.StartGame();
            }
            run.World.Run(3);
            Assert.Equal(answer == "Video", CoinMagnet.Instance.IsActive);
            // Waits for the magnet of the video to run out; for the other answers this is true at
            // once. The pause that follows must not bring it back.
            Assert.True(run.World.RunUntil(static () => !CoinMagnet.Instance.IsActive, 40));

            // however often he pauses
            Assert.True(run.Tap("IngameUI", "Pause"));
            run.World.Run(1);
            run.Tap("PauseUI", "Resume");
            run.World.Run(3);
            Assert.False(run.Game.isPaused || CoinMagnet.Instance.IsActive);
            run.World.Clock.UtcNow += TimeSpan.FromMinutes(3); // somebody else cheers again
        }
    }

    [Fact]
    public void AMissionCountsTheDaysOnWhichSomebodyCheers()
    {
        var asked = new Asked(TaskType.ViewVideoDays);
        // Hours to move on and days expected: a second video on the same day adds nothing, one 24
        // hours later does.
        foreach (var (hours, days) in ((int, int)[])[(0, 1), (0, 1), (24, 2)])
        {
            run.World.Clock.UtcNow += TimeSpan.FromHours(hours);
            VantuSdkListener.Instance.Hear("onAdRewardUser", "1|default|7");
            run.World.Step();
            Assert.Equal([days], asked.Progress);
        }
    }

    [Theory]
    [InlineData("Reward Closed", true)]
    [InlineData("Closed Reward Reward", true)]
    [InlineData("Closed", false)]
    [InlineData("", false)]
    public void AVideoIsPaidAlsoWhenItsRewardComesLateAndAMissingAnswerEndsTheRun(string answers, bool goesOn)
    {
        var asked = new Asked(TaskType.ViewVideoDays);
        run.Crash();
        Assert.True(run.Tap("SaveMePopup", "Video"));
        // With the cheering gone, the only answers to the video are those sent below.
        Cheer.Instance.Node.Destroy();
        train.Active = false;
        // An empty text gives no entries, so in that case no message is sent at all.
        foreach (var answer in answers.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            run.World.Run(1);
            var message = answer == "Reward" ? "onAdRewardUser" : "onAdClosed";
            var first = answer == "Reward" ? 1 : 2;
            VantuSdkListener.Instance.Hear(message, $"{first}|default|999");
        }
        // After a reward two seconds are enough to be running again. Without one the wait must run
        // out by itself and end in the result.
        run.World.Run(goesOn ? 2 : 42);
        // Two rewards for one video still count once, for the run as well as for the mission.
        Assert.Equal((goesOn, goesOn ? 1 : 0), (!run.Game.isDead, GameStats.Instance.adsavemeUseInGame));
        Assert.Equal([goesOn ? 1 : 0], asked.Progress);
        Assert.Equal(goesOn ? "IngameUI" : "GameoverUI", Screens.GetTopScreenName());
    }

    public void Dispose()
    {
        // Fails a test also for an error that was logged without disturbing its own checks.
        Assert.Empty(run.World.Log.Errors);
        run.Dispose();
    }
}
