using System.Globalization;

namespace Laneway;

/// <summary>Popups that come by themselves with the menu: one thing at a time, most of them once a day or once ever.</summary>
public sealed partial class MainScreen
{
    const int LevelOfGames = 3;
    const int LevelOfEvents = 4;
    const int RunsBetweenRatings = 50;

    /// <summary>Something has come by itself since nothing covered the menu: the rest waits.</summary>
    bool autoShowPopup;
    bool canOpenDailyOnce = true;

    static BattlePassManager Season => BattlePassManager.Instance;

    int DaysSinceInstall => (int)Math.Floor((Clock.UtcNow - Player.firstInstallDate).TotalDays);

    bool CanShowDailyRewards => Player.DailyLandingPayOut && canOpenDailyOnce && ServeTimeUpdate.Instance.Today is not null;

    /// <summary>False when another screen has taken the place of the menu.</summary>
    bool ShowNews()
    {
        if (ServeTimeUpdate.Instance.CheckForNewCalc())
            ServeTimeUpdate.Instance.RequestServerTime();
        Player.GetDailyLandingDaysInRow(out _);
        TellWhatHasEnded();
        Once(NewLevelVersionTip.Name, "PlayerHasLevel", static () => Prefs.Get("PlayerHasLevel", 0) == 2, mark: 3);
        if (!autoShowPopup && UnlockNewScreenPopup.IsDue)
        {
            autoShowPopup = true;
            Screens.QueuePopup(UnlockNewScreenPopup.Name);
        }
        Once("PromotionInfoPopup", "HasPomotionInfoPopup", () => DaysSinceInstall > 0 && PomotionInfoHelper.Found?.IsShowing == true);
        // on the first day the weekday comes first, later what is rarer
        if (DaysSinceInstall <= 0)
            ShowActivity();
        if (!autoShowPopup && CanShowDailyRewards)
            ShowDailyRewards();
        ShowYesterday();
        Once(
            "ActiviteCollectionPopup",
            "AutoShowCollect",
            static () =>
                Player.tutorialStep >= TutorialStep.FirstTaskComplete && CollectUpgradeManager.Instance.GetActiveRolePack() is not null,
            mark: 0);
        var isSeason = Player.amountOfLevel >= LevelOfEvents && Season.IsInBattlePass();
        Once("CrazyRunnerStartPopup", "AutoShowCrazyRunnerStartPopup", () => isSeason && !CrazyRunner.Instance.IsDone);
        TeamWorkData.Instance.Renew();
        Once("TeamWorkStartPopup", "AutoShowTeamworkStartPopup", () => isSeason && !TeamWorkData.Instance.AredayDidHightestScore);
        Once(
            "MarethonStartPopup",
            "AutoShowMarathonStartPopup",
            static () =>
                Player.amountOfLevel >= LevelOfEvents && MarathonChallengeDatas.IsOpen && !MarathonChallengeDatas.Instance.Ladder.IsComplete
        );
        ShowSlots();
        ShowActivity();
        Once("NoNetworkTipPopup", "ShowNotifyNetwork", static () => GlobalInit.Found is { CheckNetwork: false });
        if (!autoShowPopup && Player is { shouldShowPlayerMenuPopup: true, hasShownPlayerMenuPopup: false })
        {
            Player.shouldShowPlayerMenuPopup = false;
            Player.hasShownPlayerMenuPopup = true;
            Screens.PushScreen("CharacterScreen");
            return false;
        }
        if (!autoShowPopup && TryCharacterPopup.IsDue)
        {
            autoShowPopup = true;
            Screens.QueuePopup(TryCharacterPopup.Name);
        }
        ShowOffer();
        return true;
    }

    /// <summary>Queues a popup that the preference does not know as shown.</summary>
    /// <param name="mark">Says that it was.</param>
    void Once(string popup, string key, Func<bool> isDue, int mark = 1)
    {
        if (autoShowPopup || Prefs.Get(key, 0) == mark || !isDue())
            return;
        autoShowPopup = true;
        Prefs.Set(key, mark);
        Screens.QueuePopup(popup);
    }

    /// <summary>Once a day, from the second day on.</summary>
    void ShowSlots()
    {
        var today = Clock.LocalNow.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
        if (
            autoShowPopup
            || DaysSinceInstall <= 0
            || Prefs.Get("__LastPopupSlotDate__", "") == today
            || Player.amountOfLevel < LevelOfGames
            || !ServeTimeUpdate.Instance.ServerTimeValid()
        )
            return;
        autoShowPopup = true;
        Prefs.Set("__LastPopupSlotDate__", today);
        SlotDataManager.Instance.AddTicketCount(SlotsTicketPopup.Tickets);
        Screens.QueuePopup("SlotsTicketPopup");
        Screens.QueuePopup("SlotsPopup");
    }

    /// <summary>In a game that is open at midnight it is that of the day before until the next run.</summary>
    void ShowActivity() =>
        Once(
            "ActivityDailyPopup", "ShowActivityDailyPopup", () => Game.Found is not { } game || game.dayOfWeek == Clock.UtcNow.DayOfWeek,
            mark: 2);

    /// <summary>Also when it ends while the menu is open.</summary>
    static void TellWhatHasEnded()
    {
        if (Unclaimed.IsUntold && !Screens.PopupContains(SeasonOverTip.Name))
            Screens.QueuePopup(SeasonOverTip.Name);
    }

    void ShowDailyRewards()
    {
        if (Player.showActivityOpen)
            return;
        autoShowPopup = true;
        canOpenDailyOnce = false;
        Screens.QueuePopup("DailyRewardsPopup");
    }

    /// <summary>Runs count for yesterday until the player has seen what he has reached there: so it comes before the first one.</summary>
    void ShowYesterday()
    {
        if (
            Screens.PopupContains(DailyTaskPopup.Name)
            || Player.amountOfLevel < DailyChallengeDatas.LeastLevel
            || DailyChallengeDatas.Instance.Renew() == DayState.Running
        )
            return;
        autoShowPopup = true;
        Screens.QueuePopup(DailyTaskPopup.Name);
    }

    void ShowDailyRewardsOnFirstDay()
    {
        // who has hardly run yet shall do that first
        if (DaysSinceInstall < 1 && Player.numberOfRuns > 1 && CanShowDailyRewards)
            ShowDailyRewards();
    }

    /// <summary>Leads to the button at which a finger points there.</summary>
    void TeachBonds()
    {
        if (
            autoShowPopup
            || Player.EntanglementIsAlreadyTeached
            || Player.amountOfLevel < CharactersEntanglementController.unlocklevel
        )
            return;
        Screens.PushScreen("CharacterScreen");
    }

    /// <summary>After a new best run, now and then.</summary>
    void AskForRating()
    {
        if (Prefs.Get("CanRate", 0) != 1 || !RatingPopup.IsPossible)
            return;
        var isFirst = Player.numberOfRuns >= 5 && Prefs.Get("FirstRating", 1) != 0;
        var isAgain = Player.numberOfRuns - Prefs.Get("LastRatingPopup", 0) >= RunsBetweenRatings && Prefs.Get("5stars", 0) != 1;
        if (!isFirst && !isAgain)
            return;
        Screens.QueuePopup("RatingPopup");
        Prefs.Set("LastRatingPopup", Player.numberOfRuns);
        if (isFirst)
            Prefs.Set("FirstRating", 0);
    }
}
