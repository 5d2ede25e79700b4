namespace Engine.Desktop;

/// <summary>The band of triangles along which trails are drawn, one after the other.</summary>
sealed class Ribbon
{
    readonly Vertex[] corners = new Vertex[2 * Trail.Most];
    readonly GpuMesh mesh;

    public Ribbon()
    {
        var triangles = new int[6 * (Trail.Most - 1)];
        ReadOnlySpan<int> two = [0, 1, 2, 2, 1, 3];
        for (var i = 0; i < triangles.Length; i++)
            triangles[i] = i / 6 * 2 + two[i % 6];
        mesh = new(corners, triangles, changes: true);
    }

    /// <summary>Returns how many triangles it took.</summary>
    public int Draw(Trail trail, Vector3 eye, uint copies)
    {
        var count = trail.Fill(corners, eye);
        if (count < 4)
            return 0;
        mesh.Write(corners.AsSpan(0, count));
        mesh.Draw(count - 2, copies, 0, 1);
        return count - 2;
    }
}
