namespace Laneway;

/// <summary>The coins along a flight, and what a campaign hides among them.</summary>
public sealed class InAirCoinsManager : Component
{
    // no find so soon after the start of the trail
    const float BeforeFirstFind = 400;
    const float BetweenFinds = 1100;

    readonly List<TrackObject> coins = [];
    readonly List<Node> collects = [];
    KeyCurve curve = new();
    CoinPool coinPool = null!;
    Flypack flypack = null!;
    TrackController trackController = null!;

    /// <summary>Carries the finds of all campaigns; one of them shows.</summary>
    public required Node collectPrefab;

    /// <summary>How far the trail stays in a lane before it may change.</summary>
    public float stayInTrackDistance = 60;
    public float coinDistance = 30;

    protected override void Wake()
    {
        flypack = Flypack.Instance;
        trackController = TrackController.Instance;
        coinPool = CoinPool.Instance;
    }

    public void Spawn(float startZ, float length, float height)
    {
        curve = PlanLanes(startZ, startZ + length);
        StartRoutine(MoveCoins(startZ, length, height));
    }

    public void ReleaseCoins()
    {
        StopRoutines();
        coins.Release(coinPool);
        foreach (var carrier in collects)
        {
            foreach (var find in carrier.AllBelow<TrackObject>())
                find.Deactivate();
            carrier.Active = false;
        }
    }

    KeyCurve PlanLanes(float from, float to)
    {
        var plan = new KeyCurve();
        var lane = 1;
        for (var z = from; z < to; z += flypack.characterChangeTrackLength)
        {
            plan.Add(z, trackController.GetTrackX(lane));
            z += stayInTrackDistance;
            plan.Add(z, trackController.GetTrackX(lane));
            lane = Math.Clamp(lane + World.Random.Range(-1, 1), 0, trackController.NumberOfTracks - 1);
            plan.Add(z + flypack.characterChangeTrackLength, trackController.GetTrackX(lane));
        }
        return plan;
    }

    // One a frame. Finds hang where the trail changes lanes.
    Steps MoveCoins(float startZ, float length, float height)
    {
        var isLive = CollectUpgradeManager.Instance.rolePack is not null;
        var spacing = length / Math.Clamp(length / BetweenFinds, 2, 6);
        var lastX = 0f;
        var lastFind = startZ + BeforeFirstFind;
        var finds = 0;
        for (var z = startZ; z < startZ + length; z += coinDistance)
        {
            var x = curve.At(z);
            var place = trackController.GetPosition(x, z) + new Vector3(0, height, 0);
            if (isLive && x != lastX && lastFind + spacing < z)
            {
                PlaceFind(finds++, place);
                lastFind = z;
            }
            else
            {
                coins.Add(coinPool.GetCoin());
                coins[^1].Place(place);
            }
            lastX = x;
            yield return Wait.Frame;
        }
    }

    void PlaceFind(int index, Vector3 place)
    {
        if (index == collects.Count)
            collects.Add(collectPrefab.Copy(Node));
        var carrier = collects[index];
        carrier.Active = true;
        List<Node> shown = [];
        carrier.GetBelow<CollectUpgrade>()?.PerformRandomizer(shown);
        foreach (var find in shown)
        {
            find.Active = true;
            find.Get<TrackObject>()?.Activate();
        }
        carrier.Position = place;
        carrier.LocalScale = Vector3.One;
    }
}
