using System.Runtime.InteropServices;
using SkiaSharp;

namespace Art;

/// <summary>The head of a figure, as an icon.</summary>
public static class Portrait
{
    /// <summary>Pixels along a side; lists show a third of them, so edges come out smooth.</summary>
    const int Side = 300;
    const int Outline = 10;

    /// <summary>The shoulders end in a bow, as the disc behind them does.</summary>
    const float Bow = .465f * Side;
    const uint Ink = 0xFF5A2914;

    static readonly Quaternion turn = Angles.ToQuaternion(new(-3, 162, 0));
    static readonly Daylight light = new();
    static readonly Vector2 size = new(100);
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>Painted now and kept as large as lists show it.</summary>
    public static Drawing Of(Model figure)
    {
        const int Kept = 160;
        using var image = Render(figure);
        using var surface = SKSurface.Create(new SKImageInfo(Kept, Kept, SKColorType.Rgba8888));
        surface.Canvas.DrawImage(image, new SKRect(0, 0, Kept, Kept), smooth);
        var kept = surface.Snapshot();
        return new(size, (canvas, box) => canvas.DrawImage(kept, box, smooth));
    }

    /// <summary>Painted now and kept, for a face that comes when there is no time to paint it.</summary>
    public static Drawing Ready(Model figure)
    {
        var image = Render(figure);
        return new(size, (canvas, box) => canvas.DrawImage(image, box, smooth));
    }

    static SKImage Render(Model figure)
    {
        var mesh = figure.Parts[0].Mesh;
        var corners = Place(figure, mesh.Vertices);
        var pixels = new uint[Side * Side];
        var depths = new float[Side * Side];
        depths.AsSpan().Fill(float.MaxValue);
        for (var i = 0; i < mesh.Indices.Length; i += 3)
            Fill(corners[mesh.Indices[i]], corners[mesh.Indices[i + 1]], corners[mesh.Indices[i + 2]], pixels, depths);
        Surround(pixels);
        return SKImage.FromPixelCopy(new(Side, Side, SKColorType.Rgba8888), MemoryMarshal.AsBytes(pixels.AsSpan()));
    }

    /// <summary>Fits the head, hats and ears included, into the picture.</summary>
    static Corner[] Place(Model figure, ReadOnlySpan<Vertex> vertices)
    {
        var corners = new Corner[vertices.Length];
        Vector3[] joints = [.. Skeleton.Bones.Select(bone => Skeleton.JointOf(figure, bone))];
        var neck = Vector3.Transform(joints[(int)Bone.Head], turn).Y;
        var left = float.MaxValue;
        var right = float.MinValue;
        var top = float.MinValue;
        for (var i = 0; i < corners.Length; i++)
        {
            var vertex = vertices[i];
            var place = Vector3.Transform(vertex.Position + joints[(int)vertex.Bone], turn);
            corners[i] = new(place, Shade(vertex), (Bone)vertex.Bone == Bone.Head);
            if (corners[i].IsHead)
            {
                left = Math.Min(left, place.X);
                right = Math.Max(right, place.X);
                top = Math.Max(top, place.Y);
            }
        }
        // below the chin there is room for the shoulders
        var scale = Side * .88f / Math.Max(right - left, (top - neck) * 1.24f);
        var middle = (left + right) / 2;
        foreach (ref var corner in corners.AsSpan())
            corner.Place = new(
                (corner.Place.X - middle) * scale + Side / 2f, (top - corner.Place.Y) * scale + Outline + 2, corner.Place.Z);
        return corners;
    }

    /// <summary>As the stage lights it.</summary>
    static Vector3 Shade(Vertex vertex)
    {
        var normal = Vector3.Normalize(Vector3.Transform(vertex.Normal, turn));
        var color = vertex.Color.AsVector3();
        color *= color;
        var sun = Math.Clamp(Vector3.Dot(normal, Vector3.Normalize(light.SunDirection)) * .82f + .18f, 0, 1);
        var ambient = Vector3.Lerp(light.GroundLight, light.SkyLight, normal.Y / 2 + .5f);
        var lit = Vector3.Lerp(color * (ambient + light.SunColor * sun), color * 1.25f, vertex.Glow);
        return Vector3.Min(Vector3.SquareRoot(lit), Vector3.One) * 255;
    }

    static void Fill(in Corner a, in Corner b, in Corner c, uint[] pixels, float[] depths)
    {
        var ab = (b.Place - a.Place).AsVector2();
        var ac = (c.Place - a.Place).AsVector2();
        var area = ab.X * ac.Y - ab.Y * ac.X;
        if (area <= 0)
            return;
        var low = Vector3.Max(Vector3.Min(Vector3.Min(a.Place, b.Place), c.Place), Vector3.Zero);
        var high = Vector3.Min(Vector3.Max(Vector3.Max(a.Place, b.Place), c.Place), new(Side - 1));
        ab /= area;
        ac /= area;
        for (var y = (int)low.Y; y <= high.Y; y++)
            for (var x = (int)low.X; x <= high.X; x++)
            {
                var right = x + .5f - a.Place.X;
                var down = y + .5f - a.Place.Y;
                var toB = right * ac.Y - down * ac.X;
                var toC = ab.X * down - ab.Y * right;
                if (toB < 0 || toC < 0 || toB + toC > 1)
                    continue;
                var at = y * Side + x;
                var depth = a.Place.Z + toB * (b.Place.Z - a.Place.Z) + toC * (c.Place.Z - a.Place.Z);
                if (depth >= depths[at] || !IsInside(x, y, a.IsHead))
                    continue;
                depths[at] = depth;
                var color = a.Color + toB * (b.Color - a.Color) + toC * (c.Color - a.Color);
                pixels[at] = 0xFF000000 | (uint)color.Z << 16 | (uint)color.Y << 8 | (uint)color.X;
            }
    }

    static bool IsInside(int x, int y, bool isHead) =>
        isHead && y < Side / 2 || new Vector2(x - Side / 2, y - Side / 2).LengthSquared() < Bow * Bow;

    /// <summary>Draws a line around everything, like that of the other icons.</summary>
    static void Surround(uint[] pixels)
    {
        for (var y = 1; y < Side - 1; y++)
            for (var x = 1; x < Side - 1; x++)
            {
                var at = y * Side + x;
                if (IsDrawn(at) && !(IsDrawn(at - 1) && IsDrawn(at + 1) && IsDrawn(at - Side) && IsDrawn(at + Side)))
                    Stamp(x, y);
            }

        bool IsDrawn(int at) => pixels[at] is not (0 or Ink);

        void Stamp(int x, int y)
        {
            for (var down = Math.Max(-Outline, -y); down <= Math.Min(Outline, Side - 1 - y); down++)
                for (var aside = Math.Max(-Outline, -x); aside <= Math.Min(Outline, Side - 1 - x); aside++)
                    if (pixels[(y + down) * Side + x + aside] == 0 && down * down + aside * aside <= Outline * Outline)
                        pixels[(y + down) * Side + x + aside] = Ink;
        }
    }

    record struct Corner(Vector3 Place, Vector3 Color, bool IsHead);
}
