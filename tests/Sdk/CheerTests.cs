namespace Tests;

public sealed class CheerTests
{
    static VantuSdk Sdk => VantuSdk.Instance;

    [Fact]
    public void SomebodyElseCheersEachTimeAndThenTakesABreak()
    {
        using var game = new Interface();
        var world = game.World;
        List<string> told = [];
        VantuSdkListener.OnRewardedAdEvent += (what, placement) => told.Add($"{what} {placement}");
        Device.Online = false; // she comes all the same
        Assert.False(Sdk.HasInterstitialAd());

        (string, string) before = default;
        foreach (var id in (string[])["15", "17", "19"])
        {
            told.Clear();
            AdManager.Instance.ShowRewardedAd("default", id);
            AdManager.Instance.ShowRewardedAd("default", "16");
            Assert.Equal((false, 0), (Sdk.HasRewardedAd(), world.Clock.Scale));
            var cheer = Cheer.Instance;
            Assert.True(before.Item1 != cheer.nameLabel.Text && before.Item2 != cheer.wordsLabel.Text);
            before = (cheer.nameLabel.Text, cheer.wordsLabel.Text);
            world.Run(1);
            if (id == "17")
                Assert.True(world.Pointer.Tap(cheer.Node.Find("Close")!)); // in a hurry
            world.Run(id == "17" ? .8f : 2.4f);
            Assert.Equal([$"AD_SHOW_SUCCEED {id}", "AD_SHOW_FAILED 16", $"AD_REWARD_USER {id}", $"AD_CLOSED {id}"], told);
            Assert.Equal((false, 1), (Sdk.HasRewardedAd(), world.Clock.Scale));
            world.Clock.UtcNow += TimeSpan.FromSeconds(175);
            Assert.False(Sdk.HasRewardedAd());
            world.Clock.UtcNow += TimeSpan.FromSeconds(6);
            Assert.True(Sdk.HasRewardedAd());
        }
    }

    [Fact]
    public void AButtonCountsDownToTheNextOne()
    {
        using var game = new Interface();
        var button = Kit.Button(out var box, out _, "Offer", "sun", default, new(300, 100));
        game.Screens.Node.GetBelow<Canvas>()!.Node.Add(button.With(new CheckRewardVideo("7")));
        game.Settle();
        Assert.True(game.World.Pointer.Tap(button));
        game.World.Run(5);
        Assert.False(box.Enabled);
        Assert.Contains(button.AllBelow<Label>(), static label => label.Text.StartsWith("2m 5", StringComparison.Ordinal));
        game.World.Clock.UtcNow += TimeSpan.FromMinutes(3);
        game.World.Run(1);
        Assert.True(box.Enabled && button.Find("Content")!.Active);
    }
}
