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

    [Fact]
    public void OnlyWhoAskedIsPaidAndOnce()
    {
        using var game = new Interface();
        var paid = "";
        foreach (var id in (string[])["7", "8"])
            Offer(game, id).Rewarded = () => paid += id;
        game.Settle();

        var offer = game.Screens.Node.AllBelow<CheckRewardVideo>().First();
        offer.ShowVideo();
        offer.ShowVideo();
        game.World.Run(.1f);
        Assert.Equal("VideoLoadingPopup*", game.Shown);
        game.World.Run(8);
        Assert.Equal(("7", ""), (paid, game.Shown));
        VantuSdkListener.Instance.Hear("onAdRewardUser", "1|default|7"); // nobody waits for it
        Assert.Equal("7", paid);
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
