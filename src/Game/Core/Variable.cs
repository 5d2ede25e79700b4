namespace Laneway;

/// <summary>A value that tells when it changes.</summary>
public sealed class Variable<T>(T value)
{
    T value = value;

    public event Action<T>? OnChange;

    public T Value
    {
        get => value;
        set
        {
            var changed = !EqualityComparer<T>.Default.Equals(this.value, value);
            this.value = value;
            if (changed)
                NotifyOnChange();
        }
    }

    /// <summary>Tells what there is to those who have only just begun to listen.</summary>
    public void FireOnChange() => NotifyOnChange();

    public void NotifyOnChange() => OnChange.Raise(value);
}
