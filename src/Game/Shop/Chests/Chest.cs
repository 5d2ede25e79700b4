/*
 * Holds the price of a chest, its way of unlocking and its pools of prizes, and draws from them.
 * Roll goes through the first entryCount pools, lets each choose an entry and has Draw settle the
 * amount. Parse and ToJson read and write the same field names, with enums as numbers, so a change
 * to one needs the same in the other.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>What a chest costs and may hold: a prize from each of its first pools.</summary>
public sealed partial record Chest
{
    /// <summary>How the shop gives a chest away.</summary>
    public enum UnlockType
    {
        /// <summary>
        /// Stored as a number, coin being 0 and free 3, so a change of order would give saved
        /// chests another meaning.
        /// </summary>
        coin,
        key,
        view,
        free,
    }

    public ChestType type { get; init; }
    public UnlockType unlockType { get; init; }
    public int price { get; init; }
    /// <summary>
    /// Counts pools from the front; zero gives no prizes, and a number above the length of the
    /// array takes all pools.
    /// </summary>
    public int entryCount { get; init; }
    public PrizeEntryPool[] PrizeEntryses { get; init; } = [];

    /// <summary>A prize from each pool, its amount in both ends.</summary>
    public PrizeEntry[] Roll() => [.. PrizeEntryses.Take(entryCount).Select(static pool => Draw(pool.Roll()))];

    static PrizeEntry Draw(PrizeEntry prize)
    {
        // The upper end is left out: 5 and 10 give 5 to 9, while 5 and 5 give 5. Math.Max keeps
        // the range from turning over when max is below min.
        var amount = World.Current.Random.Next(prize.min, Math.Max(prize.min, prize.max));
        return prize with { min = amount, max = amount };
    }

    public static Chest Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new()
        {
            type = (ChestType)record.Number(nameof(type)),
            unlockType = (UnlockType)record.Number(nameof(unlockType)),
            price = record.Number(nameof(price)),
            entryCount = record.Number(nameof(entryCount)),
            PrizeEntryses = record.List(nameof(PrizeEntryses), static pool => new PrizeEntryPool(pool.List("prizeEntries", Prize))),
        };

        static PrizeEntry Prize(JsonElement entry) =>
            new((PrizeEntryType)entry.Number("itemType"), entry.Real("weight"), entry.Number("min"), entry.Number("max"));
    }

    public string ToJson()
    {
        return new JsonObject
        {
            [nameof(type)] = (int)type,
            [nameof(unlockType)] = (int)unlockType,
            [nameof(price)] = price,
            [nameof(entryCount)] = entryCount,
            [nameof(PrizeEntryses)] = new JsonArray(
                [.. PrizeEntryses.Select(Pool)]),
        }.ToText();

        static JsonObject Pool(PrizeEntryPool pool) => new() { ["prizeEntries"] = new JsonArray([.. pool.prizeEntries.Select(Text)]) };

        static JsonObject Text(PrizeEntry entry) =>
            new()
            {
                ["itemType"] = (int)entry.itemType,
                ["weight"] = entry.weight,
                ["min"] = entry.min,
                ["max"] = entry.max,
            };
    }
}
