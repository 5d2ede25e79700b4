namespace Laneway;

/// <summary>Whose account the player has come with.</summary>
public enum PlatFormType
{
    guest,
    facebook,
    twitter,
    google,
}
