using static Laneway.Helmets;

namespace Laneway;

/// <summary>The boards that the player owns.</summary>
public sealed partial class PlayerInfo
{
    public event Action<HelmType>? OnHelmUnlocked;

    HelmType _currentHelmet;
    int _helmetIndex = -1;
    bool _onTryingHelmet;
    Dictionary<HelmType, bool> _helmetUnlockStatus = [];
    Dictionary<HelmType, bool> _hasHelmetBeenSeen = [];

    public IReadOnlyDictionary<HelmType, bool> helmetUnlockStatus => _helmetUnlockStatus;

    /// <summary>The board that the player has chosen; whoever chooses one gives back what is lent to him.</summary>
    public HelmType currentHelmet
    {
        get => _currentHelmet;
        set
        {
            Change(ref _currentHelmet, value);
            OnTryingHelmet = false;
        }
    }

    /// <summary>The place of the board of the day in its list.</summary>
    public int helmetIndex { get => Math.Max(_helmetIndex, 0); set => Change(ref _helmetIndex, value); }

    /// <summary>A board may be tried out today.</summary>
    public bool OnTryingHelmet { get => _onTryingHelmet; set => Change(ref _onTryingHelmet, value); }

    public void UnlockHelmet(HelmType helmType)
    {
        _helmetUnlockStatus[helmType] = true;
        TasksManager.Instance.PlayerDidThis(TaskTarget.GetHelmetAmount, 1);
        OnHelmUnlocked.Raise(helmType);
        _immediatelySave = true;
    }

    /// <summary>Gives the board, celebrates it and takes it along.</summary>
    public void Grant(HelmType board)
    {
        UnlockHelmet(board);
        StatisticsHelmets(board);
        UIScreenController.Found?.ShowUnlockAnimationForHelmet(board, queueChest: false);
        currentHelmet = board;
    }

    public void StatisticsHelmets(HelmType helmType) =>
        VantuApp.Instance.Statistics2("get_helmet_" + EnumHelper.GetDescription(helmType), 0, null);

    /// <summary>Seconds between two rides.</summary>
    public float GetHelmCoolDown() => 5;
}
