namespace Laneway;

/// <summary>What can be given to the player; tables hold the numbers.</summary>
public enum RewardType
{
    notset,
    coins,
    keys,
    headstart2000,
    scorebooster,
    leeSymbol,
    turtlefokSymbol,
    helmet,
    seb,
    meb,
    leb,
    collect,
    NormalChest,
    SliverChest,
    bp_helmet,
    bp_role,
    vampireSymbol,
    workerSymbol,
    daibi,
    bp_icon,
    slotTickt,
}
