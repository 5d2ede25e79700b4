using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>All power-ups and consumables that can be upgraded or bought.</summary>
public static class Upgrades
{
    const string Resource = "Text/Upgrades";
    static readonly PerWorld<Dictionary<PropType, Upgrade>> _upgrades = new(static () => []);

    public static Dictionary<PropType, Upgrade> upgrades
    {
        get => _upgrades.Value;
        set => _upgrades.Value = value;
    }

    /// <summary>False when there is no table.</summary>
    public static bool LoadFile()
    {
        upgrades = World.Current.Catalog.Read(Resource, Parse) ?? [];
        return upgrades.Count > 0;
    }

    public static void Save()
    {
        var rows = upgrades.Select(static row => KeyValuePair.Create(row.Key.ToString(), (JsonNode?)row.Value.ToJson()));
        Files.Write(Resource + ".txt", new JsonObject(rows).ToText());
    }

    // A broken row costs one power-up, not all that stand below it.
    static Dictionary<PropType, Upgrade> Parse(byte[] file)
    {
        Dictionary<PropType, Upgrade> table = [];
        using var document = JsonDocument.Parse(file);
        foreach (var row in document.RootElement.EnumerateObject())
            try
            {
                table[TableFields.Member<PropType>(row.Name)] = Upgrade.Parse(row.Value.GetString()!);
            }
            catch (Exception fault)
            {
                World.Current.Log.Error($"{Resource}, {row.Name}: {fault.Message}");
            }
        return table;
    }
}
