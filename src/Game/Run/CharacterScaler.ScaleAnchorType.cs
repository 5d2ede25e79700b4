namespace Laneway;

public sealed partial class CharacterScaler
{
    /// <summary>On which screen or popup the figure stands.</summary>
    public enum ScaleAnchorType
    {
        CharacterAnchor,
        GameOverAnchor,
        TutorialPupupAnchor,
        CelebrationPopupAnchor,
        BondSystemAnchor,
        LevelupAnchor,
        TeamworkAnchor,
        CharInfoAnchor,
    }
}
