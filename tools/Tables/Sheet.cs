namespace Tables;

/// <summary>The sound rows of one table, in their order.</summary>
public sealed class Sheet<TKey, T>(string file, string keyName, List<Mistake> mistakes) : List<Row<TKey, T>>
    where TKey : notnull
{
    /// <summary>Notes keys that stand twice, and those of these that stand nowhere.</summary>
    public void CheckKeys(IEnumerable<TKey> all)
    {
        HashSet<TKey> seen = [];
        foreach (var row in this)
            row.Check(seen.Add(row.Key), keyName, $"{row.Key} stands here twice.");
        foreach (var key in all.Where(key => !seen.Contains(key)))
            Miss(keyName, $"{key} is missing.");
    }

    /// <summary>Notes that a row is missing at the end.</summary>
    public void Miss(string field, string mistake) => mistakes.Add(new(file, Count + 2, field, mistake));

    public Dictionary<TKey, T> ToDictionary()
    {
        Dictionary<TKey, T> values = [];
        foreach (var row in this)
            values[row.Key] = row.Value;
        return values;
    }
}
