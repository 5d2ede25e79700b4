using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A mesh in the memory of the graphics hardware.</summary>
sealed unsafe class GpuMesh
{
    const int Float = 0x1406;
    readonly uint array = Rlgl.LoadVertexArray();
    readonly int count;

    public GpuMesh(Mesh mesh, uint places)
    {
        count = mesh.Indices.Length;
        Rlgl.EnableVertexArray(array);
        fixed (Vertex* vertices = mesh.Vertices)
            Rlgl.LoadVertexBuffer(vertices, mesh.Vertices.Length * sizeof(Vertex), false);
        Attribute(0, 3, sizeof(Vertex), 0);
        Attribute(1, 3, sizeof(Vertex), 12);
        Attribute(2, 4, sizeof(Vertex), 24);
        Attribute(3, 2, sizeof(Vertex), 40);
        fixed (int* indices = mesh.Indices)
            Rlgl.LoadVertexBufferElement(indices, count * sizeof(int), false);
        Rlgl.EnableVertexBuffer(places);
        for (var row = 0u; row < 3; row++)
        {
            Attribute(4 + row, 4, sizeof(Place), (int)row * 16);
            Rlgl.SetVertexAttributeDivisor(4 + row, 1);
        }
        Rlgl.DisableVertexArray();
    }

    static void Attribute(uint index, int size, int stride, int offset)
    {
        Rlgl.SetVertexAttribute(index, size, Float, false, stride, offset);
        Rlgl.EnableVertexAttribute(index);
    }

    /// <summary>Draws a copy at each place from <paramref name="first"/> on.</summary>
    public void Draw(int first, int copies)
    {
        Rlgl.EnableVertexArray(array);
        for (var row = 0u; row < 3; row++)
            Rlgl.SetVertexAttribute(4 + row, 4, Float, false, sizeof(Place), first * sizeof(Place) + (int)row * 16);
        Gl.Draw(count, copies);
    }
}
