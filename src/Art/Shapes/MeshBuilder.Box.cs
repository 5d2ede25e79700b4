namespace Art;

public sealed partial class MeshBuilder
{
    /// <summary>Foot and top are shades of the colour; edge tells how much lighter the chamfers are.</summary>
    public void Box(
        Vector3 centre,
        Vector3 size,
        Vector3 colour,
        float bevel = 0,
        float foot = 0.86f,
        float top = 1.03f,
        float edge = 0.10f
    )
    {
        if (Simplified)
            bevel = 0;
        var half = size / 2;
        bevel = MathF.Min(bevel, MathF.Min(half.X, MathF.Min(half.Y, half.Z)) * 0.9f);

        Vector3 Corner(int corner, int faceAxis)
        {
            float Along(int axis, float extent) => ((corner >> axis & 1) == 1 ? 1 : -1) * (extent - (axis == faceAxis ? 0 : bevel));
            return centre + Vec(Along(0, half.X), Along(1, half.Y), Along(2, half.Z));
        }

        Vector3 AxisNormal(int corner, int faceAxis) =>
            (((corner >> faceAxis) & 1) == 1 ? 1 : -1)
            * (
                faceAxis == 0 ? Vector3.UnitX
                : faceAxis == 1 ? Vector3.UnitY
                : Vector3.UnitZ
            );

        Vector3 Shade(Vector3 point, float lighter) =>
            Mix(colour * Lerp(foot, top, Clamp01((point.Y - centre.Y) / (2 * half.Y) + 0.5f)), White, lighter);

        void Face((int k, int a)[] corners, float lighter)
        {
            var outward = Vector3.Zero;
            foreach (var corner in corners)
                outward += AxisNormal(corner.k, corner.a);

            var points = corners.Select(corner => Corner(corner.k, corner.a)).ToArray();
            var normal =
                corners.Length == 4
                    ? Vector3.Cross(points[2] - points[0], points[3] - points[1])
                    : Vector3.Cross(points[1] - points[0], points[2] - points[0]);

            if (Vector3.Dot(normal, outward) < 0)
                Array.Reverse(corners);

            int first = Positions.Count;
            foreach (var corner in corners)
            {
                var point = Corner(corner.k, corner.a);
                Vertex(point, AxisNormal(corner.k, corner.a), Shade(point, lighter));
            }

            Triangle(first, first + 1, first + 2);
            if (corners.Length == 4)
                Triangle(first, first + 2, first + 3);
        }

        for (int axis = 0; axis < 3; axis++)
        {
            int bitU = 1 << ((axis + 1) % 3);
            int bitV = 1 << ((axis + 2) % 3);
            for (int side = 0; side < 2; side++)
            {
                int corner = side << axis;
                Face(new[] { (corner, axis), (corner | bitU, axis), (corner | bitU | bitV, axis), (corner | bitV, axis) }, 0);
            }
        }

        if (bevel <= 0)
            return;

        for (int axis = 0; axis < 3; axis++)
        {
            int axis1 = (axis + 1) % 3;
            int axis2 = (axis + 2) % 3;
            int edgeBit = 1 << axis;
            for (int combination = 0; combination < 4; combination++)
            {
                int corner = (combination & 1) << axis1 | (combination >> 1) << axis2;
                bool isTop = axis1 == 1 && (combination & 1) == 1 || axis2 == 1 && (combination >> 1) == 1;
                Face(
                    new[] { (corner, axis1), (corner | edgeBit, axis1), (corner | edgeBit, axis2), (corner, axis2) },
                    isTop ? edge : edge * 0.35f
                );
            }
        }

        for (int corner = 0; corner < 8; corner++)
            Face(new[] { (corner, 0), (corner, 1), (corner, 2) }, (corner & 2) != 0 ? edge : edge * 0.35f);
    }
}
