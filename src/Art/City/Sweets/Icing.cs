namespace Art;

/// <summary>Sugar that runs down from an edge in drops of different length.</summary>
static class Icing
{
    /// <summary>On a wall that looks towards +z; y is its upper edge.</summary>
    public static void Drips(MeshBuilder mesh, float left, float right, float y, float z, Vector3 color, int seed, float size = 1)
    {
        var dice = new Dice(seed);
        if (mesh.Simplified)
        {
            mesh.Panel(left, right, y - 3 * size, y, z, color * 0.95f, color);
            return;
        }
        var count = Math.Max(2, (int)MathF.Round((right - left) / (3.6f * size)));
        var width = (right - left) / count;
        for (var i = 0; i < count; i++)
        {
            var from = left + i * width;
            var to = left + (i + 1) * width;
            var low = y - dice.Between(2.4f, 6) * size;
            var neck = y - 1.6f * size;
            mesh.Panel(from, to, neck, y, z, color * 0.97f, color);
            mesh.Polygon(
                Vector3.UnitZ, color * 0.95f, new(to - width * 0.08f, neck, z), new(from + width * 0.08f, neck, z),
                new(from + width * 0.14f, low + 0.7f * size, z), new(from + width * 0.34f, low, z), new(to - width * 0.34f, low, z),
                new(to - width * 0.14f, low + 0.7f * size, z));
        }
    }
}
