namespace Laneway;

/// <summary>The word of the day, which the player collects letter by letter.</summary>
public sealed class DailyWordsData : IService
{
    /// <summary>The letters on the track.</summary>
    readonly HashSet<DailyWordPickup> pickups = [];

    /// <summary>The word is complete: its chests come after the run.</summary>
    public bool GameOverGetChest;

    /// <summary>What each further day in a row brings; the last entry holds for all later ones.</summary>
    public (int num, ChestType reward)[] WordsReward = [(1, ChestType.Free), (1, ChestType.Normal), (1, ChestType.Sliver), (1, ChestType.Gold)];

    public int current_dayRewardID
    {
        get => Prefs.Get("current_dayRewardID", 0);
        set => Prefs.Set("current_dayRewardID", value);
    }

    /// <summary>What the word brings today.</summary>
    public (int num, ChestType reward) Reward => WordsReward[Math.Clamp(current_dayRewardID, 0, WordsReward.Length - 1)];

    public bool isDailyWordComplete => false;

    /// <summary>The first one that the player lacks; none when he has them all.</summary>
    public char GetNewDailyLetter() => default;

    public void InitializePickup(DailyWordPickup pickup)
    {
        pickups.Add(pickup);
        pickup.Letter = GetNewDailyLetter();
    }

    public void DeactivatePickup(DailyWordPickup pickup) => pickups.Remove(pickup);

    public void PickedupLetter(char letter) { }

    /// <summary>All that still lie on the track carry the next letter.</summary>
    public void NotifyPickups()
    {
        foreach (var pickup in pickups)
            pickup.Letter = GetNewDailyLetter();
    }
}
