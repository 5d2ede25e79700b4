/*
 * Holds the mission tables of the current world and moves them between memory and text files.
 * LoadFiles must run before the tables are of use, as they start out empty. TasksManager numbers
 * the sets through both lists, the story first and the repeatable ones after it, so the length of
 * the story decides which repeatable set a number means. The save methods write the nested form
 * that the parsers expect, and the two sides must change together.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>The sets of three missions, and how each kind of mission counts.</summary>
public static class TasksData
{
    const string Folder = "Text/Task/";
    static readonly PerWorld<Dictionary<TaskType, TaskTemplate>> _taskTemplates = new(static () => []);
    static readonly PerWorld<Task[][]> _repeatableTasks = new(static () => []);
    static readonly PerWorld<Task[][]> _singleuseTasks = new(static () => []);

    public static Dictionary<TaskType, TaskTemplate> taskTemplates
    {
        get => _taskTemplates.Value;
        set => _taskTemplates.Value = value;
    }

    /// <summary>They come after the story, over and over.</summary>
    public static Task[][] repeatableTasks
    {
        get => _repeatableTasks.Value;
        set => _repeatableTasks.Value = value;
    }

    /// <summary>The sets of the story, one after another.</summary>
    public static Task[][] singleuseTasks
    {
        get => _singleuseTasks.Value;
        set => _singleuseTasks.Value = value;
    }

    /// <summary>False when a table is missing.</summary>
    public static bool LoadFiles()
    {
        // All three are tried even if one fails, so each missing table gets its own line in the
        // log. A missing one becomes empty rather than null, and an empty one makes the result
        // false too.
        repeatableTasks = Load("repeatableTasks", ParseSets) ?? [];
        singleuseTasks = Load("storylineTasks", ParseSets) ?? [];
        taskTemplates = Load("taskTemplates", ParseTemplates) ?? [];
        return repeatableTasks.Length > 0 && singleuseTasks.Length > 0 && taskTemplates.Count > 0;
    }

    public static void SaveRepeatableTasks() => SaveSets("repeatableTasks", repeatableTasks);

    public static void SaveStorylineTasks() => SaveSets("storylineTasks", singleuseTasks);

    public static void SaveTaskTemplates()
    {
        // Each template is stored as a string that holds JSON, not as a nested object, because
        // ParseTemplates reads it with GetString.
        var rows = taskTemplates.Select(static row => KeyValuePair.Create(row.Key.ToString(), (JsonNode?)row.Value.ToJson()));
        Files.Write(Folder + "taskTemplates.txt", new JsonObject(rows).ToText());
    }

    static T? Load<T>(string name, Func<byte[], T?> parse)
        where T : class
    {
        var table = World.Current.Catalog.Read(Folder + name, parse);
        if (table is null)
            World.Current.Log.Error($"The file is not exist. ({Folder}{name})");
        return table;
    }

    static Task[][]? ParseSets(byte[] file) => TableFields.Rows(file, ParseSet);

    /// <summary>
    /// A set is the text of an array whose elements are again strings, each with the JSON of one
    /// task. Fewer than three elements throw; further ones are ignored.
    /// </summary>
    static Task[] ParseSet(string text)
    {
        using var document = JsonDocument.Parse(text);
        var tasks = document.RootElement;
        return [Parse(tasks[0]), Parse(tasks[1]), Parse(tasks[2])];

        static Task Parse(JsonElement task) => Task.Parse(task.GetString()!);
    }

    /// <summary>
    /// Add throws if two rows name the same kind, so a duplicate does not silently replace the
    /// first.
    /// </summary>
    static Dictionary<TaskType, TaskTemplate> ParseTemplates(byte[] file)
    {
        Dictionary<TaskType, TaskTemplate> table = [];
        using var document = JsonDocument.Parse(file);
        foreach (var row in document.RootElement.EnumerateObject())
            table.Add(TableFields.Member<TaskType>(row.Name), TaskTemplate.Parse(row.Value.GetString()!));
        return table;
    }

    /// <summary>
    /// Texts are nested twice: tasks become strings in an array, and that array becomes a string in
    /// the outer one.
    /// </summary>
    static void SaveSets(string name, Task[][] sets)
    {
        var texts = sets.Select(static set => (JsonNode?)new JsonArray([.. set.Select(static task => (JsonNode?)task.ToJson())]).ToText());
        Files.Write($"{Folder}{name}.txt", new JsonArray([.. texts]).ToText());
    }
}
