/*
 * Maps each poolName to its SpawnPool; a later pool of the same name replaces the earlier.
 */
namespace Laneway;

/// <summary>Finds spawn pools by name.</summary>
public sealed class PoolManager : Component
{
    readonly Dictionary<string, SpawnPool> pools = [];

    public void AddSpawnPool(SpawnPool pool) => pools[pool.poolName] = pool;

    public SpawnPool? GetSpawnPool(string name) => pools.GetValueOrDefault(name);
}
