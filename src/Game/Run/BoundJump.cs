namespace Laneway;

/// <summary>A long high jump over a row of coins.</summary>
public sealed class BoundJump : CharacterState
{
    public void SetBoundJumpData(float jumpHeight, float jumpDistance, float totalDistance, float x, float y, float z) { }
}
