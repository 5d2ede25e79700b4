namespace Laneway;

partial class Characters
{
    /// <summary>How precious somebody is; the names are also those of the badges.</summary>
    public enum Quality
    {
        None,
        role_S,
        role_A,
        role_B,
        role_C,
    }
}
