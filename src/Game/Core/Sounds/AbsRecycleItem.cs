namespace Laneway;

/// <summary>Is used for a moment and then again.</summary>
public abstract class AbsRecycleItem
{
    public abstract bool IsUsing { get; }

    /// <summary>Takes it into use.</summary>
    public abstract void Retain();

    /// <summary>Others may have it.</summary>
    public abstract void Release();
}
