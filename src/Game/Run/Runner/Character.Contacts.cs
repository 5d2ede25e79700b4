/*
 * Sorts what the runner's collider touches. OnCharacterColliderEnter tries regions first, then
 * things to take, and sends the rest by layer and trigger to PassHelper, HitTrigger or HitSolid.
 * PassHelper remembers the last barrier and its lane, which OnCharacterColliderExit compares to
 * tell whether he has passed it. lastHitTag carries the kind of hit over to NotifyCriticalHit.
 */
namespace Laneway;

public sealed partial class Character
{
    string lastHitTag = "";
    ObstacleType lastObstacleTriggerType;
    int lastObstacleTriggerTrackIndex;

    /// <summary>Hands him what he has taken.</summary>
    public void NotifyPickup(IPickup? pickup) => pickup?.NotifyPickup(CharacterPickupParticleSystem);

    public void NotifyPickupCheck(ChestPickup? pickup) => pickup?.NotifyPickup(CharacterPickupParticleSystem);

    void OnCharacterColliderEnter(Collider thing)
    {
        // EnterRegion is asked before isDead and stopColliding, so a region is noticed even while
        // he glides or is dead.
        if (!game.IsInGame.Value || EnterRegion(thing) || game.isDead || stopColliding)
            return;
        // IsTaken does more than ask: it hands the thing over, and the layer test before it
        // prevents that.
        if (thing.Node.Layer == Layers.KeepOnHelmet || IsTaken(thing.Node))
            return;
        if (thing.Node.Layer == Layers.Default)
            PassHelper(thing);
        else if (thing.Trigger)
            HitTrigger(thing);
        else
            HitSolid(thing);
    }

    void OnCharacterColliderExit(Collider thing)
    {
        if (LeaveRegion(thing))
            return;
        var type = ObstacleTypeByTag(thing.Node.Tag);
        // after a crash it is cleared away: he has not passed it
        var isBehind = Node.Position.Z > thing.Bounds.Max.Z;
        // Entered in lane 1 and left past its far end in lane 1, a barrier counts; left in lane 2,
        // it does not.
        if (isBehind && type == lastObstacleTriggerType && lastObstacleTriggerTrackIndex == TrackIndex)
            NotifyOnPassedObstacle(type);
        // Raised on leaving a roll barrier in whatever lane, passed or not.
        if (type == ObstacleType.RollBarrier)
            NotifyOnRollGuard();
        thing.Node.GetBelow<ITouchByCharacter>()?.Leave();
    }

    bool IsTaken(Node thing)
    {
        // The first kind found wins, so a thing that is of several kinds gets handled once.
        if (thing.GetBelow<IPickup>() is { } pickup)
            NotifyPickup(pickup);
        else if (thing.GetBelow<ChestPickup>() is { } chest)
            NotifyPickupCheck(chest);
        else if (thing.GetBelow<ITouchByCharacter>() is { } touched)
            touched.BeTouched();
        else if (thing.GetBelow<Wall>() is { } wall)
        {
            walls[Side(wall.swipeDir)] = wall;
            wall.OnTrigger();
        }
        else
            return false;
        return true;
    }

    void PassHelper(Collider thing)
    {
        if (!thing.Trigger)
            return;
        if (characterController.Grounded)
            IsGrounded.Value = true;
        // Other tags leave the last barrier as it was.
        if (ObstacleTypeByTag(thing.Node.Tag) is not ObstacleType.None and var type)
        {
            lastObstacleTriggerType = type;
            lastObstacleTriggerTrackIndex = TrackIndex;
        }
    }

    void HitTrigger(Collider thing)
    {
        var name = thing.Node.Name;
        switch (name)
        {
            case "bush" or "powerbox":
                Bump(StumbleType.Bush, StumbleHorizontalHit.Center, StumbleVerticalHit.Lower, name);
                break;
            case "water":
                // Set before NotifyCriticalHit, which derives the cause from it.
                lastHitTag = thing.Node.Tag;
                if (allowWater)
                    characterRendering.SetPYFallIntoWaterPs(thing.Bounds.Max.Y);
                FallIntoWater();
                NotifyCriticalHit();
                break;
            case "HitB1Wall":
                lastHitTag = thing.Node.Tag;
                HandleStumble(StumbleType.Normal, StumbleHorizontalHit.Center, StumbleVerticalHit.Middle, name);
                NotifyCriticalHit();
                break;
            // He stumbles over these, but no critical hit is raised here.
            default:
                HandleStumble(StumbleType.Normal, StumbleHorizontalHit.Center, StumbleVerticalHit.Middle, name);
                break;
        }
    }

    static ObstacleType ObstacleTypeByTag(string tag) =>
        tag switch
        {
            "RollBarrier" => ObstacleType.RollBarrier,
            "JumpBarrier" => ObstacleType.JumpBarrier,
            "JumpHighBarrier" => ObstacleType.JumpHighBarrier,
            _ => ObstacleType.None,
        };
}
