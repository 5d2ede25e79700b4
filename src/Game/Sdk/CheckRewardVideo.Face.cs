using static Laneway.Globals;

namespace Laneway;

/// <summary>What the button shows: it beckons, it waits, or there is no network.</summary>
public sealed partial class CheckRewardVideo
{
    const int Patience = 5;

    /// <summary>Says on the edge of the button what is asked for, where its own words do not.</summary>
    public LanguageKey tip;

    /// <summary>Says how many are left, beside a button that can be used.</summary>
    public Node? remainGo;

    ClipPlayer? btn_tween;
    Label? videobtn_loading_Lbl;

    public RewardVideoState CurRewardVideoState { get; private set; }

    protected override void Wake()
    {
        if (Node.Get<ButtonFace>() is null)
            return;
        Node.Add(btn_tween = new(realTime: true) { { "beckon", Kit.Beckon } });
        var size = Node.Get<Widget>()!.Size;
        Node.Add(Kit.Text(out videobtn_loading_Lbl, new(0, 4.5f, 0), 28, room: size.X * .84f));
        videobtn_loading_Lbl.MayBreak = true;
        if (tip == LanguageKey.NULL)
            return;
        Node.Add(Kit.Pill(out var words, new(0, size.Y / 2, 0), Math.Clamp(size.X - 12, 124, 280)));
        words.Node.Add(new LocalisedText { lanKey = tip.ToString() });
    }

    /// <summary>Looks anew whether there is a video, and waits a little for one.</summary>
    public void RefreshvideoBtn()
    {
        ClickClose();
        Show(HasNetwork && ComesAtOnce?.Invoke() == true ? RewardVideoState.Hasvideo : GetVideoState());
        if (CurRewardVideoState == RewardVideoState.Loading)
            StartRoutine(refreshVideoBtnEnd());
    }

    Steps refreshVideoBtnEnd()
    {
        // it is known when the next one comes
        var isResting = false;
        for (; Cheer.Remaining is { Length: > 0 } time; isResting = true)
        {
            videobtn_loading_Lbl?.Text = time;
            yield return Wait.RealSeconds(.25f);
        }
        if (isResting)
            RefreshvideoBtn();
        else
        {
            yield return Wait.RealSeconds(Patience);
            Show(GetVideoStateEnd());
        }
    }

    /// <summary>Offers something whether a video is there or not; only the network must be.</summary>
    public void ShowSpecail()
    {
        ClickClose();
        Show(HasNetwork ? RewardVideoState.Hasvideo : RewardVideoState.NoNetWork);
    }

    /// <summary>Nothing is offered until the button is refreshed.</summary>
    public void ClickClose()
    {
        StopRoutines();
        CurRewardVideoState = RewardVideoState.None;
    }

    public void SetVideoBtnBoxCollider(bool hears) => Node.Get<HitBox>()?.Enabled = hears;

    void Show(RewardVideoState state)
    {
        CurRewardVideoState = state;
        var isReady = state is RewardVideoState.Hasvideo or RewardVideoState.HasFullAD;
        if (isReady)
            VantuApp.Instance.Statistics3(StatisticsEventOne.data_video, "show," + showStatistics);
        if (Node.Get<ButtonFace>() is not { } face)
            return;
        var isOff = state is RewardVideoState.Loading or RewardVideoState.NoNetWork;
        face.Off = isOff;
        face.Content.Active = !isOff;
        videobtn_loading_Lbl!.Node.Active = isOff;
        SetVideoBtnBoxCollider(!isOff);
        remainGo?.Active = !isOff;
        videobtn_loading_Lbl.Text = Strings.Get(
            state == RewardVideoState.Loading ? LanguageKey.TIP_VIDEO_BUTTON_LOADING : LanguageKey.TIP_VIDEO_BUTTON_NO_NETWORK);
        if (isReady)
            btn_tween!.Play();
        else
        {
            btn_tween!.Stop();
            Node.LocalScale = Vector3.One;
        }
    }
}
