namespace Laneway;

/// <summary>Lends copies of all templates with a label.</summary>
public class PrefabPoolPool : Component
{
    readonly Dictionary<string, PrefabPool> keyValuePairs = new(StringComparer.OrdinalIgnoreCase);

    public string lable = "common";

    /// <summary>The pools of <see cref="pools"/> fill up over the next frames.</summary>
    public bool asynchronous;

    /// <summary>So many seconds apart what is too much goes.</summary>
    public float clearDuration = 60;

    // for templates without a pool of their own
    public int defaultMin = 1;
    public int defaultMax = 4;

    /// <summary>Those that are there from the start say how many copies a template needs.</summary>
    public List<PrefabPool> pools = [];

    protected override void Wake()
    {
        foreach (var template in Catalog.Labelled(lable))
        {
            var name = template[(template.LastIndexOf('/') + 1)..];
            if (pools.Find(pool => pool.Name == name) is not { } pool)
                pools.Add(pool = new(name, defaultMin, defaultMax));
            pool.Template = template;
            keyValuePairs[name] = pool;
        }
        StartRoutine(Fill());
        Register();
    }

    protected override void TurnedOn() => StartRoutine(Clear());

    public Node? Get(string key) => keyValuePairs.GetValueOrDefault(key)?.Get(Node);

    public void Put(string key, Node copy)
    {
        if (keyValuePairs.TryGetValue(key, out var pool))
            pool.Put(copy, Node);
        else
            World.Log.Error($"The {key} is not exist in the list!");
    }

    private protected virtual void Register() => PrefabPoolManager.Instance.AddPool(lable, this);

    Steps Fill()
    {
        foreach (var pool in pools)
            while (!pool.IsFull)
            {
                pool.MakeNew(Node);
                if (asynchronous)
                    yield return Wait.Frame;
            }
    }

    Steps Clear()
    {
        while (true)
        {
            yield return Wait.Seconds(clearDuration);
            pools.ForEach(static pool => pool.Trim());
        }
    }
}
