using System.Globalization;

namespace Laneway;

/// <summary>Marks of a run, and older remote values about ads: each a switch and a number.</summary>
public sealed class AdStrategy : IService
{
    /// <summary>Screens that an ad may precede.</summary>
    public readonly IReadOnlyList<string> _screenNamesWithFullAd =
        ["CoinsUI_shop", "UpgradesUI_shop", "CharacterScreen", "HelmScreen", "EventScreen"];

    /// <summary>All in game time.</summary>
    public double BeginNewGameTime;
    public double startTimeWhenRevive;

    /// <summary>The runner owes his second life to a video.</summary>
    public bool reviveByView;

    public AdStrategy()
    {
        var player = PlayerInfo.Instance;
        var sdk = PelkoSdk.Instance;
        show20sAd = player.tutorialCompleted;
        canShowDeliciousIconAd = player.tutorialStep >= TutorialStep.AfterLookOverTheTaskScreen;
        (useInterAdCd, allInterAdCd) = Pair("Show_inter_New_between_3_position_config", 20);
        (useIntershowAdGameOver, showAdGameOver) = Pair("Show_inter_New_endless_config", 0);
        (useIntershowAdGameOverInTeaching, showAdGameOverInTeaching) = Pair("Show_inter_New_endlessteach_config", 0);
        sdk.useInterAdCd = useInterAdCd;
        sdk.allInterAdCd = allInterAdCd;
        sdk.lastShowAdTime = 0;
        sdk.useInterAdTimes = useInterAdTimes;
        sdk.showInterAdTimes = showInterAdTimes;
        sdk.OpenGameAppAmount = player.OpenGameAppAmount;

        (sdk.useopenbackhomeAd, var pause) = Pair("Show_inter_New_lock_sceen_config", 30);
        sdk.InitBackHomeAd("custom", pause * 1000);
        sdk.enableBackHomeAd(true);
        if (player.OpenGameAppAmount < VantuSdk.Instance.GetRemoteConfigInt("inter_open_time"))
        {
            sdk.inter_first_day = 0;
            inter_open_time1 = 0;
        }
    }

    /// <summary>Who is still learning sees no ads.</summary>
    public bool show20sAd { get; }
    public bool canShowDeliciousIconAd { get; }

    /// <summary>0 while the game has been opened too few times.</summary>
    public int inter_open_time1 { get; } = 1;

    public int useInterAdCd { get; }
    public int allInterAdCd { get; }
    public int useInterAdTimes { get; }
    public int showInterAdTimes { get; } = 100;
    public int useIntershowAdGameOver { get; }
    public int showAdGameOver { get; }
    public int useIntershowAdGameOverInTeaching { get; }
    public int showAdGameOverInTeaching { get; }

    /// <summary>Picture and shop page of the other game that is presented.</summary>
    public string FilePath { get; set; } = "";
    public string StoreUrl { get; set; } = "";

    public void Revive()
    {
        reviveByView = true;
        startTimeWhenRevive = World.Current.Clock.Now;
    }

    public void CloseNativeAd() => PelkoSdk.Instance.CloseNativeAd("loading");

    public void ShowDeliciousIconAd(string place, string config) => PelkoSdk.Instance.ShowDeliciousIconAd(place, config);

    public void CloseDeliciousIconAd() => PelkoSdk.Instance.CloseDeliciousIconAd();

    static (int Switch, int Value) Pair(string key, int value)
    {
        var text = VantuSdk.Instance.GetVantuRemoteConfigString(key);
        return text.IndexOf(',') is > 0 and var comma ? (Read(text[..comma], 1), Read(text[(comma + 1)..], value)) : (1, value);
    }

    static int Read(string text, int otherwise) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : otherwise;
}
