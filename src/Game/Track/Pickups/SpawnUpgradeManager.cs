namespace Laneway;

/// <summary>Chooses what lies in the slots of the track: not too much, and not the same again and again.</summary>
public sealed class SpawnUpgradeManager : IService
{
    const float FirstMeters = 250;
    const float SpacingMeters = 300;

    /// <summary>In the order in which the draw counts through them.</summary>
    readonly PickupType[] pickups =
    [
        // letters follow one another as they come
        new(PropType.letters, static slot => slot.dailyWord, static () => DailyWordsData.Instance.GetNewDailyLetter() != default, 0),
        new(PropType.doubleMultiplier, static slot => slot.doubleScoreMultiplier),
        new(PropType.flypack, static slot => slot.flypackPickup, static () => TrackController.Instance.AllowFlypack),
        new(PropType.supershoes, static slot => slot.superShoes, static () => !IsMine),
        new(
            PropType.helmet, static slot => slot.helmet,
            static () => IsBoardDay && !IsMine && !Game.Instance.Attachment.IsActive(Helmet.Instance)),
        new(PropType.coinmagnet, static slot => slot.magnetBooster),
        new(PropType.gem, static slot => slot.gem),
    ];

    /// <summary>The next slot beyond this z gets something.</summary>
    float spawnZ;

    /// <summary>
    /// The first thing of a run is a letter, as long as one is missing: so the word of the day is within everybody's reach.
    /// </summary>
    bool owesLetter;

    static bool IsMine => TrackController.Instance.GetCurrentCity()?.order == MineCar.Instance.MineCityOrder;
    static bool IsBoardDay => Game.Instance.dayOfWeek == DayOfWeek.Wednesday;
    static float DistancePerMeter => Game.Instance.distancePerMeter;

    /// <summary>A new run begins.</summary>
    public void Restart()
    {
        spawnZ = FirstMeters * DistancePerMeter;
        owesLetter = true;
        foreach (var pickup in pickups)
            pickup.spawnZ = float.MinValue;
    }

    public bool CanSpawnPickup(float z) => spawnZ < z;

    /// <summary>Something lies there: the next slots stay empty.</summary>
    public void SetNextSpawnPositionZ(float z) => spawnZ = z + SpacingMeters * DistancePerMeter;

    /// <summary>Adds what lies in the slot this time, and hides the rest.</summary>
    public void PerformSelection(SpawnUpgrade slot, List<Node> toVisit)
    {
        var z = slot.Node.Position.Z;
        var chosen = CanSpawnPickup(z) ? Draw(z) : null;
        if (chosen?.Type == PropType.flypack)
            TrackController.Instance.LastFlypackSpawnZ = z;
        foreach (var pickup in pickups)
            if (pickup == chosen)
                toVisit.Add(pickup.Of(slot));
            else
                pickup.Of(slot).Active = false;
    }

    PickupType? Draw(float z)
    {
        if (owesLetter && pickups[0].spawnProbability > 0)
        {
            // the next slot is none the emptier for it
            owesLetter = false;
            return pickups[0];
        }
        Span<int> weights = stackalloc int[pickups.Length];
        var sum = 0;
        var mayCome = false;
        for (var i = 0; i < pickups.Length; i++)
            if (pickups[i].spawnZ < z)
            {
                weights[i] = pickups[i].spawnProbability;
                sum += weights[i];
                mayCome = true;
            }
        if (mayCome)
            SetNextSpawnPositionZ(z);
        if (sum == 0)
            return null;
        var index = 0;
        for (var lot = World.Current.Random.Next(sum); lot >= weights[index]; index++)
            lot -= weights[index];
        pickups[index].spawnZ = z + pickups[index].spawnDistanceMin;
        return pickups[index];
    }

    /// <param name="Of">Its place in a slot.</param>
    /// <param name="MayCome">Whether it may come now; always, when there is no condition.</param>
    /// <param name="LeastMeters">In place of those of the table.</param>
    sealed record PickupType(PropType Type, Func<SpawnUpgrade, Node> Of, Func<bool>? MayCome = null, int? LeastMeters = null)
    {
        public int spawnProbability => MayCome?.Invoke() == false ? 0 : Upgrades.upgrades.GetValueOrDefault(Type)?.spawnProbability ?? 0;

        /// <summary>From one of its kind to the next.</summary>
        public float spawnDistanceMin => (LeastMeters ?? Upgrades.upgrades.GetValueOrDefault(Type)?.minimumMeters ?? 0) * DistancePerMeter;

        /// <summary>It may come again beyond this z.</summary>
        public float spawnZ { get; set; }
    }
}
