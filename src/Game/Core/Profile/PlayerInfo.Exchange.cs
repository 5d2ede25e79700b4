/*
 * Carries the player's progress between the fields and a dictionary of texts, in the direction set
 * in the Values it is given. ToPayload calls it to write; Take calls it to read, with an empty
 * dictionary for a new player. Fields go in by reference and are set directly, so reading raises
 * none of the events that property setters do. Corrections follow in Take and InitNew.
 * Preferences, the stock of power-ups and their tiers travel beside this list, through ToPayload
 * and Read.
 */
namespace Laneway;

public sealed partial class PlayerInfo
{
    /// <summary>
    /// Every saved value: its key, its field and what it is in a profile that lacks it. Saving, loading and starting anew
    /// all go through this list, and files keep its order.
    /// </summary>
    void Exchange(Values values)
    {
        // The moment is in UTC, but the day is the local one, at midnight. CheckIfFreeUpgrade
        // compares its date with Clock.UtcNow, so that default has to be UTC as well.
        var (now, today) = (Clock.UtcNow, Clock.LocalNow.Date);
        // For dates which, in a profile without them, must already lie before today.
        var yesterday = today.AddDays(-1);
        var achievements = Achievements.NUMBER_OF_ACHIEVEMENTS;
        values.Int(Key.AmountOfDaibi, ref _amountOfDaibi);
        values.Int(Key.AmountOfCoins, ref _amountOfCoins, 3000);
        // The field is masked, so a plain copy goes through the list and the file holds the
        // readable level. The getter clamps to 1 to 30, so no other level is ever written.
        var level = amountOfLevel;
        values.Int(Key.AmountOfLevel, ref level, 1);
        // Only reading may put the copy back, masked again. It bypasses the setter, which would
        // reset the progress of level tasks, upload the level and raise onLevelChanged at each
        // start. A file with level 40 leaves 40 in the field, but amountOfLevel gives 30.
        if (!values.Writing)
            _amountOfLevel = level ^ LevelMask;
        // Set without the loop in amountOfExp: experience that already suffices for a level raises
        // none until that property is next set.
        values.Int(Key.AmountOfExp, ref _amountOfExp);
        values.Int(Key.SkipTaskVideoCount, ref _skipTaskVideoCount);
        values.Int(Key.SkipTaskVideoTaskSet, ref _skipTaskVideoTaskSet, -1);
        values.Int(Key.TaskCompleted, ref _taskSetCompleted);
        values.Int(Key.HighestScore, ref _highestScore);
        values.Int(Key.current_wordGet, ref current_wordGet.mask);
        values.Bool(Key.NewDailyLandingPayedOut, ref _dailyLandingPayedOut);
        // Take turns anything below 0, or from CharacterType.none upward, into 0, because
        // multiplier looks up characterData by this number.
        values.Int(Key.CurrentCharacter, ref _currentCharacter);
        values.Int(Key.CurrentMissionSet, ref _currentTaskSet, -1);
        // A pause that ends now is already over, so a new player has a free upgrade at once.
        values.Date(Key.LastShowFreeUpgradeDate, ref _lastShowFreeUpgradeDate, now);
        // Matches FreeUpgradesADay. The default date above is usually too late in the day for
        // CheckIfFreeUpgrade to refill the count, so with 0 here a new player would have to wait
        // for another day.
        values.Int(Key.FreeUpgradeCount, ref _freeUpgradeCount, 3);
        values.Bool(Key.TranscendByLeadborad, ref _transcendByLeadborad);
        values.Int(Key.LotteryRemainCount, ref _lotteryWatchViewRemainCount, 2);
        values.Date(Key.LotteryLastDateTime, ref _lastLotteryFreeViewDateTime, now);
        values.Int(Key.LotteryFreeCount, ref _lotteryFreeRemainCount, 1);
        values.Date(Key.LotteryFreeLastDateTime, ref _lastLotteryFreeDateTime, now);
        values.Date(Key.LastPlayTime, ref _lastPlayDate, now);
        values.Int(Key.WatchFreeVideoTime, ref _watchFreeVideoTime, 5);
        values.Bool(Key.HasScoreboosterTutorial, ref _hasScoreboosterTutorial);
        values.Int(Key.OpenFreeChestCount, ref _openFreeChestCount);
        values.Int(Key.OpenNormalChestCount, ref _openNormalChestCount);
        values.Int(Key.CompleteTaskCount, ref _completeTaskCount);
        values.Bool(Key.TutorialCompleted, ref _tutorialCompleted);
        values.Int(Key.TutorialStep, ref _tutorialStep);
        values.Bool(Key.HasHeadStartTutorial, ref _hasHeadStartTutorial);
        values.Int(Key.UpgradeTutorialStep, ref _upgradeTutorialStep);
        values.Bool(Key.HasScoreAdd, ref _hasScoreAdd);
        values.Bool(Key.DoubleCoins, ref _hasDoubleCoins);
        values.Date(Key.FirstInstallDate, ref _firstInstallDate, now);
        values.Date(Key.LastTaskSkipDate, ref _lastTaskSkipDate, now);
        values.Bool(Key.NextDailyLimit, ref _nextDailyLimit, true);
        values.Int(Key.NumberOfRunsSinceLastGuideline, ref _numberOfRunsSinceLastGuideline);
        values.Bool(Key.AutoShowChangePlayerName, ref _autoShowChangePlayerName, true);
        values.Bool(Key.HasFacebookLogin, ref _hasFacebookLogin);
        values.Bool(Key.MenuSliderShow, ref _menuSliderShow, true);
        values.Bool(Key.FirstGameOverNoRemind, ref _firstGameOverNoRemind, true);
        values.Bool(Key.HasRated, ref _hasRated);
        values.Bool(Key.HadBuyCoin, ref _hadBuyCoin);
        values.Bool(Key.HadBuyKeys, ref _hadBuyKeys);
        values.Bool(Key.ShouldShownPlayerMenuPopup, ref _shouldShowPlayerMenuPopup);
        values.Int(Key.GameOverFullAdCount, ref _gameOverFullAdCount);
        values.Date(Key.GameOverFullAdLastDate, ref _gameOverFullAdLastDate, today);
        values.Int(Key.ForceNextCityOrder, ref _forceNextCityOrder);
        values.Int(Key.OpenFreeViewChestCountPerDay, ref _openFreeViewChestCountPerDay);
        values.Int(Key.ClickGameOverChestButtonCountPerDay, ref _clickGameOverChestButtonCountPerDay);
        values.Bool(Key.IgnoreSubscriptionPopup, ref _ignoreSubscriptionPopup);
        // Holds only for a save that lacks the key: InitNew replaces it with local midnight.
        values.Date(Key.IgnoreSubscriptionNextTime, ref _ignoreSubscriptionNextTime, now);
        values.Bool(Key.CollectPopupShow, ref _collectPopupShow);
        values.Date(Key.CollectPopupClick, ref _collectPopupClick, yesterday);
        values.Bool(Key.HasShownPlayerMenuPopup, ref _hasShownPlayerMenuPopup);
        values.Int(Key.GameOverDoubleCoinsShowCountOneDay, ref _gameOverDoubleCoinsShowCountOneDay);
        values.Int(Key.GameOverDoubleCoinsShowCountTwoDay, ref _gameOverDoubleCoinsShowCountTwoDay);
        values.Int(Key.GameOverDoubleCoinsShowCountLastDay, ref _gameOverDoubleCoinsShowCountLastDay);
        values.Int(Key.WatchDoublePlayerLevel, ref _watchDoublePlayerLevel);
        values.Int(Key.PlayOnceTimes, ref _playOnceTimes);
        values.Int(Key.PlayDailyTimes, ref _playDailyTimes);
        values.Date(Key.UpdateDateTime, ref _updateDateTime, now);
        values.Int(Key.OpenAppCountDaily, ref _openAppCountDaily);
        values.Date(Key.LastGameOverDoubleCoinsDateTime, ref _lastGameOverDoubleCoinsDateTime, now);
        values.Int(Key.PlayerLevel, ref _playerLevel);
        values.Bool(Key.HasTaskCompleted, ref _hasTaskCompleted);
        // A new player begins with the list that forgives gaps. GetDailyLandingDaysInRow ends this
        // on a new day, once a reward has been paid and the place is back at 0.
        values.Bool(Key.First7DaysQuest, ref _isFirst7DaysQuest, true);
        values.Int(Key.UpdateRewardIndex, ref _updateRewardIndex);
        values.Bool(Key.UpdateFromLastApp, ref _updateFromLastApp);
        // False is for saves without the key; InitNew sets true for a new player.
        values.Bool(Key.OnTryingHelmet, ref _onTryingHelmet);
        values.Date(Key.LastPushLocalNotificationDateTime, ref _lastPushLocalNotificationDateTime, now);
        values.Date(Key.LastOpenViewVideoDateTime, ref _lastViewVideoDateTime, yesterday);
        // Separate from FormatVersion, which ToPayload writes ahead of the dictionaries.
        values.Int(Key.Version, ref _version);
        values.Int(Key.AmountOfOpenGameApp, ref _amountOfOpenGameApp);
        values.Int(Key.GameOverDoubleCoinViewCycleCount, ref _gameOverDoubleCoinViewCycleCount);
        values.Int(Key.CharacterOrHelmetIndex, ref _characterOrHelmetIndex, -1);
        values.Int(Key.HelmetIndex, ref _helmetIndex, -1);
        values.Bool(Key.IsNewPlayer, ref _isNewPlayer);
        // The parser belongs to the object now in the field, so that field must be filled before
        // reading, too. Stats below has a static parser.
        values.Text(Key.TopRunData, ref _topRunData, static run => run.ToJson(), _topRunData.Parse);
        // While no task set is current (-1), its progress is left out of the file. Reading always
        // makes the call, so that the field gets its default instead of keeping what an earlier,
        // failed attempt left there.
        if (!values.Writing || currentTaskSet >= 0)
            values.Ints(Key.CurrentMissionSetProgress, ref _currentTaskProgress, 0);
        values.Ints(Key.AchievementProgress, ref _oldAchievementProgress, achievements);
        values.Ints(Key.NewAchievementProgress, ref _achievementProgress, Achievements.Tiers * achievements);
        // Sized by the same product as the progress above; the two must change together.
        values.Bools(Key.AchievementRewardState, ref _achievementAwardPayedOut, new bool[Achievements.Tiers * achievements]);
        values.Bools(Key.OnlineZonePayedOut, ref _onlineRewardPayedOut, new bool[4]);
        // A profile without this entry has all three marked as paid, unlike the four online
        // rewards above.
        values.Bools(Key.TaskRewardPayedOut, ref _taskRewardPayedOut, [true, true, true]);
        values.Int(Key.OnlineTotalSeconds, ref _onlineTotalSeconds);
        values.Date(Key.OpenAppInNewDayStartDateTime, ref _openAppInNewDayStartDateTime, now);
        values.Bool(Key.NextBlackFive, ref _nextBlackFive, true);
        values.Bool(Key.NewDayVideoShop, ref _newDayVideoShop, true);
        values.Ints(Key.CollectedCharacterTokens, ref _collectedCharacterTokens, (int)Characters.CharacterType.none);
        values.Int(Key.NewDailyLandingInRow, ref _dailyLandingInRow);
        // Day 0 means that nothing was ever paid: HasLanded is false and DaysSinceLanding gives 1,
        // whatever the year, so the first reward is due and no streak is broken.
        values.Int(Key.DailyLandingLastPayoutDayOfYear, ref _dailyLandingLastPayoutDayOfYear);
        values.Int(Key.DailyLandingLastPayoutYear, ref _dailyLandingLastPayoutYear, today.Year);
        // Kept on disk because the clock may come back in a later session. After the first days, a
        // streak of 5 and a jump of 40 days store 40 and 5, and the payout leaves the streak at 1.
        // When the clock returns, -40 + 40 is 0 and FollowClock restores 5.
        values.Int(Key.DailyLandingJump, ref _landingJump);
        values.Int(Key.DailyLandingBeforeJump, ref _landingBeforeJump);
        values.Int(Key.PaidHonourSeason, ref _paidHonourSeason);
        values.Int(Key.PaidScoringSeason, ref _paidScoringSeason);
        values.Int(Key.MissionCompletedSum, ref _taskCompletedSum);
        values.Map(Key.HasHoverboardsBeenSeen, ref _hasHelmetBeenSeen);
        values.Map(Key.UnlockedHoverboardTypes, ref _helmetUnlockStatus);
        // Take replaces notset and none by normal, since multiplier looks up helmData by it.
        values.Name(Key.CurrentHoverboard, ref _currentHelmet, Helmets.HelmType.normal);
        values.Map(Key.HasCharacterBeenSeen, ref _hasCharacterBeenSeen);
        values.Int(Key.AmountOfKeys, ref _amountOfKeys, 10);
        values.Scores(Key._dailyTaskScore, ref _dailyTaskScore);
        values.Scores(Key._teamTaskScore, ref _teamTaskScore);
        values.Map(Key.CharacterThemesUnlocked, ref _characterThemesUnlocked);
        values.Map(Key.CharacterLastSelectedThemes, ref _lastSelectedThemes);
        values.Map(Key.WatchFreeVideoForCharacterTypeCount, ref _watchFreeVideoForCharacterTypeCount);
        values.Map(Key.CharacterThemesSeen, ref _characterThemesSeen);
        values.Map(Key.WorkCharacterCD, ref _teamworkCharacterCD);
        values.Map(Key.WallWalkTutorialCount, ref _wallWalkTutorialCount);
        values.Map(Key.dailytaskFriendItems, ref dailytaskFriendItems);
        values.Map(Key.teamFriendItems, ref teamFriendItems);
        values.Map(Key.crazyFriendItems, ref crazyFriendItems);
        values.Map(Key.marathonFriendItems, ref marathonFriendItems);
        values.Text(Key.PendingRewards, ref _pendingRewards, GetStringFromRewards, GetRewardsFromString);
        values.Bool(Key.VideoShopEveryDayShowTip, ref _videoShopEveryDayShowTip, true);
        values.Int(Key.NumberOfRuns, ref _numberOfRuns);
        // Take adds one after reading: a new player gets 1, and a saved 4 becomes 5.
        values.Int(Key.NumberOfStart, ref _startGameNumber);
        values.Text(Key.Stats, ref _stats, static stats => stats.ToString(), Statistics.Parse);
        // Save raises it before the payload is built, so each file carries its own number, by
        // which Load tries the highest first. With 7 in the file and 9 in Prefs.Owner, Load goes
        // on from 9 and marks the profile dirty; the next save is 10.
        values.Int(Key.NumberOfSave, ref _numberOfSave);
        // Already a text, so it passes unchanged both ways.
        values.Text(Key.Emails, ref _emails, static text => text, static text => text);
    }
}
