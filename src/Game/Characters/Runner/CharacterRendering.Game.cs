namespace Laneway;

public sealed partial class CharacterRendering
{
    /// <summary>His clip in the guard's hands, over whatever else he does.</summary>
    ClipState? caught;

    void ListenToGame()
    {
        Boss.Instance.OnCatchPlayer += (clip, catchUpTime, _) => StartRoutine(BeCaught(clip, catchUpTime));
        game.OnStageMenuSequence += OnStageMenuSequence;
        game.OnIntroRun += OnIntroRun;
        game.OnGameStarted += () => Fade(Act.Run, .1f);
        Revive.Instance.OnRevive += OnRevive;
        Revive.Instance.OnSwitchToRunning += OnSwitchToRunning;
        IngameChestPickedHelper.OnPickedChest += OnPickedChest;
    }

    void OnIntroRun()
    {
        Array.Clear(waterBoards);
        characterModel.Node.LocalPosition = Vector3.Zero;
        characterModel.Other(false);
        OnSwitchToRunning();
        if (TrackController.Instance.GetCurrentCity() is { } city)
            ActivateSnow(city.allowSnow, city.flower);
    }

    /// <summary>The weather of a city.</summary>
    public void ActivateSnow(bool activate, bool flower)
    {
        if (activate)
            effects.ActivateSnow(flower);
        else
            effects.DeactivateSnow();
    }

    /// <summary>A goal is passed.</summary>
    public void ActivateCelebratePs() => effects.PlayCelebrateFX();

    void OnStageMenuSequence()
    {
        characterModel.ShowBlobShadow();
        characterModel.Other(true);
        caught?.Enabled = false;
        characterAnimation.Node.LocalRotation = Quaternion.Identity;
    }

    Steps BeCaught(string clip, float catchUpTime)
    {
        const float Grip = .2f;
        caught = characterAnimation[clip];
        caught.Time = 0;
        caught.Weight = 0;
        caught.Enabled = true;
        yield return Wait.Seconds(catchUpTime);
        yield return Wait.For(myTween.To(Grip, share => caught.Weight = share));
    }

    /// <summary>A chest is in the bag, or a new level is reached: he cheers, unless that would end a jump or a roll.</summary>
    void OnPickedChest()
    {
        if (!game.IsInRunningMode || character.IsJumping || character.IsFalling || character.IsRolling)
            return;
        Fade(Act.PickChest, .2f);
        Queue(Act.Run, .3f);
    }

    public void OnLevelup() => OnPickedChest();

    void OnRevive()
    {
        StopRoutines();
        Array.Clear(waterBoards);
        caught?.Enabled = false;
        characterModel.ShowBlobShadow();
        // at once: while the player gets ready the run stands still, and he would hang in his crash
        hangtimeAnimation = animations.GetRandomAnimationName(Act.Hangtime);
        Play(Act.Jump);
    }
}
