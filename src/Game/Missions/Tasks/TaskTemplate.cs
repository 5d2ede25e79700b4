using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>How a kind of mission counts, and the texts that describe it.</summary>
public sealed record TaskTemplate
{
    /// <summary>{0} is the goal.</summary>
    public LanguageKey description { get; init; }
    public LanguageKey descriptionSingle { get; init; }
    public LanguageKey ultraShortDescription { get; init; }
    public LanguageKey ultraShortDescriptionSingle { get; init; }
    public TaskTarget taskTarget { get; init; }

    /// <summary>The goal must be reached within one run.</summary>
    public bool singleRun { get; init; }

    /// <summary>All tiers of an achievement count at once.</summary>
    public bool add { get; init; }
    public bool completeIfLess { get; init; }
    public bool completeIfEqual { get; init; }

    /// <summary>What to do; a goal of one has words of its own.</summary>
    /// <param name="goal">Stands for the number, for example in colour.</param>
    public string Describe(int aim, string? goal = null) =>
        aim == 1 && descriptionSingle != LanguageKey.NULL
            ? Strings.Get(descriptionSingle)
            : Strings.Fill(description, goal ?? aim.Grouped());

    public static TaskTemplate Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new()
        {
            description = record.Member<LanguageKey>(nameof(description)),
            descriptionSingle = record.Member<LanguageKey>(nameof(descriptionSingle)),
            ultraShortDescription = record.Member<LanguageKey>(nameof(ultraShortDescription)),
            ultraShortDescriptionSingle = record.Member<LanguageKey>(nameof(ultraShortDescriptionSingle)),
            taskTarget = record.Member<TaskTarget>(nameof(taskTarget)),
            singleRun = record.Flag(nameof(singleRun)),
            add = record.Flag(nameof(add)),
            completeIfLess = record.Flag(nameof(completeIfLess)),
            completeIfEqual = record.Flag(nameof(completeIfEqual)),
        };
    }

    public string ToJson() =>
        new JsonObject
        {
            [nameof(description)] = description.ToString(),
            [nameof(descriptionSingle)] = descriptionSingle.ToString(),
            [nameof(ultraShortDescription)] = ultraShortDescription.ToString(),
            [nameof(ultraShortDescriptionSingle)] = ultraShortDescriptionSingle.ToString(),
            [nameof(taskTarget)] = taskTarget.ToString(),
            [nameof(singleRun)] = singleRun,
            [nameof(add)] = add,
            [nameof(completeIfLess)] = completeIfLess,
            [nameof(completeIfEqual)] = completeIfEqual,
        }.ToText();
}
