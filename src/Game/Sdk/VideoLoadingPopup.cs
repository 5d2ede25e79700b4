using static Laneway.VantuSdk;

namespace Laneway;

/// <summary>Waits with the player for an ad, and goes when it has been shown.</summary>
public sealed class VideoLoadingPopup : UIBaseScreen
{
    public const string Name = "VideoLoadingPopup";

    /// <summary>After so many frames it waits no longer.</summary>
    const int max = 1800;

    /// <summary>The ad is asked for after so many frames at least.</summary>
    const int min_delay = 10;

    /// <summary>The ad is asked for after so many frames at most.</summary>
    const int max_delay = 60;

    static readonly PerWorld<(ADTypes Type, string Placement)> request = new();

    /// <summary>Somebody has asked for an ad, and waits for what it brings.</summary>
    public static bool IsOpen => UIScreenController.Found?.PopupContains(Name) == true;

    public static void Open(ADTypes type, string placement)
    {
        request.Value = (type, placement);
        UIScreenController.Instance.PushPopup(Name);
    }

    protected override void TurnedOn()
    {
        VantuSdkListener.OnRewardedAdEvent += OnAd;
        VantuSdkListener.OnInterstitialAdEvent += OnAd;
    }

    protected override void TurnedOff()
    {
        VantuSdkListener.OnRewardedAdEvent -= OnAd;
        VantuSdkListener.OnInterstitialAdEvent -= OnAd;
    }

    public override void Show()
    {
        base.Show();
        Game.Found?.closePopupOnAdEvent = true;
        StopRoutines();
        StartRoutine(Ask());
    }

    public override void Hide()
    {
        Game.Found?.closePopupOnAdEvent = false;
        base.Hide();
    }

    Steps Ask()
    {
        var delay = World.Random.Next(min_delay, max_delay);
        for (var frame = 0; frame < max;)
        {
            if (Game.Found is not { Paused: true } && frame++ == delay)
                ShowAd();
            yield return Wait.Frame;
        }
        Close();
    }

    static void ShowAd()
    {
        var (type, placement) = request.Value;
        if (type == ADTypes.AD_TYPE_REWARDED)
        {
            AdManager.Instance.ShowRewardedAd("default", placement);
            GlobalInit.Found?.Checkvideo();
        }
        else
        {
            VantuSdk.Instance.ShowInterstitialAd("default", placement);
            GlobalInit.Found?.Checkinter();
        }
    }

    void OnAd(AdEvents what, string placement)
    {
        if (placement == request.Value.Placement && what is AdEvents.AD_REWARD_USER or AdEvents.AD_CLOSED or AdEvents.AD_SHOW_FAILED)
            Close();
    }

    static void Close() => UIScreenController.Instance.ClosePopupplus(Name);

    /// <summary>The template "Prefabs/popups/VideoLoadingPopup".</summary>
    public static Node Build() =>
        Kit.Popup(
            Name,
            new VideoLoadingPopup(),
            Kit.Panel(Canvas.At(360, 640), new(520, 290), 30),
            Kit.Icon("cheer", Canvas.At(360, 598), 120),
            Kit.Text(LanguageKey.UI_POPUP_VIDEO_LOADING, Canvas.At(360, 702), 30, TextStyle.Dark, 440, 2)
        );
}
