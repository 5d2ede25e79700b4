/*
 * Takes the calls that send the runner into flypack, spring jump, bound, transition, speed-up or
 * wall. The bodies are empty, so a call leaves CharacterState as it is. PickupBound is given only
 * a start height, while StartBoundJump takes a whole point.
 */
namespace Laneway;

public sealed partial class Game
{
    public void PickupFlypack() { }

    public void StartFlypack() { }

    /// <summary>Starts a bought head start, unless one is flying.</summary>
    public void Megaheadstart() { }

    public void PickupPogostick(bool willShowPickup) { }

    public void StartSpringJump(bool willShowPickup) { }

    public void PickupBound(float jumpHeight, float jumpDistance, float totalDistance, float startY) { }

    public void StartBoundJump(float jumpHeight, float jumpDistance, float totalDistance, float x, float y, float z) { }

    public void PickupMineBound(
        float jumpHeight,
        float jumpDistance,
        float totalDistance,
        float startY,
        bool isoutCtl,
        float curspeed,
        Node endPoint
    )
    { }

    public void PickupTransition() { }

    public void StartSpeedUp() { }

    public void OnStartWall(SwipeDir dir, Wall wall) { }
}
