using System.Globalization;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Something that a server gives away. What the number of its kind means, its list says.</summary>
/// <param name="_id">The number of its kind.</param>
public sealed record Good(string _id, string _num)
{
    /// <summary>Nobody gives away more at once.</summary>
    const int Most = 1_000_000;

    /// <summary>0 for what makes no sense.</summary>
    public int Amount =>
        int.TryParse(_num, NumberStyles.None, CultureInfo.InvariantCulture, out var amount) && amount <= Most ? amount : 0;

    /// <exception cref="InvalidOperationException">This is no list of goods.</exception>
    public static Good[] Read(JsonNode? list) =>
        [
            .. (list?.AsArray() ?? []).Select(static good => good!.AsObject())
                .Select(static good => new Good($"{good["goods_id"]}", $"{good["goods_num"]}")),
        ];
}
