namespace Laneway;

/// <summary>Along a wall beside the lane.</summary>
public sealed class WallWalking : CharacterState
{
    public void SetData(SwipeDir dir, float height, float endZ) { }
}
