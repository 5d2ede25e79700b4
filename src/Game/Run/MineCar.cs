namespace Laneway;

/// <summary>A ride in a cart through the mine.</summary>
public sealed partial class MineCar : CharacterState
{
    /// <summary>A ride is under way, in whatever state the runner is.</summary>
    public bool isActive;
    public bool inStair;
    public bool IntoNewCar;

    /// <summary>The number of the mine among the cities.</summary>
    public float MineCityOrder = 3;

    public void EndMineCar(bool isInGameExit) { }
}
