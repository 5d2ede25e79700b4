/*
 * Counts the coins of a run by lane and by how they were got. Most setters store the value and
 * hand the new total, not the increase, to Did with a task target: going from 4 to 5 passes 5.
 */
namespace Laneway;

public sealed partial class GameStats
{
    public int coinsCollectedOnLeftTrack { get; set => Did(field = value, TaskTarget.CollectCoinsLeftLane); }
    public int coinsCollectedOnCenterTrack { get; set => Did(field = value, TaskTarget.CollectCoinsCenterLane); }
    public int coinsCollectedOnRightTrack { get; set => Did(field = value, TaskTarget.CollectCoinsRightLane); }
    public int coinsInAir { get; set => Did(field = value, TaskTarget.EarnCoinWithoutTouchingGround); }
    public int coinsNotTouchingGround { get; set; }
    public int coinsWithSpringJump { get; set => Did(field = value, TaskTarget.CollectCoinsWithPowerJumper); }
    public int coinsCoinMagnet { get; set => Did(field = value, TaskTarget.CoinsWithMagnet); }
    public int coinsWithFlypack { get; set => Did(field = value, TaskTarget.CoinsWithJetpack); }

    public int coinsWithHelmet
    {
        get;
        set
        {
            // Compared before the store, since afterwards the two are equal; the event comes last,
            // so handlers read the new count.
            var changed = field != value;
            field = value;
            if (changed)
                OnCoinsWithHelmetChanged.Raise();
        }
    }
}
