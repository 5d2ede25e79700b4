/*
 * Checks the cheers, cards with a name and a few words that answer a request for a rewarded video:
 * the events they raise, the break after them and what they pay. Interface builds the screens and
 * holds the world, while the requests go through AdManager or through a tap on a button.
 * TakePromised ties a button to its reward by reading the amount on its label before the tap.
 */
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
            // A second request during a cheer fails and leaves the first one running; the game
            // stands still meanwhile.
            AdManager.Instance.ShowRewardedAd("default", "16");
            Assert.Equal((false, 0), (Sdk.HasRewardedAd(), world.Clock.Scale));
            var cheer = Cheer.Instance;
            // Name and words must both differ from the round before. In the first round the pair
            // holds nulls, so whatever text comes will pass.
            Assert.True(before.Item1 != cheer.nameLabel.Text && before.Item2 != cheer.wordsLabel.Text);
            before = (cheer.nameLabel.Text, cheer.wordsLabel.Text);
            world.Run(1);
            // Closing early still brings the reward: the events expected below are the same for
            // the three rounds.
            if (id == "17")
                Assert.True(world.Pointer.Tap(cheer.Node.Find("Close")!)); // in a hurry
            world.Run(id == "17" ? .8f : 2.4f);
            Assert.Equal([$"AD_SHOW_SUCCEED {id}", "AD_SHOW_FAILED 16", $"AD_REWARD_USER {id}", $"AD_CLOSED {id}"], told);
            Assert.Equal((false, 1), (Sdk.HasRewardedAd(), world.Clock.Scale));
            // Brackets the break: it still holds after 175 s more and is over after 181 s.
            world.Clock.UtcNow += TimeSpan.FromSeconds(175);
            Assert.False(Sdk.HasRewardedAd());
            world.Clock.UtcNow += TimeSpan.FromSeconds(6);
            Assert.True(Sdk.HasRewardedAd());
        }
    }

    [Theory]
    [InlineData("CharacterScreen", "FreeKeys", RewardType.keys)]
    [InlineData("HelmScreen", "FreeKeys", RewardType.keys)]
    [InlineData("HelmetPopup", "Video", RewardType.helmet)]
    [InlineData("HeadStartPopup", "Video", RewardType.headstart2000)]
    [InlineData("ScoreBoosterPopup", "Video", RewardType.scorebooster)]
    public void ACheerBringsWhatItsButtonSays(string screen, string button, RewardType type)
    {
        using var game = new Interface();
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        if (screen.EndsWith("Popup"))
            game.Screens.PushPopup(screen);
        else
            game.Screens.SwitchScreen(screen);
        game.Settle();
        TakePromised(game, screen, button, type);
    }

    /// <summary>Coins as often as somebody comes, keys three times a day; and who has taken them is back where he was.</summary>
    [Theory]
    [InlineData(InAppData.DataType.Coin, RewardType.coins, 4)]
    [InlineData(InAppData.DataType.Key, RewardType.keys, 3)]
    public void WhatIsMissingComesForACheer(InAppData.DataType missing, RewardType type, int times)
    {
        const string popup = "NotEnoughCurencyPopup";
        using var game = new Interface();
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        _ = new Asked(); // no mission ends meanwhile
        // The fourth round tells the two cases apart: coins are still offered, keys are not.
        // Before the fifth a day passes, and both are offered again.
        for (var cheer = 1; cheer <= 5; cheer++)
        {
            if (cheer == 5)
            {
                game.World.Clock.UtcNow += TimeSpan.FromDays(1);
                // The new day brings its own popups, which have to be gone before the next offer
                // opens.
                game.Greeting();
                game.CloseNews();
            }
            InAppManager.Instance.SetupNativePopup(99_999, true, missing);
            game.Settle();
            var isOffered = cheer <= times || cheer == 5;
            Assert.Equal(isOffered, game.Has(popup, "Free"));
            if (!isOffered)
            {
                game.CloseNews();
                continue;
            }
            TakePromised(game, popup, "Free", type);
            Assert.True(game.Tap("GetFreeRewardPopup", "Get"));
            game.World.Run(3);
            // No popup is left open, so the player is back on the screen he came from.
            Assert.Equal("", game.Screens.GetCurrentPopupName());
        }
    }

    static void TakePromised(Interface game, string screen, string button, RewardType type)
    {
        // Hidden labels are searched too. The leading plus does not hurt, since int.Parse accepts
        // a sign: "+3" is read as 3.
        var promise = Interface.Button(screen, button).AllBelow<Label>(hidden: true).First(static label => label.Text.StartsWith('+'));
        Purse.Gains([(type, int.Parse(promise.Text))], () => game.TapForCheer(screen, button));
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
        // The prefix fits 2m 50 to 2m 59, so the exact moment at which the cheer ended does not
        // matter.
        Assert.Contains(button.AllBelow<Label>(), static label => label.Text.StartsWith("2m 5", StringComparison.Ordinal));
        game.World.Clock.UtcNow += TimeSpan.FromMinutes(3);
        // The clock alone changes nothing on the button; it takes some frames to notice that the
        // wait is over.
        game.World.Run(1);
        Assert.True(box.Enabled && button.Find("Content")!.Active);
    }
}
