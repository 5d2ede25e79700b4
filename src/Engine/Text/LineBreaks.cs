namespace Engine;

/// <summary>Where a line may end: after spaces, and in Chinese and Japanese between nearly all signs.</summary>
static class LineBreaks
{
    const string NeverFirst = " —!%),.:;?]}»’”…、。々〉》」』】〕〜・ー！％），．：；？］｝ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ";
    const string Pauses = "、。！，？,.!?:;…।";
    const string NeverLast = "([{«‘“〈《「『【〔（［｛";

    public static bool Allow(string text, int at)
    {
        var (last, next) = (text[at - 1], text[at]);
        if (NeverFirst.Contains(next) || NeverLast.Contains(last))
            return false;
        // a number stays with the word that it counts
        return last is ' ' or '\u3000' || IsWide(last) || (IsWide(next) && !char.IsAsciiDigit(last));
    }

    /// <summary>Whether the reader takes a breath before a place in the text.</summary>
    public static bool IsPause(string text, int at) => text.AsSpan(0, at).TrimEnd(' ') is [.., var last] && Pauses.Contains(last);

    /// <summary>Signs that fill a square.</summary>
    public static bool IsWide(char sign) => sign is >= '\u2E80' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFFEF';
}
