namespace Engine;

/// <summary>A text as it is set: broken into lines and, where it has to be, smaller than asked for.</summary>
public sealed class TextLayout
{
    const float LineHeight = 1.3f;
    const float MostShrink = .7f;
    const float Smallest = 20;

    /// <summary>What lines that are higher than others may take beyond their room, in lines.</summary>
    const float Spare = .4f;
    const float BrokenShrink = .8f;
    const float RatherFull = .6f;
    const float Stub = .4f;

    readonly List<Glyph> glyphs;
    readonly List<TextLine> lines = [];
    readonly float spacing;
    readonly float lineHeight;

    /// <param name="room">The width in units; 0 is without end.</param>
    /// <param name="mostLines">A single line does not wrap.</param>
    internal TextLayout(string text, TextStyle style, float fontSize, float room, int mostLines, bool mayBreak, bool markup, string language)
    {
        List<Markup.Stretch> colors = [];
        Text = markup ? Markup.Read(text, colors) : text;
        glyphs = Fonts.Shape(Text, style.Light, language);
        spacing = style.Spacing / fontSize;
        // letters that come larger have signs above and below, too
        lineHeight = LineHeight * (glyphs.Count > 0 ? glyphs.Max(static glyph => glyph.Scale) : 1);
        // a name may have any length, and its plate does not grow
        var least = markup ? Math.Max(MostShrink * fontSize, Math.Min(Smallest, fontSize)) : 1;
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
        var (way, end) = (0f, lines[line].Letters.End.Value);
        for (var i = lines[line].Letters.Start.Value; i < end && glyphs[i].Start < character; i++)
            way += glyphs[i].Advance + spacing;
        return (line, way * FontSize);
    }

    float Fit(float wanted, float least, float room, int mostLines)
    {
        var wraps = mostLines > 1;
        var height = (mostLines + Spare) * LineHeight * wanted;
        FontSize = wanted;
        while (true)
        {
            var widest = Break(wraps ? room / FontSize : float.PositiveInfinity);
            Fits = widest * FontSize <= room * 1.001f && (!wraps || (lines.Count <= mostLines && lines.Count * lineHeight * FontSize <= height));
            if (FontSize <= least || Fits)
                return wraps && lines.Count > 1 ? Even(Fits ? room / FontSize : widest, mostLines) : widest;
            FontSize = Math.Max(least, wraps ? FontSize - 1 : room / widest);
        }
    }

    // Lines should end where a reader pauses, or at least not within a word, and be of about the same length.
    float Even(float room, int mostLines)
    {
        var count = lines.Count;
        ReadOnlySpan<(LineEnd Least, float Enough, int Lines)> ways =
        [
            (LineEnd.Pause, 1, count), (LineEnd.Phrase, RatherFull, count), (LineEnd.Phrase, 1, count), (LineEnd.Phrase, 1, mostLines),
            (LineEnd.Anywhere, RatherFull, count),
        ];
        foreach (var (least, enough, most) in ways)
            if (Break(room, least, enough) is var widest && widest <= room && lines.Count <= most && lines.SkipLast(1).All(line => line.Width > Stub * widest))
                return Balance(widest, least, enough);
        return Balance(Break(room), LineEnd.Anywhere, 1);
    }

    float Balance(float widest, LineEnd least, float enough)
    {
        var (count, narrowest) = (lines.Count, widest / 2);
        for (var i = 0; i < 6; i++)
        {
            var middle = (widest + narrowest) / 2;
            var fits = Break(middle, least, enough) <= middle && lines.Count == count;
            (widest, narrowest) = fits ? (middle, narrowest) : (widest, middle);
        }
        return Break(widest, least, enough);
    }

    /// <summary>Ends lines before they pass a limit, and gives the width of the widest.</summary>
    /// <param name="least">No line ends worse.</param>
    /// <param name="enough">A line that is as full as this does not go on to a worse end.</param>
    float Break(float limit, LineEnd least = LineEnd.Anywhere, float enough = 1)
    {
        lines.Clear();
        var (first, chance, chanceWidth, pen, width, widest) = (0, 0, 0f, 0f, 0f, 0f);
        var best = LineEnd.Never;
        for (var i = 0; i < glyphs.Count; i++)
        {
            var at = glyphs[i].Start;
            if (Text[at] == '\n')
            {
                End(i, width);
                first = i + 1;
                continue;
            }
            if (i > first && at != glyphs[i - 1].Start && LineBreaks.Before(Text, at) is var end && end >= least)
                if (chance <= first || end >= best || chanceWidth < enough * limit)
                    (chance, chanceWidth, best) = (i, width, end);
            pen += glyphs[i].Advance + spacing;
            if (Text[at] != ' ')
                width = pen - spacing;
            if (width <= limit || chance <= first)
                continue;
            End(chance, chanceWidth);
            first = chance;
            i = chance - 1;
        }
        End(glyphs.Count, width);
        return widest;

        void End(int end, float length)
        {
            var (from, to) = (first < glyphs.Count ? glyphs[first].Start : Text.Length, end < glyphs.Count ? glyphs[end].Start : Text.Length);
            lines.Add(new(from..to, first..end, length));
            widest = Math.Max(widest, length);
            pen = width = 0;
        }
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
