namespace Art;

public sealed partial class MeshBuilder
{
    /// <summary>Half an egg that bulges towards +z, with a clean outline: eyes, buttons, dots.</summary>
    public void Dome(Vector3 center, Vector3 radius, Vector3 color, int segments = 12, float foot = 1, float top = 1)
    {
        var circle = Circle(segments, share => share);
        Surface(
            segments, 3, closed: true,
            (i, j) => center + radius * (j == 2 ? Vector3.UnitZ : new Vector3(circle[i].X, -circle[i].Y, j) * (j == 0 ? 1 : .7071f)),
            (i, j) => color * Lerp(foot, top, j == 2 ? .5f : .5f - circle[i].Y / 2));
    }
}
