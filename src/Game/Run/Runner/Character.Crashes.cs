/*
 * Decides what a deadly hit leads to. With the board active, HitByTrainSequence and FallIntoWater
 * raise the jump event in place of the hit or the fall; NotifyCriticalHit is a separate call that
 * raises its event either way. OnWaterColliderStay and OnJumpFromWater deal with the rings on the
 * water and the lift out of it.
 */
namespace Laneway;

public sealed partial class Character
{
    /// <summary>Whether this city has water effects.</summary>
    public bool allowWater;

    /// <summary>He has fallen into water and sinks no deeper.</summary>
    public bool touchWater;

    /// <summary>Counts down to the next ring on the water.</summary>
    float LianYitimes;

    void HitByTrainSequence()
    {
        if (helmet.IsActive)
            NotifyOnJumpIfHitByTrain();
        else
            NotifyOnHitByTrain();
    }

    void FallIntoWater()
    {
        if (helmet.IsActive)
            NotifyOnJumpIfHitByTrain();
        else if (OnFallIntoWater is not null)
        {
            // Without a listener he does not count as having touched water.
            touchWater = true;
            NotifyOnFallIntoWater();
        }
    }

    void NotifyCriticalHit() =>
        NotifyOnCriticalHit(
            lastHitTag switch
            {
                "HitTrain" => CriticalHitType.Train,
                "HitBarrier" => CriticalHitType.Barrier,
                "HitMovingTrain" => CriticalHitType.MovingTrain,
                "FallIntoWater" => CriticalHitType.FallIntoWater,
                "HitBus" => CriticalHitType.Bus,
                "HitMovingBus" => CriticalHitType.MovingBus,
                "HitCar" => CriticalHitType.Car,
                "HitMovingCar" => CriticalHitType.MovingCar,
                "HitFlowerBed" => CriticalHitType.FlowerBed,
                "HitB1Wall" => CriticalHitType.HitB1Wall,
                _ => CriticalHitType.None,
            });

    void OnWaterColliderStay(Collider thing)
    {
        if (!allowWater || !game.IsInGame.Value || game.Paused || game.isDead)
            return;
        // Counted down last, so by water contacts alone. From 4 the next four give 3, 2, 1 and 0
        // and show nothing; the fifth gives -1 and a new ring.
        if (thing is not { Trigger: true, Node.Name: "water" } || mineCar.isActive || --LianYitimes >= 0)
            return;
        LianYitimes = 4;
        characterRendering.ShowLianYiPs(thing.Bounds.Max.Y + .3f);
    }

    /// <summary>His board lifts him out.</summary>
    void OnJumpFromWater()
    {
        // He is moved at once, not thrown: verticalSpeed stays as it is.
        Node.Position += new Vector3(0, 15, 0);
        game.setTrackFadeShow();
    }
}
