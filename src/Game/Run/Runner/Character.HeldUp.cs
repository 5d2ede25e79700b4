namespace Laneway;

/// <remarks>
/// A contact is told once, when it begins. Who touches a thing already and then steers into it would be held by it for ever.
/// </remarks>
public sealed partial class Character
{
    const int LongestStand = 3;
    const float Aside = 3;

    /// <summary>Frames in which something has kept him where he is.</summary>
    int framesHeldUp;

    void WatchWay(Vector3 from, Vector3 target)
    {
        var place = Node.Position;
        framesHeldUp = Vector3.Distance(from, place) < .1f * (target.Z - from.Z) ? framesHeldUp + 1 : 0;
        // in super shoes he rises only on his way: a bar that meets his feet would keep him in the air
        if (framesHeldUp > LongestStand && superShoesJump is not null)
        {
            verticalSpeed = 0;
            superShoesJump = null;
        }
        // his lane is taken: he runs on in the one where he still is
        if (trackIndexPosition == TrackIndexTarget && Math.Abs(place.X - target.X) > Aside)
            ForceChangeTrack(Math.Sign(place.X - target.X), .2f, false);
    }

    void OnCharacterColliderStay(Collider thing)
    {
        if (framesHeldUp <= LongestStand || thing.Trigger || stopColliding || game.isDead || !game.IsInGame.Value)
            return;
        framesHeldUp = 0;
        lastHitTag = thing.Node.Tag;
        HitHeadOn(thing, ImpactZ.Before);
    }
}
