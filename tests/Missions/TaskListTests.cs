namespace Tests;

public sealed class TaskListTests
{
    [Fact]
    public void ASkippedMissionCostsAndPaysOnce()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        player.amountOfCoins = 3000;
        const int price = 1200;
        game.Screens.SwitchScreen("PauseUI");
        game.Settle();
        Assert.True(game.Tap("PauseUI", "Skip"));
        game.Tap("PauseUI", "Skip"); // too soon
        game.World.Run(2);
        Assert.Equal((3000 - price, 1, 2), (player.amountOfCoins, player.completeTaskCount, player.amountOfLevel));

        player.amountOfCoins = price - 1; // a level higher it costs more, too
        Assert.True(game.Tap("PauseUI", "Skip"));
        Assert.Equal((price - 1, 1, "NotEnoughCurencyPopup"), (player.amountOfCoins, player.completeTaskCount, game.Screens.GetCurrentPopupName()));
    }

    [Fact]
    public void ANewLevelAfterTheRunLeadsToItsResult()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        player.ResetLevelUpTask();
        foreach (var mission in (int[])[0, 1, 2])
            TasksManager.Instance.SkipTask(mission);
        game.Screens.GameOverTriggered();
        game.World.Run(8); // the old missions fill up and leave, the next ones come
        Assert.Equal("LevelUp_TaskPopup*", game.Shown);
        Assert.True(game.Tap("LevelUp_TaskPopup", "Close"));
        game.Settle();
        Assert.Contains("GameoverUI", game.Shown);
    }
}
