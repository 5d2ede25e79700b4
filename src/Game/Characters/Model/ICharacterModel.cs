namespace Laneway;

/// <summary>A figure on whose bones things can be put.</summary>
public interface ICharacterModel
{
    Node BoneHead { get; }
    Node BoneHelmet { get; }
    Node BoneRightHand { get; }
}
