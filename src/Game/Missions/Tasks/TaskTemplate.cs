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

    public static TaskTemplate Parse(string text) => RecordText.Read<TaskTemplate>(text);

    public string ToJson() => RecordText.Write(this);
}
