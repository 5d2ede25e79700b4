using System.Text;
using System.Text.Json.Nodes;
using CharacterType = Laneway.Characters.CharacterType;

namespace Laneway;

/// <summary>The outfits of everybody who has more than the usual one. That has number 0 and no entry here.</summary>
public static class CharacterThemes
{
    const string Resource = "Text/CharacterThemes";
    static readonly PerWorld<Dictionary<CharacterType, CharacterTheme[]>> _characterCustomThemes = new(static () => []);

    /// <summary>Empty until the game has loaded it.</summary>
    public static Dictionary<CharacterType, CharacterTheme[]> characterCustomThemes
    {
        get => _characterCustomThemes.Value;
        set => _characterCustomThemes.Value = value;
    }

    /// <summary>False when there is no table.</summary>
    public static bool LoadFile()
    {
        if (World.Current.Catalog.Read(Resource, Parse) is not { } table)
            return false;
        characterCustomThemes = new(table.Length);
        foreach (var (character, themes) in table)
            characterCustomThemes.Add(character, themes);
        return true;
    }

    /// <summary>Writes the table as <see cref="LoadFile"/> reads it.</summary>
    public static void SaveFile()
    {
        var rows = characterCustomThemes.Select(static row => KeyValuePair.Create(row.Key.ToString(), (JsonNode?)ToText(row.Value)));
        Files.Write(Resource + ".txt", new JsonObject(rows).ToText());
    }

    /// <summary>Null for somebody without an entry.</summary>
    public static IReadOnlyList<CharacterTheme>? TryGetCustomThemesForChar(CharacterType character) =>
        characterCustomThemes.GetValueOrDefault(character);

    /// <summary>Null for the usual outfit, and for one that is not there.</summary>
    public static CharacterTheme? GetThemeForCharacter(CharacterType character, int index) =>
        TryGetCustomThemesForChar(character) is { } themes && index > 0 && index <= themes.Count ? themes[index - 1] : null;

    static (CharacterType, CharacterTheme[])[]? Parse(byte[] file) =>
        TableFields.Rows(
            file,
            static (name, text) =>
                (TableFields.Member<CharacterType>(name), TableFields.Rows(Encoding.UTF8.GetBytes(text), CharacterTheme.Parse) ?? [])
        );

    static string ToText(CharacterTheme[] themes) =>
        new JsonArray([.. themes.Select(static theme => (JsonNode)theme.ToJson())]).ToText();
}
