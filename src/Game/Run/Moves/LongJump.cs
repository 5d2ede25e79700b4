namespace Laneway;

/// <summary>A wide arc from a trampoline, at the speed with which it begins.</summary>
public abstract class LongJump : CharacterState
{
    /// <summary>How long a change of lanes is up there.</summary>
    public float characterChangeTrackLength = 60;

    /// <summary>The share of the arc in which he comes to it from where he was.</summary>
    public float fadeInPosition = .1f;
    public float yOffset = 1;
    public float jumpHeight = 95;

    /// <summary>From the foot of the arc to where it would reach its height again.</summary>
    public float jumpDistance = 800;

    /// <summary>From the foot of the arc to where he leaves it.</summary>
    public float totalDistance = 800;
    protected Vector3 startPosition;

    public override bool PauseActiveModifiers => true;

    public abstract void NotifyOnStart();

    public abstract void NotifyOnStop();

    protected void SetJump(float height, float distance, float total, Vector3 position)
    {
        jumpHeight = height;
        jumpDistance = distance;
        totalDistance = total;
        startPosition = position;
    }

    public override void End()
    {
        NotifyOnStop();
        game.Attachment.Resume();
    }

    protected void TakeOff()
    {
        GameStats.Instance.pickedUpPowerups++;
        CoinLineManager.Instance.ToggleLines(true);
        character.characterModel.HideBlobShadow();
        game.ResetEnemy();
        character.LeaveGround();
        game.Attachment.PauseInFlypackMode();
        NotifyOnStart();
        // who is in the air already goes on from there
        var rise = Math.Clamp((character.Node.Position.Y - startPosition.Y) / jumpHeight, 0, 1);
        startPosition.Z = character.z - ObliqueMotion.CalcTB(rise) * jumpDistance;
        characterCamera.SetStartPositionY(characterCamera.Node.Position.Y, catchUp: .4f);
        characterCamera.SetCameraTransition(CameraFollowMode.SpringUp, 1);
    }

    /// <param name="ground">Who set out in mid-air is down early: he stays on it.</param>
    protected Steps Fly(float speed, float endZ, float ground = float.MinValue)
    {
        var startZ = character.z;
        var startY = character.Node.Position.Y;
        var isRising = true;
        var half = jumpDistance / 2;
        while (character.z < endZ)
        {
            game.HandleControls();
            character.z += speed * Clock.Delta;
            // the last step may lead past the end, where the arc is below the street
            var way = Math.Min(character.z, endZ) - startPosition.Z;
            var height = startPosition.Y + yOffset + ObliqueMotion.CalcHeight(way / jumpDistance) * jumpHeight;
            height = pMath.Lerp(startZ, startZ + fadeInPosition * jumpDistance, character.z, startY, height);

            // the step past the top still belongs to the way up: it completes it
            characterCamera.CurrentSpringProgress = isRising ? way / half : pMath.Lerp(half, endZ - startPosition.Z, way, 0, 1);
            isRising &= way <= half;
            Carry(Math.Max(height, ground));
            game.LayTrackChunks();
            yield return Wait.Frame;
        }
        Leave();
    }

    void Leave()
    {
        game.ChangeState(game.Running);
        var fallen = yOffset + ObliqueMotion.CalcHeight(totalDistance / jumpDistance) * jumpHeight;
        character.verticalSpeed =
            Math.Min(character.verticalFallSpeedLimit, -character.CalculateJumpVerticalSpeed(Math.Max(fallen, 0))) - 1;
        character.IsFalling = true;
    }
}
