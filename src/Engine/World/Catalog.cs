using System.Collections.Concurrent;

namespace Engine;

/// <summary>Everything that the game asks for by name, letter case ignored; all worlds of the process may share it.</summary>
public sealed class Catalog
{
    readonly Dictionary<string, Func<Node>> templates = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, ShelvedModel> models = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, Lazy<Clip>> clips = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, Lazy<Sound>> sounds = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, Lazy<Drawing>> drawings = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, List<string>> labels = new(StringComparer.OrdinalIgnoreCase);
    readonly List<ShippedFiles> folders = [];
    readonly ConcurrentDictionary<string, Lazy<object?>> records = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>A scene, screen, popup, piece or other template, which is built anew each time.</summary>
    public void Add(string name, Func<Node> build, params ReadOnlySpan<string> labels) => Add(templates, name, build, labels);

    /// <summary>Built once, on first use, like all that follows.</summary>
    public void Add(string name, Func<Model> build, params ReadOnlySpan<string> labels) =>
        Add(models, name, new(build, passes: false), labels);

    /// <summary>One of many that are seen for a while: it is let go when nobody shows it any more.</summary>
    public void AddPassing(string name, Func<Model> build, params ReadOnlySpan<string> labels) =>
        Add(models, name, new(build, passes: true), labels);

    public void Add(string name, Func<Clip> build, params ReadOnlySpan<string> labels) => Add(clips, name, new(build), labels);

    public void Add(string name, Func<Sound> record, params ReadOnlySpan<string> labels) => Add(sounds, name, new(record), labels);

    public void Add(string name, Func<Drawing> draw, params ReadOnlySpan<string> labels) => Add(drawings, name, new(draw), labels);

    /// <summary>The files of a folder, by path without ending.</summary>
    public void AddFiles(string folder) => folders.Add(new(folder));

    public bool Has(string name) =>
        templates.ContainsKey(name)
        || models.ContainsKey(name)
        || clips.ContainsKey(name)
        || sounds.ContainsKey(name)
        || drawings.ContainsKey(name)
        || folders.Exists(folder => folder.Has(name));

    public Model? Model(string name) => models.GetValueOrDefault(name)?.Value;

    /// <summary>Whether a model can be shown at once.</summary>
    public bool IsBuilt(string model) => models.GetValueOrDefault(model) is { IsBuilt: true };

    /// <summary>Whether a drawing can be shown at once.</summary>
    public bool IsDrawn(string drawing) => drawings.GetValueOrDefault(drawing) is { IsValueCreated: true };

    public Clip? Clip(string name) => clips.GetValueOrDefault(name)?.Value;

    public Sound? Sound(string name) => sounds.GetValueOrDefault(name)?.Value;

    public Drawing? Drawing(string name) => drawings.GetValueOrDefault(name)?.Value;

    public string? Text(string path) => folders.Select(folder => folder.Text(path)).FirstOrDefault(static text => text is not null);

    public byte[]? Bytes(string path) => folders.Select(folder => folder.Bytes(path)).FirstOrDefault(static bytes => bytes is not null);

    /// <summary>What a file says, read once for all worlds; null when there is no such file. One that makes no sense is named.</summary>
    /// <exception cref="InvalidDataException"/>
    public T? Read<T>(string path, Func<byte[], T?> read)
        where T : class
    {
        if (!records.TryGetValue(path, out var record))
        {
            if (Bytes(path) is not { } bytes)
                return null;
            record = records.GetOrAdd(path, new Lazy<object?>(() => Parse(path, bytes, read)));
        }
        return (T?)record.Value;
    }

    static T? Parse<T>(string path, byte[] bytes, Func<byte[], T?> read)
    {
        try
        {
            return read(bytes);
        }
        catch (Exception fault)
        {
            throw new InvalidDataException($"{path}: {fault.Message}", fault);
        }
    }

    /// <summary>Names of all that was added with this label, in order.</summary>
    public IReadOnlyList<string> Labelled(string label) => labels.GetValueOrDefault(label) ?? [];

    /// <summary>A new object from a template, awake below its parent; none when there is no such template.</summary>
    public Node? Make(string template, Node parent)
    {
        var node = Build(template);
        if (node is not null)
            parent.Add(node);
        return node;
    }

    /// <summary>Builds a template and hands it over in a later frame, not yet hung in; none when there is no such template.</summary>
    public void Load(string template, Action<Node?> done) => World.Current.Post(() => done(Build(template)));

    internal bool HasTemplate(string name) => templates.ContainsKey(name);

    internal Node? Build(string template) => templates.GetValueOrDefault(template)?.Invoke();

    void Add<T>(Dictionary<string, T> shelf, string name, T thing, ReadOnlySpan<string> labels)
    {
        shelf.Add(name, thing);
        foreach (var label in labels)
            if (this.labels.TryGetValue(label, out var names))
                names.Add(name);
            else
                this.labels[label] = [name];
    }
}
