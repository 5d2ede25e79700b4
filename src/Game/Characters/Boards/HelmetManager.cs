using static Laneway.Helmets;

namespace Laneway;

/// <summary>Knows which boards the player has, which he may have now, and which one he rides.</summary>
public sealed class HelmetManager : IService
{
    /// <summary>The player has chosen a board.</summary>
    public event Action? OnDisplayedHelmetChange;

    /// <summary>The one that the boards' screen shows.</summary>
    public HelmType currentlyDisplayedHelmet { get; set; }

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>The board of the day.</summary>
    public HelmType Tried => Game.helmetTypes[Player.helmetIndex % Game.helmetTypes.Length];

    public HelmType CurrentlyEquippedHelmet => Wedn ? Tried : Player.currentHelmet;

    /// <summary>He rides a board that is not his.</summary>
    public bool Wedn => IsTrialDay && Player.OnTryingHelmet && !isHelmetUnlocked(Tried);

    /// <summary>On Wednesdays everybody may try a board, from the first news of such days on.</summary>
    public bool IsTrialDay => Prefs.Has("HadShowActivityPopup") && Game.Found?.dayOfWeek == DayOfWeek.Wednesday;

    public bool isHelmetUnlocked(HelmType board) =>
        helmData.GetValueOrDefault(board).unlockType == UnlockType.alwaysUnlocked || Player.helmetUnlockStatus.GetValueOrDefault(board);

    /// <summary>He can see how to get it: it is no secret, and its season is on.</summary>
    public bool isHelmActive(HelmType board) =>
        helmData[board] is var record
        && record.unlockType != UnlockType.hiddenUntillUnlocked
        && (!record.hasOnlineSettings
            || BattlePassManager.Instance.campaignInfoFromServer
            && record.BattlePassSeason == BattlePassManager.CurSeasonName
            && HelmtStartAvailabilityDate(board) < World.Current.Clock.LocalNow
            && World.Current.Clock.LocalNow < HelmetExpirationDate(board));

    public DateTime HelmtStartAvailabilityDate(HelmType board) => BattlePassManager.Instance.startPackTime;

    public DateTime HelmetExpirationDate(HelmType board) => BattlePassManager.Instance.endPackTime;

    public DateTime DefaultExpirationDateForHelmet(HelmType board) => helmData[board].defaultExpirationDate;

    /// <summary>Below zero when its season is over.</summary>
    public TimeSpan HelmetExpirationTimespan(HelmType board) => HelmetExpirationDate(board) - World.Current.Clock.LocalNow;

    /// <summary>The boards' screen goes to the one that he rides now.</summary>
    public void SelectHelmet()
    {
        HelmScreen.forceCenterOnCurrentlySelectedHelmet = true;
        OnDisplayedHelmetChange.Raise();
    }
}
