using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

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

    /// <summary>Of the flight.</summary>
    public float speed { get; init; }
    public float landSpeed { get; init; }
    public int spawnProbability { get; init; }
    public int minimumMeters { get; init; }
    public int coinmagnetRange { get; init; }

    /// <summary>Of reaching each tier; of a consumable the only one.</summary>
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
    public static Upgrade Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return record.ValueKind != JsonValueKind.Object
            ? new()
            : new()
            {
                name = record.Member<LanguageKey>(nameof(name)),
                nameTwoLines = record.Member<LanguageKey>(nameof(nameTwoLines)),
                description = record.Member<LanguageKey>(nameof(description)),
                mysteryBoxDescription = record.Member<LanguageKey>(nameof(mysteryBoxDescription)),
                numberOfTiers = record.Number(nameof(numberOfTiers)),
                durations = Numbers(nameof(durations), static text => float.Parse(text, CultureInfo.InvariantCulture)),
                speed = Real(nameof(speed)),
                landSpeed = Real(nameof(landSpeed)),
                spawnProbability = record.Number(nameof(spawnProbability)),
                minimumMeters = record.Number(nameof(minimumMeters)),
                coinmagnetRange = record.Number(nameof(coinmagnetRange)),
                pricesRaw = Numbers(nameof(pricesRaw), static text => int.Parse(text, CultureInfo.InvariantCulture)),
                levelPriceMultiplyer = record.Number(nameof(levelPriceMultiplyer)),
                iconName = record.Text(nameof(iconName)),
                weight = record.Number(nameof(weight)),
            };

        float Real(string field) => record.Text(field) is { Length: > 0 } number ? float.Parse(number, CultureInfo.InvariantCulture) : 0;

        T[]? Numbers<T>(string field, Converter<string, T> read) =>
            record.Text(field) is { Length: > 0 } list ? Array.ConvertAll(list.Split('-'), read) : null;
    }

    public string ToJson() =>
        new JsonObject
        {
            [nameof(name)] = name.ToString(),
            [nameof(nameTwoLines)] = nameTwoLines.ToString(),
            [nameof(description)] = description.ToString(),
            [nameof(mysteryBoxDescription)] = mysteryBoxDescription.ToString(),
            [nameof(numberOfTiers)] = numberOfTiers,
            [nameof(durations)] = string.Join('-', (durations ?? []).Select(static value => value.ToString(CultureInfo.InvariantCulture))),
            [nameof(speed)] = speed.ToString(CultureInfo.InvariantCulture),
            [nameof(landSpeed)] = landSpeed.ToString(CultureInfo.InvariantCulture),
            [nameof(spawnProbability)] = spawnProbability,
            [nameof(minimumMeters)] = minimumMeters,
            [nameof(coinmagnetRange)] = coinmagnetRange,
            [nameof(pricesRaw)] = string.Join('-', Globals.convertAllIntToString(pricesRaw ?? [])),
            [nameof(levelPriceMultiplyer)] = levelPriceMultiplyer,
            [nameof(iconName)] = iconName,
            [nameof(weight)] = weight,
        }.ToText();
}
