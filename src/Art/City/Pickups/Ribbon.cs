namespace Art;

/// <summary>The cyan ring with stars below everything good.</summary>
static class Ribbon
{
    static readonly Vector3 cyan = Rgb(0x38E8E0);

    public static void Draw(MeshBuilder mesh, float y = -5, float radius = 3.9f)
    {
        const float Half = 0.55f;
        var steps = mesh.Simplified ? 10 : 20;
        mesh.Push(0, y, 0);
        mesh.Glow = 0.3f;
        for (var i = 0; i < steps; i++)
        {
            Vector3 from = At(i);
            Vector3 to = At(i + 1);
            Vector3 up = new(0, Half, 0);
            foreach (var face in Sides)
                mesh.Quad(
                    (from + to) * face, from - up, to - up, to + up, from + up, cyan * (face < 0 ? 0.72f : 0.95f),
                    cyan * (face < 0 ? 0.8f : 1.08f));
        }
        mesh.Glow = 0.6f;
        for (var i = 0; i < 4 && !mesh.Simplified; i++)
        {
            mesh.Push(Move(0, 0, radius) * TurnY(i * 90 + 45));
            mesh.Sign(Outline.Star(1.3f, 0.6f, 5), 0.35f, Rgb(0xFFF2B0));
            mesh.Pop();
        }
        mesh.Glow = 0;
        mesh.Pop();

        Vector3 At(int step)
        {
            var (sin, cos) = MathF.SinCos(step * 2 * MathF.PI / steps);
            return new(radius * cos, 0, radius * sin);
        }
    }
}
