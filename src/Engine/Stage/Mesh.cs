namespace Engine;

/// <summary>Triangles that carry their colours in their corners; three indices each.</summary>
public sealed class Mesh(Vertex[] vertices, int[] indices)
{
    public ReadOnlySpan<Vertex> Vertices => vertices;
    public ReadOnlySpan<int> Indices => indices;
    public int Triangles => indices.Length / 3;
}
