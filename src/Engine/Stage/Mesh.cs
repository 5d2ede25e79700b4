namespace Engine;

/// <summary>Triangles that carry their colours in their corners; three indices each. It never changes.</summary>
public sealed class Mesh
{
    readonly Vertex[] vertices;
    readonly int[] indices;

    public Mesh(Vertex[] vertices, int[] indices)
    {
        (this.vertices, this.indices) = (vertices, indices);
        if (vertices.Length == 0)
            return;
        (Low, High) = (new(float.MaxValue), new(float.MinValue));
        foreach (var vertex in vertices)
            (Low, High) = (Vector3.Min(Low, vertex.Position), Vector3.Max(High, vertex.Position));
    }

    public ReadOnlySpan<Vertex> Vertices => vertices;
    public ReadOnlySpan<int> Indices => indices;
    public int Triangles => indices.Length / 3;

    /// <summary>The corners of the box around all vertices.</summary>
    public Vector3 Low { get; }
    public Vector3 High { get; }
}
