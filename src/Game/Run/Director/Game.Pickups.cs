/*
 * Puts the runner into special ways of moving, such as flying, jumping and walking on walls. Where
 * a state needs data, it is written into the state object before ChangeState, so that the state
 * finds it when it begins. These objects are reused, and what an earlier use wrote stays until it
 * is overwritten. Several Pickup methods wrap a Start method and add to the run's statistics;
 * calling the Start method directly leaves those counts alone.
 */
namespace Laneway;

public sealed partial class Game
{
    public void PickupFlypack()
    {
        StartFlypack();
        stats.flypackPickups++;
    }

    public void StartFlypack() => Fly(PropType.flypack, false);

    /// <summary>The runner lives and does not fly with a head start yet.</summary>
    public bool CanHeadStart => !isDead && !(IsInFlypackMode && Jetpack.headStart);

    public void Megaheadstart()
    {
        if (CanHeadStart)
            Fly(PropType.headstart2000, true);
        // Raised even when the head start was refused, so listeners learn of the input and not of
        // a flight.
        OnTurboHeadstartInput.Raise();
    }

    /// <summary>
    /// Both fields are written for either kind of flight. Otherwise a flypack taken after a head
    /// start would keep headStart true, and CanHeadStart would refuse.
    /// </summary>
    void Fly(PropType type, bool headStart)
    {
        Jetpack.powerType = type;
        Jetpack.headStart = headStart;
        ChangeState(Jetpack);
    }

    public void PickupPogostick(bool willShowPickup)
    {
        StartSpringJump(willShowPickup);
        stats.powerJumperPickups++;
    }

    public void StartSpringJump(bool willShowPickup)
    {
        SpringJump.powerType = PropType.springJump;
        SpringJump.willShowPickup = willShowPickup;
        ChangeState(SpringJump);
    }

    public void PickupBound(float jumpHeight, float jumpDistance, float totalDistance, float startY)
    {
        // Only the height comes from the caller. With the runner at (20, 5, 300) and a startY of
        // 0, the jump is set from (20, 0, 300).
        var at = Character.Node.Position;
        StartBoundJump(jumpHeight, jumpDistance, totalDistance, at.X, startY, at.Z);
        stats.powerJumperPickups++;
    }

    public void StartBoundJump(float jumpHeight, float jumpDistance, float totalDistance, float x, float y, float z)
    {
        var jump = BoundJump.Instance;
        jump.SetBoundJumpData(jumpHeight, jumpDistance, totalDistance, new(x, y, z));
        ChangeState(jump);
    }

    /// <summary>Jumps out of the mine's cart.</summary>
    public void PickupMineBound(
        float jumpHeight,
        float jumpDistance,
        float totalDistance,
        float startY,
        bool isoutCtl,
        float curspeed,
        Node endPoint
    )
    {
        var at = Character.Node.Position;
        StartMineBoundJump(jumpHeight, jumpDistance, totalDistance, at.X, startY, at.Z, isoutCtl, curspeed, endPoint);
        // Mine jumps, bound jumps and pogo sticks share this one counter.
        stats.powerJumperPickups++;
    }

    public void StartMineBoundJump(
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
    {
        var jump = MineBoundJump.Instance;
        jump.SetBoundJumpData(jumpHeight, jumpDistance, totalDistance, new(x, y, z), isoutCtl, curspeed, endPoint);
        ChangeState(jump);
    }

    public void PickupTransition() => ChangeState(TraversingCity.Instance);

    public void StartSpeedUp() => ChangeState(SpeedUp.Instance);

    public void OnStartWall(SwipeDir dir, Wall wall)
    {
        var state = WallWalking.Instance;
        // The state gets the far end of the wall along Z: a collider from 100 to 160 gives 160.
        state.SetData(dir, wall.height, wall.bCollider.Bounds.Max.Z);
        ChangeState(state);
    }
}
