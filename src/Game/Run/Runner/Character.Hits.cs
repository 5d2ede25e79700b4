namespace Laneway;

public sealed partial class Character
{
    /// <summary>As wide as an obstacle; a third of it on either side is its edge.</summary>
    public float ColliderTrackWidth = 17;

    /// <summary>How deep the ends of a long obstacle reach.</summary>
    public float stumbleCornerTolerance = 15;

    /// <summary>His change of lanes is the way back from a corner that he has hit.</summary>
    bool isThrownBack;

    ImpactX GetImpactX(Collider thing)
    {
        var own = characterCollider.Bounds;
        var other = thing.Bounds;
        var at = (Math.Max(own.Min.X, other.Min.X) + Math.Min(own.Max.X, other.Max.X)) / 2 - other.Min.X;
        var edge = .33f * ColliderTrackWidth;
        return at > other.Size.X - edge ? ImpactX.Right : at >= edge ? ImpactX.Middle : ImpactX.Left;
    }

    ImpactY GetImpactY(Collider thing)
    {
        var own = characterCollider.Bounds;
        var other = thing.Bounds;
        var at = (Math.Max(own.Min.Y, other.Min.Y) + Math.Min(own.Max.Y, other.Max.Y)) / 2 - own.Min.Y;
        return (at / own.Size.Y) switch { < .33f => ImpactY.Lower, < .66f => ImpactY.Middle, _ => ImpactY.Upper };
    }

    ImpactZ GetImpactZ(Collider thing)
    {
        var at = Node.Position.Z;
        var other = thing.Bounds;
        var end = other.Size.Z > 30 ? stumbleCornerTolerance : other.Size.Z / 2;
        return at > other.Max.Z - end ? ImpactZ.After : at >= other.Min.Z + stumbleCornerTolerance ? ImpactZ.Middle : ImpactZ.Before;
    }

    void HitSolid(Collider thing)
    {
        lastHitTag = thing.Node.Tag;
        // what he touches with his back he has passed
        if (IsPushedInward(thing) || Node.Position.Z > thing.Bounds.Max.Z)
            return;
        var across = GetImpactX(thing);
        var along = GetImpactZ(thing);
        var other = thing.Bounds;
        var side = Math.Sign(other.Center.X - Node.Position.X);
        var isToward = side == 0 || side == trackMovement;
        var isBeside = characterCollider.Bounds.Center.Z >= other.Min.Z;

        if (HasGrownInto(thing) || along == ImpactZ.Middle || along == ImpactZ.Before && isBeside && isToward)
            HitSide(thing, across);
        else if (across != ImpactX.Middle && trackMovement != 0)
            HitCorner(thing, across, isToward, along == ImpactZ.Before && isToward);
        else
            HitHeadOn(thing, along);
    }

    /// <summary>Back into the lane that he came from.</summary>
    void HitSide(Collider thing, ImpactX across)
    {
        // at the edge of the track he has not gone anywhere
        if (trackMovement != 0 && trackIndexPosition != TrackIndexTarget)
            ChangeTrack(-trackMovement, trackController.IsRunningOnTutorialTrack ? .2f : .5f);
        if (across != ImpactX.Middle)
            Bump(thing, across == ImpactX.Right ? StumbleHorizontalHit.Right : StumbleHorizontalHit.Left, StumbleVerticalHit.Middle);
    }

    void HitCorner(Collider thing, ImpactX across, bool isToward, bool isInTheWay)
    {
        var onlyBounces = thing.Node.Layer == Layers.HitBounceOnly;
        if (isInTheWay && thing.Node.Tag == "HitMovingTrain")
        {
            HitByTrainSequence();
            NotifyCriticalHit();
        }
        // between two things that stand side by side he would be thrown to and fro, and who leaves in time is not thrown into its face
        else if ((isInTheWay || onlyBounces && isToward) && !isThrownBack)
        {
            ForceChangeTrack(-trackMovement, .5f, false);
            isThrownBack = true;
            // one touch is one stumble: the second of two would end the run
            if (isInTheWay && onlyBounces)
                TellStumble(StumbleType.Normal, StumbleHorizontalHit.Center, StumbleVerticalHit.Lower, GetstumbleTrain(thing));
        }
        Bump(
            thing, across == ImpactX.Right ? StumbleHorizontalHit.RightCorner : StumbleHorizontalHit.LeftCorner, StumbleVerticalHit.Middle);
    }

    void HitHeadOn(Collider thing, ImpactZ along)
    {
        var height = along == ImpactZ.After ? ImpactY.Upper : GetImpactY(thing);
        if (height == ImpactY.Lower)
        {
            // over the low part with a hop, if he is on foot
            if (game.IsInRunningMode)
                verticalSpeed = MathF.Sqrt(18 * gravity);
            Bump(thing, StumbleHorizontalHit.Center, StumbleVerticalHit.Lower);
            return;
        }
        if (along == ImpactZ.Before && thing.Node.Tag == "HitMovingTrain")
            HitByTrainSequence();
        else
            Stumble(thing, StumbleHorizontalHit.Center, height == ImpactY.Upper ? StumbleVerticalHit.Upper : StumbleVerticalHit.Middle);
        NotifyCriticalHit();
    }

    void Bump(Collider thing, StumbleHorizontalHit across, StumbleVerticalHit height) =>
        Bump(StumbleType.Normal, across, height, GetstumbleTrain(thing));

    void Stumble(Collider thing, StumbleHorizontalHit across, StumbleVerticalHit height) =>
        HandleStumble(StumbleType.Normal, across, height, GetstumbleTrain(thing));

    static string GetstumbleTrain(Collider thing) =>
        thing.Node.Tag is "HitMovingTrain" or "HitTrain" ? "collider stumble" : thing.Node.Name;
}
