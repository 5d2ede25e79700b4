namespace Laneway;

/// <summary>What the shop offers.</summary>
public static class InAppData
{
    /// <summary>What is sold, or what a price is paid in; charge means event coins.</summary>
    public enum DataType
    {
        None,
        Coin,
        Coin_Key,
        Symbol,
        Key,
        pack,
        character,
        charge,
    }

    /// <summary>The packs by their number. Of those without amounts the offer that shows them knows what is in them.</summary>
    public static readonly IReadOnlyDictionary<int, InAppProfile> inAppData = new Dictionary<int, InAppProfile>
    {
        [0] = Coins(7500, 60, "jinbi1"),
        [1] = Coins(7500, 60, "jinbi1"),
        [2] = Coins(40_000, 300, "jinbi2"),
        [3] = Coins(90_000, 650, "jinbi3"),
        [4] = Coins(200_000, 1400, "jinbi4"),
        [5] = Coins(550_000, 3700, "jinbi5"),
        [6] = Coins(1_250_000, 8200, "jinbi6"),
        [7] = Keys(10, 3000, "diamond1"),
        [8] = Keys(55, 16_000, "diamond2"),
        [9] = Keys(110, 31_000, "diamond3"),
        [10] = Keys(250, 68_000, "diamond4"),
        [11] = Keys(700, 185_000, "diamond5"),
        [12] = Keys(1600, 410_000, "diamond6"),
        [13] = new(DataType.pack, "buzhidao") { amountOfCoins = 50_000, amountOfKeys = 20 },
        [14] = new(DataType.pack, "buzhidao"),
        [17] = new(DataType.pack, "surbhi"),
        [18] = new(DataType.pack, "speed"),
        [19] = new(DataType.pack, "gisele"),
        [20] = new(DataType.pack, "slamdunk"),
        [21] = new(DataType.pack, "starlightBoard"),
        [22] = new(DataType.pack),
    };

    static InAppProfile Coins(int amount, int keys, string icon) =>
        new(DataType.Coin, icon) { amountOfCoins = amount, Price = new(DataType.Key, keys) };

    static InAppProfile Keys(int amount, int coins, string icon) =>
        new(DataType.Key, icon) { amountOfKeys = amount, Price = new(DataType.Coin, coins) };
}
