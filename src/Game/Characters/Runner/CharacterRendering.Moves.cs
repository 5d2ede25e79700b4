namespace Laneway;

public sealed partial class CharacterRendering
{
    /// <summary>The clip of the way down, chosen with that of the jump.</summary>
    string hangtimeAnimation = "";
    bool isRolling;

    bool IsBoarding => game.Attachment.IsActive(helmet);

    void ListenToRunner()
    {
        character.OnChangeTrack += OnChangeTrack;
        character.OnStumble += OnStumble;
        character.OnTutorialMoveBackToCheckPoint += duration => Fade(Act.Run, duration);
        character.OnTutorialStartFromCheckPoint += () => Play(Act.Run);
        character.OnHitByTrain += OnHitByTrain;
        character.OnFallIntoWater += OnFallIntoWater;
        character.OnJump += OnJump;
        character.OnJumpIfHitByTrain += OnJump;
        character.OnRoll += () => StartRoutine(Roll());
        character.OnLanding += OnLanding;
        character.OnJumpRoll += () => effects.SetJumpRool();
        character.OnHangtime += OnHangtime;
    }

    void OnChangeTrack(Character.OnChangeTrackDirection direction)
    {
        if (character.characterController.Grounded && !game.SpringJump.isActive)
        {
            var isLeft = direction == Character.OnChangeTrackDirection.Left;
            var dodge = animations.GetRandomAnimationName(isLeft ? Act.DodgeLeft : Act.DodgeRight);
            characterAnimation[dodge].Time = 0;
            Fade(dodge, .02f);
        }
        if (!character.IsJumping)
            Queue(Act.Run, IsBoarding ? .15f : .02f);
    }

    void OnJump()
    {
        hangtimeAnimation = animations.GetRandomAnimationName(Act.Hangtime);
        Fade(Act.Jump, .15f);
    }

    void OnHangtime()
    {
        if (character.IsRolling)
            return;
        if (helmet.IsActive)
            Queue(hangtimeAnimation, 0);
        else
        {
            hangtimeAnimation = animations.GetRandomAnimationName(Act.Hangtime);
            Fade(hangtimeAnimation, .3f);
        }
    }

    void OnLanding(Node runner)
    {
        if (character.IsRolling)
            return;
        if (!helmet.IsActive && !raft.IsActive)
        {
            effects.SetJumpRool();
            Fade(Act.Land, .05f);
            Queue(Act.Run, .1f);
            return;
        }
        // roofs and rails are ground along
        var grind = character.IsAboveGround ? animations.GetRandomAnimationName(Act.Grind) : null;
        Fade(grind is null ? animations.GetRandomAnimationName(Act.Land) : grind + "_land", .1f);
        Queue(grind ?? animations.GetRandomAnimationName(Act.Run), .2f);
    }

    /// <summary>
    /// The roll lasts as long as its clip, and ends early when something else is played on his legs. What he then runs on with is known
    /// only at its end: meanwhile a board may come or go.
    /// </summary>
    Steps Roll()
    {
        isRolling = true;
        var roll = characterAnimation[animations.GetRandomAnimationName(Act.Roll)];
        Fade(roll.Name, .1f);
        while (roll.Enabled && isRolling)
            yield return Wait.Frame;
        EndRollAnim();
        if (!characterAnimation.IsBusy(roll.Layer))
            Fade(Act.Run, helmet.IsActive || raft.IsActive ? .2f : .1f);
    }

    void EndRollAnim()
    {
        isRolling = false;
        character.EndRoll();
    }

    /// <summary>Back to the run, unless he is in the air.</summary>
    void OnRun()
    {
        if (!character.IsFalling && !character.IsJumping && character.characterController.Grounded)
            ChangeStride(.3f);
    }
}
