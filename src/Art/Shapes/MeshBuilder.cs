namespace Art;

/// <summary>
/// Collects triangles whose colour lies in the vertices. Push and Pop nest places like a turtle.
/// Bone and Glow go into the texture coordinates, which are free: there are no textures.
/// </summary>
public sealed partial class MeshBuilder
{
    public List<Vector3> Positions = new();
    public List<Vector3> Normals = new();
    public List<Vector4> Colours = new();
    public List<Vector2> Extras = new();
    public List<int> Indices = new();
    Matrix4x4 transform = Matrix4x4.Identity;
    Matrix4x4 normalTransform = Matrix4x4.Identity;
    bool mirrored;
    Stack<Matrix4x4> stack = new();
    public float Bone;
    public float Glow;
    public float Alpha = 1;

    /// <summary>Changes the colour of each vertex: place, normal, colour to colour.</summary>
    public Func<Vector3, Vector3, Vector3, Vector3>? Bake;

    public Matrix4x4 Transform
    {
        get => transform;
        set
        {
            transform = value;
            mirrored = transform.GetDeterminant() < 0;
            Matrix4x4.Invert(transform, out var inverse);
            normalTransform = Matrix4x4.Transpose(inverse);
        }
    }

    public void Push(Matrix4x4 matrix)
    {
        stack.Push(transform);
        Transform = matrix * transform;
    }

    public void Pop()
    {
        Transform = stack.Pop();
    }

    public int Vertex(Vector3 position, Vector3 normal, Vector3 colour, float alpha = -1)
    {
        position = Vector3.Transform(position, transform);
        normal = Vector3.TransformNormal(normal, normalTransform);
        float length = normal.Length();
        normal = length > 1e-9f ? normal / length : Vector3.UnitY;

        if (Bake != null)
            colour = Bake(position, normal, colour);

        Positions.Add(position);
        Normals.Add(normal);
        Colours.Add(new(colour, alpha < 0 ? Alpha : alpha));
        Extras.Add(new(Bone, Glow));
        return Positions.Count - 1;
    }

    public void Triangle(int a, int b, int c)
    {
        if (mirrored)
        {
            Indices.Add(a);
            Indices.Add(c);
            Indices.Add(b);
        }
        else
        {
            Indices.Add(a);
            Indices.Add(b);
            Indices.Add(c);
        }
    }

    /// <summary>The first argument tells which side is the outer one, so the order of the corners does not matter.</summary>
    public void Polygon(Vector3 outward, Vector3 colour, params Vector3[] corners)
    {
        var normal = Vector3.Zero;
        for (int i = 1; i < corners.Length - 1; i++)
            normal += Vector3.Cross(corners[i] - corners[0], corners[i + 1] - corners[0]);

        if (Vector3.Dot(normal, outward) < 0)
        {
            Array.Reverse(corners);
            normal = -normal;
        }
        normal = Vector3.Normalize(normal);
        int first = Positions.Count;
        foreach (var corner in corners)
            Vertex(corner, normal, colour);
        for (int i = 1; i < corners.Length - 1; i++)
            Triangle(first, first + i, first + i + 1);
    }

    public void Quad(
        Vector3 outward,
        Vector3 a,
        Vector3 b,
        Vector3 c,
        Vector3 d,
        Vector3 colourA,
        Vector3 colourB,
        Vector3 colourC,
        Vector3 colourD
    )
    {
        var normal = Vector3.Cross(c - a, d - b);
        Vector3[] corners = { a, b, c, d };
        Vector3[] colours = { colourA, colourB, colourC, colourD };
        if (Vector3.Dot(normal, outward) < 0)
        {
            Array.Reverse(corners);
            Array.Reverse(colours);
            normal = -normal;
        }
        normal = Vector3.Normalize(normal);
        int first = Positions.Count;
        for (int i = 0; i < 4; i++)
            Vertex(corners[i], normal, colours[i]);
        Triangle(first, first + 1, first + 2);
        Triangle(first, first + 2, first + 3);
    }

    public void Quad(Vector3 outward, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector3 colour) =>
        Quad(outward, a, b, c, d, colour, colour, colour, colour);

    /// <summary>Corners a and b lie at the foot, c and d at the top.</summary>
    public void Quad(Vector3 outward, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector3 foot, Vector3 top) =>
        Quad(outward, a, b, c, d, foot, foot, top, top);

    /// <summary>Far version: same colours, no bevels and no small parts.</summary>
    public bool Simplified;

    /// <summary>The running camera never turns: triangles that it can never face are dropped once, here.</summary>
    public MeshBuilder DropUnseen(float reach = 24)
    {
        var kept = new List<int>();
        for (int i = 0; i < Indices.Count; i += 3)
        {
            var a = Positions[Indices[i]];
            var b = Positions[Indices[i + 1]];
            var c = Positions[Indices[i + 2]];
            var normal = Vector3.Cross(b - a, c - a);
            var middle = (a + b + c) / 3;
            bool seen = false;

            foreach (float behind in new[] { 8f, 45, 160, 700 })
                foreach (float eyeX in new[] { -reach, 0, reach })
                    foreach (float eyeY in new[] { 22f, 62, behind > 300 ? 150 : 62 })
                    {
                        if (seen)
                            break;
                        if (Vector3.Dot(normal, new Vector3(eyeX - middle.X, eyeY - middle.Y, -behind)) > 0)
                            seen = true;
                    }

            if (seen)
            {
                kept.Add(Indices[i]);
                kept.Add(Indices[i + 1]);
                kept.Add(Indices[i + 2]);
            }
        }
        Indices = kept;
        return this;
    }

    /// <summary>What has been built so far, for the engine.</summary>
    public Mesh ToMesh()
    {
        var vertices = new Vertex[Positions.Count];
        for (var i = 0; i < vertices.Length; i++)
            vertices[i] = new(Positions[i], Normals[i], Colours[i], Extras[i].X, Extras[i].Y);
        return new(vertices, [.. Indices]);
    }
}
