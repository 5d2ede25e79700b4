namespace Laneway;

/// <summary>Runs in a team of characters.</summary>
public sealed class TeamWorkData : Component
{
    /// <summary>This run is a team's.</summary>
    public static bool InTeamWorkGame
    {
        get => Prefs.Get("InTeamWorkGame", 0) == 1;
        set => Prefs.Set("InTeamWorkGame", value ? 1 : 0);
    }

    /// <summary>The team has reached the highest prize.</summary>
    public static bool AredayDidHightestScore => false;

    public Characters.CharacterType LastSelectCharacter { get; set; }
}
