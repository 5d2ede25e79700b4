namespace Laneway;

/// <summary>The best of the week: asks for them once a day, and lists them under what their places win.</summary>
public partial class GlobalScrollView : Component
{
    /// <summary>Whoever waits longer is told what for.</summary>
    const float Patience = .4f;
    const string Loading = "RankLoadingPopup";

    /// <summary>The week whose list was stored last.</summary>
    string StoredWeek => "CacheWeek_" + Tag;

    bool isShow;

    /// <summary>How the last request went.</summary>
    public PullListResult result { get; private set; } = PullListResult.None;

    /// <summary>The best first.</summary>
    public List<TopRun> topRunList { get; } = [];

    /// <summary>There is no news from the server: what shows may be old.</summary>
    public required Node offline;
    public required RankTable table;

    /// <summary>There is a new list, and with it perhaps a new week.</summary>
    public Action? FillTableCompeleted;

    static ServeTimeUpdate Time => ServeTimeUpdate.Instance;

    /// <summary>A list of today is on the disk; one of last week does not count, also in a game that has been open since then.</summary>
    bool IsStoredToday => IsCached && Prefs.Get(StoredWeek, "") == Time.Date;

    public void Show()
    {
        if (isShow)
            return;
        isShow = true;
        FillTable();
        StopRoutines();
        StartRoutine(Pull());
    }

    public void Hide()
    {
        isShow = false;
        offline.Active = false;
        StopRoutines();
    }

    void FillTable()
    {
        if (!isShow || topRunList.Count == 0)
            return;
        offline.Children[0].LocalPosition = default;
        table.Fill([.. topRunList], Rewards);
        FillTableCompeleted?.Invoke();
    }

    Steps Pull()
    {
        result = PullListResult.None;
        // in a game that has been open since yesterday
        if (Time.ServerTimeValid() && Time.CheckForNewCalc())
            Time.RequestServerTime();
        var hasAsked = false;
        var isTold = false;
        var start = Clock.RealNow;
        while (result == PullListResult.None && Clock.RealNow < start + Constants.pullingDuration)
        {
            // the login may still be under way
            hasAsked = hasAsked || Ask();
            yield return Wait.Frame;
            if (isTold || result != PullListResult.None || Clock.RealNow < start + Patience)
                continue;
            isTold = true;
            UIScreenController.Instance.PushPopup(Loading);
        }
        if (isTold)
            UIScreenController.Instance.ClosePopupplus(Loading);
        if (isTold && result == PullListResult.Success)
            UISliderInController.Instance.OnGetSuccessPickedUp();
        if (result != PullListResult.None)
            yield break;
        result = PullListResult.TimeOut;
        CacheLocalGlobalData();
    }

    /// <summary>False while it is too early.</summary>
    bool Ask()
    {
        if (!SecondManager.Instance.hasInited || !Time.ServerTimeValid() || Time.CheckForNewCalc())
            return false;
        if (IsStoredToday)
        {
            ReadCache(list => TakeStored(list, isOld: false));
            return true;
        }
        IsCached = false;
        ScoreRankRequest.Instance.GetRankList_Server_AES(
            Tag, RankType.week, Time.Date, Places, RankOrder.Desc, PullGlobalListListener);
        return true;
    }

    /// <summary>What is known shows on, else the last list that was stored.</summary>
    void CacheLocalGlobalData()
    {
        offline.Active = true;
        if (topRunList.Count > 0)
            return;
        // with nothing else to see it stands in the middle
        offline.Children[0].LocalPosition = new(0, -330, 0);
        ReadCache(list => TakeStored(list, isOld: true));
    }
}
