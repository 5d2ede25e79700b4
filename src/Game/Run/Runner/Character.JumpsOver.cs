/*
 * Finds out which vehicles a jump led over and reports them on landing. A take-off from the street
 * calls StartSamples; ApplyGravity then calls SampleBelow in frames without a landing, and Land
 * calls TellJumpsOver. The flags carry what the rays found from take-off to landing, and
 * startedJumpFromGround gates both later steps.
 */
namespace Laneway;

public sealed partial class Character
{
    public float trainJumpSampleLength = 10;
    public float busJumpSampleLength = 10;
    public float carJumpSampleLength = 5;

    float trainJumpSampleZ;
    float busJumpSampleZ;
    float carJumpSampleZ;
    bool trainJump;
    bool busJump;
    bool carJump;

    /// <summary>Only a jump from the street down to the street leads over a vehicle.</summary>
    bool startedJumpFromGround;

    void StartSamples()
    {
        trainJump = false;
        busJump = false;
        carJump = false;
        startedJumpFromGround = true;
        trainJumpSampleZ = z + trainJumpSampleLength;
        busJumpSampleZ = z + busJumpSampleLength;
        carJumpSampleZ = z + carJumpSampleLength;
    }

    /// <summary>Looks now and then what lies below him.</summary>
    void SampleBelow()
    {
        // After a take-off at z = 100 no ray goes down until z is beyond 110; a train found then
        // moves that mark on to 120.
        if (!startedJumpFromGround
            || trainJumpSampleZ >= z
            || !Physics.RayCast(Node.Position, -Vector3.UnitY, float.MaxValue, out var hit, Node))
            return;
        switch (hit.Collider.Node.Tag)
        {
            case "HitMovingTrain" or "HitTrain":
                trainJump = true;
                trainJumpSampleZ += trainJumpSampleLength;
                break;
            case "HitMovingBus" or "HitBus":
                busJump = true;
                busJumpSampleZ += busJumpSampleLength;
                break;
            case "HitMovingCar" or "HitCar":
                carJump = true;
                carJumpSampleZ += carJumpSampleLength;
                break;
        }
    }

    void TellJumpsOver()
    {
        if (!startedJumpFromGround)
            return;
        if (IsRunningOnGround())
        {
            if (trainJump)
                NotifyOnJumpOverTrain();
            if (busJump)
                NotifyOnJumpOverBus();
            if (carJump)
                NotifyOnJumpOverCar();
        }
        // While the run position is still air the jump stays open for the next call; otherwise it
        // closes here, so it is not reported twice.
        startedJumpFromGround = running.currentRunPosition == Running.RunPositions.air;
    }
}
