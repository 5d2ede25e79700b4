using System.Text.Encodings.Web;

namespace Service;

/// <summary>All that comes by date, under its names, and the people who run along.</summary>
public sealed record Calendar
{
    const string Resource = "Text/Calendar";

    public required Dictionary<string, Campaign> Campaigns { get; init; }

    /// <summary>One each season, in turn.</summary>
    public required Dictionary<string, Dated> Marathons { get; init; }
    public required Dictionary<string, Gift> Letters { get; init; }
    public required Dictionary<string, Gift> Codes { get; init; }
    public required Dictionary<Contest.Kind, Contest> Contests { get; init; }

    /// <summary>For places in the scoring challenge and on the board of all, the best first.</summary>
    public required Prize[] Places { get; init; }

    /// <summary>For scores in the honour group, the best first; the champion has the first one.</summary>
    public required Dictionary<string, Prize> Honours { get; init; }

    /// <summary>Names by country.</summary>
    public required Dictionary<string, string[]> People { get; init; }

    public static Calendar Current => Read() ?? throw new InvalidDataException($"{Resource} is missing.");

    public static bool Load() => Read() is not null;

    static Calendar? Read() => World.Current.Catalog.Read(Resource, static file => Plain.Read<Calendar>(file));

    public void Save() =>
        Files.Write(Resource + ".txt", Plain.ToJson(this)!.ToJsonString(new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }));
}
