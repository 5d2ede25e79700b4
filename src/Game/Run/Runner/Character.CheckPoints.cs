/*
 * Puts the runner back to the last checkpoint or on to the next one. The way back is a glide:
 * SetBackToCheckPoint picks lane and target and starts MoveCharacterToPosition, which turns
 * collisions off, moves x and z, and turns them on again. The way forward is a single move,
 * without a routine.
 */
namespace Laneway;

public sealed partial class Character
{
    /// <summary>On the way back to a checkpoint, through everything.</summary>
    bool isGliding;

    /// <summary>Glides back to where a learner has last done well.</summary>
    public void SetBackToCheckPoint(float zoomTime)
    {
        StopMoving();
        var point = trackController.GetLastCheckPoint(z);
        // EnterLane sets x to that of the new lane. The swap keeps this as the target and restores
        // the old x: going from 0 to 20, side ends as 20 and x as 0.
        var side = x;
        EnterLane(point.Lane ?? TrackIndex);
        // he glides there
        (side, x) = (x, side);
        StartRoutine(MoveCharacterToPosition(side, point.Z, zoomTime));
    }

    /// <summary>Goes on behind what cannot be passed.</summary>
    public void SetFrontToCheckPoint()
    {
        if (trackController.GetNextCheckPoint(z) is not { } next)
            return;
        StopMoving();
        EnterLane(initialTrackIndex);
        z = next.Z;
        Node.Position = trackController.GetPosition(x, z) + new Vector3(0, next.y, 0);
        characterCamera.Reset(Node.Position, Quaternion.Identity, true);
    }

    Steps MoveCharacterToPosition(float newX, float newZ, float time)
    {
        // Fixed starting points: Glide reckons from them, not from the x and z that it keeps
        // changing.
        var oldX = x;
        var oldZ = z;
        Node.Position = Node.Position with { Y = lastGroundedY };
        isGliding = true;
        stopColliding = true;
        characterController.Enabled = false;
        NotifyOnTutorialMoveBackToCheckPoint(time);
        yield return Wait.For(myTween.To(time, Glide));
        EndGlide();
        NotifyOnTutorialStartFromCheckPoint();
        ResetWalls();

        void Glide(float share)
        {
            x = float.Lerp(oldX, newX, Ease.InOut(share));
            z = float.Lerp(oldZ, newZ, Ease.InOut(share));
        }
    }

    void EndGlide()
    {
        isGliding = false;
        stopColliding = false;
        characterController.Enabled = true;
    }
}
