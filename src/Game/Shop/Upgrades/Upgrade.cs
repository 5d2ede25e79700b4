using System.Globalization;

namespace Laneway;

/// <summary>What a power-up or a consumable does and costs, tier by tier.</summary>
public sealed record Upgrade
{
    public LanguageKey name { get; init; }
    public LanguageKey nameTwoLines { get; init; }
    public LanguageKey description { get; init; }
    public LanguageKey mysteryBoxDescription { get; init; }
    public int numberOfTiers { get; init; }

    /// <summary>Seconds at each tier; of the score booster, what it adds to the multiplier.</summary>
    public float[]? durations { get; init; }

    /// <summary>How fast the runner flies with it.</summary>
    public float speed { get; init; }
    public float landSpeed { get; init; }
    public int spawnProbability { get; init; }
    public int minimumMeters { get; init; }
    public int coinmagnetRange { get; init; }

    /// <summary>What each tier costs; of a consumable the only price.</summary>
    public int[]? pricesRaw { get; init; }

    /// <summary>Added for each mission set of the story that is done.</summary>
    public int levelPriceMultiplyer { get; init; }
    public string? iconName { get; init; }
    public int weight { get; init; }

    public LanguageKey GetName() => string.IsNullOrEmpty(Strings.Get(nameTwoLines)) ? name : nameTwoLines;

    /// <summary>Coins to reach the tier, more with each mission set of the story; -1 when there is no such tier.</summary>
    public int getPrice(int tier) =>
        tier < pricesRaw?.Length
            ? pricesRaw[tier] + levelPriceMultiplyer * Math.Clamp(PlayerInfo.Instance.currentTaskSet, 0, TasksData.singleuseTasks.Length)
            : -1;

    /// <summary>An empty record for a text that is none.</summary>
    public static Upgrade Parse(string text) => RecordText.Read<Upgrade>(text);

    public string ToJson() => RecordText.Write(this);
}
