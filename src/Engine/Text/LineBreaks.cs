namespace Engine;

/// <summary>Where a line may end: after spaces, and in Chinese and Japanese between nearly all signs.</summary>
static class LineBreaks
{
    const string NeverFirst = " !%),.:;?]}»’”…、。々〉》」』】〕〜・ー！％），．：；？］｝ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ";
    const string NeverLast = "([{«‘“〈《「『【〔（［｛";

    public static bool Allow(string text, int at)
    {
        var (last, next) = (text[at - 1], text[at]);
        if (NeverFirst.Contains(next) || NeverLast.Contains(last))
            return false;
        // a number stays with the word that it counts
        return last is ' ' or '\u3000' || IsWide(last) || (IsWide(next) && !char.IsAsciiDigit(last));
    }

    public static bool IsPause(char sign) => sign is '、' or '。' or '！' or '，' or '？';

    /// <summary>Signs that fill a square.</summary>
    public static bool IsWide(char sign) => sign is >= '\u2E80' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFFEF';
}
