namespace Laneway;

/// <summary>A jump out of the mine's cart, on which he has no influence.</summary>
public sealed class MineBoundJump : LongJump
{
    /// <summary>The camera follows him no higher: it stays below the beams.</summary>
    const float CameraHeight = 10;

    float jumpSpeedCur = 110;
    Node? EndTrans;

    public event Action? OnMineBoundStart;
    public event Action? OnMineBoundStop;

    /// <summary>He leaves the cart for good.</summary>
    public bool IsOutCtl { get; private set; }

    public override void NotifyOnStart() => OnMineBoundStart.Raise();

    public override void NotifyOnStop() => OnMineBoundStop.Raise();

    /// <param name="endTrans">Where he lands.</param>
    public void SetBoundJumpData(
        float jumpHeight,
        float jumpDistance,
        float totalDistance,
        Vector3 position,
        bool isoutCtl,
        float Curspeed,
        Node endTrans
    )
    {
        SetJump(jumpHeight, jumpDistance, totalDistance, position);
        IsOutCtl = isoutCtl;
        jumpSpeedCur = Curspeed;
        EndTrans = endTrans;
    }

    public override Steps Begin()
    {
        SpeedStripes.Found?.MineStopSpeedUp();
        game.MineCar.IntoNewCar = false;
        TakeOff();
        characterCamera.MaxCameraHeight = CameraHeight;
        return Fly(jumpSpeedCur, EndTrans!.Position.Z, EndTrans.Position.Y);
    }
}
