namespace Laneway;

/// <summary>A figure that only stands there: there may be many.</summary>
public sealed class CharacterModelSample : Component, ICharacterModel
{
    public required AssetCustomize customize;
    public required Node _boneHead;
    public required Node _boneHelmet;
    public required Node _boneRightHand;

    public Node BoneHead => _boneHead;
    public Node BoneHelmet => _boneHelmet;
    public Node BoneRightHand => _boneRightHand;
}
