namespace Laneway;

/// <summary>A chest that stands on the track, opened after the run.</summary>
public sealed class ChestPickup : BaseO
{
    public required Collider pickupCollider;
    public required Renderer gameMeshRenderer;

    /// <summary>Shows instead on the days of the chests.</summary>
    public required Renderer superMeshRenderer;
    public required Node lightCurtain;
    public required PickupRotate pickupRotate;
    bool canPickup;

    /// <summary>Today is one of these days, and the player knows what they bring.</summary>
    public static bool IsFestive => Prefs.Has("HadShowActivityPopup") && Game.Found?.dayOfWeek is DayOfWeek.Tuesday or DayOfWeek.Friday;

    /// <summary>What the player opens after the run.</summary>
    public static ChestType Type => IsFestive ? ChestType.Gold : ChestType.Game;

    public override void OnActivate()
    {
        pickupRotate.target = (IsFestive ? superMeshRenderer : gameMeshRenderer).Node;
        Offer(true);
    }

    public override void OnDeactivate() => Offer(false);

    public void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        // one bit for each place where a chest may stand
        GameStats.Instance.chestPickups += 1 << (TrackController.Instance.NextChestIndex - 1);
        pickupParticles.PickedupPowerUp();
        GameStats.Instance.AddScoreForPickup(PropType.chest);
        Offer(false);
    }

    void Offer(bool available)
    {
        gameMeshRenderer.Enabled = available && pickupRotate.target == gameMeshRenderer.Node;
        superMeshRenderer.Enabled = available && pickupRotate.target == superMeshRenderer.Node;
        canPickup = available;
        lightCurtain.Active = available;
        pickupCollider.Enabled = available;
    }
}
