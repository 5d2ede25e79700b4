namespace Laneway;

/// <summary>
/// A possible prize: how likely in its pool, and how much of it; <paramref name="max"/> is never drawn. A prize that was won has its
/// amount in both.
/// </summary>
public readonly record struct PrizeEntry(PrizeEntryType itemType, float weight, int min, int max)
{
    /// <summary>Gives the player what he has won.</summary>
    public void PayoutReward()
    {
        var player = PlayerInfo.Instance;
        switch (itemType)
        {
            case PrizeEntryType.Coin:
                player.amountOfCoins += min;
                TasksManager.Instance.PlayerDidThis(TaskTarget.EarnCoin, min);
                break;
            case PrizeEntryType.Key:
                player.amountOfKeys += min;
                break;
            default:
                ChestsData.GetPrizeEntryTemplate(itemType)?.PayoutReward(min);
                break;
        }
        player.SaveIfImmediatelyDirty();
    }
}
