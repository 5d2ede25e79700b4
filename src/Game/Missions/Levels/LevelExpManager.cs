using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>What levels cost and pay, in bands of levels.</summary>
public sealed partial class LevelExpManager : IService
{
    const string Resource = "Characters/levelExp";
    static readonly PerWorld<Dictionary<int, LevelExpData>> _levelExpDatas = new(static () => []);

    /// <summary>By number from 1, in the order of the levels.</summary>
    public static Dictionary<int, LevelExpData> levelExpDatas
    {
        get => _levelExpDatas.Value;
        set => _levelExpDatas.Value = value;
    }

    /// <summary>The band of a level; beyond the table the last one.</summary>
    public static LevelExpData? BandOf(float level)
    {
        foreach (var (number, band) in levelExpDatas)
            if (band.minLevel <= level && level < band.maxLevel || number >= levelExpDatas.Count)
                return band;
        return null;
    }

    /// <summary>The experience that a mission pays at this level.</summary>
    public static int GetTaskExp(float level) =>
        Game.GetTaskLevelRewards(level).GetValueOrDefault(LevelAwardType.Exp);

    /// <summary>False when there is no table; the game then goes by two bands of its own.</summary>
    public static bool LoadFile()
    {
        if (World.Current.Catalog.Read(Resource, Parse) is { } table)
        {
            if (table.Count > 0)
                levelExpDatas = table;
            return table.Count > 0;
        }
        InitlevelExpFile();
        World.Current.Log.Error($"There is no {Resource}.");
        return false;
    }

    public static void InitlevelExpFile()
    {
        PrizeEntry[] nothing = [new(), new(), new()];
        LevelExpData band = new() { levelupReward = 2, prizeEntries = nothing, prizeEntries2 = nothing, prizeEntries3 = nothing };
        levelExpDatas = new()
        {
            [0] = band with { minLevel = 1, maxLevel = 10, expCoefficient = 29 },
            [1] = band with { minLevel = 2, maxLevel = 20, expCoefficient = 39 },
        };
    }

    /// <summary>False when there is nothing to write.</summary>
    public static bool SaveFile()
    {
        var rows = levelExpDatas.Select(static row =>
            KeyValuePair.Create(row.Key.ToString(CultureInfo.InvariantCulture), (JsonNode?)row.Value.ToJson()));
        if (levelExpDatas.Count > 0)
            Files.Write(Resource + ".txt", new JsonObject(rows).ToText());
        return levelExpDatas.Count > 0;
    }

    static Dictionary<int, LevelExpData> Parse(byte[] file)
    {
        Dictionary<int, LevelExpData> table = [];
        using var document = JsonDocument.Parse(file);
        if (document.RootElement.ValueKind == JsonValueKind.Object)
            foreach (var band in document.RootElement.EnumerateObject())
                table.Add(int.Parse(band.Name, CultureInfo.InvariantCulture), LevelExpData.Parse(band.Value.GetString()!));
        return table;
    }
}
