/*
 * Tests the season's popup for a runner or board, and the turning offers in the shop that lead to
 * it. Open writes the offer into OffersDatas, pushes the popup and hands back its button, which
 * the tests tap with the pointer. Each test owns its Interface, and the outcome is read from the
 * player and from the popup in front.
 */
using static Laneway.Characters;

namespace Tests;

public sealed class SeasonOfferTests
{
    const string Popup = "SeasoRoleOrBoardPopup";

    /// <summary>
    /// A property and not a field, so that it is read after each test has built its own Interface.
    /// </summary>
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>
    /// The offer must be written before the popup is pushed, since the popup is to show it. The
    /// button is taken only once the interface has settled.
    /// </summary>
    static UnlockButton Open(Interface game, RewardType kind, CharacterType who, Helmets.HelmType board = Helmets.HelmType.notset)
    {
        var offers = OffersDatas.Instance;
        offers.A_prop = kind;
        offers.A_characterType = who;
        offers.A_helmType = board;
        game.Screens.PushPopup(Popup);
        game.Settle();
        return ((SeasoRoleOrBoardPopup)game.Of(Popup)).button;
    }

    [Fact]
    public void ARunnerForEventCoinsIsChargedOnce()
    {
        using var game = new Interface();
        const CharacterType who = CharacterType.circusLions;
        Player.tutorialStep = TutorialStep.Taught;
        Player.amountOfDaibi = characterData[who].Price - 1;
        Assert.True(game.World.Pointer.Tap(Open(game, RewardType.bp_role, who).press));
        game.Settle();
        Assert.Equal(("NotEnoughEventCoinsPopup", false), (game.Screens.GetCurrentPopupName(), Player.IsUnlockCharacterType(who)));
        game.Screens.CloseAllPopups();
        game.Settle();

        // Enough for two, so a second charge would succeed and show. Exactly one price must be
        // left.
        Player.amountOfDaibi = 2 * characterData[who].Price;
        var button = Open(game, RewardType.bp_role, who).press;
        Assert.True(game.World.Pointer.Tap(button));
        game.World.Pointer.Tap(button);
        game.Settle();
        Assert.Equal((characterData[who].Price, (int)who), (Player.amountOfDaibi, Player.currentCharacter));
        Assert.Equal("CelebrationPopup", game.Screens.GetCurrentPopupName());
    }

    [Fact]
    public void ABoardThatThePlayerHasIsPutToUseAtOnce()
    {
        using var game = new Interface();
        Player.UnlockHelmet(Helmets.HelmType.wave);
        // The board is already owned, so the tap only puts it on: the popup stays in front and no
        // celebration comes.
        var button = Open(game, RewardType.bp_helmet, CharacterType.none, Helmets.HelmType.wave);
        Assert.True(game.World.Pointer.Tap(button.press));
        Assert.Equal(
            (Helmets.HelmType.wave, true, Popup),
            (Player.currentHelmet, button.chosen.Active, game.Screens.GetCurrentPopupName()));
    }

    /// <summary>The offers turn by themselves, but not away from below the mouse.</summary>
    [Theory]
    [InlineData(5, "NotEnoughEventCoinsPopup")]
    [InlineData(1, "BattlePassPopup")]
    [InlineData(2, "BattlePassPopup")]
    [InlineData(3, "CrazyRunnerPopup")]
    [InlineData(4, "CrazyRunnerPopup")]
    public void TheOffersLeadToEverythingThatTheSeasonBrings(int turns, string popup)
    {
        using var game = new Interface();
        game.BeginSeason();
        Player.tutorialStep = TutorialStep.Taught;
        game.Screens.SwitchScreen("OffersUI_shop");
        game.Settle();
        game.World.Run(4.5f);
        // Runs turns - 1 times: the first row taps 4 times, and the row with 1 not at all.
        for (var i = 1; i < turns; i++)
            Assert.True(game.Tap("OffersUI_shop", "Next"));
        // After a tap the pointer rests on the offers, so even this long wait must not turn them.
        // With one turn there was no tap, and no time may pass.
        game.World.Run(turns > 1 ? 6 : 0);
        Assert.True(game.World.Pointer.Tap(RoleOfferCells.Instance.View.press));
        game.Settle();
        Assert.True(game.World.Pointer.Tap(((SeasoRoleOrBoardPopup)game.Of(Popup)).button.press));
        game.Settle();
        Assert.Equal(popup, game.Screens.GetCurrentPopupName());
    }
}
