namespace Tests;

public sealed class PageTests
{
    /// <summary>Those of a list may still wait above or below its window.</summary>
    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1440, 900)]
    [InlineData(1500, 1000)]
    [InlineData(540, 960)]
    public void ButtonsStandInWindowsOfEveryShape(int width, int height)
    {
        using var game = new Interface();
        Device.Resize(width, height);
        TasksManager.Instance.PlayerDidThis(TaskTarget.Roll, 150);
        TaskAndAchievementPopup.IsTask = false;
        Prefs.Set("dailyFirstShowHowToPlay", 0);
        List<string> cut = [];
        string[] pages = ["Task_popup", "HornorRankPopup", "ScoringChallengeScreen", "DailyTaskPopup", "TeamWorkPreparePopup"];
        foreach (var page in pages)
        {
            game.Screens.PushPopup(page);
            game.World.Run(2);
            foreach (var button in game.Of(page).Node.AllBelow<ButtonFace>())
                if (!IsInSight(button.Node))
                    cut.Add($"{page}/{button.Node.Name}");
            game.Screens.CloseAllPopups();
            game.Settle();
        }
        Assert.Empty(cut);
    }

    static bool IsInSight(Node button)
    {
        var size = button.Get<Sprite>()!.Size / 2;
        var (low, high) = (At(-size), At(size));
        return low.X >= 0 && high.X <= Device.Screen.X
            && (button.GetAbove<ScrollView>() is not null || low.Y >= 0 && high.Y <= Device.Screen.Y);

        Vector2 At(Vector2 corner) => Canvas.ToPixel(button.ToWorld(new(corner, 0)).AsVector2());
    }
}
