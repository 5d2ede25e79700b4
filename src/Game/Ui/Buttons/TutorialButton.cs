/*
 * A tap on Ok first does what tutorialType asks for, a screen, a popup or a gift, and then closes
 * the popup; Cancel only closes it. The popup closes also when the type leads nowhere or is
 * unknown.
 */
namespace Laneway;

/// <summary>Closes a popup that explains something; its yes leads to the thing itself.</summary>
public sealed class TutorialButton : Component
{
    const int NUMBER_OF_FREE_HOVERBOARDS = 3;

    /// <summary>
    /// Unset it is Ok, the first value, so a button that shall only close needs Cancel.
    /// </summary>
    public ButtonAction buttonAction;
    public required TutorialPopupType tutorialType;

    static UIScreenController Screens => UIScreenController.Instance;

    protected override void Clicked() => OnClick();

    public void OnClick()
    {
        if (buttonAction == ButtonAction.Ok)
            Lead();
        Screens.ClosePopup();
    }

    void Lead()
    {
        switch (tutorialType)
        {
            case TutorialPopupType.Facebook or TutorialPopupType.CollectFromFriends:
                Screens.PushScreen("FriendsUI");
                break;
            case TutorialPopupType.Helmets:
                Screens.QueuePopup("HelmetPopup");
                // The boards are given at the tap itself, whether or not the queued popup has
                // shown yet.
                PlayerInfo.Instance.IncreaseUpgradeAmount(PropType.helmet, NUMBER_OF_FREE_HOVERBOARDS);
                break;
            case TutorialPopupType.Tasks1 or TutorialPopupType.Tasks2 or TutorialPopupType.ChangeLogEndGame:
                Screens.QueuePopup("Task_popup");
                break;
            // Ok just closes it; without this case it would be logged as undefined.
            case TutorialPopupType.ChangeLog:
                break;
            default:
                World.Log.Error($"tutorialType was not defined in {Node.Name}");
                break;
        }
    }

    public enum ButtonAction
    {
        Ok,
        Cancel,
    }

    /// <summary>What the popup is about.</summary>
    public enum TutorialPopupType
    {
        _notSet,
        Tasks1,
        Tasks2,
        Facebook,
        CollectFromFriends,
        Helmets,
        ChangeLog,
        ChangeLogEndGame,
    }
}
