namespace Engine;

/// <summary>Triangles that carry their colours in their corners; three indices each. It never changes.</summary>
public sealed class Mesh
{
    readonly Vertex[] vertices;
    readonly int[] indices;

    public Mesh(Vertex[] vertices, int[] indices)
    {
        this.vertices = vertices;
        this.indices = indices;
        if (vertices.Length == 0)
            return;
        Low = new(float.MaxValue);
        High = new(float.MinValue);
        foreach (var vertex in vertices)
        {
            Low = Vector3.Min(Low, vertex.Position);
            High = Vector3.Max(High, vertex.Position);
        }
    }

    /// <summary>Faces -z, one unit in radius, and fades towards its edge.</summary>
    public static readonly Mesh SoftDisc = Disc();

    static Mesh Disc()
    {
        const int Corners = 10;
        List<Vertex> vertices = [new(default, -Vector3.UnitZ, Vertex.Own, Glow: 1)];
        List<int> indices = [];
        for (var i = 0; i < Corners; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Corners);
            foreach (var (radius, alpha) in ((float, float)[])[(.5f, .6f), (1, 0)])
                vertices.Add(new(new(cos * radius, sin * radius, 0), -Vector3.UnitZ, Vertex.Own with { W = alpha }, Glow: 1));
            var inner = 1 + 2 * i;
            var next = 1 + 2 * ((i + 1) % Corners);
            indices.AddRange([0, next, inner, inner, next, next + 1, inner, next + 1, inner + 1]);
        }
        return new([.. vertices], [.. indices]);
    }

    public ReadOnlySpan<Vertex> Vertices => vertices;
    public ReadOnlySpan<int> Indices => indices;
    public int Triangles => indices.Length / 3;

    /// <summary>The corners of the box around all vertices.</summary>
    public Vector3 Low { get; }
    public Vector3 High { get; }
}
