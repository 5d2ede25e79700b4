namespace Tests;

public sealed class VideoOfferTests
{
    static CheckRewardVideo Offer(Interface game, string id)
    {
        var video = new CheckRewardVideo(id);
        var button = Kit.Button(out _, out var label, "Offer" + id, "leaf", new(0, -400, 0), new(300, 100));
        label.Text = "Free coins";
        game.Screens.Node.GetBelow<Canvas>()!.Node.Add(button.With(video));
        return video;
    }

    /// <summary>Three buttons; a and b know their videos by the same number.</summary>
    [Theory]
    [InlineData("a? reward7 close7", "a")]
    [InlineData("a? a? reward7 reward7 close7 reward7", "a")]
    [InlineData("a? close7 reward7 reward7", "a")]
    [InlineData("a? close7", "")]
    [InlineData("a? fail7 a? reward7", "a")]
    [InlineData("reward7 a? reward8 close7", "")]
    [InlineData("a? ... a? reward7 close7", "a")]
    [InlineData("a? ... reward7 reward7", "a")]
    [InlineData("a? close7 c? reward7 reward8 close8", "a c")]
    [InlineData("a? ... c? reward8 close8 reward7", "c a")]
    [InlineData("a? close7 b? reward7 close7 reward7", "b")]
    public void EachVideoPaysOnceAndWhoAsked(string events, string paid)
    {
        var platform = new ScriptedPlatform { Answers = { ["hasRewardedAd"] = true } };
        using var game = new Interface(platform);
        List<string> heard = [];
        var offers = "abc".ToDictionary(static name => name, name => Offer(game, name == 'c' ? "8" : "7"));
        foreach (var (name, offer) in offers)
            offer.Rewarded = () => heard.Add($"{name}");
        game.Settle();
        foreach (var happening in events.Split(' '))
            switch (happening)
            {
                case [var name, '?']:
                    offers[name].ShowVideo();
                    game.World.Run(1.5f);
                    Assert.Equal("VideoLoadingPopup*", game.Shown);
                    break;
                case "...":
                    game.World.Run(32); // nobody answers
                    Assert.Equal("", game.Shown);
                    break;
                default:
                    var message = happening[..^1] switch { "reward" => "onAdRewardUser", "close" => "onAdClosed", _ => "onAdShowFailed" };
                    VantuSdkListener.Instance.Hear(message, $"{(message == "onAdRewardUser" ? 1 : 2)}|default|{happening[^1]}");
                    game.Settle();
                    break;
            }
        Assert.Equal(paid, string.Join(' ', heard));
    }

    [Fact]
    public void WithoutAVideoAnotherAdWillDoAndWithoutEitherThePlayerIsTold()
    {
        var platform = new ScriptedPlatform { Answers = { ["hasInterstitialAd"] = true } };
        using var game = new Interface(platform);
        var paid = 0;
        var video = Offer(game, "7");
        video.Rewarded = () => paid++;
        video.ShowVideo();
        Assert.Equal(Globals.RewardVideoState.Loading, video.CurRewardVideoState); // a video may still come
        game.World.Run(5.1f);

        video.ShowVideo();
        game.World.Run(1.5f);
        Assert.Equal("showInterstitialAd(default, 1, null)", platform.Calls[^1]);
        VantuSdkListener.Instance.Hear("onAdClosed", "1|default|"); // an ad that came by itself
        Assert.Equal(0, paid);
        VantuSdkListener.Instance.Hear("onAdClosed", "1|default|1");
        game.Settle();
        Assert.Equal((1, ""), (paid, game.Shown));

        platform.Answers.Clear();
        video.ShowVideo();
        game.World.Run(2);
        Assert.Equal((1, ""), (paid, game.Shown));
    }
}
