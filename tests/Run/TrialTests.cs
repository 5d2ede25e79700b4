/*
 * Plays crashes into a train and answers the offers that follow: the usual one to go on, and the
 * one to go on as a new character. Offered reads which of the two is on the screen, Crash waits
 * for either, and Tap presses a button of that popup. Begin must come first in each test, as the
 * others and Dispose use the run it makes.
 */
namespace Tests;

/// <summary>After a crash somebody new may take over.</summary>
public sealed class TrialTests : IDisposable
{
    /// <summary>
    /// Stands in the middle lane from z 330 to 470, and is kept in a field so that a test can hide
    /// or move it.
    /// </summary>
    readonly Node train = TestRun.Box("train", "HitTrain", new(0, 13, 400), new(17, 26, 140));
    TestRun run = null!;

    static PlayerInfo Player => PlayerInfo.Instance;
    static UIScreenController Screens => UIScreenController.Instance;
    static SaveMePopup Popup => (SaveMePopup)Screens.GetScreenFromCache("SaveMePopup")!;

    /// <summary>
    /// The popup is looked into only when its name is the current one; the empty string stands for
    /// no offer.
    /// </summary>
    string Offered => Screens.GetCurrentPopupName() != "SaveMePopup" ? "" : Popup.Normal.Active ? "usual" : "new";

    [Fact]
    public void WhoSaysNoMayGoOnAsSomebodyNewUntilTheRunEnds()
    {
        Begin();
        var own = Player.currentCharacter;
        var skin = Player.currentThemeIndex;
        Crash();
        Tap("End");
        run.World.Run(1);
        Assert.Equal("new", Offered);
        Assert.True(Tap("Try"));
        // Whether a hasty second tap still hits the button is left open; the used keys must come
        // to 4 either way.
        Tap("Try");
        // Out of the way, or he would run into it again when he goes on.
        train.Active = false;
        Assert.True(run.World.RunUntil(() => !run.Game.isDead, 8));
        run.World.Run(5);
        var guest = Player.currentCharacter;
        Assert.False(
            run.Game.isPaused || Screens.isShowingPopup || guest == own || Player.IsCollectionComplete((Characters.CharacterType)guest));
        Assert.Equal(4, SaveMeManager.numberOfUsedKeysInCurrentRun);

        // nobody else is offered in this run
        train.Active = true;
        train.Position = new(0, 13, run.Place.Z + 300);
        Crash();
        Tap("End");
        run.World.Run(4);
        Assert.Equal(("GameoverUI", own, skin), (Screens.GetTopScreenName(), Player.currentCharacter, Player.currentThemeIndex));

        // the menu asks once whether he is to stay
        Assert.True(TryCharacterPopup.IsDue);
        Screens.PushPopup(TryCharacterPopup.Name);
        run.World.Run(1);
        Assert.Equal((TryCharacterPopup.Name, false), (Screens.GetCurrentPopupName(), TryCharacterPopup.IsDue));

        // the next start takes off a guest, not whom the player has chosen since
        Player.currentCharacter = (int)Characters.CharacterType.frank;
        run.World.Add(new("Next start") { new GlobalInit() });
        Assert.Equal((int)Characters.CharacterType.frank, Player.currentCharacter);
    }

    [Theory]
    [InlineData(0, "usual new over / usual over / usual over / usual new over")]
    [InlineData(1, "new usual over / usual over / usual over / new usual over")]
    [InlineData(2, "usual over / usual over")]
    [InlineData(3, "usual over / new over / usual over")]
    public void HowOftenSomebodyNewIsOfferedCanBeSet(int mode, string offers)
    {
        Begin();
        // Two dollar signs leave single braces as they are, so mode 1 gives { "show": 1 }.
        PelkoSdk.Instance.Init(new ScriptedPlatform { Answers = { ["Saveme"] = $$"""{ "show": {{mode}} }""" } });
        // Runs are parted by slashes and offers by spaces; over means that no further offer comes.
        // The train stays, so each new run ends at it again.
        foreach (var runs in offers.Split(" / "))
        {
            Crash();
            foreach (var offer in runs.Split(' '))
            {
                Assert.Equal(offer == "over" ? "" : offer, Offered);
                if (offer != "over")
                    Tap(offer == "new" ? "Refuse" : "End");
                run.World.Run(1.2f);
            }
            run.World.Run(3);
            run.Game.StartGame();
        }
    }

    void Begin(string? remote = null)
    {
        run = new([train], remote: remote);
        Player.tutorialStep = TutorialStep.Taught;
    }

    void Crash()
    {
        Assert.True(run.World.RunUntil(() => Offered != "", 20));
        run.World.Run(1.2f);
    }

    /// <summary>
    /// Hidden buttons are found too, so one that cannot be reached gives false rather than an
    /// exception from First.
    /// </summary>
    bool Tap(string button) => run.World.Pointer.Tap(Popup.Node.AllBelow<HitBox>(hidden: true).First(box => box.Node.Name == button).Node);

    public void Dispose()
    {
        Assert.Empty(run.World.Log.Errors);
        run.Dispose();
    }
}
