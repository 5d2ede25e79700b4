namespace Laneway;

/// <summary>Where the player chooses his character.</summary>
public sealed class CharacterScreen : Component
{
    static readonly PerWorld<bool> forceRefresh = new();

    /// <summary>The season has ended: what is for sale has changed.</summary>
    public static bool forceRefreshOnCharacterScreen
    {
        get => forceRefresh.Value;
        set => forceRefresh.Value = value;
    }
}
