namespace Laneway;

/// <summary>Finds the pool of a label.</summary>
public sealed class PrefabPoolManager : IService
{
    readonly Dictionary<string, PrefabPoolPool> keyValuePairs = [];

    public void AddPool(string lable, PrefabPoolPool poolPool) => keyValuePairs[lable] = poolPool;

    public void RemovePool(string lable) => keyValuePairs.Remove(lable);

    public PrefabPoolPool? GetPool(string lable) => keyValuePairs.GetValueOrDefault(lable).OrNone();

    /// <summary>A copy of a template, still hidden.</summary>
    public Node? Get(string lable, string asset) => GetPool(lable)?.Get(asset);

    public void Put(string lable, string asset, Node copy) => GetPool(lable)?.Put(asset, copy);
}
