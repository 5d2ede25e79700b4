/*
 * Drops a list of the current missions into view as a run starts, holds it there and lifts it out
 * again. Build must come first, since it creates the sprites and labels that Show fills. Show then
 * starts a routine that plays the clip, waits for its length, closes the popup and tells the
 * in-game screen that the game has started.
 */
namespace Laneway;

/// <summary>Shows the three missions while the runner sets out; then the run's own screen comes.</summary>
public sealed class InGameTaskTipPopup : UIBaseScreen
{
    const string Clip = "ingame_task_show";
    const float Rise = 560;

    /// <summary>
    /// Times are in seconds: the list falls from 560 to 14 past its place by .35, settles at 0 by
    /// .45, rests until 2.4 and is back up at 2.8.
    /// </summary>
    static readonly Clip show = new(2.8f)
    {
        Motion.Move("", (0, new(0, Rise, 0)), (.35f, new(0, -14, 0)), (.45f, default), (2.4f, default), (2.8f, new(0, Rise, 0))),
    };

    readonly TaskRow[] rows = [new(), new(), new()];
    public required ClipPlayer animation;

    public override void Show()
    {
        base.Show();
        foreach (var (row, mission) in rows.Zip(TasksManager.Instance.GetTaskInfo()))
            row.Show(mission);
        StartRoutine(PlayAnimationAndShowInGameUI());
    }

    Steps PlayAnimationAndShowInGameUI()
    {
        animation.Play(Clip);
        yield return Wait.Seconds(show.Length);
        UIScreenController.Instance.ClosePopupplus("InGameTaskPopup");
        Game.Instance.canshowTaskTip = false;
        (UIScreenController.Instance.GetScreenFromCache("IngameUI") as IngameScreen)?.OnGameStarted();
    }

    /// <summary>The template "Prefabs/popups/InGameTaskPopup"; nothing of it takes a swipe.</summary>
    public static Node Build()
    {
        var player = new ClipPlayer { { Clip, show } };
        var popup = new InGameTaskTipPopup { animation = player };
        var list = new Node("List", at: new(0, Rise, 0)) { player };
        foreach (var (i, row) in popup.rows.Index())
            list.Add(row.Build(Canvas.At(360, 150 + i * 132, Side.Top)));
        return new("InGameTaskPopup") { new Panel(), popup, Kit.Edge(Side.Top, list) };
    }
}
