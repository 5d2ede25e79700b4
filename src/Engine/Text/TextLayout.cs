namespace Engine;

/// <summary>A text as it is set: broken into lines and, where it has to be, smaller than asked for.</summary>
public sealed partial class TextLayout
{
    const float LineHeight = 1.3f;
    const float MostShrink = .7f;
    const float BrokenShrink = .8f;

    /// <summary>Nobody likes to read smaller letters in a window of usual size, so no text asks for them.</summary>
    public const int Smallest = 22;

    /// <summary>A longer word may shrink so far before it leaves its place.</summary>
    public const int Tightest = 20;

    readonly List<Glyph> glyphs;
    readonly List<TextLine> lines = [];
    readonly float spacing;
    readonly float lineHeight;

    /// <param name="room">The width in units; 0 is without end.</param>
    /// <param name="mostLines">A single line does not wrap.</param>
    internal TextLayout(
        string text, TextStyle style, float fontSize, float room, int mostLines, bool mayBreak, bool markup, string language)
    {
        List<Markup.Stretch> colors = [];
        Text = markup ? Markup.Read(text, colors) : text;
        glyphs = Fonts.Shape(Text, style.Light, language);
        spacing = style.Spacing / fontSize;
        // letters that come larger have signs above and below, too
        lineHeight = LineHeight * (glyphs.Count > 0 ? glyphs.Max(static glyph => glyph.Scale) : 1);
        // a name may have any length, and its plate does not grow
        var least = markup ? Math.Max(MostShrink * fontSize, Math.Min(Tightest, fontSize)) : 1;
        var widest = Fit(fontSize, least, room > 0 ? room : float.PositiveInfinity, mostLines);
        if (mayBreak && mostLines == 1 && !Fits)
            widest = Fit(Math.Max(least, BrokenShrink * fontSize), least, room, 2);
        Size = new Vector2(widest, lines.Count * lineHeight) * FontSize;
        Letters = Place(style, colors);
    }

    /// <summary>Without marks.</summary>
    public string Text { get; }
    public float FontSize { get; private set; }

    /// <summary>It takes no more room than it has.</summary>
    public bool Fits { get; private set; }
    public IReadOnlyList<TextLine> Lines => lines;
    public Vector2 Size { get; }
    public IReadOnlyList<Letter> Letters { get; }

    /// <summary>The line in which a character stands, and how far from its start.</summary>
    internal (int Line, float Way) PlaceOf(int character)
    {
        var line = Math.Max(0, lines.FindLastIndex(line => line.Text.Start.Value <= character));
        var way = 0f;
        var end = lines[line].Letters.End.Value;
        for (var i = lines[line].Letters.Start.Value; i < end && glyphs[i].Start < character; i++)
            way += glyphs[i].Advance + spacing;
        return (line, way * FontSize);
    }

    Letter[] Place(TextStyle style, List<Markup.Stretch> colors)
    {
        var letters = new Letter[glyphs.Count];
        var stretch = 0;
        for (var number = 0; number < lines.Count; number++)
        {
            var line = lines[number];
            lines[number] = line with { Width = line.Width * FontSize };
            var pen = 0f;
            for (var i = line.Letters.Start.Value; i < line.Letters.End.Value; i++)
            {
                var glyph = glyphs[i];
                while (stretch < colors.Count && colors[stretch].Start <= glyph.Start)
                    stretch++;
                // outlined Chinese and Japanese would clog
                var isThick = !glyph.Face.IsOwn && !style.Light && !(style.Outline > 0 && LineBreaks.IsWide(Text[glyph.Start]));
                letters[i] = new(
                    glyph.Face,
                    glyph.Id,
                    (new Vector2(pen, 0) + glyph.Offset) * FontSize,
                    glyph.Scale * FontSize,
                    isThick,
                    stretch > 0 ? colors[stretch - 1].Color : null
                );
                pen += glyph.Advance + spacing;
            }
        }
        return letters;
    }
}
