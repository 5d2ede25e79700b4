namespace Laneway;

/// <summary>Shows a borrowed copy while it is on or when it is told to; without a label a copy of its own.</summary>
public sealed class CommonPlaceholder : Component
{
    Node? spawnObject;

    public string lable = "common";
    public required string key;

    /// <summary>By itself, as it is switched on and off.</summary>
    public bool auto = true;

    protected override void TurnedOn()
    {
        if (auto)
            Enable();
    }

    protected override void TurnedOff()
    {
        if (auto)
            Disable();
    }

    public void Enable()
    {
        Disable();
        spawnObject = lable.Length > 0 ? Loan.Take(Node, lable, key) : Loan.Settle(Catalog.Make(key, Node), Node);
    }

    public void Disable()
    {
        if (lable.Length == 0)
            spawnObject?.Destroy();
        else if (spawnObject is not null)
            PrefabPoolManager.Instance.Put(lable, key, spawnObject);
        spawnObject = null;
    }
}
