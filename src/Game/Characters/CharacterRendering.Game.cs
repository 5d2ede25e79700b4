/*
 * Ties the runner's clips to the stages of the game. ListenToGame subscribes the handlers, which
 * reset the figure for menu and intro, start the run, and bring him back after a revival.
 */
namespace Laneway;

public sealed partial class CharacterRendering
{
    void ListenToGame()
    {
        game.OnStageMenuSequence += OnStageMenuSequence;
        game.OnIntroRun += OnIntroRun;
        game.OnGameStarted += () => Fade(Act.Run, .1f);
        Revive.Instance.OnRevive += OnRevive;
    }

    void OnIntroRun()
    {
        characterModel.Node.LocalPosition = Vector3.Zero;
        OnSwitchToRunning();
    }

    void OnStageMenuSequence()
    {
        characterAnimation.Node.LocalRotation = Quaternion.Identity;
    }

    /// <summary>A chest is in the bag, or a new level is reached: he cheers.</summary>
    void OnPickedChest()
    {
        // The cheer is for a runner on the ground; in the air it would replace the jump or fall
        // clip.
        if (!game.IsInRunningMode || character.IsJumping || character.IsFalling)
            return;
        Fade(Act.PickChest, .2f);
        Queue(Act.Run, .3f);
    }

    public void OnLevelup() => OnPickedChest();

    void OnRevive()
    {
        // Stopped first, so that no routine begun before the revival goes on changing clips after
        // it.
        StopRoutines();
        OnJump();
        OnSwitchToRunning();
    }

    void OnSwitchToRunning() => animations.Use(ClipSets.Ordinary);
}
