namespace Laneway;

/// <summary>A thing on the track that comes from a <see cref="SpawnPool"/>.</summary>
public sealed class SpawnObject : TrackObject
{
    public Action? onUpdate;
    public Action<bool>? onSpawnedObjectChange;

    public void OnUpdate() => onUpdate.Raise();

    public void OnSpawnedObjectChange(bool active) => onSpawnedObjectChange.Raise(active);
}
