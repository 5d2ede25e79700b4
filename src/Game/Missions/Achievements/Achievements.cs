/*
 * Loads, completes and saves the table of achievement tiers, which is kept per world. LoadFile
 * reads it from the resource and Init takes it from the caller; both go through Table.Of, which
 * brings it to the full 60 entries. Tasks and infos are parallel arrays, so one index serves both,
 * and both are empty until a table is set.
 */
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Twenty ladders of three tiers; tier t of achievement a is element 3a + t.</summary>
public static class Achievements
{
    public const int NUMBER_OF_ACHIEVEMENTS = 20;

    /// <summary>Of each achievement.</summary>
    public const int Tiers = 3;
    const int AllTiers = Tiers * NUMBER_OF_ACHIEVEMENTS;
    const string Resource = "Text/Task/Achievements";
    static readonly PerWorld<Table?> table = new();

    public static Task[] achievementArray => table.Value?.Tasks ?? [];
    public static AchievementInfo[] achievementInfo => table.Value?.Infos ?? [];

    /// <summary>Null when there is no table.</summary>
    public static Task[]? LoadFile()
    {
        // When the resource is missing or empty, this only logs and returns null; a table that was
        // set earlier stays in place.
        if (World.Current.Catalog.Read(Resource, Parse) is not { } read)
            World.Current.Log.Info($"The file is not exist. ({Resource})");
        else if (read.Tasks.Length == 0)
            World.Current.Log.Info($"Error, the file is empty. ({Resource})");
        else
        {
            table.Value = read;
            return read.Tasks;
        }
        return null;
    }

    /// <summary>Takes new tiers over, and fills up what they leave.</summary>
    public static void Init(params IReadOnlyList<(Task, AchievementInfo)> tiers) => table.Value = Table.Of(tiers);

    public static void SaveFile()
    {
        // Joins the two halves with the hyphen at which ParseTier splits them, so the two methods
        // must change together.
        var texts = achievementArray.Zip(achievementInfo, static (task, info) => (JsonNode?)$"{task.ToJson()}-{info.ToJson()}");
        Files.Write(Resource + ".txt", new JsonArray([.. texts]).ToText());
    }

    /// <summary>
    /// No rows give empty arrays instead of 60 blanks, which is how LoadFile recognises an empty
    /// file.
    /// </summary>
    static Table Parse(byte[] file) => TableFields.Rows(file, ParseTier) is { Length: > 0 } tiers ? Table.Of(tiers) : new([], []);

    static (Task, AchievementInfo) ParseTier(string text)
    {
        // Just the first two parts are read, so neither half may contain a hyphen itself.
        var parts = text.Split('-');
        return (Task.Parse(parts[0]), AchievementInfo.Parse(parts[1]));
    }

    sealed record Table(Task[] Tasks, AchievementInfo[] Infos)
    {
        /// <summary>
        /// Two given tiers yield 2 real entries and 58 blank ones; whatever comes after the 60th is
        /// dropped.
        /// </summary>
        public static Table Of(IReadOnlyList<(Task Task, AchievementInfo Info)> tiers) =>
            new(
                [.. Enumerable.Range(0, AllTiers).Select(i => i < tiers.Count ? tiers[i].Task : new())],
                [.. Enumerable.Range(0, AllTiers).Select(i => i < tiers.Count ? tiers[i].Info : new())]);
    }
}
