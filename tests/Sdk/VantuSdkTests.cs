namespace Tests;

public sealed class VantuSdkTests
{
    [Fact]
    public void WithoutServicesEveryQuestionHasAPlainAnswer()
    {
        using var world = new World();
        var sdk = VantuSdk.Instance;
        Assert.Equal(
            (true, false, "", 7, "{}", "d41d8cd98f00b204e9800998ecf8427e"),
            (
                sdk.IsNetworkConnected(), sdk.HasRewardedAd(), sdk.GetConfig(VantuSdk.ConfigKeys.CONFIG_KEY_APP_ID),
                sdk.GetAbConfigInt("k", 7),
                sdk.GetGoogleUserInfo(), VantuSdk.CalculateMD5Hash("")
            ));

        Assert.Equal([0, 2, 1], PelkoSdk.Instance.getAdConfigJson("Saveme", ["show", "interval"], [0, 2, 1]));
        Assert.Equal("keys长度不匹配", Assert.Single(world.Log.Errors));
        world.Log.Errors.Clear();

        var platform = new ScriptedPlatform { Answers = { ["speed_curve"] = "fast" } };
        sdk.Init(platform);
        sdk.Init(new ScriptedPlatform());
        sdk.TrackEventToVantu("level", new() { ["number"] = 3, ["name"] = "a \"b\"" });
        sdk.TrackEventToVantu("end", null);
        sdk.TrackEvent("broken", new() { ["speed"] = double.NaN });
        Assert.Equal("fast", sdk.GetVantuRemoteConfigString("speed_curve"));
        Assert.Equal(
            ["onCreate()", "onCreate()", "onStart()", """trackEventToVantu(level, {"number":3,"name":"a \"b\""})""",
                "trackEventToVantu(end, {})", "getVantuRemoteConfigString(speed_curve)"],
            platform.Calls);
        Assert.StartsWith("track event:broken failed!!!", Assert.Single(world.Log.Errors));
    }

    [Theory]
    [InlineData("onAdClosed", "2|default|15", "rewarded AD_CLOSED 15")]
    [InlineData("onAdClosed", "1|default|15", "interstitial AD_CLOSED 15")]
    [InlineData("onAdClosed", "2|15", "")]
    [InlineData("onAdShowSuccess", "4|default|15", "")]
    [InlineData("onAdLoaded", "2", "rewarded AD_LOADED 0")]
    [InlineData("onAdRewardUser", "1|x|15", "rewarded AD_REWARD_USER 15")]
    [InlineData("onAdRewardUser", "0|x|15", "")]
    [InlineData("onLoginFailed", "google|no network", "google False")]
    [InlineData("onLoginSuccess", "apple", "")]
    [InlineData("onCDReadSuccess", "players|7|{\"name\":\"a|b\"}", "players 7 {\"name\":\"a|b\"} True")]
    [InlineData("onCDReadFailed", "players|7", "players 7  False")]
    [InlineData("onCloudFunctionFailure", "sum|1|2", "sum 1|2 False")]
    public void TheListenerReadsWhatServicesReport(string message, string text, string heard)
    {
        using var world = new World();
        var told = "";
        VantuSdkListener.OnRewardedAdEvent += (what, placement) => told += $"rewarded {what} {placement}";
        VantuSdkListener.OnInterstitialAdEvent += (what, placement) => told += $"interstitial {what} {placement}";
        VantuSdkListener.OnGoogleLoginEvent += success => told += $"google {success}";
        VantuSdkListener.OnCloudDataReadEvent += (collection, document, data, success) =>
            told += $"{collection} {document} {data} {success}";
        VantuSdkListener.OnFirebaseCloudFunctionEvent += (name, data, success) => told += $"{name} {data} {success}";
        VantuSdkListener.Instance.Hear(message, text);
        Assert.Equal(heard, told);
    }

    [Fact]
    public void AFileBesideTheSavedGameChangesRemoteValues()
    {
        var folder = new MemoryFolder();
        folder.Write(DesktopPlatform.Settings, """{"inter_open_time":3,"Inter_old":{"exit":false},"speed_curve":"1,2"}"""u8);
        using (new World(Contents.Catalog, folder))
        {
            var sdk = VantuSdk.Instance;
            sdk.Init();
            Assert.Equal((3, """{"exit":false}""", "1,2", ""), (
                sdk.GetRemoteConfigInt("inter_open_time"), sdk.GetVantuRemoteConfigString("Inter_old"),
                sdk.GetVantuRemoteConfigString("speed_curve"), sdk.GetVantuRemoteConfigString("role_sale")));
        }
        folder.Write(DesktopPlatform.Settings, "{"u8);
        using var broken = new World(Contents.Catalog, folder);
        VantuSdk.Instance.Init();
        Assert.Equal("", VantuSdk.Instance.GetVantuRemoteConfigString("speed_curve"));
        Assert.False(GetRemoteConfig.Instance.GetRemoteConfigJsonInterOld()!.main_switch); // on a desktop ads come when asked for
        Assert.Empty(broken.Log.Errors);
    }
}
