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
            Screens.ShopOverGameOver(ScreenNameToOpen);
        else
            Screens.PushScreen(ScreenNameToOpen);
    }
}
