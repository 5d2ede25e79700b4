namespace Tests;

public sealed class DailyLandingPopupTests
{
    [Fact]
    public void TheGiftOfTheDayIsPaidAtOnceAndOnce()
    {
        using var game = new Interface();
        var (player, coins) = (PlayerInfo.Instance, PlayerInfo.Instance.amountOfCoins);
        ServeTimeUpdate.Instance.Source = () => game.World.Clock.UtcNow;
        game.Screens.QueuePopup("DailyRewardsPopup");
        game.Settle();
        Assert.True(game.Tap("DailyRewardsPopup", "Get"));
        Assert.Equal(coins + 600, player.amountOfCoins); // whoever leaves now has it
        game.Settle();
        Assert.True(game.Tap("GetFreeRewardPopup", "Get"));
        game.World.Run(3);
        Assert.Equal(("DailyRewardsPopup*", coins + 600), (game.Shown, player.amountOfCoins));
        Assert.True(game.Tap("DailyRewardsPopup", "Close"));
        game.Settle();

        ServeTimeUpdate.Instance.Source = static () => null;
        game.Screens.QueuePopup("DailyRewardsPopup");
        game.Settle();
        Assert.True(game.Tap("DailyRewardsPopup", "Close")); // without a date there is nothing to take, but a way out
    }
}
