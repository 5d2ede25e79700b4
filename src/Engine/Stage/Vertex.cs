namespace Engine;

/// <summary>A corner of a <see cref="Mesh"/>: its colour, the bone that moves it, and how much it shines by itself.</summary>
/// <param name="Bone">2.25 stands for three quarters of bone 2 and one quarter of bone 3.</param>
public readonly record struct Vertex(Vector3 Position, Vector3 Normal, Vector4 Color, float Bone = 0, float Glow = 0)
{
    /// <summary>What shines is drawn a little brighter than its colour; this white comes out as white.</summary>
    internal static readonly Vector4 Own = new(.894f, .894f, .894f, 1);
}
