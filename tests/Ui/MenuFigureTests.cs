namespace Tests;

public sealed class MenuFigureTests
{
    /// <summary>Whoever is covered waits, whoever has left is gone, and nobody stands there twice.</summary>
    [Fact]
    public void EveryPopupHasOneFigureWhichLeavesWithIt()
    {
        using var game = new Interface();
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(3);
        Assert.Equal("GameoverUI", Figures(game));

        game.Screens.PushPopup("NoviePackPopup");
        game.Settle();
        game.Screens.PushPopup("MasterPackPopup");
        game.Screens.PushPopup("LevelUpPopup");
        game.Settle();
        Assert.Equal("LevelUpPopup MasterPackPopup NoviePackPopup", Figures(game));
        game.Screens.ClosePopupplus("MasterPackPopup");
        game.Settle();
        Assert.Equal("LevelUpPopup NoviePackPopup", Figures(game));
        game.Screens.CloseAllPopups();
        game.Settle();
        Assert.Equal("GameoverUI", Figures(game));

        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        Assert.Empty(game.World.Root.AllBelow<CharacterModel>(hidden: true));
    }

    [Fact]
    public void AScreenThatWasLeftBelowAPopupHasItsFigureTheNextTime()
    {
        using var game = new Interface();
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(3);
        game.Screens.PushPopup("ExitPopup");
        foreach (var screen in (string[])["FrontUI", "GameoverUI"])
        {
            game.Screens.SwitchScreen(screen);
            game.World.Run(3);
        }
        game.Screens.CloseAllPopups();
        game.Settle();
        Assert.Equal("GameoverUI", Figures(game));
    }

    /// <summary>The screens where figures can be seen.</summary>
    static string Figures(Interface game) =>
        string.Join(' ', game.World.Root.AllBelow<CharacterModel>().Select(static model => model.Node.GetAbove<UIBaseScreen>()!.Node.Name).Order());
}
