/*
 * Moves the guard along behind the runner. TurnedOn puts him close and listens to the runner's
 * jumps, rolls and lane changes; LateStep then places him in each frame from a smoothed lane, a
 * smoothed ground height and his own fall. Jumps and drops reach him later by Delay, which needs
 * the game set in Initialize, and act only through verticalSpeed. The distance itself is changed
 * elsewhere, by CatchUp, FallBack and Restart.
 */
namespace Laneway;

public sealed partial class Boss
{
    /// <summary>Seconds in which he reaches the height of the ground.</summary>
    public float lastGroundedSmoothTime = .3f;

    /// <summary>Seconds in which he reaches the runner's lane.</summary>
    public float xSmoothTime = .1f;
    public float gravity = 200;

    SmoothDampFloat x = null!;
    SmoothDampFloat ground = null!;
    float verticalSpeed;
    float y;

    /// <summary>He does what the runner does when he comes to the same place.</summary>
    float Delay => distanceToCharacter / game.currentSpeed;

    protected override void TurnedOn()
    {
        character = Character.Instance;
        x = new(character.Node.Position.X, xSmoothTime);
        ground = new(character.lastGroundedY, lastGroundedSmoothTime);
        y = character.lastGroundedY;
        verticalSpeed = 0;
        closeToCharacter = true;
        distanceToCharacter = distanceToCharacterMin;
        if (!guardAnimation.IsPlaying())
            PlayAny(defaultAnimations.runGuard);
        character.OnJump += OnJump;
        character.OnRollGuard += OnRoll;
        character.OnRoll += OnRollNoAnimation;
        character.OnChangeTrack += OnChangeTrack;
    }

    protected override void TurnedOff()
    {
        character.OnJump -= OnJump;
        character.OnRollGuard -= OnRoll;
        character.OnRoll -= OnRollNoAnimation;
        character.OnChangeTrack -= OnChangeTrack;
    }

    protected override void LateStep()
    {
        var runner = character.Node.Position;
        x.Target = runner.X;
        x.Update();
        if (character.isStairing)
        {
            // On stairs the height is read from the steps at his own place, not the runner's, and
            // unsmoothed, for smoothing would lag behind each step.
            y = Node.Position.Y;
            ground.Value = character.running.GetStairYAtZ(runner.Z - distanceToCharacter);
        }
        else
        {
            ground.Target = character.lastGroundedY;
            ground.Update();
        }
        if (ground.Value < y)
            verticalSpeed -= gravity * Clock.Delta;
        // The ground is the floor of the fall: from y = 10 at speed -200, a frame of .1 s would
        // end at -10, but over ground at 0 he stops at 0.
        y = Math.Max(y + verticalSpeed * Clock.Delta, ground.Value);
        Node.Position = new(x.Value, y, runner.Z - distanceToCharacter);
    }

    void OnJump()
    {
        // Counts only when he is as close as he gets, not while he is still closing in.
        if (distanceToCharacter <= distanceToCharacterMin)
            TasksManager.Instance.PlayerDidThis(TaskTarget.GuardJump, 1);
        // The delay is fixed as the runner jumps: 10 behind at speed 100 makes .1 s.
        StartRoutine(Jump(Delay));
    }

    Steps Jump(float delay)
    {
        yield return Wait.Seconds(delay);
        guardAnimation.Play(ReturnRandomAnimations(defaultAnimations.jumpGuard));
        ThenRun(.2f);
        // Height goes with the square of speed, so .7 gives him about half (.49) of the rise that
        // the full speed would under the same gravity.
        verticalSpeed = .7f * character.CalculateJumpVerticalSpeed();
    }

    void OnRoll()
    {
        // The clip starts at once; the drop that goes with a roll comes through OnRollNoAnimation,
        // after the delay.
        PlayAny(defaultAnimations.rollGuard);
        ThenRun(.2f);
    }

    void OnRollNoAnimation() => StartRoutine(Drop(Delay));

    Steps Drop(float delay)
    {
        yield return Wait.Seconds(delay);
        verticalSpeed = -character.CalculateJumpVerticalSpeed();
    }

    void OnChangeTrack(Character.OnChangeTrackDirection direction)
    {
        // A dodge would break into the clip with which he holds the runner.
        if (caught)
            return;
        if (character.characterController.Grounded)
        {
            var dodge = ReturnRandomAnimations(
                direction == Character.OnChangeTrackDirection.Right ? defaultAnimations.dodgeRigthGuard : defaultAnimations.dodgeLeftGuard);
            guardAnimation[dodge].Speed = game.NormalizedGameSpeed;
            guardAnimation.Fade(dodge, .1f);
        }
        if (!character.IsJumping)
            ThenRun(.1f);
    }
}
