namespace Laneway;

partial class UIButtonChangeScreen
{
    void PushScreen()
    {
        var top = Screens.GetTopScreenName();
        if (ScreenNameToOpen == "CharacterScreen")
        {
            TutorialController.Report(TutorialStep.EndTutorial, "clickcharacters");
            if (top == "FrontUI")
                AdManager.Instance.AddChangeScreenTimes();
        }
        if (Screens.ReturnToGameOver())
            AdManager.Instance.ShowBanner("ingame");
        else
            Screens.PushScreen(ScreenNameToOpen);
    }
}
