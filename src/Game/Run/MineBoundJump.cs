namespace Laneway;

/// <summary>A jump out of the mine's cart.</summary>
public sealed class MineBoundJump : CharacterState
{
    public void SetBoundJumpData(
        float jumpHeight,
        float jumpDistance,
        float totalDistance,
        float x,
        float y,
        float z,
        bool isoutCtl,
        float curspeed,
        Node endPoint
    )
    { }
}
