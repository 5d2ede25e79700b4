namespace Art;

/// <summary>Colours of a chest.</summary>
public sealed record ChestLook(Vector3 Body, Vector3 Band)
{
    /// <summary>On the lock.</summary>
    public bool HasStar { get; init; }
}
