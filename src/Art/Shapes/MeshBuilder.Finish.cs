namespace Art;

public sealed partial class MeshBuilder
{
    // where the camera of a run may be, seen from a thing ahead: over the runner in any lane, on roofs and in flight
    static readonly float[] behind = [8, 45, 160, 700];
    static readonly float[] farBehind = [160, 700];
    const float LowestEye = 20;
    const float HighestEye = 150;

    /// <summary>The camera of a run never turns: triangles that it can never face are dropped once, here.</summary>
    /// <param name="goesAlong">It stays as far ahead of the camera as it is drawn here.</param>
    public MeshBuilder DropUnseen(float reach = 24, bool goesAlong = false)
    {
        var kept = 0;
        var distances = Simplified ? farBehind : behind;
        for (var i = 0; i < indices.Count; i += 3)
        {
            var a = vertices[indices[i]].Position;
            var b = vertices[indices[i + 1]].Position;
            var c = vertices[indices[i + 2]].Position;
            var middle = (a + b + c) / 3;
            if (!MayBeSeen(Vector3.Cross(b - a, c - a), middle, reach, goesAlong ? [middle.Z] : distances))
                continue;
            for (var corner = 0; corner < 3; corner++)
                indices[kept++] = indices[i + corner];
        }
        indices.RemoveRange(kept, indices.Count - kept);
        return this;
    }

    /// <summary>Something else stands over these triangles.</summary>
    public void DropWithin(Vector3 low, Vector3 high)
    {
        for (var i = indices.Count - 3; i >= 0; i -= 3)
            if (IsCovered(i) && IsCovered(i + 1) && IsCovered(i + 2))
                indices.RemoveRange(i, 3);

        bool IsCovered(int corner)
        {
            var place = vertices[indices[corner]].Position;
            return Vector3.Clamp(place, low, high) == place;
        }
    }

    static bool MayBeSeen(Vector3 normal, Vector3 middle, float reach, ReadOnlySpan<float> distances)
    {
        // the corner of the space of all eyes that lies farthest in front of the triangle decides
        var eye = new Vector2(normal.X > 0 ? reach : -reach, normal.Y > 0 ? HighestEye : LowestEye);
        foreach (var distance in distances)
            if (Vector3.Dot(normal, new(eye.X - middle.X, eye.Y - middle.Y, -distance)) > 0)
                return true;
        return false;
    }

    /// <summary>What has been built so far: equal corners become one, unused ones go.</summary>
    public Mesh ToMesh()
    {
        var numbers = new Dictionary<Vertex, int>(vertices.Count);
        var used = new List<Vertex>(vertices.Count);
        var faces = new int[indices.Count];
        for (var i = 0; i < faces.Length; i++)
        {
            var vertex = vertices[indices[i]];
            if (!numbers.TryGetValue(vertex, out faces[i]))
            {
                faces[i] = used.Count;
                numbers.Add(vertex, faces[i]);
                used.Add(vertex);
            }
        }
        return new([.. used], faces);
    }
}
