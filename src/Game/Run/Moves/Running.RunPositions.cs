/*
 * Lists the surfaces; train to movingCar must stay side by side, since UpdateGroundTag tests them
 * as one range.
 */
namespace Laneway;

public sealed partial class Running
{
    /// <summary>What the runner stands on.</summary>
    public enum RunPositions
    {
        ground,
        station,
        train,
        movingTrain,
        bus,
        movingBus,
        car,
        movingCar,
        flowerBed,
        air,
    }
}
