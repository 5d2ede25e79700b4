namespace Engine;

/// <summary>A shape that many objects may show. It never changes, so all worlds share it.</summary>
public sealed record Model(params IReadOnlyList<ModelPart> Parts)
{
    /// <summary>Names of the objects below a renderer that move the corners, by bone number; empty for rigid models.</summary>
    public IReadOnlyList<string> Bones { get; init; } = [];

    /// <summary>Where those objects stand in the ones that they hang on, and how large the whole figure is.</summary>
    public IReadOnlyList<Vector3> Joints { get; init; } = [];
    public float Size { get; init; } = 1;
}
