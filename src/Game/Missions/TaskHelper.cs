namespace Laneway;

/// <summary>The way to the missions: while an achievement waits to be paid it shines, and leads there.</summary>
public sealed class TaskHelper : Component
{
    /// <summary>Lies below the cell while it shines.</summary>
    public required Sprite bg;
    bool flag;

    static PlayerInfo Player => PlayerInfo.Instance;

    protected override void Wake() => Node.Get<MyAniButton>()!.onClick = OnClickGo;

    protected override void TurnedOn()
    {
        UIScreenController.Instance.OnPopupClosed += Refresh;
        TasksManager.Instance.onAchievementComplete += Refresh;
        Refresh("");
    }

    protected override void TurnedOff()
    {
        UIScreenController.Found?.OnPopupClosed -= Refresh;
        TasksManager.Instance.onAchievementComplete -= Refresh;
    }

    void Refresh(string news)
    {
        flag = Player.tutorialStep >= TutorialStep.AfterShopClick && Player.GetAllAchievementAward();
        bg.Enabled = flag;
    }

    /// <summary>Comes before the change of screens. A new player is to see the missions first.</summary>
    public void OnClickGo()
    {
        TaskAndAchievementPopup.IsTask = !flag || Player.tutorialStep == TutorialStep.FirstTaskComplete;
        AdManager.Instance.AddChangeScreenTimes();
    }
}
