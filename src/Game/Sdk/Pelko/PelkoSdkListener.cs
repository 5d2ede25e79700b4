/*
 * Takes in the messages of the older services and turns them into the typed events of this class.
 * Hear splits the text at its bars, then tries the ads, the table of friends and the table of
 * accounts in that order, and leaves the rest to TellText. The component also passes the start,
 * pause and end of the game on to PelkoSdk, whose Init adds it to a kept node when none is found.
 */
using System.Globalization;
using static Laneway.PelkoSdk;

namespace Laneway;

/// <summary>Hears what the older services report, each time as one text, and tells them when the game stops and goes on.</summary>
public sealed partial class PelkoSdkListener : Component
{
    static PelkoSdk Sdk => PelkoSdk.Instance;

    protected override void Wake() => Sdk.OnStart();

    protected override void AppPause(bool paused)
    {
        // Only the way into the pause is reported; coming back is heard through AppFocus, which in
        // turn ignores the loss of focus.
        if (!paused)
            return;
        Sdk.OnPause();
        appLockEvent.Raise("pause");
    }

    protected override void AppFocus(bool focus)
    {
        if (focus)
            appLockEvent.Raise("focus");
    }

    protected override void AppQuit()
    {
        // Stop comes before destroy, so that the services are still there when they are told to
        // stop.
        Sdk.OnStop();
        Sdk.OnDestroy();
    }

    /// <summary>Fields stand between bars.</summary>
    public void Hear(string message, string text = "")
    {
        // Split gives at least one field, even for an empty text, so fields[0] below cannot fail.
        // Later fields may be missing and are read through Number or ElementAtOrDefault.
        var fields = text.Split('|');
        // This message has its tag first and its type second: "shop|2" is type 2 with the tag
        // "shop". onAdShow has them the other way round, "2|shop", and with a single field the
        // whole text is the tag of a full ad. onReceiveReward has its result in field 0 and its
        // tag in field 2.
        if (message is "adLoaded")
            TellAd(AdEventType.AdLoadCompleted, Number(fields, 1), fields[0]);
        else if (Ad(message, fields) is var (what, type, place))
            TellAd(what, type, fields.ElementAtOrDefault(place));
        else if (Array.Find(sns, one => one.Message == message) is { Message: not null } friends)
            OnSNSEvent.Raise(fields[0] == "0" ? friends.Success : friends.Success + 1);
        else if (Array.Find(google, one => one.Message == message) is { Message: not null } account)
            OnGoogleEvent.Raise(fields[0] == "1" ? account.Success : account.Success + 1);
        else
            TellText(message, text);
    }

    /// <summary>What it says of an ad, of which type, and which field holds the tag.</summary>
    static (AdEventType What, int Type, int Tag)? Ad(string message, string[] fields) =>
        message switch
        {
            "onReceiveReward" => (Number(fields, 0) == 0 ? AdEventType.RewardAdShowFinished : AdEventType.RewardAdShowFailed, 2, 2),
            "onFullAdClosed" => (AdEventType.FullAdClosed, 1, 0),
            "onFullAdClicked" => (AdEventType.FullAdClicked, 1, 0),
            "onVideoAdClosed" => (AdEventType.RewardAdClosed, 2, 0),
            "onBannerAdClicked" => (AdEventType.BannerAdClicked, 3, 0),
            "onCrossAdClicked" => (AdEventType.CrossAdClicked, -1, 0),
            "onAdShow" when fields.Length < 2 => (AdEventType.FullAdShown, 1, 0),
            "onAdShow" => (Shown(Number(fields, 0)), Number(fields, 0), 1),
            "onAdClicked" => (ClickedOn(Number(fields, 0)), Number(fields, 0), 1),
            _ => null,
        };

    static AdEventType Shown(int type) =>
        type switch
        {
            1 => AdEventType.FullAdShown,
            2 => AdEventType.RewardAdShown,
            >= 3 and <= 5 => AdEventType.AdShown,
            _ => AdEventType.FullAdClicked,
        };

    /// <summary>
    /// Type 1 has no line of its own and falls to the last one, as does -1 for a type that could
    /// not be read.
    /// </summary>
    static AdEventType ClickedOn(int type) =>
        type switch
        {
            2 => AdEventType.RewardAdClicked,
            3 => AdEventType.BannerAdClicked,
            4 => AdEventType.IconAdClicked,
            5 => AdEventType.NativeAdClicked,
            _ => AdEventType.FullAdClicked,
        };

    /// <summary>-1 for what is no number.</summary>
    static int Number(string[] fields, int place) =>
        int.TryParse(fields.ElementAtOrDefault(place), CultureInfo.InvariantCulture, out var number) ? number : -1;

    /// <summary>
    /// A missing or empty tag becomes "Default", so handlers can compare tags without a check for
    /// null.
    /// </summary>
    void TellAd(AdEventType what, int type, string? tag) =>
        OnAdEvent.Raise(
            (what, type, tag: string.IsNullOrEmpty(tag) ? "Default" : tag),
            static (handler, ad) => handler(ad.what, ad.type, ad.tag));
}
