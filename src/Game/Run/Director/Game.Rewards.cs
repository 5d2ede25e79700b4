using static Laneway.Characters;

namespace Laneway;

public sealed partial class Game
{
    /// <summary>Characters and boards that take turns in being featured on a weekday.</summary>
    public static readonly CharacterType[] characterTypes =
        [CharacterType.strong, CharacterType.nijia, CharacterType.frank, CharacterType.yutani];
    public static readonly Helmets.HelmType[] helmetTypes =
    [
        Helmets.HelmType.magiccarpet,
        Helmets.HelmType.pop,
        Helmets.HelmType.arrow,
        Helmets.HelmType.bluesea,
        Helmets.HelmType.carrot,
        Helmets.HelmType.mrSkull,
        Helmets.HelmType.rainbow,
        Helmets.HelmType.nightSky,
    ];

    /// <summary>A character was won during the run and waits to be celebrated.</summary>
    public bool IngameUnlockChar;

    /// <summary>What a mission pays at this level.</summary>
    public static Dictionary<LevelExpManager.LevelAwardType, int> GetTaskLevelRewards(float level) =>
        LevelExpManager.BandOf(level)?.levelAwards.ToDictionary(static award => award.levelAwardType, static award => award.awardNum) ?? [];

    public float GetExpCoefficient(int level) => player.GetExpCoefficient(level);

    public float GetExpCoefficient() => GetExpCoefficient(player.amountOfLevel);

    public string GetCountryCode() =>
        CountryCodeUpdate.Found is { Code.Length: > 0 } found ? found.Code : ServerManager.Instance.CountryCode?.Value ?? "NotSet@2x";

    /// <summary>Gives the character to a player who does not have him; false when he does.</summary>
    public bool UnlockCricket()
    {
        const CharacterType cricket = CharacterType.cricket;
        if (player.IsCollectionComplete(cricket))
            return false;
        player.StatisticsRoles(cricket, 0);
        player.CollectSymbol(cricket, characterData[cricket].Price - player.GetCollectedSymbols(cricket) + 1);
        TasksManager.Instance.PlayerDidThis(TaskTarget.HaveCharacters, 1);
        return true;
    }

    /// <summary>The result of the run has come, where he can be.</summary>
    public void CheckUnlockCharInGame()
    {
        if (IngameUnlockChar)
            UIScreenController.Instance.ShowUnlockAnimationForCharacter(CharacterType.cricket, 0, popup: false, queueChest: false);
        IngameUnlockChar = false;
    }
}
