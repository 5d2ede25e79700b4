namespace Tables;

/// <summary>What is wrong, and where to mend it.</summary>
public sealed record Mistake(string File, int Row, string Field, string Text)
{
    public override string ToString() => $"{File}, row {Row}, {Field}: {Text}";
}
