using System.Collections.Concurrent;
using SkiaSharp;
using Svg.Skia;

namespace Engine.Desktop;

/// <summary>Reads SVG files. The first one takes a quarter of a second, so they are read beside the game before they are seen.</summary>
sealed class SvgPictures
{
    readonly ConcurrentDictionary<string, Lazy<SKPicture>> pictures = [];
    Catalog? prepared;

    public void Prepare(Catalog catalog)
    {
        if (catalog == prepared)
            return;
        prepared = catalog;
        Task.Run(ReadIcons);
    }

    void ReadIcons()
    {
        var catalog = prepared!;
        foreach (var name in catalog.Labelled("icon"))
            if (catalog.Drawing(name)?.File is { } file)
                Find(file);
    }

    public SKPicture Find(string file) => pictures.GetOrAdd(file, static file => new(() => SKSvg.CreateFromFile(file).Picture!)).Value;
}
