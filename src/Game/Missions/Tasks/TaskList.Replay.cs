/*
 * Animates the mission list from a remembered state to the present one. Replay first draws the old
 * state, then collects a fill for the rows that gained progress and, if the set has changed, a
 * slide to the new missions. It hands these to OrderAniController together with RefreshContents,
 * which brings back the ordinary view with its skip buttons.
 */
namespace Laneway;

public sealed partial class TaskList
{
    const float FillSeconds = .7f;

    /// <summary>Shows what has been done since: missions fill up, and if all were done, the next ones take their place.</summary>
    /// <param name="before">See <see cref="TasksManager.GetTaskInfoByID"/>.</param>
    public Steps Replay(Vector4 before)
    {
        var old = Tasks.GetTaskInfoByID(before);
        var now = Tasks.GetTaskInfo();
        var isSameSet = (int)before.X == Player.currentTaskSet;
        RefershTask((int)before.X, old);
        List<Wait> changes = [Wait.RealSeconds(.5f)];
        // With before at (4, 10, -1, 0) and set 4 still current, row 0 fills if it now stands
        // above 10, and row 1 is passed over as already complete. Once another set is current,
        // rows 0 and 2 fill to their old aims instead, because now describes other missions.
        for (var i = 0; i < rows.Length; i++)
            if (!old[i].complete && (!isSameSet || now[i].progress > old[i].progress))
                changes.Add(Wait.For(UpSliderMax(i, old[i], isSameSet ? now[i].progress : old[i].task.aim, !isSameSet || now[i].complete)));
        if (!isSameSet)
            changes.Add(Wait.For(Change(now)));
        return OrderAniController.DoAndDo(changes, RefreshContents);
    }

    void RefershTask(int set, TaskInfo[] tasks)
    {
        ShowTitle(set, tasks.Count(static task => task.complete));
        for (var i = 0; i < rows.Length; i++)
            rows[i].Show(tasks[i]);
    }

    Steps UpSliderMax(int row, TaskInfo task, int to, bool ifMax)
    {
        for (var t = 0f; t < 1; t += Clock.RealDelta / FillSeconds)
        {
            rows[row].Show(task, MathF.Round(float.Lerp(task.progress, to, Ease.InOut(t))), isDone: false);
            yield return Wait.Frame;
        }
        // The loop ends without drawing t at 1, so the exact end value and the done look are set
        // here.
        rows[row].Show(task, to, ifMax);
        if (ifMax)
            AudioPlayer.Found?.PlaySound("UI_misson_top_complete", restart: true);
    }

    /// <summary>The old rows leave to the left, the new ones come from the right.</summary>
    Steps Change(TaskInfo[] next)
    {
        yield return Wait.For(Slide(0, -1));
        RefershTask(Player.currentTaskSet, next);
        yield return Wait.For(Slide(1, 0));
    }

    Steps Slide(float from, float to)
    {
        // Row i starts .2 after the one before it, so the third needs t up to 1 + 2 × .2 = 1.4. At
        // .3 seconds per unit the slide takes about .42 seconds.
        for (var t = 0f; t < 1.4f; t += Clock.RealDelta / .3f)
        {
            for (var i = 0; i < rows.Length; i++)
                Place(rows[i].Node, float.Lerp(from, to, Ease.InOut(Math.Clamp(t - i * .2f, 0, 1))));
            yield return Wait.Frame;
        }
        // The last frame may stop short of the end, so the rows are put exactly in place.
        PlaceRows(to);
    }

    void PlaceRows(float aside)
    {
        foreach (var row in rows)
            Place(row.Node, aside);
    }

    /// <param name="aside">0 is in sight, -1 or 1 beside the list.</param>
    static void Place(Node row, float aside) => row.LocalPosition = row.LocalPosition with { X = aside * Canvas.Width };
}
