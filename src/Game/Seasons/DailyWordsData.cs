namespace Laneway;

/// <summary>The word of the day, which the player collects letter by letter.</summary>
public sealed class DailyWordsData : IService
{
    /// <summary>The letters on the track.</summary>
    readonly HashSet<DailyWordPickup> pickups = [];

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
