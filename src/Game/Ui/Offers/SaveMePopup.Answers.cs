/*
 * Takes the answers to the offer after a crash: keys, a video, a free revive or a refusal. Going
 * on ends in GoOn and giving up in GameOver; both call Answer first, whose isAnswered makes later
 * clicks and rewards count for nothing. A video takes two steps: the click sets isWatching and
 * isOwed, then the ad's events reach OnFreeReward, while GiveUp limits how long the clock waits.
 */
namespace Laneway;

public sealed partial class SaveMePopup
{
    /// <summary>By it the video of this offer is known again.</summary>
    const string Placement = "999";

    /// <summary>The player goes on or gives up: nothing else counts any more.</summary>
    bool isAnswered;

    /// <summary>Seconds that the clock waits for a video that never tells of its end.</summary>
    const float Patience = 30;

    /// <summary>A video is on its way; the clock waits for it.</summary>
    bool isWatching;

    /// <summary>Its reward may also come late, when the clock runs again.</summary>
    bool isOwed;

    protected override void TurnedOn() => VantuSdkListener.OnRewardedAdEvent += OnFreeReward;

    protected override void TurnedOff() => VantuSdkListener.OnRewardedAdEvent -= OnFreeReward;

    public void OnKeysClick()
    {
        if (isAnswered || isWatching || timeLeft < Guard)
            return;
        // Read once, before the price doubles below, so that the same number is taken, reported
        // and counted for the task: 2 at first, then 4, if no bonus lowers it.
        var price = SaveMeManager.GetNumberOfKeysToSaveMe();
        if (Player.amountOfKeys < price)
        {
            PurchaseHandler.Instance.PurchaseKeysIfNeeded(price);
            return;
        }
        Player.amountOfKeys -= price;
        GameStats.Instance.gemssavemeUseInGame++;
        VantuApp.Instance.Statistics3(StatisticsEventOne.gems_spend, "saveme", price);
        VantuApp.Instance.Statistics2(price > 1024 ? "spend_gems_in_game_revive_up1024" : "spend_gems_in_game_revive", price, null);
        // ShowBonus may have drawn a power-up for the video; it must not come with a revive paid
        // in keys.
        SaveMeManager.propType = PropType._notset;
        SaveMeManager.IncrementNumberOfUsedKeys();
        GoOn();
        TasksManager.Instance.PlayerDidThis(TaskTarget.SpendKeys, price);
    }

    public void WatchVideoOnClick()
    {
        if (isAnswered || isWatching)
            return;
        Report("click");
        TutorialController.Report(TutorialStep.EndTutorial, "saveme", run: 1);
        switch (Globals.GetVideoState())
        {
            case Globals.RewardVideoState.NoNetWork:
                UIScreenController.Instance.PushPopup("NoNetworkPopup");
                break;
            case Globals.RewardVideoState.Hasvideo:
                isWatching = true;
                isOwed = true;
                // A wait left from an earlier video would otherwise clear isWatching in the middle
                // of this one.
                StopRoutines(nameof(GiveUp));
                StartRoutine(GiveUp());
                Game.closePopupOnAdEvent = false;
                AdManager.Instance.ShowRewardedAd("", Placement);
                break;
            default:
                UISliderInController.Instance.OnNoFreeViewPickedUp();
                break;
        }
    }

    /// <summary>
    /// Only the clock is set going again; isOwed stays, so a late reward still counts while the
    /// offer is unanswered.
    /// </summary>
    Steps GiveUp()
    {
        yield return Wait.RealSeconds(Patience);
        isWatching = false;
    }

    public void OnFreeReviveClick()
    {
        if (!isAnswered)
            GoOn();
    }

    public void OnCloseClick()
    {
        // With 6 seconds on the clock, a tap counts once fewer than 5 are left.
        if (!isAnswered && !isWatching && timeLeft < ANIMATION_DURATION - Guard)
            CloseSaveMe();
    }

    void OnFreeReward(VantuSdk.AdEvents what, string placement)
    {
        if (placement != Placement)
            return;
        if (what is VantuSdk.AdEvents.AD_CLOSED or VantuSdk.AdEvents.AD_SHOW_FAILED)
            isWatching = false;
        // The reward counts once, as isOwed drops below. isWatching is not asked, since the ad may
        // report its closing before the reward.
        if (what != VantuSdk.AdEvents.AD_REWARD_USER || !isOwed || isAnswered)
            return;
        isOwed = false;
        Report("success");
        GameStats.Instance.adsavemeUseInGame++;
        SaveMeManager.numberOfViewInCurrentRun++;
        Game.alreadyWatchVideo = true;
        AdStrategy.Instance.Revive();
        GoOn();
    }

    void GoOn()
    {
        Answer();
        (UIScreenController.Instance.GetScreenFromCache("IngameUI") as IngameScreen)?.SetPauseButtonVisibility(true);
        Revive.Instance.SendRevive();
    }

    void GameOver()
    {
        Answer();
        Revive.Instance.SendSkipRevive();
        SaveMeManager.ResetSaveMeForNewRun();
    }

    // Time runs again before anything that waits for it.
    void Answer()
    {
        isAnswered = true;
        Clock.Release(this);
        SaveMeManager.IS_PURCHASE_RUNNING_INGAME = false;
        UIScreenController.Instance.ClosePopupplus("SaveMePopup");
    }
}
