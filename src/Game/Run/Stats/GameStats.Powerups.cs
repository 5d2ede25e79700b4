namespace Laneway;

public sealed partial class GameStats
{
    readonly List<ActiveProp> _listOfActivePowerups = [];

    /// <summary>While set, no power-up loses time.</summary>
    public bool pausePowerups;

    /// <summary>Since when he has worn the super shoes, as far as missions do not know it yet.</summary>
    public double superSneakerTime;

    /// <summary>How much of the board's rest is still ahead, from 1 to 0.</summary>
    public event Action<float>? OnHelmetInCooling;

    public List<ActiveProp> GetActivePowerups() => _listOfActivePowerups;

    /// <summary>Starts the time of a power-up, anew if it is running.</summary>
    public ActiveProp RegisterPowerup(PropType type)
    {
        ActiveProp powerup = new()
        {
            type = type,
            timeActivated = World.Current.Clock.Now,
            timeLeft = type == PropType.headstart2000 ? 0 : Player.GetPowerupDuration(type),
        };
        _listOfActivePowerups.RemoveAll(other => other.type == type);
        AddScoreForPickup(type);
        _listOfActivePowerups.Add(powerup);
        ReportActive();
        return powerup;
    }

    public void UpdatePowerupTimes(float delta)
    {
        if (pausePowerups)
            return;
        for (var i = _listOfActivePowerups.Count - 1; i >= 0; i--)
            if (IsOver(_listOfActivePowerups[i], delta))
            {
                _listOfActivePowerups.RemoveAt(i);
                ReportActive();
            }
    }

    bool IsOver(ActiveProp powerup, float delta)
    {
        var game = Game.Instance;
        if (game.CharacterState is { PauseActiveModifiers: true } && powerup.type is PropType.helmet or PropType.supershoes)
            return false;
        powerup.timeLeft -= delta;
        return powerup.timeLeft < 0
            && powerup.type switch
            {
                PropType.flypack => !game.IsInFlypackMode,
                PropType.helmet => HasRested(powerup.timeLeft),
                _ => true,
            };
    }

    /// <summary>The time of a board that has ended runs on below 0 until the next may start.</summary>
    bool HasRested(float timeLeft)
    {
        var rest = Helmet.Instance.WaitForParticlesDelay + Player.GetHelmCoolDown();
        if (timeLeft <= -rest)
        {
            Helmet.Instance.HardReset();
            return true;
        }
        OnHelmetInCooling.Raise(timeLeft / rest + 1);
        return false;
    }

    public void ClearPowerups()
    {
        _listOfActivePowerups.Clear();
        Undo(1, TaskTarget.ActivePowerups);
    }

    /// <summary>Only what works in the mine's cart keeps its time.</summary>
    public void MineCarClearPowerups()
    {
        _listOfActivePowerups.RemoveAll(static powerup =>
            powerup.type is not (PropType.scorebooster or PropType.coinmagnet or PropType.doubleMultiplier)
        );
        Undo(1, TaskTarget.ActivePowerups);
    }

    /// <summary>The board's time is over: it rests.</summary>
    public void RemoveHoverHelmPowerup()
    {
        foreach (var powerup in _listOfActivePowerups)
            if (powerup.type == PropType.helmet)
                powerup.timeLeft = 0;
    }

    void ReportActive()
    {
        Undo(1, TaskTarget.ActivePowerups);
        Report(_listOfActivePowerups.Count, TaskTarget.ActivePowerups);
    }
}
