namespace Art;

/// <summary>A model in the making: a mesh builder for each pass, moved together.</summary>
public sealed class Sketch
{
    static readonly Vector3 shadowColor = Rgb(0x2A2560);

    // how far a shadow reaches over the ground for each unit of height
    static readonly Vector2 shadowPerHeight = new(0.62f, 0.58f);

    internal Sketch(bool simplified)
    {
        Solid = new() { Simplified = simplified };
        Shadow = new() { Simplified = simplified };
    }

    public MeshBuilder Solid { get; }
    public MeshBuilder Shadow { get; }
    public MeshBuilder Pale { get; } = new();
    public MeshBuilder Glow { get; } = new();

    public bool Simplified => Solid.Simplified;

    /// <summary>
    /// Draws a model, and again without small parts as its version for far away. Triangles that no camera of a run can see are
    /// dropped when a reach is given: how far to the side the eye may stand. What lies on both sides of a street may be split, so
    /// that the view between them counts. Small things may be far away sooner than others.
    /// </summary>
    public static Model Model(Action<Sketch> draw, float reach = 0, bool split = false, float farFrom = ModelPart.FarAway)
    {
        var near = Drawn(simplified: false);
        var far = Drawn(simplified: true);
        return new(
            [
                .. Part(Pass.Solid, sketch => sketch.Solid),
                .. Part(Pass.Shadow, sketch => sketch.Shadow),
                .. Part(Pass.Pale, sketch => sketch.Pale),
                .. Part(Pass.Glow, sketch => sketch.Glow),
            ]);

        Sketch Drawn(bool simplified)
        {
            var sketch = new Sketch(simplified);
            draw(sketch);
            if (reach > 0)
                sketch.Solid.DropUnseen(reach);
            return sketch;
        }

        ModelPart[] Part(Pass pass, Func<Sketch, MeshBuilder> layer)
        {
            var mesh = layer(near);
            var simpler = layer(far);
            if (mesh.Triangles == 0)
                return [];
            var part = new ModelPart(pass, mesh.ToMesh(), simpler.Triangles < mesh.Triangles ? simpler.ToMesh() : null)
            {
                SimplerFrom = farFrom,
            };
            return [split ? part with { Hollow = part.Mesh.Vertices.ToArray().Min(vertex => MathF.Abs(vertex.Position.X)) } : part];
        }
    }

    public void Push(Matrix4x4 matrix)
    {
        foreach (var layer in new[] { Solid, Shadow, Pale, Glow })
            layer.Push(matrix);
    }

    public void Push(float x, float y, float z) => Push(Move(x, y, z));

    public void Pop()
    {
        foreach (var layer in new[] { Solid, Shadow, Pale, Glow })
            layer.Pop();
    }

    /// <summary>The shadow of something so high that stands on this rectangle.</summary>
    public void CastShadow(float left, float right, float start, float end, float height, float alpha = 0.42f, float feather = 2) =>
        Shadow.Shadow(Outline.Rectangle(left, right, start, end), shadowPerHeight * height, 0.16f, alpha, feather, shadowColor);
}
