/*
 * Draws a wheel from profiles turned round an axis that is then laid along x.
 */
namespace Art;

static class Wheel
{
    /// <summary>A wheel that rolls along z: a dark tyre with a pale hub.</summary>
    public static void Draw(MeshBuilder mesh, Vector3 center, float radius, float half)
    {
        var sides = mesh.Simplified ? 6 : 14;
        // The turn must come before the move, or the centre would be turned too.
        mesh.Push(TurnZ(90) * Move(center.X, center.Y, center.Z));
        mesh.Lathe(
            sides, Rgb(0x2F2C48), 1, 1, false,
            (0, -half), (radius * 0.85f, -half), (radius, -half * 0.7f), (radius, half * 0.7f), (radius * 0.85f, half), (0, half));
        var hub = radius * 0.48f;
        // The hub stands out 0.13 beyond the tyre on both sides, or the tyre would hide it.
        var end = half + 0.13f;
        if (!mesh.Simplified)
            mesh.Lathe(10, White * 0.92f, 1, 1, false, (0, -end), (hub, -end), (hub, end), (0, end));
        mesh.Pop();
    }
}
