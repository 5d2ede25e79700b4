using static Laneway.Characters;
using static Laneway.Helmets;

namespace Laneway;

public sealed partial class UIScreenController
{
    /// <summary>
    /// A level that was gained outside a run is celebrated when whatever paid for it has closed; over the result of a run when that has
    /// told all of its own.
    /// </summary>
    void ShowNewLevel()
    {
        const string levelUp = "LevelUp_TaskPopup";
        if (!Player.hadLevelup
            || Game.Found is { IsInGame.Value: true }
            || TopScreen is null or GameOverScreen { IsTold: false }
            || PopupContains(levelUp)
            || OpenRun.Now is not null)
            return;
        Player.hadLevelupChest = true;
        Player.ResetLevelUpTask();
        QueuePopup(levelUp);
    }

    /// <summary>Celebrates a character, or one of its outfits.</summary>
    /// <param name="popup">Now; otherwise with the next celebration.</param>
    public void ShowUnlockAnimationForCharacter(CharacterType ctype, int themeIndex, bool popup, bool queueChest)
    {
        Unlock(CelebrationRewardOrigin.CharacterUnlock, CelebrationRewardType.character, ctype, themeIndex);
        if (popup)
            QueueChest(queueChest);
        CompleteBond();
    }

    /// <summary>Celebrates a character and the board that comes with him.</summary>
    public void ShowUnlockAnimationForCharacterAndHelmet(
        CharacterType ctype,
        int themeIndex,
        HelmType helmType,
        bool popup,
        bool queueChest
    )
    {
        Player.StatisticsHelmets(helmType);
        Unlock(CelebrationRewardOrigin.CharacterAndHelmetUnlock, CelebrationRewardType.characterHelm, ctype, themeIndex, helmType);
        if (popup)
            QueueChest(queueChest);
        CompleteBond();
    }

    /// <summary>The new one may be the last friend.</summary>
    static void CompleteBond()
    {
        if (Player.amountOfLevel >= CharactersEntanglementController.unlocklevel)
            CharactersEntanglementController.SetEntanglement();
    }

    /// <summary>Celebrates a board.</summary>
    public void ShowUnlockAnimationForHelmet(HelmType helmType, bool queueChest)
    {
        Unlock(CelebrationRewardOrigin.HelmetUnlock, CelebrationRewardType.specialHelm, helmType: helmType);
        QueueChest(queueChest);
    }

    /// <summary>A character to try; he is shown with the next celebration.</summary>
    public void AddUnlockForCharacterToReward(CharacterType ctype, int themeIndex) =>
        Unlock(CelebrationRewardOrigin.CharacterUnlock, CelebrationRewardType.trialCharacter, ctype, themeIndex);

    public void AddUnlockForHelmetToReward(HelmType helmType) =>
        Unlock(CelebrationRewardOrigin.HelmetUnlock, CelebrationRewardType.trialHelm, helmType: helmType);

    /// <summary>Opens the celebration when there is something to celebrate.</summary>
    public void QueueChest(bool queue)
    {
        const string celebration = "CelebrationPopup";
        if (!CelebrationPopup.IsHaveReward || GetCurrentPopupName() == celebration)
            return;
        if (queue)
            QueuePopup(celebration);
        else
            PushPopup(celebration);
    }

    /// <summary>Pays a reward that waits, once.</summary>
    public void PayoutCelebrationReward(CelebrationReward reward)
    {
        if (!Player.pendingRewards.Exists(reward.Find))
            return;
        CelebrationPopup.PayoutReward(reward);
        RewardManager.RewardPayedOut(reward);
        Player.SaveIfImmediatelyDirty();
    }

    static void Unlock(
        CelebrationRewardOrigin origin,
        CelebrationRewardType type,
        CharacterType character = default,
        int theme = 0,
        HelmType helmType = default
    ) =>
        RewardManager.AddRewardToUnlock(
            new()
            {
                CelebrationRewardOrigin = origin,
                rewardType = type,
                characterType = character,
                characterThemeIndex = theme,
                helmType = helmType,
            });
}
