namespace Engine;

/// <summary>Everything that the game asks for by name, letter case ignored. What is built from it is built once, on first use.</summary>
public sealed class Catalog
{
    readonly Dictionary<string, Func<Node>> templates = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, Lazy<Model>> models = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, Lazy<Clip>> clips = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, Lazy<Sound>> sounds = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, Lazy<Drawing>> drawings = new(StringComparer.OrdinalIgnoreCase);

    public void Add(string name, Func<Node> build) => templates.Add(name, build);

    public void Add(string name, Func<Model> build) => models.Add(name, new(build));

    public void Add(string name, Func<Clip> build) => clips.Add(name, new(build));

    public void Add(string name, Func<Sound> record) => sounds.Add(name, new(record));

    public void Add(string name, Func<Drawing> draw) => drawings.Add(name, new(draw));

    public Model? Model(string name) => models.GetValueOrDefault(name)?.Value;

    public Clip? Clip(string name) => clips.GetValueOrDefault(name)?.Value;

    public Sound? Sound(string name) => sounds.GetValueOrDefault(name)?.Value;

    public Drawing? Drawing(string name) => drawings.GetValueOrDefault(name)?.Value;

    public Node? Make(string name, Node parent)
    {
        if (!templates.TryGetValue(name, out var build))
            return null;
        var node = build();
        parent.Add(node);
        return node;
    }
}
