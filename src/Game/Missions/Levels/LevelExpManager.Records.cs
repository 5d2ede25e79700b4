/*
 * Defines the data of one band of levels and turns it to and from JSON. LevelExpManager's own
 * Parse hands the text of each band to LevelExpData.Parse, and SaveFile collects the texts that
 * ToJson gives. The three prize pools are drawn from by Roll, Roll2 and Roll3. Enum values travel
 * as plain numbers and property names serve as keys, so both are part of the stored format.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

partial class LevelExpManager
{
    /// <summary>
    /// Stored by number, Coin as 0, Exp as 1 and Gem as 2; a new value belongs at the end, or
    /// tables already written change their meaning.
    /// </summary>
    public enum LevelAwardType
    {
        Coin,
        Exp,
        Gem,
    }

    /// <summary>
    /// Also stored by number, from SEB as 0 to None as 10. An entry made with new() is therefore a
    /// SEB of weight 0, not None.
    /// </summary>
    public enum PrizeEntryType
    {
        SEB,
        MEB,
        LEB,
        Coin,
        Gem,
        Collect,
        Lee,
        Turtlefok,
        Vampire,
        Work,
        None,
    }

    public readonly record struct LevelAwardStruct(LevelAwardType levelAwardType, int awardNum);

    /// <summary>A prize, how likely it is in its pool, and how much of it; the larger amount is never drawn.</summary>
    public readonly record struct PrizeEntry(PrizeEntryType itemType, float weight, int min, int max);

    /// <summary>A stretch of levels. Its last level is not part of it.</summary>
    public sealed partial record LevelExpData
    {
        public int minLevel { get; init; }
        public int maxLevel { get; init; }

        /// <summary>From level L to the next it takes 50 and this much for each level before L.</summary>
        public int expCoefficient { get; init; }
        public int levelupReward { get; init; }

        /// <summary>What a mission pays.</summary>
        public LevelAwardStruct[] levelAwards { get; init; } = [];

        /// <summary>Prizes of the free video: the main one, the coins, and tokens.</summary>
        public PrizeEntry[] prizeEntries { get; init; } = [];
        /// <summary>
        /// Roll2 takes the first Coin entry, or the first entry of all if there is no Coin, so
        /// weights play no part here.
        /// </summary>
        public PrizeEntry[] prizeEntries2 { get; init; } = [];
        /// <summary>
        /// Roll3 draws by weight among the characters who still lack something and otherwise takes
        /// the first entry, so that one's place matters. From PlayerInfo.MaxLevel on, the main
        /// prize comes from this pool too.
        /// </summary>
        public PrizeEntry[] prizeEntries3 { get; init; } = [];

        public static LevelExpData Parse(string json)
        {
            // The document is released on return, so everything is turned into numbers and records
            // before that.
            using var document = JsonDocument.Parse(json);
            var record = document.RootElement;
            return new()
            {
                minLevel = record.Number(nameof(minLevel)),
                maxLevel = record.Number(nameof(maxLevel)),
                expCoefficient = record.Number(nameof(expCoefficient)),
                levelupReward = record.Number(nameof(levelupReward)),
                levelAwards = record.List(
                    nameof(levelAwards),
                    static award => new LevelAwardStruct((LevelAwardType)award.Number("levelAwardType"), award.Number("awardNum"))),
                prizeEntries = record.List(nameof(prizeEntries), Prize),
                prizeEntries2 = record.List(nameof(prizeEntries2), Prize),
                prizeEntries3 = record.List(nameof(prizeEntries3), Prize),
            };
        }

        /// <summary>
        /// Writes what Parse reads, plus levelAwardAmount, which Parse passes over because the
        /// array has its own length. Renaming a property renames its key on both sides, and older
        /// tables no longer match.
        /// </summary>
        public string ToJson() =>
            new JsonObject
            {
                [nameof(minLevel)] = minLevel,
                [nameof(maxLevel)] = maxLevel,
                [nameof(expCoefficient)] = expCoefficient,
                [nameof(levelupReward)] = levelupReward,
                ["levelAwardAmount"] = levelAwards.Length,
                [nameof(levelAwards)] = new JsonArray([.. levelAwards.Select(Text)]),
                [nameof(prizeEntries)] = Texts(prizeEntries),
                [nameof(prizeEntries2)] = Texts(prizeEntries2),
                [nameof(prizeEntries3)] = Texts(prizeEntries3),
            }.ToText();

        /// <summary>
        /// Turns the stored number back into the enum by a cast, so an itemType of 3 becomes Coin.
        /// </summary>
        static PrizeEntry Prize(JsonElement entry) =>
            new((PrizeEntryType)entry.Number("itemType"), entry.Real("weight"), entry.Number("min"), entry.Number("max"));

        static JsonObject Text(LevelAwardStruct award) =>
            new() { ["levelAwardType"] = (int)award.levelAwardType, ["awardNum"] = award.awardNum };

        static JsonArray Texts(PrizeEntry[] pool) =>
            new(
                [
                    .. pool.Select(static entry => new JsonObject
                    {
                        ["itemType"] = (int)entry.itemType,
                        ["weight"] = entry.weight,
                        ["min"] = entry.min,
                        ["max"] = entry.max,
                    }),
                ]);
    }
}
