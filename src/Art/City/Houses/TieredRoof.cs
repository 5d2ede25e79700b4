namespace Art;

/// <summary>Steep roofs one above the other, their gables towards the street, with bright tiles and horns at the tips.</summary>
static class TieredRoof
{
    static readonly Vector3 edge = Rgb(0xFFC58A);

    /// <summary>It stands on y 0; x runs from 0 to the width, the front lies at z 0.</summary>
    public static void Draw(MeshBuilder mesh, float width, float depth, Vector3 roof, Vector3 tiles, Vector3 gable)
    {
        var half = width / 2;
        mesh.Push(half, 0, 0);
        // from the eaves to the ridge the tiers grow steeper and stand farther back
        Tier(mesh, new(half + 2, -1), new(half * 0.62f, width * 0.2f), 1.4f, depth, roof, tiles, gable);
        Tier(mesh, new(half * 0.8f, width * 0.2f), new(half * 0.36f, width * 0.44f), 0.4f, depth, roof, tiles, gable * 1.05f);
        Tier(mesh, new(half * 0.5f, width * 0.43f), new(0, width * 0.82f), -0.6f, depth, roof, tiles, gable * 1.1f);
        foreach (var side in Sides)
            Horn(mesh, new(side * (half + 2), 0, 1.4f), side, 4);
        Horn(mesh, new(0, width * 0.82f, -0.6f), 0, 6);
        // small windows below the eaves
        mesh.Glow = 0.7f;
        for (var i = -1; i <= 1 && !mesh.Simplified; i++)
            mesh.Panel(
                i * width * 0.19f - width * 0.05f, i * width * 0.19f + width * 0.05f, width * 0.02f, width * 0.14f, 0.8f, Rgb(0xFF9A3C),
                Rgb(0xFFE28A));
        mesh.Glow = 0.6f;
        mesh.Push(0, width * 0.5f, -0.9f);
        mesh.Sign(Outline.Star(width * 0.08f, width * 0.05f, 8), 0, Rgb(0xFFE28A));
        mesh.Pop();
        mesh.Glow = 0;
        mesh.Pop();
    }

    /// <summary>
    /// Both slopes, the gable between them and pale boards along its edges. Foot and top: how far from the middle, how high.
    /// </summary>
    static void Tier(MeshBuilder mesh, Vector2 foot, Vector2 top, float front, float depth, Vector3 roof, Vector3 tiles, Vector3 gable)
    {
        var behind = front - 0.8f;
        // it begins a little lower, or one sees between the tiers from above
        mesh.Polygon(
            Vector3.UnitZ, gable, new(-foot.X, foot.Y - 2, behind), new(foot.X, foot.Y - 2, behind), new(top.X, top.Y, behind),
            new(-top.X, top.Y, behind));
        foreach (var side in Sides)
        {
            Vector3 low = new(side * foot.X, foot.Y, front);
            Vector3 high = new(side * top.X, top.Y, front);
            Slope(0, 1, 0, 1, 0, roof * 0.8f, roof * 1.1f);
            Slope(0.16f, 0.8f, 0.08f, 0.94f, 0.15f, tiles * 0.85f, tiles * 1.08f);
            Vector3 board = new(0, 1.6f, 0);
            Vector3 ahead = new(0, 0, 0.1f);
            mesh.Quad(Vector3.UnitZ, low + ahead, high + ahead, high + board, low + board, edge, edge * 1.04f);
            mesh.Quad(new(side, 1, 0), low + board, high + board, high + board - Vector3.UnitZ, low + board - Vector3.UnitZ, edge * 0.9f);

            void Slope(float from, float to, float start, float end, float lift, Vector3 below, Vector3 above)
            {
                var up = new Vector3(side * lift, lift, 0);
                Vector3 At(float share, float along) => Vector3.Lerp(low, high, share) + up - new Vector3(0, 0, along * (depth + front));
                mesh.Quad(new(side, 1, 0), At(from, start), At(from, end), At(to, end), At(to, start), below, above);
            }
        }
    }

    /// <summary>A thin flame that bends up and out.</summary>
    static void Horn(MeshBuilder mesh, Vector3 foot, int side, float height)
    {
        var bend = foot + new Vector3(side * 0.5f, 0.3f, 0) * height;
        var tip = foot + new Vector3(side * 0.7f, 1, 0) * height;
        Vector3 thick = new(0.8f, 0, 0);
        Vector3 thin = new(0.5f, 0, 0);
        mesh.Polygon(Vector3.UnitZ, edge, foot - thick, foot + thick, bend + thin, tip, bend - thin);
        // seen along the street it is a fin
        mesh.Polygon(-Vector3.UnitX, edge, foot, foot - 2 * Vector3.UnitZ, tip);
        mesh.Polygon(Vector3.UnitX, edge, foot, foot - 2 * Vector3.UnitZ, tip);
    }
}
