using static Laneway.Globals;
using static Laneway.VantuSdk;

namespace Laneway;

/// <summary>
/// Offers something for a video. On a button it shows whether there is one and hears the click; elsewhere call
/// <see cref="ShowVideo"/>. Each video pays once, and only here when it was asked for here.
/// </summary>
/// <param name="rewardId">By it the video is known again.</param>
/// <param name="showStatistics">For the statistics.</param>
public sealed partial class CheckRewardVideo(string rewardId, string showStatistics = "show_video_menu_box") : Component
{
    /// <summary>By it an ad is known again that takes the place of any video.</summary>
    const string FullAdId = "1";

    /// <summary>Who asked last, by what he will be known again.</summary>
    static readonly PerWorld<Dictionary<string, CheckRewardVideo>> owners = new(static () => []);

    /// <summary>It is there even when somebody has cheered just now.</summary>
    public Func<bool>? ComesAtOnce;

    /// <summary>For the statistics of who offers it: somebody wants it.</summary>
    public Action? Asked;

    /// <summary>The video was watched to its end.</summary>
    public Action? Rewarded;

    /// <summary>Hears a click first. True when it tells the player more, and leads to <see cref="ShowVideo"/> itself.</summary>
    public Func<bool>? Explains;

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
        Forget();
    }

    protected override void Clicked()
    {
        if (Explains?.Invoke() != true)
            ShowVideo();
    }

    public void ShowVideo()
    {
        if (VideoLoadingPopup.IsOpen)
            return;
        VantuApp.Instance.Statistics3(StatisticsEventOne.data_video, "click," + showStatistics);
        Asked.Raise();
        var state = ClickCheckVideoState();
        if (state == RewardVideoState.Hasvideo)
            ShowVideoByloading();
        else if (state == RewardVideoState.HasFullAD)
            ShowADbyNOVideo();
    }

    /// <summary>What a click leads to: a video, another ad that will do, or nothing. Then the player is told.</summary>
    public RewardVideoState ClickCheckVideoState()
    {
        if (CurRewardVideoState is RewardVideoState.HasFullAD or RewardVideoState.CheckVideoAndADNO)
            CurRewardVideoState = GetVideoStateEnd();
        // a button says by itself how long everybody rests
        if (CurRewardVideoState is RewardVideoState.CheckVideoAndADNO or RewardVideoState.Loading)
            UISliderInController.Found?.OnNoFreeViewPickedUp();
        return CurRewardVideoState is RewardVideoState.Hasvideo or RewardVideoState.HasFullAD ? CurRewardVideoState : RewardVideoState.None;
    }

    void ShowVideoByloading()
    {
        VantuApp.Instance.Statistics3(StatisticsEventOne.data_video, "success," + showStatistics);
        Ask(ADTypes.AD_TYPE_REWARDED, rewardId);
    }

    void ShowADbyNOVideo()
    {
        VantuApp.Instance.Statistics2("show_interstitial_all_5s_loading", 0, null);
        Ask(ADTypes.AD_TYPE_INTERSTITIAL, FullAdId);
    }

    void Ask(ADTypes type, string placement)
    {
        Forget();
        owners.Value[placement] = this;
        VideoLoadingPopup.Open(type, placement);
    }

    /// <summary>What was asked for before is no longer paid here.</summary>
    void Forget()
    {
        foreach (var placement in (string[])[rewardId, FullAdId])
            if (owners.Value.GetValueOrDefault(placement) == this)
                owners.Value.Remove(placement);
    }

    void OnVideo(AdEvents what, string placement)
    {
        if (what == AdEvents.AD_REWARD_USER && placement == rewardId)
            Pay(placement);
        // whoever asked for it: the next one may take a while
        else if (what is AdEvents.AD_CLOSED or AdEvents.AD_SHOW_FAILED)
            RefreshvideoBtn();
    }

    // such an ad has no reward of its own, so to have seen it is enough
    void OnFullAd(AdEvents what, string placement)
    {
        if (what == AdEvents.AD_CLOSED && placement == FullAdId)
            Pay(placement);
    }

    /// <summary>A reward may come late, after its video was closed, or twice.</summary>
    void Pay(string placement)
    {
        if (owners.Value.GetValueOrDefault(placement) != this)
            return;
        Forget();
        Rewarded.Raise();
    }
}
