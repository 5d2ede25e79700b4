using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>What a day's first visit pays.</summary>
public sealed record DailyLandingAward
{
    public enum DailyLandingRewardType
    {
        Coins,
        Chest,
        Keys,
        Character,
        Helmet,
        ScoreBooster,
        HeadSprint,
    }

    public DailyLandingRewardType type { get; init; }
    public int Amount { get; init; } = 1;
    public ChestType chestType { get; init; }
    public Characters.CharacterType characterType { get; init; } = Characters.CharacterType.none;

    /// <summary>0 is the character itself, else an outfit.</summary>
    public int characterThemeIndex { get; init; }
    public Helmets.HelmType helmetType { get; init; } = Helmets.HelmType.notset;

    /// <summary>Says who or what is given.</summary>
    public bool IsWhole =>
        type switch
        {
            DailyLandingRewardType.Character => characterType is not Characters.CharacterType.none,
            DailyLandingRewardType.Helmet => helmetType is not (Helmets.HelmType.notset or Helmets.HelmType.none),
            _ => Amount > 0,
        };

    /// <summary>What is left out or unknown keeps its default.</summary>
    public static DailyLandingAward Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        var normal = new DailyLandingAward();
        DailyLandingAward award = new()
        {
            type = Member(nameof(type), normal.type),
            Amount = Number(nameof(Amount), normal.Amount),
            chestType = Member(nameof(chestType), normal.chestType),
            characterType = Member(nameof(characterType), normal.characterType),
            characterThemeIndex = Number(nameof(characterThemeIndex), 0),
            helmetType = Member(nameof(helmetType), normal.helmetType),
        };
        if (!award.IsWhole)
            World.Current.Log.Error(text + "Parse Error.");
        return award;

        int Number(string field, int fallback) => record.TryGetProperty(field, out _) ? record.Number(field) : fallback;

        T Member<T>(string field, T fallback)
            where T : struct, Enum
        {
            if (record.Text(field) is not { } name)
                return fallback;
            if (TableFields.TryMember<T>(name, out var value))
                return value;
            World.Current.Log.Error(text + "Parse Error.");
            return fallback;
        }
    }

    public string ToJson() =>
        new JsonObject
        {
            [nameof(type)] = type.ToString(),
            [nameof(Amount)] = Amount,
            [nameof(chestType)] = chestType.ToString(),
            [nameof(characterType)] = characterType.ToString(),
            [nameof(characterThemeIndex)] = characterThemeIndex,
            [nameof(helmetType)] = helmetType.ToString(),
        }.ToText();
}
