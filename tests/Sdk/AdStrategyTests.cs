/*
 * Checks how a text of the form "switch,seconds" from the platform becomes the settings of
 * AdStrategy and of the older PelkoSdk.
 */
namespace Tests;

public sealed class AdStrategyTests
{
    /// <summary>
    /// Without two filled parts both defaults hold, 1 and 20. With two, each falls back alone:
    /// "yes,45" gives 1 and 45, "0,soon" gives 0 and 20.
    /// </summary>
    [Theory]
    [InlineData("0,45", 0, 45)]
    [InlineData("45", 1, 20)]
    [InlineData(",45", 1, 20)]
    [InlineData("", 1, 20)]
    [InlineData("yes,45", 1, 45)]
    [InlineData("0,soon", 0, 20)]
    public void OlderValuesAreASwitchAndANumber(string pair, int isOn, int seconds)
    {
        using var world = new World(Contents.Catalog);
        VantuSdk.Instance.Init(new ScriptedPlatform
        {
            Answers =
            {
                ["Show_inter_New_between_3_position_config"] = pair, ["Show_inter_New_lock_sceen_config"] = pair, ["inter_open_time"] = 3,
            },
        });
        PlayerInfo.Instance.OpenGameAppAmount = 2;
        var ads = AdStrategy.Instance;
        var older = PelkoSdk.Instance;
        // No case passes 20 itself, so below it can stand for the default.
        Assert.Equal((isOn, seconds, isOn, seconds), (ads.useInterAdCd, ads.allInterAdCd, older.useInterAdCd, older.allInterAdCd));
        // the other one waits 30 s when nothing is said
        Assert.Equal((isOn, seconds == 20 ? 30000 : 45000), (older.useopenbackhomeAd, older.homeAdMinPauseMillisecond));
        Assert.Equal((0, 2), (older.inter_first_day, older.OpenGameAppAmount));
    }
}
