/*
 * Prepares and places the pickup that may wait where a spring jump ends. MakeBox runs once, from
 * Wake, and builds a list in which each pickup stands as often as its weight says. For each jump
 * Begin calls PlaceBox, which draws one from it, while RemovePickups waits for the runner to pass
 * and then clears up.
 */
namespace Laneway;

public sealed partial class SpringJump
{
    const float Behind = 20;
    const float OutOfSight = 100;

    TrackObject[] list = [];
    TrackObject[] weightedList = [];

    /// <summary>Holds one pickup of each kind that may wait where a jump ends.</summary>
    public required Node mysteryBoxPrefab;

    /// <summary>Which power-up each pickup is: that tells how often it comes.</summary>
    public pickupWeight[] weightList = [];

    public record struct pickupWeight(string pickupName, PropType type);

    void MakeBox()
    {
        // The field now holds the copy, so all later moves and switches leave the prefab itself
        // alone.
        mysteryBoxPrefab = mysteryBoxPrefab.Copy(Node);
        list = [.. mysteryBoxPrefab.AllBelow<TrackObject>(hidden: true)];
        // Probabilities of 3 and 1 give four entries, so the first pickup comes three times in
        // four; a kind without an upgrade entry gives none.
        weightedList =
        [
            .. from weight in weightList
               from pickup in list
               where pickup.Node.Name == weight.pickupName
               from _ in Enumerable.Range(0, Upgrades.upgrades.GetValueOrDefault(weight.type)?.spawnProbability ?? 0)
               select pickup,
        ];
        HideBox();
    }

    void PlaceBox(float end)
    {
        // Started before the early return, because the coins of the jump must be released even
        // when no box is shown.
        StartRoutine(RemovePickups(end));
        if (!willShowPickup || weightedList.Length == 0)
            return;
        var x = trackController.GetTrackX(World.Random.Next(0, trackController.NumberOfTracks));
        // Lies 20 units past the end, at the height the jump has reached there: 95 with the
        // default curve and height.
        mysteryBoxPrefab.Position = trackController.GetPosition(x, end + Behind) + new Vector3(0, jumpCurve(1) * jumpHeight, 0);
        mysteryBoxPrefab.Active = true;
        TrackObject.ShowOne(list, weightedList[World.Random.Next(0, weightedList.Length)]);
    }

    /// <summary>Clears up when the runner has passed.</summary>
    public Steps RemovePickups(float endPosition)
    {
        while (character.z < endPosition + OutOfSight)
            yield return Wait.Frame;
        JumpCoinsManager.Instance.ReleaseCoins();
        HideBox();
    }

    void HideBox() => mysteryBoxPrefab.Active = false;
}
