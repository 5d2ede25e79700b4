using static Laneway.CelebrationRewardOrigin;

namespace Laneway;

/// <summary>
/// Celebrates what waits in the profile in turn: runners, boards, records, and chests that the player opens himself. Each is his
/// before it is seen; what he has not yet come to waits on.
/// </summary>
public sealed partial class CelebrationPopup : UIBaseScreen
{
    /// <summary>For somebody who cannot wait.</summary>
    const float Hurry = 4;

    static readonly PerWorld<bool> onlyTrials = new();

    /// <summary>Called once, when all is celebrated.</summary>
    public Action? OnCloseCallBack;

    /// <summary>How fast it all goes. The game below keeps its own time: a run that was paused waits on.</summary>
    float pace
    {
        get;
        set
        {
            field = value;
            GlowEffect.SetParticleAnimationSpeed(value);
        }
    } = 1;
    CelebrationReward[] rewardsToUnlock = [];

    /// <summary>The one that is seen now.</summary>
    int _currentReward;

    /// <summary>A chest hears the finger.</summary>
    bool canOpen;
    bool _isFingerPressed;
    bool celebrationHasStarted;
    bool _maySetTimeScale;
    bool isWaitingForInput;

    /// <summary>Nothing else is shown than what the player may try.</summary>
    public static bool OnlyShowTrialReward
    {
        get => onlyTrials.Value;
        set => onlyTrials.Value = value;
    }

    public static bool IsHaveReward => FindRewards().Length > 0;

    static CelebrationReward[] FindRewards() =>
        OnlyShowTrialReward ? RewardManager.GetTrialRewardsToUnlock() : RewardManager.GetRewardsToUnlockForCelebration();

    public override void Show()
    {
        base.Show();
        pace = 1;
        // the last celebration may not have been seen to its end
        canOpen = false;
        isWaitingForInput = false;
        _maySetTimeScale = false;
        _containerEffect.StopEffect();
        StopRoutines();
        StartRoutine(Celebrate());
        World.Log.Info("ShowCelebrationPopup:" + Clock.Frame);
    }

    public override void Hide()
    {
        base.Hide();
        Character.Found?.characterModel.StepAside(false);
        var then = OnCloseCallBack;
        OnCloseCallBack = null;
        then?.Invoke();
    }

    Steps Celebrate()
    {
        do
        {
            rewardsToUnlock = FindRewards();
            SetUpSlots();
            for (_currentReward = 0; _currentReward < rewardsToUnlock.Length; _currentReward++)
            {
                var reward = rewardsToUnlock[_currentReward];
                Clear();
                if (slots[_currentReward] is { } box)
                    yield return Wait.For(WaitForOpening(box, reward));
                yield return Wait.For(reward.CelebrationRewardOrigin switch
                {
                    CharacterUnlock or HelmetUnlock or CharacterAndHelmetUnlock => Unlock(reward),
                    NewHighScore => Record(reward),
                    _ => Open(slots[_currentReward], reward),
                });
                _maySetTimeScale = false;
                pace = 1;
                isWaitingForInput = true;
                yield return Wait.Until(() => !isWaitingForInput);
            }
        }
        while (RewardManager.canShowMultipleQueuedCelebrations && IsHaveReward);
        if (RewardManager.rewardsToUnlockCount == 0)
            RewardManager.canShowMultipleQueuedCelebrations = false;
        UIScreenController.Instance.ClosePopup();
    }

    public void OnPressed()
    {
        if (!canOpen || _isFingerPressed)
            return;
        _isFingerPressed = true;
        Crouch();
    }

    public void OnReleased()
    {
        if (_isFingerPressed)
            celebrationHasStarted = true;
    }

    void OnPress(bool down)
    {
        if (down)
            OnPressed();
        else
            OnReleased();
    }

    /// <summary>A tap anywhere opens, goes on or hurries; a record or an offer waits for its button.</summary>
    public void OnTap()
    {
        if (canOpen)
        {
            OnPressed();
            OnReleased();
        }
        else if (!isWaitingForInput)
            SkipNow();
        else if (canDoubleReward is null && !shareObj.Active)
            GoOn();
    }

    void GoOn() => isWaitingForInput = false;

    public void SkipNow()
    {
        if (_maySetTimeScale)
            pace = Hurry;
    }

    protected override void Step()
    {
        if (!Keys.Pressed(Key.Escape) || !onFocus)
            return;
        if (isWaitingForInput)
            GoOn();
        else
            OnTap();
    }
}
