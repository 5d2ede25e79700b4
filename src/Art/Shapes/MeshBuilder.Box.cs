namespace Art;

public sealed partial class MeshBuilder
{
    /// <summary>
    /// Chamfers blend from face to face, so that edges look round. Foot and top are shades of the colour; edge tells how much
    /// lighter the upper chamfers are.
    /// </summary>
    public void Box(
        Vector3 center, Vector3 size, Vector3 color, float bevel = 0, float foot = 0.86f, float top = 1.03f, float edge = 0.10f)
    {
        var half = size / 2;
        bevel = Simplified ? 0 : MathF.Min(bevel, MathF.Min(half.X, MathF.Min(half.Y, half.Z)) * 0.9f);
        var faces = BoxCorners(center, half, color, bevel, foot, top, edge: 0);
        for (var axis = 0; axis < 3; axis++)
        {
            var u = 1 << (axis + 1) % 3;
            var v = 1 << (axis + 2) % 3;
            BoxFace(faces, axis, axis, 0, u, u | v, v, turned: true);
            BoxFace(faces, axis, axis, 1 << axis, 1 << axis | u, 1 << axis | u | v, 1 << axis | v, turned: false);
        }
        if (bevel <= 0)
            return;

        var rims = BoxCorners(center, half, color, bevel, foot, top, edge);
        for (var axis = 0; axis < 3; axis++)
        {
            var u = (axis + 1) % 3;
            var v = (axis + 2) % 3;
            for (var sides = 0; sides < 4; sides++)
            {
                var corner = (sides & 1) << u | (sides >> 1) << v;
                BoxFace(rims, u, v, corner, corner | 1 << axis, corner | 1 << axis, corner, turned: sides is 0 or 3);
            }
        }
        for (var corner = 0; corner < 8; corner++)
        {
            var turned = int.PopCount(corner) % 2 == 0;
            Triangle(rims + corner * 3, rims + corner * 3 + (turned ? 2 : 1), rims + corner * 3 + (turned ? 1 : 2));
        }
    }

    /// <summary>Each of the eight corners three times: once for each face that meets there.</summary>
    int BoxCorners(Vector3 center, Vector3 half, Vector3 color, float bevel, float foot, float top, float edge)
    {
        var first = Count;
        for (var corner = 0; corner < 8; corner++)
        {
            var side = new Vector3((corner & 1) * 2 - 1, (corner & 2) - 1, (corner & 4) / 2 - 1);
            var lighter = side.Y > 0 ? edge : edge * 0.35f;
            for (var axis = 0; axis < 3; axis++)
            {
                var normal = Vector3.Zero;
                normal[axis] = side[axis];
                var point = side * (half - new Vector3(bevel)) + normal * bevel;
                var shade = Lerp(foot, top, half.Y > 0 ? point.Y / (2 * half.Y) + 0.5f : 1);
                Vertex(center + point, normal, Mix(color * shade, White, lighter));
            }
        }
        return first;
    }

    /// <summary>Two triangles over four box corners; the first two belong to one face, the others to the next.</summary>
    void BoxFace(int first, int face, int nextFace, int a, int b, int c, int d, bool turned)
    {
        a = first + a * 3 + face;
        b = first + b * 3 + face;
        c = first + c * 3 + nextFace;
        d = first + d * 3 + nextFace;
        Triangle(a, turned ? c : b, turned ? b : c);
        Triangle(a, turned ? d : c, turned ? c : d);
    }
}
