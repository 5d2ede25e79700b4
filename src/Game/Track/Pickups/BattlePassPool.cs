/*
 * Keeps two lists of free pickups, parked under its own node, and fills each with three copies on
 * waking. A borrower takes one through a Get method and hands it back through the Put method of
 * the same kind, since nothing here checks which list it belongs to. When a list is empty a new
 * copy is made, so the stock grows with demand.
 */
namespace Laneway;

/// <summary>Tokens of the season and finds of the weekend, which slots on the track borrow.</summary>
public sealed class BattlePassPool : Component
{
    const int AtStart = 3;

    readonly List<TrackObject> BattlePassPickups = [];
    readonly List<TrackObject> WeeklyCollectPickups = [];

    public required Node BattlePassPickupPrefab;
    public required Node WeeklyCollectPickupPrefab;

    protected override void Wake()
    {
        for (var i = 0; i < AtStart; i++)
        {
            BattlePassPickups.Add(MakeNew(BattlePassPickupPrefab));
            WeeklyCollectPickups.Add(MakeNew(WeeklyCollectPickupPrefab));
        }
    }

    public TrackObject GetBattlePassPickup() => Take(BattlePassPickups, BattlePassPickupPrefab);

    public TrackObject GetWeelyCollectPickup() => Take(WeeklyCollectPickups, WeeklyCollectPickupPrefab);

    public void Put(TrackObject pickup) => Return(pickup, BattlePassPickups);

    public void PutWeeklyCollect(TrackObject pickup) => Return(pickup, WeeklyCollectPickups);

    TrackObject MakeNew(Node prefab)
    {
        var copy = prefab.Copy(Node);
        copy.Position = new(0, TrackPiece.ParkedY, 0);
        return copy.Get<TrackObject>()!;
    }

    TrackObject Take(List<TrackObject> free, Node prefab)
    {
        if (free.Count == 0)
            return MakeNew(prefab);
        // Taken from the end, so no other entries have to shift.
        var pickup = free[^1];
        free.RemoveAt(free.Count - 1);
        return pickup;
    }

    /// <summary>
    /// Call once for each loan: a pickup listed twice would be lent to two places.
    /// </summary>
    void Return(TrackObject pickup, List<TrackObject> free)
    {
        Node.Add(pickup.Node);
        pickup.Node.Position = new(0, TrackPiece.ParkedY, 0);
        free.Add(pickup);
    }
}
