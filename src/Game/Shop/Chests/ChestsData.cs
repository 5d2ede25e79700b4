/*
 * Keeps three tables keyed by enum: the chests, their descriptions and the looks of prizes.
 * LoadFile fills them from the catalog; before that they are empty and the getters return null.
 * Load and Save share one format, an object with the enum names as properties and a JSON text as
 * the value of each, which Parse and ToJson of the row's type handle.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>What chests hold, how the shop describes them, and how each prize looks.</summary>
public static class ChestsData
{
    const string Folder = "Text/Chest/";
    static readonly PerWorld<Dictionary<ChestType, Chest>> _chests = new(static () => []);
    static readonly PerWorld<Dictionary<ChestType, ChestTemplate>> _chestTemplates = new(static () => []);
    static readonly PerWorld<Dictionary<PrizeEntryType, PrizeEntryTemplate>> _prizeEntryTemplates = new(static () => []);

    public static Dictionary<ChestType, Chest> chests
    {
        get => _chests.Value;
        set => _chests.Value = value;
    }
    public static Dictionary<ChestType, ChestTemplate> chestTemplates
    {
        get => _chestTemplates.Value;
        set => _chestTemplates.Value = value;
    }
    public static Dictionary<PrizeEntryType, PrizeEntryTemplate> prizeEntryTemplates
    {
        get => _prizeEntryTemplates.Value;
        set => _prizeEntryTemplates.Value = value;
    }

    /// <summary>False when a table is missing.</summary>
    public static bool LoadFile()
    {
        // All three are loaded before the check, so each missing file gets its own line in the
        // log. A file without a known row counts as missing too.
        LoadChestFile();
        LoadChestTemplateFile();
        LoadPrizeEntryTemplateFile();
        return chests.Count > 0 && chestTemplates.Count > 0 && prizeEntryTemplates.Count > 0;
    }

    /// <summary>
    /// When the file is missing, an empty table replaces the old one, so callers never meet a null
    /// table.
    /// </summary>
    public static void LoadChestFile() => chests = Load<ChestType, Chest>("chest", Chest.Parse) ?? [];

    public static void LoadChestTemplateFile() =>
        chestTemplates = Load<ChestType, ChestTemplate>("chestTemplate", ChestTemplate.Parse) ?? [];

    public static void LoadPrizeEntryTemplateFile() =>
        prizeEntryTemplates = Load<PrizeEntryType, PrizeEntryTemplate>("prizeEntryTemplate", PrizeEntryTemplate.Parse) ?? [];

    /// <summary>Null when the table has no such chest.</summary>
    public static Chest? GetChest(ChestType type) => chests.GetValueOrDefault(type);

    public static ChestTemplate? GetChestTemplate(ChestType type) => chestTemplates.GetValueOrDefault(type);

    public static PrizeEntryTemplate? GetPrizeEntryTemplate(PrizeEntryType type) => prizeEntryTemplates.GetValueOrDefault(type);

    public static void SaveChestFile() => Save("chest", chests, static chest => chest.ToJson());

    public static void SaveChestTemplateFile() => Save("chestTemplate", chestTemplates, static template => template.ToJson());

    public static void SavePrizeEntryTemplateFile() =>
        Save("prizeEntryTemplate", prizeEntryTemplates, static template => template.ToJson());

    static Dictionary<TKey, T>? Load<TKey, T>(string name, Func<string, T> parse)
        where TKey : struct, Enum
    {
        // Null means that nothing was read; it is logged here and turned into an empty table by
        // the callers.
        var table = World.Current.Catalog.Read(Folder + name, Read);
        if (table is null)
            World.Current.Log.Error($"The {name} file is not exist at /{name}.");
        return table;

        // Other names are left to newer games.
        Dictionary<TKey, T> Read(byte[] file)
        {
            Dictionary<TKey, T> rows = [];
            using var document = JsonDocument.Parse(file);
            // Goes through the enum and not through the file: a property "Gold" becomes
            // ChestType.Gold, and a kind without a property gets no row, so its getter returns
            // null. Renaming an enum member would therefore lose its row.
            foreach (var kind in Enum.GetValues<TKey>())
                if (document.RootElement.TryGetProperty(kind.ToString(), out var row))
                    rows.Add(kind, parse(row.GetString()!));
            return rows;
        }
    }

    static void Save<TKey, T>(string name, Dictionary<TKey, T> table, Func<T, string> write)
        where TKey : struct, Enum
    {
        // Each row becomes a string that holds JSON, not a nested object, because Read takes it
        // with GetString.
        var rows = table.Select(row => KeyValuePair.Create(row.Key.ToString(), (JsonNode?)write(row.Value)));
        Files.Write($"{Folder}{name}.txt", new JsonObject(rows).ToText());
    }
}
