namespace Laneway;

public sealed partial class Character
{
    /// <summary>Degrees by which he turns into a new lane at most.</summary>
    public float characterAngle = 45;

    /// <summary>Where he steers, counted from the leftmost lane.</summary>
    public float x;

    /// <summary>The lane as a fraction while he changes it.</summary>
    public float trackIndexPosition;

    /// <summary>-1 or 1 while he changes the lane; a refused change keeps its direction.</summary>
    public int trackMovement;

    int trackMovementNext;
    float characterRotation;
    Steps? laneChange;
    double sameLaneTimeStamp;
    int smeLaneScoreStamp;

    /// <summary>The lane he has reached, 0 on the left.</summary>
    public int TrackIndex { get; private set; }

    /// <summary>The lane he is in or on his way to.</summary>
    public int TrackIndexTarget { get; private set; }

    /// <summary>One lane to the left (-1) or right (1). One more change in the same direction may wait.</summary>
    /// <param name="duration">Seconds for a whole lane.</param>
    public void ChangeTrack(int movement, float duration)
    {
        CountTimeInLane();
        if (trackMovement == movement)
            trackMovementNext = movement;
        else
            ForceChangeTrack(movement, duration, false);
    }

    /// <summary>Changes the lane at once, from where he is.</summary>
    /// <param name="force">Nobody hears of it.</param>
    public void ForceChangeTrack(int movement, float duration, bool force) =>
        // he has moved by the end of this very frame
        Go(movement, duration, force, Clock.Delta);

    void Go(int movement, float duration, bool force, float time)
    {
        // a change that is under way goes on
        if (IsHeldInPassage(movement))
            return;
        StopMoving();
        isThrownBack = false;
        laneChange = ChangeLane(movement, duration, force, time);
        laneChange.MoveNext();
    }

    /// <summary>Only who slips out of it as it begins may steer, back into its lane.</summary>
    bool IsHeldInPassage(int movement)
    {
        if (!isInOneway || TrackIndexTarget != onewayId && TrackIndexTarget + movement == onewayId)
            return false;
        if (TrackIndexTarget != onewayId)
            BumpSide(TrackIndexTarget > onewayId);
        return true;
    }

    /// <summary>Stepped by hand, so that no frame is lost between the swipe and the movement.</summary>
    Steps ChangeLane(int movement, float duration, bool force, float time)
    {
        trackMovement = movement;
        trackMovementNext = 0;
        var lane = TrackIndexTarget + movement;
        if (lane < 0 || lane >= trackController.NumberOfTracks)
        {
            BumpSide(lane > 0);
            yield break;
        }
        if (!force)
            NotifyOnChangeTrack(movement < 0 ? OnChangeTrackDirection.Left : OnChangeTrackDirection.Right);
        TrackIndexTarget = lane;
        HandleWaterBoard();

        var startPosition = trackIndexPosition;
        var startX = x;
        var startRotation = characterRotation;
        var endX = trackController.GetTrackX(lane);
        var length = Math.Abs(lane - startPosition) * duration;
        var side = Math.Sign(endX - startX);
        for (; time < length; time += Clock.Delta)
        {
            Lead(time / length);
            yield return Wait.Frame;
        }
        Lead(1);
        trackMovement = 0;
        TrackIndex = lane;
        if (trackMovementNext != 0)
            Go(trackMovementNext, duration, force, time - length);

        void Lead(float share)
        {
            trackIndexPosition = float.Lerp(startPosition, lane, share);
            x = float.Lerp(startX, endX, share);
            Lean(pMath.Bell(share) * side * characterAngle + startRotation * (1 - share));
        }
    }

    void Lean(float degrees)
    {
        characterRotation = degrees;
        characterRoot.LocalRotation = Angles.ToQuaternion(new(0, degrees, 0));
    }

    void BumpSide(bool right) =>
        Bump(StumbleType.Side, right ? StumbleHorizontalHit.Right : StumbleHorizontalHit.Left, StumbleVerticalHit.Middle, "side");

    void HandleWaterBoard() => NotifyOnHandleWaterBoard(TrackIndexTarget);

    /// <summary>Stands in the middle of a lane, without a change under way.</summary>
    void EnterLane(int lane)
    {
        TrackIndex = lane;
        TrackIndexTarget = lane;
        trackIndexPosition = lane;
        trackMovement = 0;
        trackMovementNext = 0;
        x = trackController.GetTrackX(lane);
        Lean(0);
    }

    /// <summary>Tells the missions how long he has been in his lane.</summary>
    /// <param name="isStaying">He stays in it: missions go on counting.</param>
    public void CountTimeInLane(bool isStaying = false)
    {
        var tasks = TasksManager.Instance;
        var score = GameStats.Instance.score;
        tasks.PlayerDidThis(TaskTarget.StayInOneLane, (int)(Clock.Now - sameLaneTimeStamp));
        tasks.PlayerDidThis(TaskTarget.StayInOneLaneWithScore, score - smeLaneScoreStamp);
        if (!isStaying)
        {
            tasks.RemoveProgressForThis(TaskTarget.StayInOneLane);
            tasks.RemoveProgressForThis(TaskTarget.StayInOneLaneWithScore);
        }
        sameLaneTimeStamp = Clock.Now;
        smeLaneScoreStamp = score;
    }
}
