namespace Laneway;

/// <summary>What a chest can hold; tables hold names and numbers.</summary>
public enum PrizeEntryType
{
    Coin,
    Key,
    TurtlefokSymbol,
    LeeSymbol,
    Headspirnt,
    Scorebooster,
    Helmet,
    SEB,
    MEB,
    LEB,
    VampireSymbol,
    WorkerSymbol,
    None,
}
