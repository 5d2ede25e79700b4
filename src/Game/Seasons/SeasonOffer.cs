using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Something that is on offer for some days of every season.</summary>
/// <param name="firstDay">The first day of a season is 1.</param>
/// <param name="minDay">Players hear nothing of it before this day of their own.</param>
public sealed record SeasonOffer(int firstDay, int days, int minDay)
{
    /// <summary>Named like the remote values that tell of them.</summary>
    public enum Kind
    {
        role_sale,
        Special_gift_config,
    }

    const string Resource = "Text/Offers";

    public int LastDay => firstDay + days - 1;

    /// <exception cref="InvalidDataException">They are missing or damaged.</exception>
    public static (Kind Kind, SeasonOffer Offer)[] All =>
        World.Current.Catalog.Read(Resource, ParseAll) ?? throw new InvalidDataException($"{Resource} is missing.");

    public static SeasonOffer? Of(Kind kind) => Array.Find(All, row => row.Kind == kind).Offer;

    public static void Save(IEnumerable<KeyValuePair<Kind, SeasonOffer>> offers) =>
        Files.Write(
            Resource + ".txt",
            new JsonObject(offers.Select(static row => KeyValuePair.Create(row.Key.ToString(), (JsonNode?)RecordText.Write(row.Value))))
                .ToText());

    static (Kind Kind, SeasonOffer Offer)[]? ParseAll(byte[] file) =>
        TableFields.Rows(file, static (name, text) => (TableFields.Member<Kind>(name), RecordText.Read<SeasonOffer>(text)));
}
