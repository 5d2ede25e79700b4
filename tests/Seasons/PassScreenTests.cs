/*
 * Drives the battle pass popup through clicks, taps, keys and the clock, and checks what the
 * player owns and sees afterwards. Most tests begin with Open, which sets the day, the tokens and
 * the last claimed tier before it pushes the popup, because the screen is to be built from that
 * state. Tiers are counted from 0 and BattlePassRewardIdx holds the last one claimed, with -1 for
 * none. State lives in singletons such as GameStats and PlayerInfo, which the tests set and read
 * directly.
 */
namespace Tests;

public sealed class PassScreenTests
{
    const string Screen = BattlePassPopup.Name;

    static GameStats Stats => GameStats.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;
    static BattlePassPopup Popup => BattlePassPopup.Instance;

    /// <summary>
    /// The day counts from 1: day 3 is two days after the start of the season, at nine o'clock UTC.
    /// The tutorial is marked as taught and the new season flag cleared, so that the pass itself
    /// comes up and no introduction. The caller owns the game and disposes it.
    /// </summary>
    static Interface Open(int day, int tokens, int claimed = -1)
    {
        var game = new Interface();
        game.BeginSeason();
        game.World.Clock.UtcNow = Season.Current.Start.AddDays(day - 1).AddHours(9);
        Player.tutorialStep = TutorialStep.Taught;
        Stats.BattlePassNewSeaon = false;
        Stats.BattlePassCollectNum = tokens;
        Stats.BattlePassRewardIdx = claimed;
        game.Screens.PushPopup(Screen);
        game.World.Run(3);
        return game;
    }

    /// <summary>
    /// Adds up the table of single tiers; what the repeating tiers after them pay is added by the
    /// caller.
    /// </summary>
    static int Sum(RewardType type) =>
        BattlePassDatas.Instance.BattlePassData.Where(tier => tier.Freereward == type).Sum(static tier => tier.FreerewardNum);

    [Fact]
    public void EveryTierPaysOnceAndInItsTurn()
    {
        // 306 tokens fill the 31 single tiers, 100 fill five repeating tiers of 20, and 25 fill a
        // sixth with 5 left over. That makes 37 tiers, the last with index 36. On day 26 the
        // calendar holds none of them back.
        using var game = Open(26, 306 + 100 + 25);
        var global = GlobalInit.Instance;
        var coins = Player.amountOfCoins;
        var keys = Player.amountOfKeys;
        var boards = Player.GetUpgradeAmount(PropType.helmet);
        for (var tier = 0; tier < 32; tier++)
        {
            // Indexes 0 to 30 have a cell of their own; the round with 31 uses the one loop cell
            // for whatever lies beyond.
            var claim = tier < 31 ? Popup.BattleCellDic[tier].btn_get : Popup.battlepassLoopCell.unlockbg;
            // The next tier is full as well, yet it must not offer its button before this one is
            // claimed.
            if (tier is > 0 and < 30)
                Assert.False(Popup.BattleCellDic[tier + 1].btn_get.Node.Active);
            Assert.True(claim.Node.Active, $"tier {tier}");
            game.World.Pointer.Click(claim);
            // A second press on the same button must pay nothing; the totals at the end would show
            // it.
            game.World.Pointer.Tap(claim.Node);
            // the last six come at once
            Assert.Equal(tier < 31 ? tier : 36, Stats.BattlePassRewardIdx);
            game.Settle();
            game.Screens.CloseAllPopupsEX(Screen);
            game.Settle();
            if (tier == 30)
            {
                // the runner is celebrated in place of the screen
                Assert.Equal("", game.Screens.GetCurrentPopupName());
                game.Screens.PushPopup(Screen);
                game.Settle();
            }
        }
        Assert.False(Popup.battlepassLoopCell.unlockbg.Node.Active);
        // Six repeating tiers bring 200 coins and one key each, on top of the table.
        Assert.Equal(
            (Sum(RewardType.coins) + 6 * 200, Sum(RewardType.keys) + 6, Sum(RewardType.helmet)),
            (Player.amountOfCoins - coins, Player.amountOfKeys - keys, Player.GetUpgradeAmount(PropType.helmet) - boards));
        Assert.True(
            HelmetManager.Instance.isHelmetUnlocked(global.BattlePassHelmReward)
                && Player.IsUnlockCharacterType(global.BattlePassCharReward));
        Assert.Equal((int)global.BattlePassCharReward, Player.currentCharacter);
    }

    [Fact]
    public void EnterTakesOneRewardAfterAnother()
    {
        // Open is not used here, since it would let three seconds pass and the keys are to come
        // while the tiers still open.
        using var game = new Interface();
        game.BeginSeason();
        game.World.Clock.UtcNow = Season.Current.Start.AddDays(2).AddHours(9);
        Player.tutorialStep = TutorialStep.Taught;
        Stats.BattlePassNewSeaon = false;
        // Five tiers of 4 tokens, so the last index that Enter can claim is 4.
        Stats.BattlePassCollectNum = 20;
        game.Screens.PushPopup(Screen);
        // already while the tiers open, when other buttons are there
        for (var i = 0; i < 40 && Stats.BattlePassRewardIdx < 4; i++)
        {
            Keys.Press(Key.Enter);
            game.World.Run(.5f);
        }
        Assert.Equal((4, true), (Stats.BattlePassRewardIdx, game.Screens.PopupContains(Screen)));
        for (var i = 0; i < 2; i++)
        {
            Assert.True(game.Screens.GoBack());
            game.World.Run(3);
        }
        Assert.Equal("", game.Screens.GetCurrentPopupName());
    }

    [Fact]
    public void WhatExplainsATierGoesWhenTheListRollsOn()
    {
        using var game = Open(3, 0);
        Assert.True(game.World.Pointer.Tap(Popup.BattleCellDic[1].Node));
        game.Settle();
        Assert.Equal(1, Popup.BoxTip.Node.LocalScale.X);
        // The tip is judged by its scale: 1 while it shows, 0 once the list has moved.
        Popup.scrollView.MoveRelative(new(0, 150, 0));
        game.Settle();
        Assert.Equal(0, Popup.BoxTip.Node.LocalScale.X);
    }

    [Fact]
    public void AWideWindowHasALargeButtonForTheNextReward()
    {
        // 22 tokens fill five tiers and 3 is the last one claimed, so exactly tier 4 waits.
        using var game = Open(3, 22, 3);
        Assert.False(Popup.take.Active || Popup.run.Active);
        Device.Resize(1920, 1080);
        game.World.Step();
        Assert.True(game.Tap(Screen, "Take"));
        game.Settle();
        game.Screens.CloseAllPopupsEX(Screen);
        game.Settle();
        // With nothing more to claim, the run button stands where the take button was.
        Assert.Equal((4, false, true), (Stats.BattlePassRewardIdx, Popup.take.Active, Popup.run.Active));
    }

    [Fact]
    public void ATierIsBoughtOnceAndItsTokensMoveOn()
    {
        // 22 tokens are five tiers of 4 and 2 of the 6 that tier 5 needs.
        using var game = Open(3, 22, 4); // two of six
        Player.amountOfKeys = 12;
        Assert.True(game.Tap(Screen, "Skip"));
        game.Settle();
        // The node is kept so that both taps go to the very same button, even if the popup is
        // already on its way out after the first.
        var buy = Popup.SkipTipPopup.AllBelow<HitBox>().Single(static box => box.Node.Name == "Buy").Node;
        Assert.True(game.World.Pointer.Tap(buy));
        game.World.Pointer.Tap(buy);
        // The tier costs 10 keys and adds its full 6 tokens, not just the 4 that were missing. So
        // the 2 already found count towards the next tier, as the level below shows: six full, 2
        // of 6.
        Assert.Equal((2, 28), (Player.amountOfKeys, Stats.BattlePassCollectNum));
        game.World.Run(3);
        Assert.Equal((6, 2, 6), BattlePassDatas.Instance.GetRewardLevelByCollectNum());

        Assert.True(game.Tap(Screen, "Skip"));
        game.Settle();
        Assert.True(game.Tap(Screen, "Buy"));
        game.Settle();
        // Two keys are too few for another tier: the popup says so, and neither keys nor tokens
        // change.
        Assert.Equal(
            ("NotEnoughCurencyPopup", 2, 28),
            (game.Screens.GetCurrentPopupName(), Player.amountOfKeys, Stats.BattlePassCollectNum));
    }

    [Fact]
    public void ATierThatOpensBeforeThePlayersEyesCanBeBoughtUntilTheSeasonEnds()
    {
        using var game = Open(day: 3, tokens: 3);
        var tiers = BattlePassDatas.Instance;
        // The tokens go one beyond the amount given for the tier that is still locked, so that
        // only the calendar stands in the way of buying.
        Stats.BattlePassCollectNum = tiers.GetLastBpNumByLevel(tiers.GetLockRewardLevel()) + 1;
        game.World.Run(8);
        Assert.False(Popup.Skip_tip.Active);
        // NextLevelLockTime has to be turned into UTC before the clock can take it.
        game.World.Clock.UtcNow = BattlePassManager.ToUtc(tiers.NextLevelLockTime);
        game.World.Run(1);
        Assert.True(Popup.Skip_tip.Active);
        game.World.Clock.UtcNow = Season.Current.End;
        game.World.Run(1);
        Assert.False(Popup.Skip_tip.Active);
    }

    [Fact]
    public void ANewSeasonIsIntroducedOnce()
    {
        using var game = new Interface();
        game.BeginSeason();
        // Open would clear this flag, so the test prepares the game itself.
        Stats.BattlePassNewSeaon = true;
        game.Screens.PushPopup(Screen);
        game.World.Run(1);
        Assert.Equal("NewSeasonPopup", game.Screens.GetCurrentPopupName());
        Assert.True(game.Tap("NewSeasonPopup", "Go"));
        game.World.Run(4);
        Assert.Equal((Screen, 0), (game.Screens.GetCurrentPopupName(), Popup.scrollView.Place));
        Assert.True(game.Tap(Screen, "Back"));
        game.Settle();
        game.Screens.PushPopup(Screen);
        game.World.Run(2);
        Assert.Equal(Screen, game.Screens.GetCurrentPopupName());
    }

    [Fact]
    public void ASeasonThatEndsOnItsScreenLeadsToTheNext()
    {
        using var game = Open(day: 28, tokens: 3);
        game.Screens.SwitchScreen("FrontUI");
        game.World.Run(31);
        game.Screens.CloseAllPopups();
        game.Settle();
        game.Screens.PushPopup(Screen);
        // Read before the clock moves, because Season.Current follows the clock and would already
        // be the next season.
        var next = Season.Current.Number + 1;
        game.World.Clock.UtcNow = Season.Current.End.AddMinutes(1);
        game.World.Run(5);
        Assert.Equal((next, true, 0), (Season.Current.Number, BattlePassManager.Instance.IsInBattlePass(), Stats.BattlePassCollectNum));
        Assert.Equal("NewSeasonPopup", game.Screens.GetCurrentPopupName());
    }

    [Fact]
    public void TheResultCountsDownToTheNextTierAndTellsThatItIsOpen()
    {
        using var game = Open(day: 3, tokens: 3);
        var tiers = BattlePassDatas.Instance;
        Stats.BattlePassCollectNum = tiers.GetLastBpNumByLevel(tiers.GetLockRewardLevel() + 1);
        // Everything before the locked tier counts as claimed, so the button has only that tier to
        // wait for.
        Stats.BattlePassRewardIdx = tiers.GetLockRewardLevel() - 1;
        game.CloseNews();
        game.World.Clock.UtcNow = BattlePassManager.ToUtc(tiers.NextLevelLockTime).AddSeconds(-20);
        // Notes the tokens before the run; the two added next are what the result shows as "+2".
        BattlePassBtn.SetStartState();
        Stats.BattlePassCollectNum += 2;
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(3);
        var button = ((GameOverScreen)game.Of("GameoverUI")).battlePassbtn;
        Assert.Equal(("+2", false), (button.gain!.Text, button.tipGo.Active));
        var text = button.CollectNum;
        // The string is kept because the label goes on changing. Twenty seconds less the three
        // that have run give "0m 17s", and two more give "0m 15s".
        var before = text.Text;
        game.World.Run(2);
        var after = text.Text;
        game.World.Run(20);
        Assert.Equal(("0m 17s", "0m 15s", "Reward ready", true), (before, after, text.Text, button.tipGo.Active));
    }
}
