namespace Service;

/// <summary>What letters, codes and prizes hold, numbered as letters name it.</summary>
public enum Goods
{
    coins = 1,
    keys,
    helmet,
    scorebooster,
    headstart2000,
    daibi,
    seb,
    turtlefokSymbol,
    leeSymbol,
    workerSymbol,
    vampireSymbol,
}
