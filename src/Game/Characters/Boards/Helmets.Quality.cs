namespace Laneway;

partial class Helmets
{
    /// <summary>How precious a board is; the names are also those of the badges.</summary>
    public enum Quality
    {
        None,
        role_S,
        role_A,
        role_B,
        role_C,
    }
}
