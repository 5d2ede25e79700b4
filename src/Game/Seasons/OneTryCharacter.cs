namespace Laneway;

/// <summary>A runner who may be tried.</summary>
/// <param name="pobliProbability">How likely he is, beside the others.</param>
public sealed class OneTryCharacter(Characters.CharacterType character, int pobliProbability)
{
    public const int Uses = 3;

    public Characters.CharacterType character { get; } = character;
    public int pobliProbability { get; } = pobliProbability;

    /// <summary>How often he may still be turned down.</summary>
    public int NotUseCount { get; set; } = Uses;
}
