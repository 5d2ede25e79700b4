namespace Laneway;

/// <summary>What a badge can call the player to.</summary>
public enum NotificationType
{
    AchiementFinished,
    DialyLandingReward,
    TopRunUp,
    CharacterCanUnlock,
    HonourReward,
    None,
}
