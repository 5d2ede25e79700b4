/*
 * Holders are kept in a set, and OnChange is raised by them only when the set becomes empty or
 * stops being so.
 */
namespace Laneway;

/// <summary>True as long as anybody holds it.</summary>
public sealed class VariableBool
{
    /// <summary>
    /// Whoever adds himself twice is gone after one Remove.
    /// </summary>
    readonly HashSet<object> objects = [];

    public event Action<bool>? OnChange;

    public bool Value { get; private set; }

    public void Add(object holder)
    {
        objects.Add(holder);
        UpdateValue();
    }

    public void Remove(object holder)
    {
        objects.Remove(holder);
        UpdateValue();
    }

    public void Clear()
    {
        objects.Clear();
        UpdateValue();
    }

    public void NotifyOnChange() => OnChange.Raise(Value);

    void UpdateValue()
    {
        // A second holder makes the count 2, but Value is true already: no event.
        if (Value == objects.Count > 0)
            return;
        Value = !Value;
        NotifyOnChange();
    }
}
