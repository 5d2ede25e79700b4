/*
 * Follows the bonds between characters, from owning all the friends of one to the bonus it gives.
 * CharactersEntanglementController keeps which bonds count: SetEntanglement makes a complete one
 * count, and GetEntanglementValue tells whether a bonus is in force. The first test calls it
 * directly, and the others reach it through purchases, popups and the menu. Own hands over
 * characters without the shop, so a bond can be complete and still not count.
 */
using static Laneway.Characters;

namespace Tests;

public sealed class BondTests
{
    [Fact]
    public void TheLastCharacterCompletesHisBondOnceAndItsBonusStays()
    {
        using var run = new TestRun();
        // Taken before any bond counts, as the measure for the longer ride at the end.
        var board = PlayerInfo.Instance.GetPowerupDuration(PropType.helmet);
        Own(CharacterType.venice, CharacterType.explorer);
        Assert.False(CharactersEntanglementController.SetEntanglement());

        // These four complete two bonds at once. Each call makes one of them count, so two calls
        // return true and the third returns false. The score bonus belongs to frank, mexico and
        // vampire and comes with the second call.
        Own(CharacterType.princess, CharacterType.frank, CharacterType.mexico, CharacterType.vampire);
        Assert.True(CharactersEntanglementController.SetEntanglement());
        Assert.False(CharactersEntanglementController.GetEntanglementValue(EntanglementAbility.ScoreBoost));

        Assert.True(CharactersEntanglementController.SetEntanglement());
        Assert.True(CharactersEntanglementController.GetEntanglementValue(EntanglementAbility.ScoreBoost));
        Assert.False(CharactersEntanglementController.SetEntanglement());
        Assert.Equal(board * 1.2f, PlayerInfo.Instance.GetPowerupDuration(PropType.helmet), .001f);

        // also in a run whose result nobody sees
        GameOverScreen.Settle(new(Score: 1000, Coins: 0, Seconds: 60, Event: null, IsOfDay: false, IsInChallenge: false, Week: "", End: default));
        // The score bonus adds a tenth: 1000 points are entered as a record of 1100.
        Assert.Equal(1100, PlayerInfo.Instance.highestScore);
        Assert.Empty(run.World.Log.Errors);
    }

    /// <param name="pack">Brings him with a board.</param>
    [Theory]
    [InlineData("")]
    [InlineData("SuperComboPopup")]
    public void WhoeverBuysTheLastFriendIsLedToTheBond(string pack)
    {
        using var game = new Interface();
        // Where no pack fits, combo is null and the test buys frank by himself for coins or keys.
        var combo = Pack.All.FirstOrDefault(one => one.Popup == pack);
        if (combo is not null)
            Campaign.Begin(combo.Campaign);
        var last = combo?.Who ?? CharacterType.frank;
        // Bonds are open to the player from this level on.
        PlayerInfo.Instance.amountOfLevel = CharactersEntanglementController.unlocklevel;
        PlayerInfo.Instance.amountOfCoins = 1_000_000;
        PlayerInfo.Instance.amountOfKeys = 10_000;
        CharacterType[] friends = [CharacterType.frank, CharacterType.mexico, CharacterType.vampire];
        // The player gets all friends but the one he is about to buy, so that this purchase
        // completes the bond.
        Own([.. friends.Where(friend => friend != last)]);
        game.CloseNews();
        Assert.True(combo?.Buy() ?? CharacterScreenManager.Instance.PurchaseCharacter(last, 0));
        game.Settle();
        // A pack first shows what it has brought. That has to be taken before the celebration can
        // be closed and the bond can follow.
        if (combo is not null)
        {
            Assert.True(game.Tap("GetFreeRewardPopup", "Get"));
            game.World.Run(3);
        }
        game.Screens.ClosePopupplus("CelebrationPopup");
        game.Settle();
        Assert.Equal("BondSystemPopup*", game.Shown);
        Assert.True(CharactersEntanglementController.GetEntanglementValue(EntanglementAbility.ScoreBoost));
    }

    /// <summary>They may have come together before the player knew of bonds.</summary>
    [Fact]
    public void LookingAtACompleteBondMakesItCount()
    {
        using var game = new Interface();
        // Own does not touch the bonds, so the three friends are together and the bonus is still
        // missing.
        Own(CharacterType.frank, CharacterType.mexico, CharacterType.vampire, CharacterType.venice);
        Assert.False(CharactersEntanglementController.GetEntanglementValue(EntanglementAbility.ScoreBoost));
        game.Screens.PushPopup("BondSystemPopup");
        game.Settle();
        // Opening the popup is not enough: it does not begin at the complete bond. Only turning
        // back to that one makes it count.
        Assert.False(CharactersEntanglementController.GetEntanglementValue(EntanglementAbility.ScoreBoost));
        Assert.True(game.Tap("BondSystemPopup", "Before"));
        Assert.True(CharactersEntanglementController.GetEntanglementValue(EntanglementAbility.ScoreBoost));
        // A swipe to the right leads to the other bond. Of its three friends the player owns only
        // venice, hence 1 / 3.
        game.World.Pointer.Swipe(
            game.Of("BondSystemPopup").Node.AllBelow<HitBox>().First(static box => box.Node.Name == "Friend0").Node, new(90, 0));
        Assert.Equal((1, "1 / 3"), (BondSystemPopup.a, ((BondSystemPopup)game.Of("BondSystemPopup")).countLbl.Text));
        Assert.True(PlayerInfo.Instance.EntanglementIsAlreadyTeached);
        // Go must lead to a friend who is still missing, here explorer, and not to venice.
        Assert.True(game.Tap("BondSystemPopup", "Go"));
        game.Settle();
        Assert.Equal(CharacterType.explorer, CharacterScreenManager.Instance.currenCharacterShown);
    }

    [Fact]
    public void TheMenuLeadsOnceToTheFingerThatPointsAtTheBonds()
    {
        using var game = new Interface();
        PlayerInfo.Instance.amountOfLevel = CharactersEntanglementController.unlocklevel;
        game.Screens.SwitchScreen("FrontUI");
        game.World.Run(2);
        // The front screen was asked for, but the menu goes on to the characters by itself. The
        // second visit below must stay where it is, or the player could never rest in the menu.
        Assert.Equal("CharacterScreen", game.Screens.GetTopScreenName());
        Assert.True(game.Of("CharacterScreen").Node.AllBelow<unlockBondSystemButton>().Single().tutorialRoot.ActiveInTree);
        game.Screens.SwitchScreen("FrontUI");
        game.World.Run(2);
        Assert.Equal("FrontUI", game.Screens.GetTopScreenName());
    }

    /// <summary>
    /// Gives each character as many symbols as his price, which unlocks him without coins, popups
    /// or a look at the bonds.
    /// </summary>
    static void Own(params CharacterType[] characters)
    {
        foreach (var character in characters)
            PlayerInfo.Instance.CollectSymbol(character, characterData[character].Price);
    }
}
