/*
 * Records in isShowing whether the guard is meant to be seen, as last told to ShowEnemies; the
 * nodes in enemies are left as they are, and the other calls change no state here.
 */
namespace Laneway;

/// <summary>The guard who chases the runner.</summary>
public sealed class Boss : Component
{
    public Node[] enemies = [];
    public bool isShowing;

    public void Initialize() { }

    public void Restart(bool closeToCharacter) { }

    public void ShowEnemies(bool vis) => isShowing = vis;

    public void PlayIntro() { }

    public void MuteProximityLoop() { }

    /// <summary>He closes in.</summary>
    public void CatchUp() { }

    /// <summary>He falls back.</summary>
    public void ResetCatchUp() { }

    public void ResetModelRootPosition() { }

    public void CatchPlayer(ClipPlayer runner) { }

    public void FallIntoWater() { }
}
