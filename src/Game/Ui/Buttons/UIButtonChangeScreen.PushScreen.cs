/*
 * Reports and counts certain changes of screen, then returns to the end of a run or else pushes
 * ScreenNameToOpen.
 */
namespace Laneway;

partial class UIButtonChangeScreen
{
    void PushScreen()
    {
        if (ScreenNameToOpen == "CharacterScreen")
            TutorialController.Report(TutorialStep.EndTutorial, "clickcharacters");
        // Asked before the push, while the old screen is still on top.
        if (Screens.GetTopScreenName() == "FrontUI"
            && ScreenNameToOpen is "CharacterScreen" or "HelmScreen" or "UpgradesUI_shop" or "CoinsUI_shop")
            AdManager.Instance.AddChangeScreenTimes();
        if (Screens.ReturnToGameOver())
            AdManager.Instance.ShowBanner("ingame");
        else
            Screens.PushScreen(ScreenNameToOpen);
    }
}
