/*
 * Picks the branch that Change takes; PushScreen comes first and is the default.
 */
namespace Laneway;

partial class UIButtonChangeScreen
{
    /// <summary>Where a button leads.</summary>
    public enum ScreenChangeType
    {
        PushScreen,
        SwitchScreen,
        None,
        QueuePopup,
        ClosePopup,
        PushPopup,
        ChangePopup,
    }
}
