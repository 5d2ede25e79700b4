/*
 * Borrows a copy each time it is turned on and returns it when turned off.
 */
namespace Laneway;

/// <summary>Shows a borrowed copy while it is on.</summary>
public sealed class PrefabScriptholder : Component
{
    Node? spawnObject;

    public string lable = "common";
    public required string key;

    protected override void TurnedOn()
    {
        spawnObject = Loan.Take(Node, lable, key);
        if (spawnObject is null)
            World.Log.Error($"PrefabScriptholder with lable {lable},key {key} is not exist.");
    }

    protected override void TurnedOff()
    {
        if (spawnObject is not null)
            PrefabPoolManager.Instance.Put(lable, key, spawnObject);
        // The pool may now lend this copy to another; a second Put would list it as idle twice.
        spawnObject = null;
    }
}
