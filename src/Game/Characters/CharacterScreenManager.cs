namespace Laneway;

/// <summary>Which characters are shown and chosen.</summary>
public sealed class CharacterScreenManager : IService
{
    /// <summary>Makes the character and its outfit the ones that play.</summary>
    public void SelectCharacter(Characters.CharacterType character, int themeIndex, bool trial) { }
}
