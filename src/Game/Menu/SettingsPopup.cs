namespace Laneway;

/// <summary>Name, sound, language and gift codes.</summary>
public sealed class SettingsPopup : Component
{
    /// <summary>Brings all that it says up to date.</summary>
    public void Show() { }
}
