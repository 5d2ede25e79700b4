namespace Laneway;

/// <summary>What a celebration shows and pays.</summary>
public enum CelebrationRewardType
{
    _notset,
    coins,
    powerup,
    symbol,
    trophy,
    medal,
    keys,
    specialHelm,
    character,
    highscore,
    topRun,
    characterHelm,
    trialCharacter,
    trialHelm,
}
