namespace Laneway;

public sealed partial class CharacterScaler
{
    /// <summary>The screens whose figures are cleared together.</summary>
    public enum ScaleAnchorType
    {
        /// <summary>The runners' and the boards' screen.</summary>
        CharacterAnchor,
        GameOverAnchor,

        /// <summary>Offers, gifts and seasons.</summary>
        TutorialPupupAnchor,
        CelebrationPopupAnchor,
        BondSystemAnchor,
        LevelupAnchor,
        TeamworkAnchor,
        CharInfoAnchor,
    }
}
