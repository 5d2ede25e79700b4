using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A mesh in the memory of the graphics hardware.</summary>
sealed unsafe class GpuMesh : IDisposable
{
    const uint Rows = 4;
    readonly uint array = Rlgl.LoadVertexArray();
    readonly uint vertices;
    readonly uint indices;

    /// <summary>When it was last shown, in milliseconds.</summary>
    public long Shown;

    public GpuMesh(Mesh mesh)
        : this(mesh.Vertices, mesh.Indices, false) { }

    /// <param name="changes">The corners are written anew for each picture.</param>
    public GpuMesh(ReadOnlySpan<Vertex> corners, ReadOnlySpan<int> triangles, bool changes)
    {
        Rlgl.EnableVertexArray(array);
        fixed (Vertex* first = corners)
            vertices = Rlgl.LoadVertexBuffer(first, corners.Length * sizeof(Vertex), changes);
        Gl.Attribute(0, 3, sizeof(Vertex), 0);
        Gl.Attribute(1, 3, sizeof(Vertex), 12);
        Gl.Attribute(2, 4, sizeof(Vertex), 24);
        Gl.Attribute(3, 2, sizeof(Vertex), 40);
        fixed (int* first = triangles)
            indices = Rlgl.LoadVertexBufferElement(first, triangles.Length * sizeof(int), false);
        Rlgl.DisableVertexArray();
    }

    public void Write(ReadOnlySpan<Vertex> corners)
    {
        fixed (Vertex* first = corners)
            Rlgl.UpdateVertexBuffer(vertices, first, corners.Length * sizeof(Vertex), 0);
    }

    public void Draw(int triangles)
    {
        Rlgl.EnableVertexArray(array);
        Gl.Draw(3 * triangles, 1);
    }

    /// <summary>Draws its triangles at each of some places of the buffer.</summary>
    public void Draw(int triangles, uint copies, int first, int number)
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.EnableVertexBuffer(copies);
        for (var row = 0; row < 4; row++)
        {
            Gl.Attribute(Rows + (uint)row, 4, sizeof(Copy), first * sizeof(Copy) + row * 16);
            Rlgl.SetVertexAttributeDivisor(Rows + (uint)row, 1);
        }
        Gl.Draw(3 * triangles, number);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(vertices);
        Rlgl.UnloadVertexBuffer(indices);
    }
}
