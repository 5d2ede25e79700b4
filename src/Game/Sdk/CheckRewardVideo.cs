using static Laneway.Globals;
using static Laneway.VantuSdk;

namespace Laneway;

/// <summary>
/// Offers something for a video. On a button it shows whether there is one and hears the click; elsewhere call
/// <see cref="ShowVideo"/>. It pays once, and only for what was asked for here.
/// </summary>
/// <param name="rewardId">By it the video is known again.</param>
/// <param name="reason">For the statistics.</param>
public sealed class CheckRewardVideo(string rewardId, string reason = "menu_box") : Component
{
    const int Patience = 5;

    /// <summary>By it an ad is known again that takes the place of any video.</summary>
    const string FullAdId = "1";

    /// <summary>The video was watched to its end.</summary>
    public Action? Rewarded;

    Label? waitLabel;
    bool isWaiting;

    public RewardVideoState CurRewardVideoState { get; private set; }

    protected override void TurnedOn()
    {
        VantuSdkListener.OnRewardedAdEvent += OnVideo;
        VantuSdkListener.OnInterstitialAdEvent += OnFullAd;
        RefreshvideoBtn();
    }

    protected override void TurnedOff()
    {
        VantuSdkListener.OnRewardedAdEvent -= OnVideo;
        VantuSdkListener.OnInterstitialAdEvent -= OnFullAd;
        isWaiting = false;
    }

    /// <summary>Looks anew whether there is a video, and waits a little for one.</summary>
    public void RefreshvideoBtn()
    {
        StopRoutines();
        Show(GetVideoState());
        if (CurRewardVideoState == RewardVideoState.Loading)
            StartRoutine(refreshVideoBtnEnd());
    }

    Steps refreshVideoBtnEnd()
    {
        yield return Wait.RealSeconds(Patience);
        Show(GetVideoStateEnd());
    }

    void Show(RewardVideoState state)
    {
        CurRewardVideoState = state;
        if (state is RewardVideoState.Hasvideo or RewardVideoState.HasFullAD)
            VantuApp.Instance.Statistics3(StatisticsEventOne.data_video, "show," + reason);
        if (Node.Get<ButtonFace>() is not { } face || Node.Find("Content") is not { } content)
            return;
        var isOff = state is RewardVideoState.Loading or RewardVideoState.NoNetWork;
        (face.Off, content.Active) = (isOff, !isOff);
        if (waitLabel is null)
            Node.Add(Kit.Text(out waitLabel, content.LocalPosition, 28, room: Node.Get<Widget>()!.Size.X - 40));
        waitLabel.Node.Active = isOff;
        waitLabel.Text = Strings.Get(
            state == RewardVideoState.Loading ? LanguageKey.TIP_VIDEO_BUTTON_LOADING : LanguageKey.TIP_VIDEO_BUTTON_NO_NETWORK);
    }

    /// <summary>What a click leads to: a video, another ad that will do, or nothing. Then the player is told.</summary>
    public RewardVideoState ClickCheckVideoState()
    {
        if (CurRewardVideoState is RewardVideoState.HasFullAD or RewardVideoState.CheckVideoAndADNO)
            CurRewardVideoState = GetVideoStateEnd();
        if (CurRewardVideoState == RewardVideoState.CheckVideoAndADNO)
            UISliderInController.Found?.OnNoFreeViewPickedUp();
        return CurRewardVideoState is RewardVideoState.Hasvideo or RewardVideoState.HasFullAD ? CurRewardVideoState : RewardVideoState.None;
    }

    protected override void Clicked() => ShowVideo();

    public void ShowVideo()
    {
        var state = isWaiting ? RewardVideoState.None : ClickCheckVideoState();
        if (state == RewardVideoState.None)
            return;
        isWaiting = true;
        VantuApp.Instance.Statistics3(StatisticsEventOne.data_video, "success," + reason);
        if (state == RewardVideoState.Hasvideo)
            VideoLoadingPopup.Open(ADTypes.AD_TYPE_REWARDED, rewardId);
        else
            VideoLoadingPopup.Open(ADTypes.AD_TYPE_INTERSTITIAL, FullAdId);
    }

    void OnVideo(AdEvents what, string placement) => Hear(what, placement == rewardId, AdEvents.AD_REWARD_USER);

    // such an ad has no reward of its own, so to have seen it is enough
    void OnFullAd(AdEvents what, string placement) => Hear(what, placement == FullAdId, AdEvents.AD_CLOSED);

    void Hear(AdEvents what, bool isOwn, AdEvents pays)
    {
        if (!isWaiting || !isOwn || what != pays && what is not (AdEvents.AD_CLOSED or AdEvents.AD_SHOW_FAILED))
            return;
        isWaiting = false;
        if (what == pays)
            Rewarded.Raise();
    }
}
