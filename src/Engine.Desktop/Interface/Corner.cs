using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>A corner of a drawn shape as the shader reads it.</summary>
/// <param name="Place">In pixels from the bottom left of the picture.</param>
/// <param name="Texel">In the texture, 0 to 1.</param>
/// <param name="Color">Not multiplied with its alpha.</param>
[StructLayout(LayoutKind.Sequential)]
readonly record struct Corner(Vector2 Place, Vector2 Texel, Vector4 Color)
{
    public static Corner Between(in Corner a, in Corner b, float share) =>
        new(Vector2.Lerp(a.Place, b.Place, share), Vector2.Lerp(a.Texel, b.Texel, share), Vector4.Lerp(a.Color, b.Color, share));
}
