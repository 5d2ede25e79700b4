namespace Laneway;

/// <summary>What the wheel of fortune may stop at.</summary>
public enum WheelRewardType
{
    Coin,
    Key,
    Scorebooster,
    Headstart,
    LeeSymbol,
    TurtlefokSymbol,
    SEB,
    MEB,
    LEB,
    VampireSymbol,
    WorkSymbol,
}
