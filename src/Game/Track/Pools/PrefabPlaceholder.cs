/*
 * Borrows a copy on activation and returns it on deactivation, passing both events on to the
 * copy's TrackObject if there is one.
 */
namespace Laneway;

/// <summary>Shows a borrowed copy while its piece is laid.</summary>
public sealed class PrefabPlaceholder : BaseO
{
    Node? spawnObject;
    TrackObject? to;

    public string lable = "common";
    public required string key;

    public override void OnActivate()
    {
        // Activated twice in a row, it gives the old copy back first, so none stays lent out.
        OnDeactivate();
        spawnObject = Loan.Take(Node, lable, key);
        if (spawnObject is null)
            World.Log.Info($"PrefabPlaceholder with lable {lable},key {key} is not exist.");
        to = spawnObject?.Get<TrackObject>();
        to?.Activate();
    }

    public override void OnDeactivate()
    {
        if (spawnObject is null)
            return;
        PrefabPoolManager.Instance.Put(lable, key, spawnObject);
        spawnObject = null;
        to?.Deactivate();
    }
}
