namespace Laneway;

/// <summary>A further line of a chest's preview, by kind of prize.</summary>
public readonly record struct Feature(PrizeEntryType type, int min, int max)
{
    public static Feature Parse(string text) => RecordText.Read<Feature>(text);

    public string ToJson() => RecordText.Write(this, withNumbers: true);
}
