/*
 * Takes what happened elsewhere in the game and queues it as news. FirstStep subscribes to the
 * missions and to the symbols; the other public methods are called directly, and each wraps its
 * text in a SlideIn whose type decides the look in Show. QueueSlideIn drops news equal to the last
 * that waits, so the same hint asked for repeatedly doesn't pile up.
 */
namespace Laneway;

public sealed partial class UISliderInController
{
    /// <summary>
    /// Without a screen controller this is false, and the news is let through.
    /// </summary>
    static bool IsGameOver => UIScreenController.Found?.GetTopScreenName() == "GameoverUI";

    protected override void FirstStep()
    {
        PlayerInfo.Instance.OnSymbolCollected += OnSymbolPickUp;
        var missions = TasksManager.Instance;
        missions.onTaskComplete += OnTaskCompleted;
        missions.onTaskSetComplete += OnTaskSetCompleted;
        missions.onAchievementComplete += OnAchievementCompleted;
    }

    /// <summary>Whoever has the last piece of a character owns him.</summary>
    static void OnSymbolPickUp(Characters.CharacterType character)
    {
        var player = PlayerInfo.Instance;
        if (player.GetCollectedSymbols(character) >= Characters.characterData[character].Price)
            player.stats[Stat.OwnCharacters]++;
    }

    public void OnTaskCompleted(string mission)
    {
        // The sound belongs to the moment of success; the banner may still have to wait for
        // others, or for Stop to be released.
        PlayDone(always: false);
        QueueSlideIn(new(SlideInType.Task, mission));
    }

    /// <summary>
    /// The news has no payload, so two of them are equal, and the second is dropped while the first
    /// is still the last that waits.
    /// </summary>
    public void OnTaskSetCompleted() => QueueSlideIn(new(SlideInType.TaskSet));

    /// <param name="achievement">Title of the tier, its number and its kind, joined by "_".</param>
    public void OnAchievementCompleted(string achievement)
    {
        PlayDone(always: false);
        QueueSlideIn(new(SlideInType.Achievement, achievement));
    }

    public void OnBattlePassCompleted(string step)
    {
        PlayDone(always: true);
        QueueSlideIn(new(SlideInType.BattlePass, step));
    }

    public void OnDailyChallengeCompleted(string challenge) => QueueSlideIn(new(SlideInType.DailyChallenge, challenge));

    public void OnGoToDailyRank(string text) => QueueSlideIn(new(SlideInType.goToDailyRank, text));

    public void OnLetterTaskShowLetter(string text) => QueueSlideIn(new(SlideInType.lettersTask, text));

    public void OnLetterTaskShowComplete(string text) => QueueSlideIn(new(SlideInType.lettersTaskComplete, text));

    /// <summary>
    /// Show makes the text the title and leaves the line empty, so a long message can wrap to two
    /// lines.
    /// </summary>
    public void OnErrorMessage(string text) => QueueSlideIn(new(SlideInType.ErrorMessage, text));

    public void OnNeedEnoughLevel(int level) =>
        OnErrorMessage(Strings.Fill(LanguageKey.UI_SCREEN_CHARACTER_SELECT_BUTTON_LEVELLOCK, level));

    /// <summary>
    /// The same text as in OnNeedEnoughLevel, but this type puts it under the title of the bonds.
    /// </summary>
    public void OnBondNeedEnoughLevel(int level) =>
        QueueSlideIn(new(SlideInType.BondSystem, Strings.Fill(LanguageKey.UI_SCREEN_CHARACTER_SELECT_BUTTON_LEVELLOCK, level)));

    public void OnNeedEnoughSymbol(string name) => OnErrorMessage(Strings.Fill(LanguageKey.NOT_ENOUGH_UNLOCK_TIP, name));

    /// <summary>No video is ready.</summary>
    public void OnNoFreeViewPickedUp() => OnErrorMessage(Strings.Get(LanguageKey.UI_TOP_TIP_NO_ADS));

    public void OnSocreCheatingPickedUp() => OnErrorMessage(Strings.Get(LanguageKey.ABNORMAL_DATE));

    public void OnGetSuccessPickedUp() => TellUnlessGameOver(LanguageKey.UI_TOP_TIP_GOT_SUCCESSFULLY);

    public void OnNetErrorPickedUp() => TellUnlessGameOver(LanguageKey.UI_TOP_TIP_NET_ERROR);

    public void OnDataErrorPickedUp() => TellUnlessGameOver(LanguageKey.UI_TOP_TIP_NET_ERROR);

    public void OnRecodeStatusPickedUp(bool success) =>
        QueueSlideIn(
            success
                ? new(SlideInType.TopRunTip, Strings.Get(LanguageKey.UI_TOP_TIP_REDEEM_SUCCESS))
                : new(SlideInType.ErrorMessage, Strings.Get(LanguageKey.UI_TOP_TIP_REDEEM_CODE_ERROR))
        );

    /// <summary>
    /// The screen is checked when the news is asked for, not when its banner comes up.
    /// </summary>
    void TellUnlessGameOver(LanguageKey key)
    {
        if (!IsGameOver)
            OnErrorMessage(Strings.Get(key));
    }

    /// <summary>The fanfare of a new level speaks for the mission that brought it, too.</summary>
    static void PlayDone(bool always)
    {
        // With always false, a missing Game counts as not being in a run, and there is no sound.
        if ((always || Game.Found?.IsInGame.Value == true) && AudioPlayer.Found is { } audio && !audio.IsPlaying("UI_LevelUp"))
            audio.PlaySound("UI_misson_top_complete");
    }
}
