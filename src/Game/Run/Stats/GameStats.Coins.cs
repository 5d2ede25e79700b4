/*
 * Counts the coins of a run, in all and by the lane or power-up they came with. Setting coins
 * reports the difference to the missions, while most of the other counters report one deed for a
 * nonzero value, so that 5 added at once count as one.
 */
namespace Laneway;

public sealed partial class GameStats
{
    /// <summary>
    /// The same function hides and reveals the number, so read and write it only through that
    /// function.
    /// </summary>
    int _xoredNumberOfCoins = Utils.EncryptDecryptXORValue(0);

    public event Action? OnCoinsChanged;
    public event Action? OnCoinsWithHelmetChanged;

    /// <summary>Missions count each coin of a run twice.</summary>
    public int coins
    {
        get => Utils.EncryptDecryptXORValue(_xoredNumberOfCoins);
        set
        {
            // Must be taken before the field changes. From 10 to 12 it is 2, and EarnCoin gets 4.
            var more = value - coins;
            _xoredNumberOfCoins = Utils.EncryptDecryptXORValue(value);
            OnCoinsChanged.Raise();
            if (more == 0)
                return;
            Report(2 * more, TaskTarget.EarnCoin);
            // The 1 is no amount; it only has to differ from 0 for Undo to act.
            Undo(1, TaskTarget.NoCoinsWithoutScore);
        }
    }

    public int coinsCollectedOnLeftTrack { get; set => Did(field = value, TaskTarget.CollectCoinsLeftLane); }
    public int coinsCollectedOnCenterTrack { get; set => Did(field = value, TaskTarget.CollectCoinsCenterLane); }
    public int coinsCollectedOnRightTrack { get; set => Did(field = value, TaskTarget.CollectCoinsRightLane); }
    public int coinsInAir { get; set => Did(field = value, TaskTarget.EarnCoinWithoutTouchingGround); }
    public int coinsWithSpringJump { get; set => Did(field = value, TaskTarget.CollectCoinsWithPowerJumper); }
    public int coinsCoinMagnet { get; set => Did(field = value, TaskTarget.CoinsWithMagnet); }
    public int coinsWithFlypack { get; set => Did(field = value, TaskTarget.CoinsWithJetpack); }
    public int coinsWithHelmet { get; set => Change(ref field, value, OnCoinsWithHelmetChanged); }

    void ResetCoins()
    {
        // a run that begins has not earned less than nothing
        _xoredNumberOfCoins = Utils.EncryptDecryptXORValue(0);
        // The difference is now 0, so listeners hear of the reset but missions do not. After 50
        // coins they would otherwise be told -100.
        coins = 0;
        coinsCollectedOnLeftTrack = 0;
        coinsCollectedOnCenterTrack = 0;
        coinsCollectedOnRightTrack = 0;
        coinsInAir = 0;
        coinsWithSpringJump = 0;
        coinsCoinMagnet = 0;
        coinsWithHelmet = 0;
        coinsWithFlypack = 0;
    }
}
