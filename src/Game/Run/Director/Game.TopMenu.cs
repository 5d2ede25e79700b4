/*
 * Brings the game to the menu, after a run as well as at the first start. StartTopMenu ends the
 * current movement state and then runs TopMenu as a routine, which clears the run's sound, track,
 * attachments and power-ups before it sets the menu stage and the camera. At the first start,
 * marked by firstStart, it also waits for loading, plays the pan and shows the main menu.
 */
namespace Laneway;

public sealed partial class Game
{
    public required TopMenuAnimations topMenu;

    /// <summary>Lead the actors of the menu's stage.</summary>
    public required PointsManager[] PointsManagers;

    /// <summary>Follows the runner along the track while he runs.</summary>
    public required FollowZ followZ;

    /// <summary>The game has just been opened: the camera pans over the stage before the menu appears.</summary>
    bool firstStart;

    public void StartTopMenu()
    {
        // ChangeState lets null through even when the runner is dead, so a death does not block
        // the way to the menu.
        ChangeState(null);
        StartRoutine(TopMenu());
    }

    Steps TopMenu()
    {
        LeaveRun();
        StageMenuSequence();
        characterCamera.SetCameraToTopMenu();
        StartIntro(!CrazyRunner.Instance.InCrazyRunnerGame);
        HideEventEffects();
        // After a run the routine ends here: neither the pan nor ShowMainMenu follows.
        if (!firstStart)
            yield break;
        yield return Wait.Until(static () => LoadScene.finished);
        yield return Wait.For(IntroPan());
        firstStart = false;
        UIScreenController.Found?.ShowMainMenu();
    }

    void LeaveRun()
    {
        MineCar.IntoNewCar = false;
        IsInGame.Value = false;
        IsInTopMenu.Value = true;
        AudioPlayer.Instance.PlayMusic("Start_station_bg", 1);
        MineCar.EndMineCar(false);
        followZ.Enabled = false;
        boss.MuteProximityLoop();
        trackController.DeactivateTrackPieces();
        Attachment.Resume();
        Attachment.StopWithNoEnding();
        Attachment.Update();
        stats.ClearPowerups();
        InAirCoinsManager.Instance.ReleaseCoins();
        JumpCoinsManager.Instance.ReleaseCoins();
    }

    void StageMenuSequence()
    {
        boss.ShowEnemies(false);
        boss.ResetModelRootPosition();
        boss.StopRoutines();
        boss.Enabled = false;
        Character.StopRoutines();
        Character.characterModel.ResetFactor();
        topMenu.StartPlayIdleRummagesAnimation();
        characterCamera.Enabled = false;
        OnStageMenuSequence.Raise();
        if (HasSuperShoes)
        {
            SuperShoes.Instance.StopUse();
            Character.IsJumpingHigher = false;
        }
        Helmet.Instance.HardReset();
        stats.ClearPowerups();
        // A pause left over from the run would keep the power-ups of the next one from losing
        // time.
        stats.pausePowerups = false;
    }

    void HideEventEffects()
    {
        var model = Character.characterModel;
        model.ShowCrazy1PS(false);
        model.ShowCrazy2PS(false);
        model.ShowCrazy3PS(false);
        model.SetStumbleActive(false);
    }

    /// <summary>Each tap doubles its speed.</summary>
    Steps IntroPan()
    {
        const string Name = "introPan";
        var pan = characterCamera.Animation[Name];
        pan.Speed = 1;
        characterCamera.Animation.Play(Name);
        for (var left = pan.Length; left > 0; left -= Clock.Delta)
        {
            if (Pointer.WentDown)
            {
                pan.Speed *= 2;
                // At twice the speed the rest takes half as long: with 3 seconds left, a first tap
                // sets the speed to 2 and the rest to 1.5 seconds.
                left /= 2;
            }
            yield return Wait.Frame;
        }
    }
}
