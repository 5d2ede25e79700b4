namespace Tests;

/// <summary>A platform hears what its players do when it asks for it; else nobody does.</summary>
public sealed class StatisticsTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EventsGoToAPlatformThatCountsThem(bool isClosed)
    {
        var platform = new ScriptedPlatform();
        using var game = new Interface(platform);
        VantuApp.Statistics3Close = isClosed;
        PlayerInfo.Instance.amountOfCoins = 10_000;
        Assert.True(PurchaseHandler.Instance.PurchaseUpgradeTiers(PropType.coinmagnet, isPopup: false));
        var price = 10_000 - PlayerInfo.Instance.amountOfCoins;
        PlayerInfo.Instance.StatisticsRoles(Characters.CharacterType.lee, 2);
        GameStats.Instance.coins = 50;
        PlayerInfo.Instance.hadLevelup = false;
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(5);
        Assert.True(game.Tap("GameoverUI", "Claim"));
        string[] events = [$"coins_spend, magnetlevel,{price}", "role_get, role,lee2", "coins_get, pickup,50"];
        Assert.All(events, one => Assert.Equal(isClosed ? 0 : 1, platform.Calls.Count(call => call == $"trackEventToVantu({one})")));
        Assert.Contains("trackEventToFirebase(tutorial_run, )", platform.Calls);
    }

    [Fact]
    public void AnAchievementOfThePlatformComesWithTheLastTier()
    {
        var platform = new ScriptedPlatform();
        using var game = new Interface(platform);
        foreach (var (score, unlocked) in ((int, int)[])[(1_500_000, 0), (20_000_000, 1), (5, 1)])
        {
            TasksManager.Instance.PlayerDidThis(TaskTarget.Score, score);
            Assert.Equal(unlocked, platform.Calls.Count(static call => call == "unlockAchievement(Parkour_King)"));
        }
    }
}
