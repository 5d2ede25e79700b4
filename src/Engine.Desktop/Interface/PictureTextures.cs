/*
 * Keeps one texture for each image, loaded at its first Find. Every Find stamps it with the time
 * that Tidy read last, and Tidy unloads those whose stamp is too old, so it must run each frame
 * for the time to advance.
 */
using Raylib_cs;
using SkiaSharp;

namespace Engine.Desktop;

/// <summary>Loaded images as textures; those that nobody has shown for a while are dropped.</summary>
sealed unsafe class PictureTextures
{
    /// <summary>In milliseconds.</summary>
    const int Patience = 10_000;

    readonly Dictionary<SKImage, (uint Texture, long Shown)> textures = [];
    long now;

    public uint Find(SKImage image)
    {
        var texture = textures.TryGetValue(image, out var known) ? known.Texture : Load(image);
        textures[image] = (texture, now);
        return texture;
    }

    /// <summary>
    /// Copied as premultiplied RGBA, as shader and blending expect; the bitmap is needed only until
    /// the upload is done.
    /// </summary>
    static uint Load(SKImage image)
    {
        using var pixels = new SKBitmap(new SKImageInfo(image.Width, image.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        image.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        return Textures.Load((void*)pixels.GetPixels(), image.Width, image.Height);
    }

    /// <summary>Once a frame.</summary>
    public void Tidy()
    {
        now = Environment.TickCount64;
        // A Dictionary in current .NET allows Remove while it is enumerated.
        foreach (var (image, (texture, last)) in textures)
            if (now - last > Patience)
            {
                Rlgl.UnloadTexture(texture);
                textures.Remove(image);
            }
    }
}
