namespace Laneway;

public sealed partial class Flypack
{
    readonly List<TrackObject[]> pickupLists = [];

    /// <summary>Holds one pickup of each kind that may wait where a head start ends.</summary>
    public required Node HeadstartPickupPrefab;

    /// <summary>One in each lane.</summary>
    public Node[] HeadstartPickups { get; private set; } = [];

    /// <summary>Behind a head start a pickup waits in each lane, no two alike. The piece to land on begins at this z.</summary>
    public void PlacePickups(float z)
    {
        if (!headStart)
            return;
        var kinds = Enumerable.Range(0, pickupLists[0].Length).ToArray();
        World.Random.Shuffle(kinds);
        for (var lane = 0; lane < HeadstartPickups.Length; lane++)
        {
            var pickup = HeadstartPickups[lane];
            pickup.Position = new((lane - 1) * TrackController.LaneWidth, flyHeight - 5, z - 70);
            pickup.Active = true;
            TrackObject.ShowOne(pickupLists[lane], pickupLists[lane][kinds[lane]]);
        }
    }

    public void ResetPickups()
    {
        foreach (var pickup in HeadstartPickups)
            pickup.Active = false;
    }

    void MakeHeadstartPickups()
    {
        HeadstartPickups = [.. Enumerable.Range(0, trackController.NumberOfTracks).Select(_ => HeadstartPickupPrefab.Copy(Node))];
        pickupLists.AddRange(HeadstartPickups.Select(static pickup => pickup.AllBelow<TrackObject>(hidden: true).ToArray()));
        ResetPickups();
    }
}
