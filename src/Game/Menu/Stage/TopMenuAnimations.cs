namespace Laneway;

/// <summary>The menu's stage: the runner, the guard and whoever else comes by.</summary>
public sealed class TopMenuAnimations : Component
{
    public required PointsManager player;
    public required PointsManager enemy;
    public required PointsManager[] managers;

    /// <summary>Where the runner waits.</summary>
    public Node? runnerMark;

    public PointsManager[] All => [.. managers, player, enemy];

    public void StartPlayIdleRummagesAnimation()
    {
        foreach (var actor in All)
            actor.Play();
    }

    /// <summary>Nobody but the runner stands behind the result of a run.</summary>
    public void SendAway()
    {
        foreach (var actor in managers)
            actor.OnStop();
    }

    /// <summary>Whoever was sent away comes by again.</summary>
    public void Invite()
    {
        foreach (var actor in managers)
            if (actor.list.CurrentPoint is null)
                actor.Play();
    }

    /// <summary>Nobody meets himself: when the player takes one of those who come by as his runner, somebody else comes.</summary>
    public void MakeRoom(string runner)
    {
        foreach (var actor in managers)
            if (actor.Who == runner)
                actor.Play();
    }

    /// <summary>All leave their loops: a run begins.</summary>
    public void OnNewGameStart()
    {
        foreach (var actor in All)
            actor.BreakLoop();
    }

    /// <summary>Whoever is held goes on.</summary>
    public void Continue()
    {
        foreach (var actor in managers)
            actor.Wait = false;
    }

    /// <summary>To be called when the runner's way out of the stage has ended.</summary>
    public void AddPlayerOnStopEvent(Action action) => player.onStop += action;

    public void RemovePlayerOnStopEvent(Action action) => player.onStop -= action;

    /// <summary>To be called when the guard's way out of the stage has ended.</summary>
    public void AddEnemyOnStopEvent(Action action) => enemy.onStop += action;

    public void RemoveEnemyOnStopEvent(Action action) => enemy.onStop -= action;
}
