/*
 * Loads RGBA pixels into a texture with a single level, then sets linear filtering and clamped
 * edges on it.
 */
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Textures with smooth pixels and edges that do not repeat.</summary>
static unsafe class Textures
{
    /// <summary>
    /// These are OpenGL's own numbers, passed on unchanged.
    /// </summary>
    const int MagFilter = 0x2800;
    const int MinFilter = 0x2801;
    const int WrapAcross = 0x2802;
    const int WrapDown = 0x2803;
    const int Linear = 0x2601;
    const int Clamp = 0x812F;

    public static uint Load(void* pixels, int width, int height)
    {
        // With null pixels the texture has room but no defined content; SheetPage therefore
        // uploads its full height the first time.
        var texture = Rlgl.LoadTexture(pixels, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(texture, MagFilter, Linear);
        Rlgl.TextureParameters(texture, MinFilter, Linear);
        Rlgl.TextureParameters(texture, WrapAcross, Clamp);
        Rlgl.TextureParameters(texture, WrapDown, Clamp);
        return texture;
    }
}
