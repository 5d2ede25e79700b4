/*
 * Names the causes that NotifyCriticalHit reports; None is not the first, so the default value is
 * Train.
 */
namespace Laneway;

public sealed partial class Character
{
    /// <summary>What ended the way.</summary>
    public enum CriticalHitType
    {
        Train,
        Barrier,
        MovingTrain,
        FallIntoWater,
        Bus,
        MovingBus,
        Car,
        MovingCar,
        FlowerBed,
        None,
        HitB1Wall,
    }
}
