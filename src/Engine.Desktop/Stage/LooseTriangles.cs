namespace Engine.Desktop;

/// <summary>Triangles that are put together anew for each picture, three corners each.</summary>
sealed class LooseTriangles(int most)
{
    readonly GpuMesh mesh = new(new Vertex[most], [.. Enumerable.Range(0, most)], changes: true);

    public void Draw(ReadOnlySpan<Vertex> corners, uint copies)
    {
        mesh.Write(corners);
        mesh.Draw(corners.Length / 3, copies, 0, 1);
    }
}
