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
        if (World.Current.Catalog.Read(Resource, Parse) is not { Length: > 0 } table)
            return false;
        characterData = new(table.Length);
        _characterOrder.Value = new(table.Length);
        foreach (var (character, model) in table)
        {
            characterData.Add(character, model);
            characterOrder.Add(CharacterType.slick); // stays where nobody claims the place
        }
        foreach (var (character, model) in table)
            characterOrder[model.order] = character;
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

    static (CharacterType, Model)[]? Parse(byte[] file) =>
        TableFields.Rows(
            file,
            static (name, text) =>
                (TableFields.Member<CharacterType>(name), Model.Parse(text) ?? throw new InvalidDataException($"{name} is empty."))
        );
}
