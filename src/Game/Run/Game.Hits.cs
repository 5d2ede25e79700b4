namespace Laneway;

public sealed partial class Game
{
    /// <summary>The runner would die: his board takes it, he goes back to a checkpoint, or he does die.</summary>
    public void WillDie() { }

    /// <summary>The player goes on after a death.</summary>
    public void Revive1() { }

    /// <summary>The player has declined to go on.</summary>
    public Steps SkipRevive()
    {
        yield break;
    }

    /// <summary>Clears the track ahead of the runner: what may stand in place of obstacles appears.</summary>
    public void setTrackFadeShow() { }
}
