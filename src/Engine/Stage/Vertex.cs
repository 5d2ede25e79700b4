namespace Engine;

/// <summary>A corner of a <see cref="Mesh"/>: its colour, the bone that moves it, and how much it shines by itself.</summary>
public readonly record struct Vertex(Vector3 Position, Vector3 Normal, Vector4 Color, float Bone = 0, float Glow = 0)
{
    /// <summary>What shines is drawn a little brighter than its colour; this white comes out as white.</summary>
    internal static readonly Vector4 Own = new(.894f, .894f, .894f, 1);
}
