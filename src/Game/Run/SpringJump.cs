namespace Laneway;

/// <summary>A high jump that lands on a mystery box.</summary>
public sealed class SpringJump : CharacterState
{
    public bool isActive;
    public PropType powerType;
    public bool willShowPickup;
}
