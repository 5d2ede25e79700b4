/*
 * Keeps copies of objectPrefab in two lists, lent and idle, and registers itself in Wake so that
 * PoolManager can find it by poolName. Get lends the copy that has been idle longest and makes a
 * new one only when none is left, while Put parks a copy and appends it to the idle list. While
 * the pool is enabled, a routine thins that list from its end.
 */
namespace Laneway;

/// <summary>Lends copies of one thing.</summary>
public sealed class SpawnPool : Component
{
    const float ParkedY = -2000;
    static readonly Vector3 spawnPoint = new(0, -1000, 0);

    readonly List<SpawnObject> activeObject = [];
    readonly List<SpawnObject> deactiveObject = [];

    public required string poolName;
    public required Node objectPrefab;
    public int numDeletedPerCleanup = 4;
    public float cleanupIntervalInSeconds = 5;

    protected override void Wake() => PoolManager.Instance.AddSpawnPool(this);

    /// <summary>
    /// With the default of 4 a pass destroys up to five: 7 idle copies become 2, then 0.
    /// </summary>
    protected override void TurnedOn() => StartRoutine(deactiveObject.CleanUp(this, numDeletedPerCleanup, cleanupIntervalInSeconds));

    public SpawnObject Get()
    {
        if (deactiveObject.Count == 0)
            MakeNew();
        var thing = deactiveObject[0];
        deactiveObject.RemoveAt(0);
        activeObject.Add(thing);
        thing.Node.Active = true;
        return thing;
    }

    public void Put(SpawnObject thing)
    {
        thing.Node.SetParent(Node);
        thing.Node.Position = thing.Node.Position with { Y = ParkedY };
        thing.Node.Rotation = Quaternion.Identity;
        thing.Deactivate();
        activeObject.Remove(thing);
        deactiveObject.Add(thing);
    }

    public void Put(IEnumerable<SpawnObject> things)
    {
        foreach (var thing in things)
            Put(thing);
    }

    void MakeNew()
    {
        var copy = objectPrefab.Copy(Node);
        copy.Position = spawnPoint;
        // The template must carry a SpawnObject, or Get would meet a null here.
        deactiveObject.Add(copy.Get<SpawnObject>()!);
    }
}
