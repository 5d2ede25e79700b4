/*
 * Takes a copy from the label's pool in Wake and gives it back in Destroyed; being switched off
 * and on in between does not end the loan.
 */
namespace Laneway;

/// <summary>Shows a borrowed copy as long as it exists.</summary>
public sealed class PrefabAwakeholder : Component
{
    Node? spawnObject;

    public string lable = "common";
    public required string key;

    protected override void Wake()
    {
        spawnObject = Loan.Take(Node, lable, key);
        if (spawnObject is null)
            World.Log.Error($"PrefabAwakeholder with lable {lable},key {key} is not exist.");
    }

    protected override void Destroyed()
    {
        if (spawnObject is not null)
            PrefabPoolManager.Instance.Put(lable, key, spawnObject);
    }
}
