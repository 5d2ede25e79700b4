namespace Laneway;

/// <summary>Power-ups and what else the player picks up, stocks or upgrades. Profiles hold the names.</summary>
public enum PropType
{
    _notset,
    helmet,
    headstart2000,
    scorebooster,
    chest,
    superchest,
    flypack,
    supershoes,
    coinmagnet,
    doubleMultiplier,
    springJump,
    letters,
    gem,
    skiptask1,
    skiptask2,
    skiptask3,
}
