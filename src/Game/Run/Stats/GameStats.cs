namespace Laneway;

/// <summary>The run that is being played, in numbers; most counters advance missions. They stand until the next run.</summary>
public sealed partial class GameStats : IService
{
    /// <summary>In seconds, known once the run has ended.</summary>
    public float duration;
    public float meters;
    public int trackChanges;

    // Marks of the event pickups.
    public float LastMetersForBattlePassPickup;
    public float LastMetersForWeeklyCollectPickup;
    public int MetersForBattlePassPickupTimes;
    public int SetWeeklyCollectTimes;

    // How often something was used in this run.
    public int helmets;
    public int headstartUseInGame;
    public int scoreboosterUseInGame;
    public int adsavemeUseInGame;
    public int pauseUseInGame;
    public int gemssavemeUseInGame;
    public int sceneryViewInGame;
    public int sceneryEnterInGame;

    /// <summary>Runs of the endless kind that were ever begun.</summary>
    public int EndlessRunCount
    {
        get => Prefs.Get("__EndlessRunCount__", 0);
        set => Prefs.Set("__EndlessRunCount__", value);
    }

    /// <summary>The player has seen how the run went.</summary>
    public bool isShown;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>A new run begins.</summary>
    public void Reset()
    {
        duration = 0;
        isShown = false;
        ResetScore();
        ResetCoins();
        helmets = 0;
        headstartUseInGame = 0;
        scoreboosterUseInGame = 0;
        adsavemeUseInGame = 0;
        pauseUseInGame = 0;
        gemssavemeUseInGame = 0;
        sceneryViewInGame = 0;
        sceneryEnterInGame = 0;
        scoreBooster5Activated = false;
        scoreBoosterActivated = 0;
        meters = 0;
        LastMetersForBattlePassPickup = 0;
        LastMetersForWeeklyCollectPickup = 0;
        MetersForBattlePassPickupTimes = 0;
        SetWeeklyCollectTimes = 0;
        ResetActions();
        ResetPickups();
        var character = (Characters.CharacterType)Player.currentCharacter;
        var model = Characters.characterData[character];
        reviveCount = model.freeReviveCount;
        scoreMultiple = model.ScoreMultiple(character);
    }

    static void Change(ref int count, int value, Action? changed)
    {
        if (count == value)
            return;
        count = value;
        changed.Raise();
    }

    /// <summary>Tells the missions of something done; 0 is no deed but a counter that starts anew.</summary>
    static void Did(int value, params ReadOnlySpan<TaskTarget> targets)
    {
        if (value != 0)
            Report(1, targets);
    }

    static void Report(int magnitude, params ReadOnlySpan<TaskTarget> targets)
    {
        foreach (var target in targets)
            TasksManager.Instance.PlayerDidThis(target, magnitude);
    }

    /// <summary>What had to go without this starts anew.</summary>
    static void Undo(int value, params ReadOnlySpan<TaskTarget> targets)
    {
        if (value != 0)
            foreach (var target in targets)
                TasksManager.Instance.RemoveProgressForThis(target);
    }
}
