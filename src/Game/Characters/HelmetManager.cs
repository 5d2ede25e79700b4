using static Laneway.Helmets;

namespace Laneway;

/// <summary>Knows which boards the player has and which one he rides.</summary>
public sealed class HelmetManager : IService
{
    static PlayerInfo Player => PlayerInfo.Instance;

    static HelmType Tried => Game.helmetTypes[Player.helmetIndex % Game.helmetTypes.Length];

    public HelmType CurrentlyEquippedHelmet => Wedn ? Tried : Player.currentHelmet;

    /// <summary>He rides a board that is not his.</summary>
    public bool Wedn =>
        Prefs.Has("HadShowActivityPopup")
        && Game.Instance.dayOfWeek == DayOfWeek.Wednesday
        && Player.OnTryingHelmet
        && !isHelmetUnlocked(Tried);

    public bool isHelmetUnlocked(HelmType board) =>
        helmData.GetValueOrDefault(board).unlockType == UnlockType.alwaysUnlocked || Player.helmetUnlockStatus.GetValueOrDefault(board);
}
