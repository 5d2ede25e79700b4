using static Laneway.Characters;

namespace Tests;

public sealed class SeasonOfferTests
{
    const string Popup = "SeasoRoleOrBoardPopup";

    static PlayerInfo Player => PlayerInfo.Instance;

    static UnlockButton Open(Interface game, RewardType kind, CharacterType who, Helmets.HelmType board = Helmets.HelmType.notset)
    {
        var offers = OffersDatas.Instance;
        (offers.A_prop, offers.A_characterType, offers.A_helmType) = (kind, who, board);
        game.Screens.PushPopup(Popup);
        game.Settle();
        return ((SeasoRoleOrBoardPopup)game.Of(Popup)).button;
    }

    [Fact]
    public void ARunnerForEventCoinsIsChargedOnce()
    {
        using var game = new Interface();
        const CharacterType who = CharacterType.circusLions;
        (Player.tutorialStep, Player.amountOfDaibi) = (6, characterData[who].Price - 1);
        Assert.True(game.World.Pointer.Tap(Open(game, RewardType.bp_role, who).press));
        game.Settle();
        Assert.Equal(("NotEnoughEventCoinsPopup", false), (game.Screens.GetCurrentPopupName(), Player.IsUnlockCharacterType(who)));
        game.Screens.CloseAllPopups();
        game.Settle();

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
        var button = Open(game, RewardType.bp_helmet, CharacterType.none, Helmets.HelmType.wave);
        Assert.True(game.World.Pointer.Tap(button.press));
        Assert.Equal((Helmets.HelmType.wave, true, Popup), (Player.currentHelmet, button.chosen.Active, game.Screens.GetCurrentPopupName()));
    }
}
