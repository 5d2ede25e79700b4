namespace Engine;

/// <summary>Where the lines end.</summary>
public sealed partial class TextLayout
{
    /// <summary>What lines that are higher than others may take beyond their room, in lines.</summary>
    const float Spare = .4f;

    /// <summary>How full a line should be before it ends within a phrase.</summary>
    const float RatherFull = .6f;

    /// <summary>A line that is shorter than this share of the longest looks lost.</summary>
    const float Stub = .4f;

    float Fit(float wanted, float least, float room, int mostLines)
    {
        var wraps = mostLines > 1;
        var height = (mostLines + Spare) * LineHeight * wanted;
        FontSize = wanted;
        while (true)
        {
            var widest = Break(wraps ? room / FontSize : float.PositiveInfinity);
            Fits = widest * FontSize <= room * 1.001f
                && (!wraps || (lines.Count <= mostLines && lines.Count * lineHeight * FontSize <= height));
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
            if (Break(room, least, enough) is var widest
                && widest <= room
                && lines.Count <= most
                && lines.SkipLast(1).All(line => line.Width > Stub * widest))
                return Balance(widest, least, enough);
        return Balance(Break(room), LineEnd.Anywhere, 1);
    }

    float Balance(float widest, LineEnd least, float enough)
    {
        var count = lines.Count;
        var narrowest = widest / 2;
        for (var i = 0; i < 6; i++)
        {
            var middle = (widest + narrowest) / 2;
            var fits = Break(middle, least, enough) <= middle && lines.Count == count;
            if (fits)
                widest = middle;
            else
                narrowest = middle;
        }
        return Break(widest, least, enough);
    }

    /// <summary>Ends lines before they pass a limit, and gives the width of the widest.</summary>
    /// <param name="least">No line ends worse.</param>
    /// <param name="enough">A line that is as full as this does not go on to a worse end.</param>
    float Break(float limit, LineEnd least = LineEnd.Anywhere, float enough = 1)
    {
        lines.Clear();
        var first = 0;
        var chance = 0;
        var chanceWidth = 0f;
        var pen = 0f;
        var width = 0f;
        var widest = 0f;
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
            if (i > first
                && at != glyphs[i - 1].Start
                && LineBreaks.Before(Text, Border(i)) is var end
                && end >= least)
                if (chance <= first || end >= best || chanceWidth < enough * limit)
                {
                    chance = i;
                    chanceWidth = width;
                    best = end;
                }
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
        // the first word of a text that is all read from the right came last
        if (glyphs is [{ Start: > 0 }, .., { Start: 0 }])
            lines.Reverse();
        return widest;

        void End(int end, float length)
        {
            var from = first < glyphs.Count ? glyphs[first].Start : Text.Length;
            var to = end < glyphs.Count ? glyphs[end].Start : Text.Length;
            lines.Add(new(from..to, first..end, length));
            widest = Math.Max(widest, length);
            pen = 0;
            width = 0;
        }
    }

    /// <summary>The later character of the two that meet before a letter.</summary>
    int Border(int letter)
    {
        // of two letters that are read from the right the later one comes first
        if (glyphs[letter].Start < glyphs[letter - 1].Start)
            return glyphs[letter - 1].Start;
        // and of a whole stretch the last one
        while (letter + 1 < glyphs.Count && glyphs[letter + 1].Start <= glyphs[letter].Start)
            letter++;
        return glyphs[letter].Start;
    }
}
