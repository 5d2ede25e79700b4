namespace Laneway;

/// <summary>The player's group of this season. It is asked for again when it may have changed, and stays to be seen meanwhile.</summary>
public sealed class HornorScrollView : Component
{
    const float Patience = 5;

    /// <summary>Most answers are there before anybody could read that they are awaited.</summary>
    const float Silence = .4f;

    public required HonourTable table;

    /// <summary>There is no connection: what shows may be old.</summary>
    public required Node NonetTip;

    /// <summary>After each fill.</summary>
    public event Action? FillTableCompeleted;

    public PullListResult result { get; private set; } = PullListResult.None;

    static HornorScore Honour => HornorScore.Instance;
    static UIScreenController Screens => UIScreenController.Instance;

    public void Show()
    {
        Node.Active = true;
        NonetTip.Active = false;
        FillTable();
        StopRoutines();
        if (!Honour.IsFresh)
            StartRoutine(Pull());
    }

    public void Hide()
    {
        StopRoutines();
        CloseLoading();
        Node.Active = false;
    }

    Steps Pull()
    {
        var start = RealTimeTracker.time;
        result = PullListResult.None;
        Honour.StopPulling();
        Honour.GetServerData = false;
        Honour.GetScore();
        var isAnnounced = false;
        while (!Honour.GetServerData && RealTimeTracker.time - start < Patience)
        {
            if (!isAnnounced && Honour.toprun.Count == 0 && RealTimeTracker.time - start > Silence)
            {
                isAnnounced = true;
                Screens.PushPopup("RankLoadingPopup");
            }
            yield return Wait.Frame;
        }
        CloseLoading();
        result = Honour.GetServerData ? PullListResult.Success : PullListResult.TimeOut;
        NonetTip.Active = result == PullListResult.TimeOut;
        if (result == PullListResult.TimeOut)
            yield break;
        FillTable();
    }

    /// <summary>The player may have closed it himself.</summary>
    static void CloseLoading()
    {
        if (Screens.PopupContains("RankLoadingPopup"))
            Screens.ClosePopupplus("RankLoadingPopup");
    }

    void FillTable()
    {
        Honour.OrderTopRun();
        table.Fill(Honour.toprun, Honour.topreward);
        FillTableCompeleted.Raise();
    }
}
