/*
 * Offers the reward just shown a second time and pays it. CanDouble decides whether to offer,
 * OfferDouble remembers the reward and shows both buttons, and Double takes it from
 * canDoubleReward, updates the label, pays and saves.
 */
using static Laneway.CelebrationRewardType;

namespace Laneway;

/// <summary>After a run, what a chest held can be had once more.</summary>
public sealed partial class CelebrationPopup
{
    public required Node watchDoublePrefab;

    /// <summary>What is offered now.</summary>
    CelebrationReward? canDoubleReward;

    /// <summary>
    /// Needs a suitable kind of reward, a network and the game-over screen on top. Device.Online is
    /// asked only when there is no GlobalInit.
    /// </summary>
    static bool CanDouble(CelebrationReward reward) =>
        reward.rewardType is coins or powerup or symbol or trophy or medal or keys or topRun
        && (GlobalInit.Found?.CheckNetwork ?? Device.Online)
        && UIScreenController.Instance.GetTopScreenName() == "GameoverUI";

    void OfferDouble(CelebrationReward reward)
    {
        canDoubleReward = reward;
        // Moves aside to make room for the second button; Double puts it back at 360.
        continueButton.LocalPosition = Canvas.At(176, ButtonHeight);
        ShowButtons(continueButton, watchDoublePrefab);
    }

    /// <summary>Pays it once more, before it is seen.</summary>
    void Double()
    {
        if (canDoubleReward is not { } reward)
            return;
        // Cleared before paying, so a second call stops at the check above and one offer pays
        // once.
        canDoubleReward = null;
        // For the label alone. The first share was paid when the chest opened, so for 500 coins
        // the label shows 1000 while PayoutReward adds another 500.
        var twice = 2 * reward.amount;
        switch (reward.rewardType)
        {
            case coins:
                rewardLabelTemplate.SetDoubleCions(twice);
                break;
            case powerup:
                rewardLabelTemplate.SetDoublePowerup(reward.powerupType, twice);
                break;
            case symbol:
                // Takes the single amount, unlike the other labels, which get the doubled one.
                rewardLabelTemplate.SetupDoubleSymbol(reward.characterType, reward.amount);
                break;
            case keys:
                rewardLabelTemplate.SetupDoubleKeys(twice);
                break;
        }
        PayoutReward(reward);
        // Must follow the payout, so that the second share is part of what is saved.
        Player.SaveIfImmediatelyDirty();
        watchDoublePrefab.Active = false;
        continueButton.LocalPosition = Canvas.At(360, ButtonHeight);
        AudioPlayer.Found?.PlaySound("Get_reward_sfx", restart: true);
        Flash(contentParent.LocalPosition);
        sparks.Play();
        StartRoutine(rewardLabelTemplate.Node.Beat());
    }

    /// <summary>Adds it to what the player has, whether or not it waits.</summary>
    public static void PayoutReward(CelebrationReward reward)
    {
        // Uses nothing of the popup's own state, so it can be called without an open popup.
        switch (reward.rewardType)
        {
            case coins:
                Player.amountOfCoins += reward.amount;
                // Coins also count towards the earning tasks, and doubled ones therefore count a
                // second time.
                TasksManager.Instance.PlayerDidThis(TaskTarget.EarnCoin, reward.amount);
                break;
            case keys:
                Player.amountOfKeys += reward.amount;
                break;
            case symbol:
                Player.CollectSymbol(reward.characterType, reward.amount);
                break;
            case powerup:
                Player.IncreaseUpgradeAmount(reward.powerupType, reward.amount);
                break;
        }
    }
}
