/*
 * Opens the board screen in a simulated game, taps its buttons and reads the outcome from
 * HelmetManager, the player and the name of the current popup. Most tests build an Interface
 * first, set up the player or the season on it, and only then call Open, which switches to the
 * screen, centres one board and returns the select button. The test of the lent board builds a
 * TestRun instead, because it needs a chosen date. Player and manager are singletons, so a test
 * changes them only after its game exists.
 */
using static Laneway.Helmets;

namespace Tests;

public sealed class HelmScreenTests
{
    const string Screen = "HelmScreen";

    /// <summary>
    /// Read anew on each use rather than kept in a field, so a test that has just built its game
    /// gets the instance that is current then.
    /// </summary>
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>Opens the screen with a board on the podium.</summary>
    static HelmetSelectButton Open(Interface game, HelmType board)
    {
        Player.tutorialStep = TutorialStep.Taught;
        // The screen is fetched from the game only after the switch has settled. The second Settle
        // lets the scroll finish before the caller taps the button.
        game.Screens.SwitchScreen(Screen);
        game.Settle();
        var screen = (HelmScreen)game.Of(Screen);
        screen.CenterScrollOnCharacterType(board);
        game.Settle();
        return screen.selectBtn;
    }

    [Theory]
    [InlineData(HelmType.bouncer, 1000)]
    [InlineData(HelmType.monster, 30)]
    [InlineData(HelmType.jordan, 160)]
    public void OneTooFewBuysNothingAndExactlyEnoughBuysOnce(HelmType board, int price)
    {
        using var game = new Interface();
        // Both purses get the same amount, so a row needs only the price and not the currency. For
        // the bouncer that is 999 of each here and 1000 of each in the second half.
        Player.amountOfCoins = price - 1;
        Player.amountOfKeys = price - 1;
        var button = Open(game, board).face.press;
        Assert.True(game.World.Pointer.Tap(button));
        game.Settle();
        Assert.Equal(
            (false, "NotEnoughCurencyPopup"), (HelmetManager.Instance.isHelmetUnlocked(board), game.Screens.GetCurrentPopupName()));
        // The popup must be gone before the second attempt, or the name read at the end could
        // still be that of the first.
        game.Screens.CloseAllPopups();
        game.Settle();

        Player.amountOfCoins = price;
        Player.amountOfKeys = price;
        Assert.True(game.World.Pointer.Tap(button));
        // A double tap: nothing settles between the two, and what the second one returns is left
        // open. The balances and the popup below show whether it had any effect.
        game.World.Pointer.Tap(button);
        game.Settle();
        // his before it is celebrated
        Assert.Equal((true, board), (HelmetManager.Instance.isHelmetUnlocked(board), Player.currentHelmet));
        // Smaller and larger balance are compared, whichever currency paid. At a price of 1000 one
        // purse must hold 0 and the other an untouched 1000.
        Assert.Equal(
            (0, price),
            (Math.Min(Player.amountOfCoins, Player.amountOfKeys), Math.Max(Player.amountOfCoins, Player.amountOfKeys)));
        Assert.Equal("CelebrationPopup", game.Screens.GetCurrentPopupName());
    }

    [Theory]
    [InlineData(HelmType.wave, "BattlePassPopup")]
    [InlineData(HelmType.edge, "CrazyRunnerPopup")]
    [InlineData(HelmType.guitar, "ActiviteCollectionPopup")]
    [InlineData(HelmType.Koala, "")]
    [InlineData(HelmType.arrow, "")]
    public void WhatCannotBeBoughtIsReachedThroughWhatPaysIt(HelmType board, string popup)
    {
        using var game = new Interface();
        // With a million of each, want of money cannot be the reason why the board stays locked.
        Player.amountOfCoins = 1_000_000;
        Player.amountOfKeys = 1_000_000;
        Campaign.Begin("008");
        game.BeginSeason();
        // Both boards are moved into the running season before the screen opens. The season's name
        // is therefore read after BeginSeason, and each record is replaced by a copy that differs
        // only in that name.
        foreach (var prize in (HelmType[])[HelmType.wave, HelmType.edge])
            helmData[prize] = helmData[prize] with { BattlePassSeason = BattlePassManager.CurSeasonName };
        var button = Open(game, board);
        // Makes sure that the list stands on the wanted board, since otherwise the tap would test
        // another one.
        Assert.Equal(board, HelmetManager.Instance.currentlyDisplayedHelmet);
        game.World.Pointer.Tap(button.face.press);
        game.Settle();
        Assert.Equal(
            (popup, false, 1_000_000),
            (game.Screens.GetCurrentPopupName(), HelmetManager.Instance.isHelmetUnlocked(board), Player.amountOfCoins));
    }

    /// <summary>The page stays open until the finds that would buy the board are no longer on the track.</summary>
    [Fact]
    public void ATapDoesWhatTheButtonSaysOrSaysWhatHoldsNow()
    {
        using var game = new Interface();
        Campaign.Begin("008");
        var face = Open(game, HelmType.guitar).face;
        // The wording is kept before the clock jumps, to be compared with what the button says
        // after the tap.
        var said = face.text.Text;
        // Nothing settles between the jump and the tap, so the tap meets a page that was laid out
        // sixty days earlier.
        game.World.Clock.UtcNow += TimeSpan.FromDays(60);
        Assert.True(game.World.Pointer.Tap(face.press));
        game.Settle();
        Assert.Equal((true, ""), (face.text.Text != said, game.Screens.GetCurrentPopupName()));
    }

    [Fact]
    public void BoardsOfOtherSeasonsAreThereOnlyForTheirOwners()
    {
        using var game = new Interface();
        Player.UnlockHelmet(HelmType.Elk);
        Open(game, HelmType.Elk);
        Assert.Equal(HelmType.Elk, HelmetManager.Instance.currentlyDisplayedHelmet);
        // Single also demands that the screen has exactly one drag area. A tap on it, not on the
        // select button, is what puts the owned board on.
        Assert.True(game.World.Pointer.Tap(game.Of(Screen).Node.AllBelow<UIDrag>().Single().Node));
        Assert.Equal(HelmType.Elk, Player.currentHelmet);
        ((HelmScreen)game.Of(Screen)).CenterScrollOnCharacterType(HelmType.sled);
        // The sled has not been unlocked here, so the request ends at the normal board and does
        // not stay on the Elk.
        Assert.Equal(HelmType.normal, HelmetManager.Instance.currentlyDisplayedHelmet);
    }

    [Fact]
    public void TheListShowsItsBoardsAsLargeWhenThePlayerComesBack()
    {
        using var game = new Interface();
        Open(game, HelmType.normal);
        // Size is a local function that looks up the first tile again on each call, so the second
        // reading is taken after the return. The two may differ by one percent.
        var size = Size();
        game.Screens.SwitchScreen("CharacterScreen");
        game.Settle();
        Open(game, HelmType.normal);
        Assert.Equal(size, Size(), .01f * size);

        float Size() => ((HelmScreen)game.Of(Screen)).wardrobe.Tiles.First().picture.Scale.Y;
    }

    [Fact]
    public void NewRidesAreCountedInOneByOne()
    {
        using var game = new Interface();
        Open(game, HelmType.normal);
        var label = game.Of(Screen).Node.GetBelow<UIHelmetUpdateLabel>()!.amountLabel;
        var rides = Player.GetUpgradeAmount(PropType.helmet);
        Player.IncreaseUpgradeAmount(PropType.helmet, 3);
        // The label starts one above the old count, not at the new total. With 5 rides before, 8
        // are owned now and the label says 6.
        Assert.Equal("×" + (rides + 1), label.Text);
        // One ride is used while the label still counts. From 5 the stock went to 8 and is now 7,
        // so the label must stop at 7 and not run on to 8.
        Player.UseUpgrade(PropType.helmet);
        game.World.Run(2);
        Assert.Equal("×" + (rides + 2), label.Text);
    }

    /// <summary>Whoever takes his own board gives the other back, until he asks for it again.</summary>
    [Fact]
    public void OnWednesdaysAnotherBoardIsLent()
    {
        // 4 March 2026 is a Wednesday, and noon UTC keeps well away from the change of day.
        using var run = new TestRun(now: new(2026, 3, 4, 12, 0, 0, DateTimeKind.Utc));
        run.Game.StartTopMenu();
        Prefs.Set("HadShowActivityPopup", 1);
        Player.helmetIndex = 1;
        Player.OnTryingHelmet = true;
        var manager = HelmetManager.Instance;
        UIScreenController.Instance.SwitchScreen(Screen);
        run.World.Run(1);
        var screen = (HelmScreen)UIScreenController.Instance.GetScreenFromCache(Screen)!;
        screen.CenterScrollOnCharacterType(HelmType.pop);
        // Coming to the lent board is enough to ride it, as long as the player has not chosen his
        // own.
        Assert.Equal(HelmType.pop, manager.CurrentlyEquippedHelmet);
        screen.CenterScrollOnCharacterType(HelmType.normal);
        Assert.True(run.World.Pointer.Tap(screen.selectBtn.face.press));
        Assert.Equal((HelmType.normal, true), (manager.CurrentlyEquippedHelmet, screen.selectBtn.face.chosen.Active));
        screen.CenterScrollOnCharacterType(HelmType.pop);
        // After his own choice the same scroll no longer changes the board. Only the tap on canTry
        // below brings the loan back, and it does so without unlocking the board.
        Assert.Equal(HelmType.normal, manager.CurrentlyEquippedHelmet);
        Assert.True(run.World.Pointer.Tap(screen.selectBtn.canTry));
        Assert.Equal((HelmType.pop, false), (manager.CurrentlyEquippedHelmet, manager.isHelmetUnlocked(HelmType.pop)));
        // one that he wins is ridden at once, also when he only looks at the other
        Player.Grant(HelmType.ocean);
        // Scrolling away and back repeats what equipped the lent board at first. This time the won
        // one must stay on.
        screen.CenterScrollOnCharacterType(HelmType.normal);
        screen.CenterScrollOnCharacterType(HelmType.pop);
        Assert.Equal(HelmType.ocean, manager.CurrentlyEquippedHelmet);
    }
}
