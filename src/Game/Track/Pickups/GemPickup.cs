namespace Laneway;

/// <summary>A key, with which the player goes on after a crash.</summary>
public sealed class GemPickup : IPickup
{
    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        PlayerInfo.Instance.AddSaveGemToUnlock();
        PlayerInfo.Instance.stats[Stat.KeysCollected]++;
        GameStats.Instance.saveMeSymbolPickup++;
        GameStats.Instance.AddScoreForPickup(PropType.gem);
        pickupParticles.PickedupPowerUp("key");
        base.NotifyPickup(pickupParticles);
    }
}
