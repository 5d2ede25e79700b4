namespace Laneway;

partial class UIButtonChangeScreen
{
    void PushScreen()
    {
        var top = Screens.GetTopScreenName();
        if (ScreenNameToOpen == "CharacterScreen")
        {
            TutorialController.DoActionIfInTheseSetp(
                [1],
                static () => VantuApp.Instance.Statistics3(StatisticsEventOne.tutorial, "tutorial_action,clickcharacters")
            );
            if (top == "FrontUI")
                AdManager.Instance.AddChangeScreenTimes();
        }
        if (Screens.ReturnToGameOver())
            AdManager.Instance.ShowBanner("ingame");
        else if (top == "GameoverUI" && ScreenNameToOpen == "UpgradesUI_shop")
            ShopOverGameOver();
        else
            Screens.PushScreen(ScreenNameToOpen);
    }

    static void ShopOverGameOver()
    {
        var gameOver = (GameOverScreen)Screens.GetScreenFromCache("GameoverUI")!;
        gameOver.Node.Active = false;
        UIModelController.Found?.ActivateGameOverPopup(false);
        Screens._ActivateScreen2("UpgradesUI_shop");
        gameOver.clickUpgrade = true;
    }
}
