namespace Engine;

/// <summary>How well a line ends before a character.</summary>
enum LineEnd
{
    Never,

    /// <summary>Between two signs that may belong to one word.</summary>
    Anywhere,
    Phrase,

    /// <summary>Where the reader takes a breath.</summary>
    Pause,
}

/// <summary>Where a line may end: after spaces and hyphens, and in Chinese and Japanese between nearly all signs.</summary>
static class LineBreaks
{
    const string NeverFirst = " !%),.:;?]}»’”…、。々〉》」』】〕〜・ー！％），．：；？］｝ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ";
    const string NeverLast = "([{«‘“〈《「『【〔（［｛—";
    const string Pauses = "、。！，？：；,.!?:;…।";

    /// <summary>In Chinese a phrase often ends with one of these.</summary>
    const string Particles = "的了着著吗嗎吧呢";

    /// <summary>With one of these before a Chinese sign goes on what is one Japanese word: 走り抜ける.</summary>
    const string Stems = "いきぎしちびみりえけげせねべめれおご";

    public static LineEnd Before(string text, int at)
    {
        var last = text[at - 1];
        var next = text[at];
        if (NeverFirst.Contains(next) || NeverLast.Contains(last) || (last == ' ' && next == '—'))
            return LineEnd.Never;
        if (last == '-')
            return at > 1 && char.IsLetter(text[at - 2]) && char.IsLetter(next) ? LineEnd.Phrase : LineEnd.Never;
        // a number stays with the word that it counts
        if (last is not (' ' or '\u3000') && !IsWide(last) && (!IsWide(next) || char.IsAsciiDigit(last)))
            return LineEnd.Never;
        return text.AsSpan(0, at).TrimEnd(' ') is [.., var word] && Pauses.Contains(word) ? LineEnd.Pause
            : EndsPhrase(last, next) ? LineEnd.Phrase
            : LineEnd.Anywhere;
    }

    /// <summary>Signs that fill a square.</summary>
    public static bool IsWide(char sign) =>
        sign is >= '\u2E80' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFFEF';

    // In Japanese a word begins with a Chinese sign or katakana, and what follows it in hiragana belongs to it.
    static bool EndsPhrase(char last, char next) =>
        last is ' ' or '\u3000'
        || next is '「' or '“'
        || (Particles.Contains(last) && !Particles.Contains(next))
        || (IsHiragana(last) && !IsHiragana(next) && !(Stems.Contains(last) && IsChinese(next)));

    static bool IsHiragana(char sign) => sign is >= '\u3041' and <= '\u309F';

    static bool IsChinese(char sign) => sign is >= '\u4E00' and <= '\u9FFF';
}
