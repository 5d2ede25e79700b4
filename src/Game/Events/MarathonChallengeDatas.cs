namespace Laneway;

/// <summary>The marathon.</summary>
public sealed class MarathonChallengeDatas : Component
{
    /// <summary>This run is the marathon.</summary>
    public static bool InMarathonGame
    {
        get => Prefs.Get("InMarathonGame", 0) == 1;
        set => Prefs.Set("InMarathonGame", value ? 1 : 0);
    }

    /// <summary>A marathon is on; the server tells.</summary>
    public static bool IsOpen => false;

    /// <summary>The runner at the end of the way; none while no marathon is on.</summary>
    public static Characters.CharacterType CurrentBigRewardCharacterType => Characters.CharacterType.none;

    /// <summary>The board on the way; none while no marathon is on.</summary>
    public static Helmets.HelmType CurrentBigRewardHelmType => Helmets.HelmType.none;
}
