namespace Engine;

/// <summary>Values by name that change how models look. It is shared by reference: all who show it see every change.</summary>
public sealed class Material(string name)
{
    static readonly Dictionary<string, MaterialValue> neutral = new()
    {
        ["_MainColor"] = Vector4.One,
        ["_Color"] = Vector4.One,
        ["_TintColor"] = Vector4.One,
        ["_BlendColor"] = Vector4.One,
        ["_Factor"] = 1,
        ["_CharColor"] = 1,
        ["_Gray"] = 1,
        ["_ClipUp"] = 1,
        ["_ClipUpOther"] = 1,
        ["_ClipDown"] = -1,
        ["_ClipDownOther"] = -1,
    };

    readonly Dictionary<string, MaterialValue> values = [];
    MaterialLook? look;

    public string Name { get; } = name;

    /// <summary>A value that was never set reads as the one that changes nothing.</summary>
    public MaterialValue this[string key]
    {
        get => values.TryGetValue(key, out var known) ? known : neutral.GetValueOrDefault(key);
        set
        {
            values[key] = value;
            look = null;
            Changes++;
        }
    }

    internal int Changes { get; private set; }

    public bool Has(string key) => values.ContainsKey(key);

    /// <summary>One of its own with the same values.</summary>
    public Material Copy(string name)
    {
        var copy = new Material(name);
        foreach (var (key, value) in values)
            copy.values[key] = value;
        return copy;
    }

    internal MaterialLook Look => look ??= MaterialLook.Of(this);
}
