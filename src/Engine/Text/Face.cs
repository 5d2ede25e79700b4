using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Engine;

/// <summary>A typeface in which text is set.</summary>
public sealed class Face
{
    const float Devanagari = 1.12f;
    readonly SKTypeface typeface;
    readonly SKFont letters;
    readonly Font shaper;

    internal Face(SKTypeface typeface, bool isOwn = false)
    {
        this.typeface = typeface;
        IsOwn = isOwn;
        letters = new(typeface);
        using var stream = typeface.OpenStream(out var index);
        using var data = stream.ToHarfBuzzBlob();
        using var tables = new HarfBuzzSharp.Face(data, index);
        shaper = new(tables);
        shaper.SetFunctionsOpenType();
        shaper.SetScale(typeface.UnitsPerEm, typeface.UnitsPerEm);
    }

    public string Name => typeface.FamilyName;

    /// <summary>One of the game's two typefaces; the system's are not as thick.</summary>
    internal bool IsOwn { get; }

    internal bool Has(int letter) => letters.ContainsGlyph(letter);

    /// <summary>Chooses and places the shapes for a stretch of a text.</summary>
    internal void Shape(string text, int start, int end, Language language, List<Glyph> glyphs)
    {
        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddUtf16(text, start, end - start);
        buffer.GuessSegmentProperties();
        buffer.Language = language;
        shaper.Shape(buffer);
        var shapes = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < shapes.Length; i++)
        {
            var at = (int)shapes[i].Cluster;
            var scale = text[at] is >= '\u0900' and <= '\u097F' ? Devanagari : 1;
            var unit = scale / typeface.UnitsPerEm;
            var offset = new Vector2(places[i].XOffset, places[i].YOffset) * unit;
            glyphs.Add(new(this, (ushort)shapes[i].Codepoint, at, scale, places[i].XAdvance * unit, offset));
        }
    }

    /// <summary>The outline of a shape, y down; none for coloured pictures.</summary>
    internal SKPath? Trace(ushort glyph, float size)
    {
        using var font = new SKFont(typeface, size) { Hinting = SKFontHinting.None, Subpixel = true };
        return font.GetGlyphPath(glyph);
    }
}
