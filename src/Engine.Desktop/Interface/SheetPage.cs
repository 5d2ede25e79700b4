using Raylib_cs;
using SkiaSharp;

namespace Engine.Desktop;

/// <summary>A texture that many small pictures share.</summary>
sealed unsafe class SheetPage : IDisposable
{
    public const int Side = 2048;
    const int Gap = 2;

    readonly Packer packer = new(Side + Gap);
    readonly SKBitmap pixels = new(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul));
    readonly SKCanvas canvas;
    (int From, int To) changed = (0, Side);

    public SheetPage() => canvas = new(pixels);

    public uint Texture { get; } = Textures.Load(null, Side, Side);

    /// <summary>Paints a picture into a free place; none when the page is full.</summary>
    public Cell? Add(int width, int height, Vector2 origin, Action<SKCanvas> paint)
    {
        if (packer.Add(width + Gap, height + Gap) is not var (x, y))
            return null;
        canvas.Save();
        canvas.ClipRect(SKRect.Create(x, y, width, height));
        canvas.Translate(x + origin.X, y + origin.Y);
        paint(canvas);
        canvas.Restore();
        changed = (Math.Min(changed.From, y), Math.Max(changed.To, y + height));
        return new(this, new(x, y), new(width, height), origin);
    }

    /// <summary>Hands what was painted since the last time to the graphics hardware.</summary>
    public void Upload()
    {
        var (from, to) = changed;
        if (from >= to)
            return;
        var rows = (byte*)pixels.GetPixels() + from * pixels.RowBytes;
        Rlgl.UpdateTexture(Texture, 0, from, Side, to - from, PixelFormat.UncompressedR8G8B8A8, rows);
        changed = (Side, 0);
    }

    /// <summary>Nothing more is painted: only the texture stays.</summary>
    public void Close()
    {
        Upload();
        canvas.Dispose();
        pixels.Dispose();
    }

    public void Dispose()
    {
        Rlgl.UnloadTexture(Texture);
        canvas.Dispose();
        pixels.Dispose();
    }
}
