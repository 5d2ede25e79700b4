/*
 * Opens the popup for a level's gift through FreeRewardManager and follows the keys and coins
 * through "Double" and "Get". The gift is paid when it is shown; a video adds it once more, and
 * taking it adds nothing.
 */
namespace Tests;

public sealed class LevelGiftTests
{
    /// <summary>A video pays all that is shown once more, each in its own kind; after a chest has done so, it is not offered.</summary>
    [Fact]
    public void TheGiftOfALevelCanBeDoubledOnce()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        player.amountOfKeys = 0;
        player.amountOfCoins = 0;
        player.amountOfLevel = 2;
        FreeRewardManager.SetRewardType(RewardType.keys, 10, null, null, FreeRewardPopupData.LevelUp);
        game.Settle();
        // No video was asked for yet, so this report must leave the 10 keys as they are.
        VantuSdkListener.Instance.Hear("onAdRewardUser", "1|default|19");
        Assert.Equal(10, player.amountOfKeys);
        Assert.True(game.Tap("GetFreeRewardPopup", "Double"));
        game.World.Run(9);
        // 10 and 10 again, all in keys: the video pays in the kind of the gift, so the coins stay
        // at 0.
        Assert.Equal((20, 0), (player.amountOfKeys, player.amountOfCoins));
        Assert.True(game.Tap("GetFreeRewardPopup", "Get"));
        game.World.Run(3);
        Assert.Equal(("", 20), (game.Shown, player.amountOfKeys));

        // Stands for a chest that has already doubled. The popup hides its button for it and
        // clears the flag in doing so, as the last check shows.
        ShopManager.Instance.haveLevelup = true;
        FreeRewardManager.SetRewardType(RewardType.coins, 10, null, null, FreeRewardPopupData.LevelUp);
        game.Settle();
        var popup = (GetFreeRewardPopup)game.Of("GetFreeRewardPopup");
        Assert.Equal(("Level 3!", false, false), (popup.titleLabel.Text, popup.doubleGo.Active, ShopManager.Instance.haveLevelup));
    }
}
