namespace Laneway;

/// <summary>What the shop offers.</summary>
public static class InAppData
{
    /// <summary>What is sold, or what a price is paid in; charge means event coins.</summary>
    public enum DataType
    {
        None,
        Coin,
        Coin_Key,
        Symbol,
        Key,
        pack,
        character,
        charge,
    }
}
