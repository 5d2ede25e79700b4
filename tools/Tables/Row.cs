namespace Tables;

/// <summary>A row of a table: its first field, and the others as a record.</summary>
public sealed record Row<TKey, T>(TKey Key, T Value, string File, int Number, List<Mistake> Mistakes)
{
    /// <summary>Notes a mistake unless this is right.</summary>
    public void Check(bool right, string field, string mistake)
    {
        if (!right)
            Mistakes.Add(new(File, Number, field, mistake));
    }
}
