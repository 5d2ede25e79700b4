using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Everybody who can be played, and in which order lists show them.</summary>
public static partial class Characters
{
    const string Resource = "Characters/data";
    static readonly PerWorld<Dictionary<CharacterType, Model>> _characterData = new(static () => []);
    static readonly PerWorld<List<CharacterType>> _characterOrder = new(static () => []);

    /// <summary>Empty until the game has loaded it.</summary>
    public static Dictionary<CharacterType, Model> characterData
    {
        get => _characterData.Value;
        set => _characterData.Value = value;
    }

    public static List<CharacterType> characterOrder => _characterOrder.Value;

    /// <summary>False when there is no table.</summary>
    public static bool LoadFile()
    {
        if (World.Current.Catalog.Read(Resource, Parse) is not { Count: > 0 } table)
            return false;
        characterData = new(table);
        _characterOrder.Value = [.. Order(table)];
        return true;
    }

    /// <summary>Writes the table as <see cref="LoadFile"/> reads it; false when there is nothing sound to write.</summary>
    public static bool SaveFile()
    {
        if (characterData.Count == 0 || characterData.ContainsKey(CharacterType.none))
            return false;
        var rows = characterData.Select(static row => KeyValuePair.Create(row.Key.ToString(), (JsonNode?)row.Value.ToJson()));
        Files.Write(Resource + ".txt", new JsonObject(rows).ToText());
        return true;
    }

    static Dictionary<CharacterType, Model>? Parse(byte[] file)
    {
        using var document = TableFields.Open(file);
        return document.RootElement.ValueKind == JsonValueKind.Object
            ? document.RootElement.EnumerateObject().ToDictionary(
                static row => TableFields.Member<CharacterType>(row.Name),
                static row => Model.Parse(row.Value.GetString()) ?? throw new InvalidDataException($"{Resource}: {row.Name} is empty.")
            )
            : null;
    }

    // A place that nobody claims shows the first one.
    static CharacterType[] Order(Dictionary<CharacterType, Model> table)
    {
        var order = new CharacterType[table.Count];
        foreach (var (character, model) in table)
            order[model.order] = character;
        return order;
    }
}
