using System.Globalization;

namespace Tests;

/// <summary>What takes room of the picture away: a notch, a banner.</summary>
public sealed class RoomTests
{
    [Fact]
    public void WhatHangsFromTheUpperEdgeKeepsClearOfANotch()
    {
        var platform = new ScriptedPlatform { Answers = { ["hasNotch"] = true, ["getNotchHeight"] = 40 } };
        using var game = new Interface(platform);
        var canvas = game.Screens.Node.GetBelow<Canvas>()!;
        var top = Kit.Edge(Side.TopLeft);
        var bottom = Kit.Edge(Side.Bottom);
        canvas.Node.Add(top);
        canvas.Node.Add(bottom);
        top.Active = false;
        top.Active = true; // once more, not twice as far
        Assert.Equal(
            (canvas.ActiveHeight / 2 - 40 * canvas.UnitsPerPixel, -canvas.ActiveHeight / 2),
            (top.LocalPosition.Y, bottom.LocalPosition.Y));
    }

    [Fact]
    public void ABannerMakesRoomForPopupsAndComesBack()
    {
        var platform = new ScriptedPlatform();
        using var game = new Interface(platform);
        game.Screens.PushPopup("ExitPopup");
        game.Screens.ClosePopup();
        game.Settle();
        Assert.Equal(0, platform.Count("showBannerAd"));
        AdManager.Instance.ShowBanner();
        game.Screens.PushPopup("ExitPopup");
        game.Screens.PushPopup("NotEnoughCurencyPopup");
        Assert.Equal(1, platform.Count("closeBannerAd"));
        game.Settle();
        game.Screens.ClosePopupplus("NotEnoughCurencyPopup");
        game.Settle();
        Assert.False(AdManager.Instance.isShowingBanner);
        game.Screens.ClosePopup();
        game.Settle();
        Assert.Equal((true, 2, 1), (AdManager.Instance.isShowingBanner, platform.Count("showBannerAd"), platform.Count("closeBannerAd")));
    }

    [Theory]
    [InlineData("2026.01.01 - 2026.02.03", "00:00 - 12:00,12:30 - 24:00", "2026-02-03", "12:30:00-1.00:00:00")]
    [InlineData("2026.01.01-2026.13.03", "00:00-12:00,noon-24:00", null, null)]
    [InlineData("2026.01.01", "12:00", null, null)]
    public void LimitsHoldForDaysAndHoursThatCanBeRead(string days, string hours, string? lastDay, string? lastHours)
    {
        using var world = new World(Contents.Catalog);
        var limits = $$$"""{"limits":{"enabled":true,"daily":7,"date_period":"{{{days}}}","time_period":"{{{hours}}}"}}""";
        VantuSdk.Instance.Init(new ScriptedPlatform { Answers = { ["Inter_GlobalFrequencyControl"] = limits } });
        var config = GetRemoteConfig.Instance;
        Assert.Equal((false, 0), (config.GetFullAdEnabled(), config.GetFullAdDaily()));
        config.GetRemoteFromVantuSdk();
        Assert.Equal((true, 7), (config.GetFullAdEnabled(), config.GetFullAdDaily()));
        Assert.Equal(lastDay, config.GetFullAdDatePeriod()?.To.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture));
        Assert.Equal(lastHours, config.GetFullAdTimePeriod()?[^1] is var (from, to) ? $"{from}-{to}" : null);
    }
}
