namespace Laneway;

/// <summary>A line of a chest's preview: a picture and how much there may be.</summary>
public readonly record struct XY(string? icon, int min, int max)
{
    public static XY Parse(string text) => RecordText.Read<XY>(text);

    public string ToJson() => RecordText.Write(this);
}
