namespace Laneway;

/// <summary>The menu's stage.</summary>
public sealed class TopMenuAnimations : Component
{
    /// <summary>Where the runner waits.</summary>
    public Node? runnerMark;

    public void StartPlayIdleRummagesAnimation() { }

    /// <summary>All leave their loops: a run begins.</summary>
    public void OnNewGameStart() { }

    /// <summary>Whoever waits goes on.</summary>
    public void Continue() { }

    /// <summary>To be called when the runner's way out of the stage has ended.</summary>
    public void AddPlayerOnStopEvent(Action action) { }

    public void RemovePlayerOnStopEvent(Action action) { }

    /// <summary>The same for the guard's way.</summary>
    public void AddEnemyOnStopEvent(Action action) { }

    public void RemoveEnemyOnStopEvent(Action action) { }
}
