namespace Art;

/// <summary>Collects triangles that carry their colours in their corners. Push and Pop nest places.</summary>
public sealed partial class MeshBuilder
{
    readonly List<Vertex> vertices = [];
    readonly List<int> indices = [];
    readonly Stack<Matrix4x4> places = [];
    Matrix4x4 place = Matrix4x4.Identity;
    Matrix4x4 normalPlace = Matrix4x4.Identity;
    bool mirrored;

    /// <summary>The bone that moves what is built next.</summary>
    public float Bone { get; set; }

    /// <summary>Chooses the bone of each corner by its place; a corner may hang between a bone and the next one.</summary>
    public Func<Vector3, float>? BoneAt { get; set; }

    /// <summary>How much the next corners shine by themselves, 0 to 1.</summary>
    public float Glow { get; set; }

    public float Alpha { get; set; } = 1;

    /// <summary>The version for far away: same colours, no bevels and no small parts.</summary>
    public bool Simplified { get; init; }

    /// <summary>Changes the colour of each corner: place, normal, colour to colour.</summary>
    public Func<Vector3, Vector3, Vector3, Vector3>? Bake { get; set; }

    /// <summary>Corners so far: the number that the next one gets.</summary>
    public int Count => vertices.Count;

    public int Triangles => indices.Count / 3;

    public Matrix4x4 Transform
    {
        get => place;
        set
        {
            place = value;
            mirrored = place.GetDeterminant() < 0;
            Matrix4x4.Invert(place, out var inverse);
            normalPlace = Matrix4x4.Transpose(inverse);
        }
    }

    public void Push(Matrix4x4 matrix)
    {
        places.Push(place);
        Transform = matrix * place;
    }

    public void Push(float x, float y, float z) => Push(Move(x, y, z));

    public void Pop() => Transform = places.Pop();

    public int Vertex(Vector3 position, Vector3 normal, Vector3 color, float alpha = -1)
    {
        position = Vector3.Transform(position, place);
        normal = Vector3.TransformNormal(normal, normalPlace);
        var length = normal.Length();
        normal = length > 1e-9f ? normal / length : Vector3.UnitY;
        if (Bake != null)
            color = Bake(position, normal, color);
        vertices.Add(new(position, normal, new(color, alpha < 0 ? Alpha : alpha), BoneAt?.Invoke(position) ?? Bone, Glow));
        return vertices.Count - 1;
    }

    public void Triangle(int a, int b, int c)
    {
        indices.Add(a);
        indices.Add(mirrored ? c : b);
        indices.Add(mirrored ? b : c);
    }

    /// <summary>The first argument tells which side is the outer one, so the order of the corners does not matter.</summary>
    public void Polygon(Vector3 outward, Vector3 color, params ReadOnlySpan<Vector3> corners)
    {
        var normal = Vector3.Zero;
        for (var i = 1; i < corners.Length - 1; i++)
            normal += Vector3.Cross(corners[i] - corners[0], corners[i + 1] - corners[0]);
        var turned = Vector3.Dot(normal, outward) < 0;
        if (turned)
            normal = -normal;
        var first = Count;
        foreach (var corner in corners)
            Vertex(corner, normal, color);
        for (var i = 1; i < corners.Length - 1; i++)
            Triangle(first, first + i + (turned ? 1 : 0), first + i + (turned ? 0 : 1));
    }

    /// <summary>Four corners in a ring, each with its colour.</summary>
    public void Quad(
        Vector3 outward, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector3 colorA, Vector3 colorB, Vector3 colorC, Vector3 colorD)
    {
        var normal = Vector3.Cross(c - a, d - b);
        var turned = Vector3.Dot(normal, outward) < 0;
        if (turned)
            normal = -normal;
        var first = Vertex(a, normal, colorA);
        Vertex(b, normal, colorB);
        Vertex(c, normal, colorC);
        Vertex(d, normal, colorD);
        Triangle(first, first + (turned ? 2 : 1), first + (turned ? 1 : 2));
        Triangle(first, first + (turned ? 3 : 2), first + (turned ? 2 : 3));
    }

    public void Quad(Vector3 outward, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector3 color) =>
        Quad(outward, a, b, c, d, color, color, color, color);

    /// <summary>Corners a and b lie at the foot, c and d at the top.</summary>
    public void Quad(Vector3 outward, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector3 foot, Vector3 top) =>
        Quad(outward, a, b, c, d, foot, foot, top, top);

    /// <summary>A flat rectangle that stands upright and looks towards +z.</summary>
    public void Panel(float left, float right, float low, float high, float z, Vector3 foot, Vector3 top) =>
        Quad(Vector3.UnitZ, new(left, low, z), new(right, low, z), new(right, high, z), new(left, high, z), foot, top);

    /// <summary>A flat rectangle that lies on the ground.</summary>
    public void Tile(float left, float right, float y, float start, float end, Vector3 leftColor, Vector3 rightColor) =>
        Quad(
            Vector3.UnitY, new(left, y, start), new(right, y, start), new(right, y, end), new(left, y, end),
            leftColor, rightColor, rightColor, leftColor);

    public void Tile(float left, float right, float y, float start, float end, Vector3 color) =>
        Tile(left, right, y, start, end, color, color);
}
