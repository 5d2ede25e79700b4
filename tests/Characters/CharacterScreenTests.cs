/*
 * Uses the character screen as a player would: somebody is put on the podium, an outfit is tapped,
 * then Choose is pressed, and the player's data, the open window or the model worn is checked.
 * Open places a character through static fields that the screen reads when it is switched to. Most
 * tests run on an Interface alone; the one about outfits needs a TestRun, because it also looks at
 * the runner on the track and starts the game a second time from the same folder.
 */
using static Laneway.Characters;

namespace Tests;

public sealed class CharacterScreenTests
{
    const string Screen = "CharacterScreen";

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>
    /// Works only once the screen has been opened, since it is taken from the screen of that game.
    /// </summary>
    static CharacterScreenSelectButton Button(Interface game) => ((CharacterScreen)game.Of(Screen))._characterSelectButton;

    /// <summary>Opens the screen with somebody on the podium.</summary>
    static void Open(Interface game, CharacterType who)
    {
        // Both fields are set before the switch, because they tell the screen whom to centre when
        // it opens.
        CharacterScreen.forceCenterOnCurrentlyBondSystemCharacter = true;
        CharacterScreen.bondtype = who;
        game.Screens.SwitchScreen(Screen);
        game.Settle();
    }

    /// <summary>
    /// Outfit 0 stands for the character himself; a higher number is tapped first, so that Choose
    /// buys that outfit.
    /// </summary>
    [Theory]
    [InlineData(CharacterType.frank, 0)]
    [InlineData(CharacterType.slick, 1)]
    [InlineData(CharacterType.swimsuitLucy, 0)]
    [InlineData(CharacterType.leiDayBoy, 0)]
    public void OneTooFewBuysNothingAndExactlyEnoughBuysOnce(CharacterType who, int outfit)
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        Player.amountOfLevel = 30;
        Open(game, who);
        if (outfit > 0)
            Assert.True(game.Tap(Screen, "CharThemeBtn" + outfit));
        // The price is read from the button, so no table is repeated here: only the digits are
        // kept, and "1,500" gives 1500.
        var price = int.Parse(string.Concat(Button(game).face.text.Text.Where(char.IsDigit)));
        // All three currencies get the same amount, so the test needs no knowledge of which one
        // the price is in.
        SetMoney(price - 1);
        Assert.True(game.Tap(Screen, "Choose"));
        game.Settle();
        Assert.False(IsOwned());
        Assert.StartsWith("NotEnough", game.Screens.GetCurrentPopupName(), StringComparison.Ordinal);
        game.Screens.CloseAllPopups();
        game.Settle();

        SetMoney(price);
        // Kept before buying, so that the second tap hits the same button at once, before anything
        // has settled. It must neither buy again nor disturb the choice.
        var button = Button(game).face.press;
        Assert.True(game.World.Pointer.Tap(button));
        game.World.Pointer.Tap(button);
        game.Settle();
        Assert.True(IsOwned());
        // The smallest of the three is 0 when the price was taken in full from one of them.
        Assert.Equal(0, Math.Min(Player.amountOfCoins, Math.Min(Player.amountOfKeys, Player.amountOfDaibi)));
        Assert.Equal(((int)who, outfit), (Player.currentCharacter, Player.currentThemeIndex));
        Assert.Equal("CelebrationPopup", game.Screens.GetCurrentPopupName());

        bool IsOwned() => Player.IsCollectionComplete(who) && Player.IsThemeUnlockedForCharacter(who, outfit);

        static void SetMoney(int amount)
        {
            Player.amountOfCoins = amount;
            Player.amountOfKeys = amount;
            Player.amountOfDaibi = amount;
        }
    }

    /// <summary>
    /// Money is plentiful here, so whatever stops the purchase is not the price. An empty name
    /// means that no window opens, and the coins must stay whole in each case.
    /// </summary>
    [Theory]
    [InlineData(CharacterType.clown, "DailyRewardsPopup")]
    [InlineData(CharacterType.witch, "BattlePassPopup")]
    [InlineData(CharacterType.crazyRunner02, "CrazyRunnerPopup")]
    [InlineData(CharacterType.bracelet, "ActiviteCollectionPopup")]
    [InlineData(CharacterType.headset, "")] // of another collection
    [InlineData(CharacterType.lee, "")]
    [InlineData(CharacterType.princess, "")]
    [InlineData(CharacterType.RunnerBerlin, "")]
    public void WhoCannotBeBoughtIsReachedThroughWhatPaysHim(CharacterType who, string popup)
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        Player.amountOfCoins = 1_000_000;
        Player.amountOfKeys = 1_000_000;
        // Collection "007" is the one running, which is why the bracelet leads to its window and
        // the headset does not.
        Campaign.Begin("007");
        CollectUpgradeManager.Instance["007"] = 799;
        game.BeginSeason();
        // The two prizes are moved into the current season, whatever it is called, so that their
        // windows are on offer. The entry is replaced by a changed copy.
        foreach (var prize in (CharacterType[])[CharacterType.witch, CharacterType.crazyRunner02])
            characterData[prize] = characterData[prize] with { BattlePassSeason = BattlePassManager.CurSeasonName };
        Open(game, who);
        // Only the princess shows a price in levels; the others must have it hidden.
        Assert.Equal(who == CharacterType.princess, Button(game).levelPrice.Active);
        // The result is left unchecked, since only what follows matters: the window, the ownership
        // and the coins.
        game.Tap(Screen, "Choose");
        game.Settle();
        Assert.Equal(
            (popup, false, 1_000_000),
            (game.Screens.GetCurrentPopupName(), Player.IsCollectionComplete(who), Player.amountOfCoins));
    }

    /// <summary>
    /// An unlocked outfit does not bring its character along. It can be looked at, but the button
    /// says lockedTheme and Choose leaves slick as the current one.
    /// </summary>
    [Fact]
    public void OutfitsAreNotWornByWhoeverIsNotThere()
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        Player.UnlockTheme(CharacterType.frank, 1);
        Open(game, CharacterType.frank);
        Assert.True(game.Tap(Screen, "CharThemeBtn1"));
        Assert.Equal(CharacterScreenSelectButton.ButtonStates.lockedTheme, Button(game)._activeState);
        Assert.True(game.Tap(Screen, "Choose"));
        Assert.Equal((int)CharacterType.slick, Player.currentCharacter);
    }

    /// <summary>On the podium, on the track, and also after the next start.</summary>
    [Fact]
    public void AnOutfitIsPutOnAgainAfterAnotherAndWornInTheRun()
    {
        // Kept outside both runs: the second one is built from what the first has stored here
        // before it was disposed.
        var folder = new MemoryFolder();
        using (var run = new TestRun(folder: folder))
        {
            run.Game.StartTopMenu();
            Player.tutorialStep = TutorialStep.Taught;
            // Collecting as many symbols as the price makes frank complete, so he can be chosen
            // without buying.
            Player.CollectSymbol(CharacterType.frank, characterData[CharacterType.frank].Price);
            Player.UnlockTheme(CharacterType.slick, 1);
            Player.UnlockTheme(CharacterType.slick, 2);
            UIScreenController.Instance.SwitchScreen(Screen);
            run.World.Run(1);
            var screen = (CharacterScreen)UIScreenController.Instance.GetScreenFromCache(Screen)!;
            // The order matters: an outfit is changed, taken back, removed and put on again, and
            // at last slick returns after frank.
            foreach (var look in (string[])["slick 1", "slick 2", "slick 1", "slick", "slick 2", "frank", "slick 2"])
            {
                var who = Enum.Parse<CharacterType>(look.Split(' ')[0]);
                // When somebody else is on the podium, only he is scrolled to and no outfit is
                // tapped. The last "slick 2" thus passes only if slick still has on what he wore
                // before frank.
                if (who != CharacterScreenManager.Instance.currenCharacterShown)
                    screen.ScrollClicked(CharacterScreenManager.Instance.GetCharacterList().IndexOf(who));
                else
                    Assert.True(run.Tap(Screen, look == "slick" ? "DefaultTheme" : "CharThemeBtn" + look[^1]));
                run.World.Run(.5f);
                Assert.True(run.Tap(Screen, "Choose"));
                run.World.Run(.5f);
                // The figure on the podium and the runner have models of their own, and both have
                // to change.
                Assert.True(Wears(screen.Node.GetBelow<CharacterModel>()!, look) && Wears(run.Runner.characterModel, look));
            }
            run.Game.StartGame();
            run.World.Run(1);
            Assert.True(Wears(run.Runner.characterModel, "slick 2"));
        }
        using var next = new TestRun(folder: folder);
        Assert.True(Wears(next.Runner.characterModel, "slick 2"));

        // The look is also the name of the model, so "slick 2" is compared with the catalog's
        // model of that name.
        static bool Wears(CharacterModel figure, string look) =>
            figure.customize.Node.Get<Renderer>()!.Model == World.Current.Catalog.Model("Models/Figures/" + look);
    }

    /// <summary>
    /// Swiping only changes who is shown; the current character stays until the stage is tapped.
    /// </summary>
    [Fact]
    public void ASwipeShowsTheNextAndASecondTapChoosesHim()
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        Player.CollectSymbol(CharacterType.frank, characterData[CharacterType.frank].Price);
        game.Screens.SwitchScreen(Screen);
        game.Settle();
        var stage = game.Of(Screen).Node.AllBelow<UIDrag>().Single().Node;
        game.World.Pointer.Swipe(stage, new(200, 0));
        game.Settle();
        Assert.Equal(CharacterType.slick, CharacterScreenManager.Instance.currenCharacterShown);
        game.World.Pointer.Swipe(stage, new(-200, 0));
        game.Settle();
        // Frank is on the podium while slick is still the one who runs.
        Assert.Equal(
            (CharacterType.frank, (int)CharacterType.slick),
            (CharacterScreenManager.Instance.currenCharacterShown, Player.currentCharacter));
        // The tap goes to the stage and not to Choose, and must have the same effect, including
        // the mark on the button.
        Assert.True(game.World.Pointer.Tap(stage));
        Assert.Equal(((int)CharacterType.frank, true), (Player.currentCharacter, Button(game).face.chosen.Active));
    }
}
