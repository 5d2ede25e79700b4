/*
 * Decides, through HelmetSelectButton.StateOf, which state the button gets for a board not yet
 * owned.
 */
namespace Laneway;

partial class Helmets
{
    /// <summary>How a board is obtained.</summary>
    public enum UnlockType
    {
        alwaysUnlocked,
        free,
        coins,
        hiddenUntillUnlocked,
        keys,
        collect,
        pay,
        sign,
        battlepass,
        superRunner,
        marathon,
    }
}
