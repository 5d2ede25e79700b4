namespace Laneway;

/// <summary>Where a reward comes from.</summary>
public enum CelebrationRewardOrigin
{
    Notset,
    Chest,
    SuperChest,
    CharacterUnlock,
    HelmetUnlock,
    NewHighScore,
    ChestMini,
    CharacterAndHelmetUnlock,
}
