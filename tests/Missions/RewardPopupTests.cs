namespace Tests;

public sealed class RewardPopupTests
{
    /// <summary>All is paid when the popup opens, so neither a double tap nor the end of the game then changes anything.</summary>
    [Fact]
    public void TakenRewardsFlyAwayAndTheCallerGoesOn()
    {
        using var game = new Interface();
        ChestsData.LoadFile();
        var player = PlayerInfo.Instance;
        var taken = 0;
        var coins = player.amountOfCoins;
        var keys = player.amountOfKeys;
        FreeRewardManager.SetAwards(() => taken++, (RewardType.coins, 500), (RewardType.keys, 20), (RewardType.leb, 1));
        Assert.Equal((coins + 500, keys + 20), (player.amountOfCoins, player.amountOfKeys));
        game.Settle();
        Assert.True(game.Tap("GetFreeRewardPopup", "Get"));
        Assert.True(game.World.RunUntil(() => taken > 0));
        game.Settle();
        Assert.Equal(("", 1, coins + 500), (game.Shown, taken, player.amountOfCoins));
    }

    [Fact]
    public void WhatWasBoughtIsCelebrated()
    {
        using var game = new Interface();
        PlayerInfo.Instance.amountOfCoins = 1_000_000;
        Assert.True(CharacterScreenManager.Instance.PurchaseCharacter(Characters.CharacterType.frank, 0));
        game.Settle();
        Assert.Equal("CelebrationPopup*", game.Shown);
        Assert.False(CharacterScreenManager.Instance.PurchaseCharacter(Characters.CharacterType.frank, 0));
    }

    /// <summary>Each capital letter is a reward that comes, the same small one the answer to who gave it.</summary>
    [Theory]
    [InlineData("A B C get get get", "abc")]
    [InlineData("ABC get get get", "abc")]
    [InlineData("A getget B get", "ab")]
    [InlineData("AB get C get get", "abc")]
    // closed without an answer, with one on its way, and while the next one comes
    [InlineData("AB close get", "ab")]
    [InlineData("AB getclose get", "ab")]
    [InlineData("A closeB get", "ab")]
    [InlineData("ABC closeclose get get", "abc")]
    public void EachRewardIsShownAndAnsweredOnce(string deeds, string answers)
    {
        using var game = new Interface();
        var answered = "";
        foreach (var deed in deeds.Split(' '))
        {
            for (var rest = deed; rest != ""; )
                if (rest.StartsWith("get"))
                {
                    ((GetFreeRewardPopup)game.Of("GetFreeRewardPopup")).GetBtnOnClick();
                    rest = rest[3..];
                }
                else if (rest.StartsWith("close"))
                {
                    game.Screens.CloseAllPopups();
                    rest = rest[5..];
                }
                else
                {
                    var name = char.ToLower(rest[0]);
                    FreeRewardManager.SetAwards(() => answered += name, (RewardType.keys, 1), (RewardType.coins, 10));
                    rest = rest[1..];
                }
            game.World.Run(3);
        }
        Assert.Equal(("", answers), (game.Shown, answered));
    }
}
