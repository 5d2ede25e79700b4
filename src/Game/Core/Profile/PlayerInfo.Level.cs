namespace Laneway;

/// <summary>The level, the experience toward the next one, and the score multipliers that follow from them.</summary>
public sealed partial class PlayerInfo
{
    public const int MaxLevel = 30;
    const int BaseNeed = 50;
    public const int ScoreAdd = 5;

    // The plain number never stands in memory, where it would be found by looking for it.
    const int LevelMask = 0x5a93c71e;

    public event Action? onScoreMultiplierChanged;
    public event Action? onExpChanged;
    public event Action? onLevelChanged;

    int _amountOfLevel = 1 ^ LevelMask;
    int _amountOfExp;
    bool _hasScoreAdd;
    bool _doubleScore;

    /// <summary>From 1 to 30. Setting it tells everybody, also when it stays the same.</summary>
    public int amountOfLevel
    {
        get => Math.Clamp(_amountOfLevel ^ LevelMask, 1, MaxLevel);
        set
        {
            var level = Math.Clamp(value, 1, MaxLevel);
            Keep(ref _amountOfLevel, level ^ LevelMask);
            TasksManager.Instance.RemoveProgressForThis(TaskTarget.PlayerLevel);
            TasksManager.Instance.PlayerDidThis(TaskTarget.PlayerLevel, level);
            ServerManager.Instance.UploadPlayerLevel(level.ToString(invariant));
            ReportLevel(level);
            onLevelChanged.Raise();
        }
    }

    /// <summary>What has been gained since the last level. Setting it raises the level as often as it suffices for.</summary>
    public int amountOfExp
    {
        get => _amountOfExp;
        set
        {
            Keep(ref _amountOfExp, Math.Max(value, 0));
            for (var need = GetExpNeed(amountOfLevel); need <= _amountOfExp; need = GetExpNeed(amountOfLevel))
            {
                if (amountOfLevel < MaxLevel)
                {
                    amountOfLevel++;
                    hadLevelup = true;
                    // the next run leads to a city that has just opened
                    if (TrackController.Found?.CurrentTaskSetChange(amountOfLevel) is > 0 and var city)
                        forceNextCityOrder = city;
                    TellWhoIsNew();
                }
                _amountOfExp -= need;
            }
            onExpChanged.Raise();
        }
    }

    /// <summary>The menu points at the runners when this level opens one of them.</summary>
    void TellWhoIsNew()
    {
        if (!Characters.characterData.Any(runner => runner.Value.Level == amountOfLevel && !IsUnlockCharacterType(runner.Key)))
            return;
        Prefs.Set("FirstUnlockCharType", 1);
        NotificationsObserver.Instance.NotifyNotificationDataChange(NotificationType.CharacterCanUnlock);
    }

    /// <summary>What it takes from this level to the next.</summary>
    public int GetExpNeed(int level) => BaseNeed + (int)GetExpCoefficient(level) * (level - 1);

    /// <summary>A level was gained and not yet shown, perhaps before the game was closed.</summary>
    public bool hadLevelup { get => Prefs.Get("hadLevelup", 0) != 0; set => Prefs.Set("hadLevelup", value ? 1 : 0); }

    /// <summary>Five more on both multipliers.</summary>
    public bool hasScoreAdd
    {
        get => _hasScoreAdd;
        set
        {
            if (Change(ref _hasScoreAdd, value))
                onLevelChanged.Raise();
        }
    }

    /// <summary>The double score is running.</summary>
    public bool doubleScore
    {
        get => _doubleScore;
        set
        {
            if (_doubleScore == value)
                return;
            _doubleScore = value;
            onScoreMultiplierChanged.Raise();
        }
    }

    /// <summary>What the menus show.</summary>
    public int multiplier
    {
        get
        {
            var character = (Characters.CharacterType)currentCharacter;
            return Characters.characterData[character].ScoreMultiple(character)
                + amountOfLevel
                + Helmets.helmData[currentHelmet].useMutiplier
                + (hasScoreAdd ? ScoreAdd : 0);
        }
    }

    /// <summary>What counts in a run.</summary>
    public int scoreMultiplier
    {
        get
        {
            var run = GameStats.Instance;
            var sum =
                amountOfLevel
                + (run.scoreBooster5Activated ? (int)GetPowerupDuration(PropType.scorebooster) : 0)
                + Math.Max(run.scoreBoosterActivated, 0)
                + (hasScoreAdd ? ScoreAdd : 0)
                + Math.Max(run.scoreMultiple, 0);
            return doubleScore ? 2 * sum : sum;
        }
    }

    public int rawMultiplier => Math.Clamp(currentTaskSet + 1, 1, MaxLevel);

    public void TriggerOnScoreMultiplierChanged() => onScoreMultiplierChanged.Raise();

    public float GetExpCoefficient(int level) => LevelExpManager.BandOf(level)?.expCoefficient ?? 29;

    static void ReportLevel(int level)
    {
        VantuApp.Instance.Statistics2("level_up", 0, null);
        VantuApp.Instance.Statistics2("player_level_" + level.ToString(invariant), 0, null);
        if (level is 15 or 10 or 5)
            VantuApp.Instance.Statistics2("user_level_" + level.ToString(invariant), 0, null);
        if (Prefs.Get("__isTrackGrade3__", 0) != 0 || level <= 2)
            return;
        Prefs.Set("__isTrackGrade3__", 1);
        PelkoSdk.Instance.TrackEventToFirebase("Grade_3", "");
    }
}
