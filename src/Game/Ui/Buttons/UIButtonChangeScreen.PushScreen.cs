namespace Laneway;

partial class UIButtonChangeScreen
{
    void PushScreen()
    {
        var top = Screens.GetTopScreenName();
        if (ScreenNameToOpen == "CharacterScreen")
        {
            TutorialController.Report(step: 1, "clickcharacters");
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
