namespace Laneway;

public sealed partial class Game
{
    /// <summary>The player goes on after a death.</summary>
    public void Revive1()
    {
        ResetEnemy();
        if (Character.IsStumbling)
            Character.StopStumble();
        Character.ResetWalls();
        stats.pausePowerups = false;
        IsInGame.Value = true;
        StopRoutines();
        LeavePlaceOfCrash();
        characterCamera.Revive();
        isDead = false;
        ChangeState(MineCar.isActive ? MineCar : Running);
        setTrackFadeShow();
    }

    /// <summary>The player has declined to go on.</summary>
    public Steps SkipRevive()
    {
        yield return Wait.Seconds(.1f);
        Laneway.Die.Instance.SkipRevive = true;
    }

    /// <summary>Shows what stands in place of the obstacles that were cleared ahead of the runner.</summary>
    public void setTrackFadeShow()
    {
        var end = Character.z + Revive.Instance.RemoveObstaclesDistance * NormalizedGameSpeed;
        foreach (var piece in trackController.activeTrackPieces)
            foreach (var group in piece.fadeShowFadeHides)
                if (group.Node.Position.Z < end)
                    group.Show();
    }
}
