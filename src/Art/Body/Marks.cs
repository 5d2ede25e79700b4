namespace Art;

/// <summary>Draws flat signs; each fits into a circle of radius 1 and faces +z.</summary>
static class Marks
{
    static readonly MarkPiece[][] shapes = [.. Enum.GetValues<Mark>().Select(MarkShapes.Of)];

    /// <summary>The second colour lies on top or shows what is cut out.</summary>
    public static void Mark(this MeshBuilder mesh, Mark mark, float size, Vector3 color, Vector3 second, float thickness = .16f)
    {
        // who looks at +z sees x run to the left
        mesh.Push(Stretch(-size, size, 1));
        foreach (var (outline, isSecond, higher) in shapes[(int)mark])
        {
            mesh.Push(0, 0, higher);
            mesh.Sign(outline, thickness, isSecond ? second : color);
            mesh.Pop();
        }
        mesh.Pop();
    }
}
