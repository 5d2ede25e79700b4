namespace Laneway;

/// <summary>Shows the bonds between characters.</summary>
public sealed class BondSystemPopup : Component
{
    static readonly PerWorld<int> shown = new(static () => 1);
    static readonly PerWorld<bool> isNew = new();

    /// <summary>The bond that it shows, from 1 on.</summary>
    public static int a
    {
        get => shown.Value;
        set => shown.Value = value;
    }

    /// <summary>That one has just been completed.</summary>
    public static bool shoudShowAnimation
    {
        get => isNew.Value;
        set => isNew.Value = value;
    }

    public void fresh() { }
}
