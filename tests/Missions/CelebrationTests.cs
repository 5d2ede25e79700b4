/*
 * Plays the celebration popup inside a whole Interface. Rewards enter the queue of RewardManager,
 * the popup is pushed or opened by a screen, taps and game time move it on, and then the keys, the
 * number still waiting and the screens shown are compared. Queue, flags and player are reached
 * through statics, so a test first builds its Interface or World and only then sets the amounts it
 * will compare. Two small factories supply the rewards that several tests share.
 */
using static Laneway.CelebrationRewardOrigin;

namespace Tests;

public sealed class CelebrationTests
{
    /// <summary>
    /// Built anew at each read, so no two tests queue the same object.
    /// </summary>
    static CelebrationReward Record =>
        new() { CelebrationRewardOrigin = NewHighScore, rewardType = CelebrationRewardType.highscore, score = 1000 };

    static CelebrationReward Keys(int amount) =>
        new() { CelebrationRewardOrigin = CelebrationRewardOrigin.Chest, rewardType = CelebrationRewardType.keys, amount = amount };

    /// <summary>All that waits is celebrated in turn; a chest waits until it is opened, also when the popup was closed meanwhile.</summary>
    [Fact]
    public void CelebrationsFollowEachOther()
    {
        // The game must exist before the statics below are touched, and it is disposed when the
        // test ends.
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        player.amountOfKeys = 0;
        // Without this flag the queue hands over a single reward, and the popup would not go on to
        // the next one.
        RewardManager.canShowMultipleQueuedCelebrations = true;
        RewardManager.AddRewardToUnlock(Record);
        RewardManager.AddRewardToUnlock(Keys(5));
        player.Grant(Helmets.HelmType.rainbow);

        game.World.Run(1);
        game.Screens.ClosePopup();
        game.Settle();
        // Three wait: the record, the chest and the helmet that was just granted. Closing the
        // popup has neither dropped one of them nor paid the keys.
        Assert.Equal((3, 0), (RewardManager.rewardsToUnlockCount, player.amountOfKeys));

        game.Screens.PushPopup("CelebrationPopup");
        game.World.Run(1);
        // The count falls while a reward is on show, before its button is tapped: 2, 1, 0. The
        // last one says "Next" where the others say "Continue".
        foreach (var (left, button) in ((int, string)[])[(2, "Continue"), (1, "Continue"), (0, "Next")])
        {
            // The chest comes first although the record was queued before it. It needs this tap to
            // open, and its 5 keys are there from the first round on.
            if (left == 2)
                Assert.True(game.Tap("CelebrationPopup", "Touch"));
            game.World.Run(3);
            Assert.Equal((left, 5), (RewardManager.rewardsToUnlockCount, player.amountOfKeys));
            Assert.True(game.Tap("CelebrationPopup", button));
        }
        game.Settle();
        Assert.Equal(("", 5), (game.Shown, player.amountOfKeys));
    }

    [Fact]
    public void ALongSentenceStandsAboveItsButton()
    {
        using var game = new Interface();
        UIScreenController.Instance.ShowUnlockAnimationForCharacterAndHelmet(
            Characters.CharacterType.Swaraj, 0, Helmets.HelmType.Elephant, popup: true, queueChest: false);
        game.World.Run(5);
        var popup = game.Of("CelebrationPopup").Node;
        var words = popup.GetBelow<CelebrationPopupLabelTemplate>()!.bigLabel;
        // The sentence must really break into two lines, or the comparison of places below would
        // prove little.
        Assert.Equal(2, words.Layout.Lines.Count);
        // Y grows upwards: the lower edge of the words has to lie over the upper edge of the
        // button.
        Assert.True(words.Place.Min.Y > popup.AllBelow<HitBox>().Single(static box => box.Node.Name == "Continue").Place.Max.Y);
    }

    /// <summary>Rewards of another version of the game wait in the profile: the next run reaches its result all the same.</summary>
    [Theory]
    [InlineData("CharacterUnlock,character,1,none,0,notset")]
    [InlineData("CharacterUnlock,character,1,5000,0,notset")]
    [InlineData("HelmetUnlock,specialHelm,1,slick,0,999")]
    [InlineData("CharacterAndHelmetUnlock,characterHelm,1,slick,0,none")]
    [InlineData("Chest,symbol,1,none,0,notset")]
    [InlineData("Chest,powerup,1,slick,0,notset")]
    [InlineData("Chest,99,1,slick,0,notset")]
    [InlineData("99,coins,1,slick,0,notset")]
    [InlineData("NewHighScore,highscore,1,none,0,notset")]
    public void WhatNobodyKnowsIsNotCelebrated(string reward)
    {
        // The folder outlives the first world, so the second game loads the profile which that one
        // has left.
        var folder = new MemoryFolder();
        using (new World(folder: folder))
        {
            PlayerInfo.Instance.amountOfKeys = 77;
            // The keys have to be in the saved profile before it is opened by itself below; 77
            // then shows later that it was read and that nothing was added to it.
            PlayerInfo.Instance.SaveIfDirty();
            var saved = SavedProfile.Open();
            // A row holds the first six fields of a reward, and the tail completes it. The tail
            // says 42 here and 43 for the reward queued by hand, so the two differ.
            saved.Texts["PendingRewards"] = reward + ",helmPower,_notset,42,1,0,";
            saved.Save();
        }
        using var game = new Interface(folder: folder);
        // The same unknown reward comes in by the second way too: straight into the queue, not
        // through the profile.
        RewardManager.AddRewardToUnlock(Parse(reward + ",helmPower,_notset,43,1,0,"));
        GameStats.Instance.coins = 50;
        PlayerInfo.Instance.hadLevelup = false;
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(4);
        // The result stands alone, with no celebration above it, and the keys are still the 77
        // from the profile.
        Assert.Equal((77, "GameoverUI*"), (PlayerInfo.Instance.amountOfKeys, game.Shown));
        Assert.True(game.Tap("GameoverUI", "Claim"));

        static CelebrationReward Parse(string text)
        {
            var parsed = new CelebrationReward();
            // Parsing succeeds for each row of the theory, so it is not the parser that keeps such
            // a reward from being shown.
            Assert.True(parsed.PopulateFromString(text));
            return parsed;
        }
    }

    /// <summary>Only what is seen is doubled, and only once.</summary>
    [Fact]
    public void AfterARunAVideoDoublesWhatAChestHeld()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(3);
        // Set only after the result screen has had its time, so that the sums below start from
        // zero.
        player.amountOfKeys = 0;
        RewardManager.AddRewardToUnlock(Keys(3));
        // The flag for several celebrations is not set, so this second chest stays in the queue.
        // Its 100 keys would stand out at once if it were paid or doubled along with the first.
        RewardManager.AddRewardToUnlock(Keys(100));
        game.Screens.PushPopup("CelebrationPopup");
        game.World.Run(1);
        Assert.True(game.Tap("CelebrationPopup", "Touch"));
        game.World.Run(3);
        // Nobody has tapped "Double" yet, so the report of a watched video must pay nothing: the
        // keys stay at 3.
        VantuSdkListener.Instance.Hear("onAdRewardUser", "1|default|");
        Assert.Equal(3, player.amountOfKeys);

        game.TapForCheer("CelebrationPopup", "Double");
        Assert.Contains(game.Of("CelebrationPopup").Node.AllBelow<Label>(), static label => label.Text == "6 keys");
        // 3 keys from the chest and 3 from the video make 6; the chest of 100 is the one that
        // still waits.
        Assert.Equal((6, 1, "CelebrationPopup* GameoverUI"), (player.amountOfKeys, RewardManager.rewardsToUnlockCount, game.Shown));
        Assert.False(game.Has("CelebrationPopup", "Double"));
    }

    /// <summary>Whoever is in a hurry waits a quarter of the time; a run that was paused below stands still all the while.</summary>
    [Fact]
    public void ATapHurriesTheCountingOfManyCoins()
    {
        using var game = new Interface();
        // The test holds the game's clock at scale 0, as a pause does. The popup has to move on
        // all the same.
        game.World.Clock.Claim(this, 0);
        RewardManager.canShowMultipleQueuedCelebrations = true;
        for (var chest = 0; chest < 2; chest++)
            RewardManager.AddRewardToUnlock(
                new() { CelebrationRewardOrigin = SuperChest, rewardType = CelebrationRewardType.coins, amount = 200_000 });
        game.Screens.PushPopup("CelebrationPopup");
        game.World.Run(1);
        // The first tap opens the chest, the second one hurries the counting that has begun.
        for (var tap = 0; tap < 2; tap++)
        {
            Assert.True(game.Tap("CelebrationPopup", "Touch"));
            game.World.Run(1);
        }
        // One second after the hurrying tap the counting still runs; .7 seconds later the button
        // is there. So the hurried counting ends between 1 and 1.7 seconds after that tap.
        Assert.False(game.Has("CelebrationPopup", "Continue"));
        game.World.Run(.7f);
        Assert.Equal(0, game.World.Clock.Now, .001);
        Assert.True(game.Tap("CelebrationPopup", "Continue"));
        // the next one takes its time again
        game.World.Run(1);
        // One tap only: this chest is opened but not hurried. After 2.5 seconds, when the hurried
        // one was long done, the button is still missing; it may take up to 9 seconds more.
        Assert.True(game.Tap("CelebrationPopup", "Touch"));
        game.World.Run(2.5f);
        Assert.False(game.Has("CelebrationPopup", "Continue"));
        Assert.True(game.World.RunUntil(() => game.Has("CelebrationPopup", "Continue"), 9));
        Assert.True(game.Tap("CelebrationPopup", "Continue"));
        game.Settle();
        // The scale is still 0, so closing the popup has not set the paused run going.
        Assert.Equal(("", 0), (game.Shown, game.World.Clock.Scale));
    }

    [Fact]
    public void TrialsCanBeShownAlone()
    {
        using var game = new Interface();
        game.Screens.AddUnlockForHelmetToReward(Helmets.HelmType.rainbow);
        RewardManager.AddRewardToUnlock(Record);
        CelebrationPopup.OnlyShowTrialReward = true;
        // Several may be shown, so it is the trial flag alone that holds the record back.
        RewardManager.canShowMultipleQueuedCelebrations = true;
        game.Screens.QueueChest(false);
        game.World.Run(2);
        Assert.True(game.Tap("CelebrationPopup", "Continue"));
        game.Settle();
        // The record is the one that is left in the queue: the popup closed after the trial and
        // did not go on to it.
        Assert.Equal(("", 1, false), (game.Shown, RewardManager.rewardsToUnlockCount, CelebrationPopup.IsHaveReward));
    }

    [Fact]
    public void TokensTellHowManyAreStillMissing()
    {
        using var game = new Interface();
        var who = Characters.CharacterType.vampire;
        game.World.Add(CelebrationPopupLabelTemplate.Build(out var labels, default));
        var price = Characters.characterData[who].Price;
        // Three tokens are missing now. Setting up the label for 2 leaves 3 - 2 = 1, hence "1
        // more". With one more collected only 2 are missing, and the second label for 2 has
        // nothing left to ask for.
        PlayerInfo.Instance.CollectSymbol(who, price - 3);
        labels.SetupSymbol(who, 2);
        Assert.StartsWith("1 more", labels.subLabel.Text);
        PlayerInfo.Instance.CollectSymbol(who, 1);
        labels.SetupDoubleSymbol(who, 2);
        Assert.DoesNotContain("more", labels.subLabel.Text);
        labels.SetupKeys(1);
        Assert.Equal("1 key", labels.bigLabel.Text);
        // The number is handed over as it shall be read: 2 gives "2 keys", not 4.
        labels.SetupDoubleKeys(2);
        Assert.Equal("2 keys", labels.bigLabel.Text);
    }
}
