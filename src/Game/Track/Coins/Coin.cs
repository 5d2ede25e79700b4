/*
 * Lets a coin be taken by touch or by magnet, and counts it. NotifyPickup adds coins and score,
 * hides the coin and shuts itself off through canPickup. PullTo starts Fly, which moves only the
 * pivot, not the node, and hands the coin to the character at the end. As coins are used again,
 * OnActivate puts the pivot and glow back where Wake found them.
 */
namespace Laneway;

/// <summary>A coin of the pool, wherever it lies.</summary>
public sealed class Coin : IPickup
{
    const float PullSpeed = 200;

    Character character = null!;
    GameStats gameStats = null!;
    Node pivot = null!;
    Vector3 initialPivotPosition;
    Vector3 initialGlowPosition;

    /// <summary>Shows behind it while a magnet pulls it.</summary>
    public Node? streak;

    /// <summary>What is seen of it; magnets pull it away.</summary>
    public Node PivotTransform => pivot;

    protected override void Wake()
    {
        character = Character.Instance;
        gameStats = GameStats.Instance;
        // The first child is what moves, so the node must have one.
        pivot = Node.Children[0];
        initialPivotPosition = pivot.LocalPosition;
        base.Wake();
        initialGlowPosition = glow?.Node.LocalPosition ?? default;
    }

    protected override void FirstStep() => InitAssets.Instance.NotifyInitMaterials(meshRenderer, glow?.meshRenderer);

    public override void OnActivate()
    {
        base.OnActivate();
        pivot.LocalPosition = initialPivotPosition;
        glow?.Node.LocalPosition = initialGlowPosition;
    }

    public override void OnDeactivate()
    {
        // its piece of track is gone; the next shape must not find it on its way to the runner
        StopRoutines();
        base.OnDeactivate();
        streak?.Active = false;
    }

    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        // Doubling raises both the coins and the score made from them; the tallies in CountWhere
        // still go up by one for each coin.
        var value = PlayerInfo.Instance.hasDoubleCoins ? 2 : 1;
        gameStats.coins += value;
        gameStats.AddScoreForPickup(gameStats.CoinToScoreConversion(value));
        CountWhere();
        pickupParticles.PickedupCoin(Node);
        SetVisible(false);
        streak?.Active = false;
        canPickup = false;
    }

    /// <summary>A magnet has it: it flies to a place that moves on, and then it is taken.</summary>
    public void PullTo(Node place, Action? taken = null)
    {
        // With the collider off, the runner cannot also touch the coin while it flies.
        pickupCollider?.Enabled = false;
        streak?.Active = true;
        StartRoutine(Fly(place, taken));
    }

    Steps Fly(Node place, Action? taken)
    {
        var start = pivot.Position;
        // Fixed at the start from the distance to the runner, not to the place: 100 away at normal
        // speed 1 takes 100 / 200 = .5 s, and less as the game quickens.
        var duration = Vector3.Distance(start, character.Node.Position) / (PullSpeed * Game.Instance.NormalizedGameSpeed);
        for (var time = Clock.Delta; time < duration; time += Clock.Delta)
        {
            var before = pivot.Position;
            // The squared share starts slowly and speeds up: after .25 s of .5 s the coin has gone
            // a quarter of the way. The place is read anew in each frame, so a moving target is
            // still met.
            pivot.Position = Vector3.Lerp(start, place.Position, time * time / (duration * duration));
            // A step of no length has no direction to look in.
            if (pivot.Position != before)
                streak?.Rotation = Angles.Look(pivot.Position - before);
            yield return Wait.Frame;
        }
        character.NotifyPickup(this);
        // Comes only at the end of a whole flight; one stopped by OnDeactivate does not call it.
        taken?.Invoke();
    }

    void CountWhere()
    {
        // These tallies overlap: one coin may count for helmet, air and flypack at once, but for
        // one lane at most.
        if (Helmet.Instance.IsActive)
            gameStats.coinsWithHelmet++;
        if (character.IsAboveGround)
            gameStats.coinsInAir++;
        if (Flypack.Instance.isActive)
            gameStats.coinsWithFlypack++;
        if (SpringJump.Instance.isActive)
            gameStats.coinsWithSpringJump++;
        if (character.TrackIndex == 0)
            gameStats.coinsCollectedOnLeftTrack++;
        else if (character.TrackIndex == 1)
            gameStats.coinsCollectedOnCenterTrack++;
        else if (character.TrackIndex == 2)
            gameStats.coinsCollectedOnRightTrack++;
    }
}
