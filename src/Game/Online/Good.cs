using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Something that a server gives away. What the number of its kind means, its list says.</summary>
/// <param name="_id">The number of its kind.</param>
/// <param name="Amount">0 for what makes no sense.</param>
public sealed record Good(string _id, int Amount)
{
    /// <summary>Each kind comes once, however the server has divided it.</summary>
    /// <param name="kind">Where the number of the kind stands.</param>
    /// <exception cref="InvalidOperationException">These are no goods.</exception>
    public static Good[] Read(IEnumerable<JsonNode?>? list, string kind = "goods_id") =>
        [
            .. (list ?? [])
                .Select(static good => good as JsonObject ?? throw new InvalidOperationException("A gift is no record."))
                .GroupBy(good => $"{good[kind]}", static good => $"{good["goods_num"]}")
                .Select(static good => new Good(good.Key, FromServer.Amount(good))),
        ];
}
