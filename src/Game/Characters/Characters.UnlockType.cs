namespace Laneway;

partial class Characters
{
    /// <summary>How somebody, or an outfit, is obtained.</summary>
    public enum UnlockType
    {
        free,
        symbols,
        coins,
        keys,
        subscription,
        collect,
        pay,
        firstCharge,
        sign,
        battlepass,
        superRunner,
        charge,
        marathon,
    }
}
