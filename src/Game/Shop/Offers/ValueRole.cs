using static Laneway.Characters;

namespace Laneway;

/// <summary>The runner of the hour: each day of the campaign brings another one, whom the player does not have.</summary>
public static class ValueRole
{
    public const string Campaign = CollectUpgradeManager.blackTitle;

    /// <summary>So long each of them is there.</summary>
    public const int Seconds = 3 * 60 * 60;

    /// <summary>Whose turn it is; a new campaign begins before the first.</summary>
    public const string Index = "BlackFiveIndex";
    static readonly CharacterType[] roles = [CharacterType.america, CharacterType.brazil, CharacterType.blackfive];

    static PlayerInfo Player => PlayerInfo.Instance;
    static TimeCoolDown Window => new("BlackFiveCoolTime", Seconds);

    /// <summary>None when his hours are over, or the player has them all.</summary>
    public static CharacterType Current
    {
        get
        {
            if (CollectUpgradeManager.Instance.GetActivePack(Campaign) is null)
                return CharacterType.none;
            if (Player.nextBlackFive)
                Advance();
            return Prefs.Get(Index, -1) is >= 0 and var index
                && index < roles.Length
                && !Player.IsCollectionComplete(roles[index])
                && !Window.IsCoolingDownOver()
                ? roles[index]
                : CharacterType.none;
        }
    }

    public static DateTime End => Window.NextFreeDTime;

    /// <summary>Whom the player has is left out.</summary>
    static void Advance()
    {
        Player.nextBlackFive = false;
        for (var i = 0; i < roles.Length; i++)
        {
            var index = (Prefs.Get(Index, -1) + 1) % roles.Length;
            Prefs.Set(Index, index);
            if (!Player.IsCollectionComplete(roles[index]))
                break;
        }
        Window.SetFreeTime();
    }
}
