/*
 * Plays the opening of one reward, from payout to buttons. Open pays first, lets the chest burst,
 * and starts Rise and Turn, which run beside it while it waits. The labels, the counting of coins
 * and the choice of buttons follow in turn. Without a slot the chest's own movements are left out
 * and the rest runs the same.
 */
using static Laneway.CelebrationRewardType;

namespace Laneway;

/// <summary>A chest bursts open; what it holds rises, turns in its light and is counted.</summary>
public sealed partial class CelebrationPopup
{
    /// <summary>When the lid flies up, and with it the bells ring.</summary>
    const float BurstAfter = .42f;

    /// <summary>From which the content rises.</summary>
    static readonly Vector3 Mouth = Canvas.At(360, 600);

    public required Node contentParent;
    public required Particles sparks;

    Steps Open(Node? slot, CelebrationReward reward)
    {
        Describe(reward);
        // Called before the first wait, so the payout does not depend on the show being watched to
        // its end.
        UIScreenController.Instance.PayoutCelebrationReward(reward);
        // Gold and mini chests do not raise this number.
        if (reward.CelebrationRewardOrigin == CelebrationRewardOrigin.Chest)
            Player.stats[Stat.ChestesOpened]++;
        AudioPlayer.Found?.PlaySound("pavno_Hr_ChestOpen", .5f, .5f, 1);
        if (slot is not null)
            PlayerOf(slot).Fade("up", .05f);
        yield return Wait.For(Pass(BurstAfter));
        _maySetTimeScale = true;
        Flash(Mouth);
        sparks.Play();
        GlowEffect.Shine(1, 1.5f);
        var content = MakeContent(reward);
        StartRoutine(Rise(content));
        StartRoutine(Turn(content));
        yield return Wait.For(Pass(.45f));
        if (slot is not null)
            StartRoutine(Leave(slot));
        // As long as Leave takes, so the labels appear when the chest has dropped out of view.
        yield return Wait.For(Pass(.7f));
        yield return Wait.For(ShowLabels());
        if (reward.rewardType == coins)
            yield return Wait.For(CountUp(reward.amount));
        if (CanDouble(reward))
            OfferDouble(reward);
        else
            ShowButtons(continueButton);
    }

    Steps Leave(Node slot) =>
        Over(.7f, share => slot.LocalPosition = new(0, -1100 * Ease.In(share), 0));

    /// <summary>Tokens have no shape of their own: they are flat and turn like coins.</summary>
    Node MakeContent(CelebrationReward reward)
    {
        // Powerups other than the two named here fall through to the coins model. The empty name
        // marks a symbol, which gets a flat token below.
        var name = reward switch
        {
            { rewardType: keys } => "rewardKey",
            { rewardType: powerup, powerupType: PropType.headstart2000 } => "rewardPowerupHeadstart2000",
            { rewardType: powerup, powerupType: PropType.scorebooster } => "rewardPowerupScoreBooster",
            { rewardType: symbol } => "",
            _ => "rewardCoins",
        };
        if (name != "")
            return World.Catalog.Make("Prefabs/rewards/" + name, contentParent)!;
        var token = Kit.Icon("token-" + reward.characterType, default, 10);
        contentParent.Add(token);
        return token;
    }

    Steps Rise(Node content) =>
        Over(.75f, share =>
        {
            // The content may be destroyed while this routine still runs, hence the check at each
            // step.
            if (!content.Exists())
                return;
            // Mouth is a place on the canvas; subtracting the parent's position makes it local,
            // and the way ends at the parent's origin.
            content.LocalPosition = Vector3.Lerp(Mouth - contentParent.LocalPosition, default, Ease.Out(share));
            content.LocalScale = new(ContentSize * float.Lerp(.15f, 1, Ease.BackOut(share)));
        });

    /// <summary>Fast at first, then it only sways.</summary>
    Steps Turn(Node content)
    {
        var isFlat = content.Get<Sprite>() is not null;
        for (var t = 0f; content.Exists(); t += Clock.RealDelta * pace)
        {
            // Four full turns slow down over 4 seconds. The sway of up to 26 degrees fades in
            // between seconds 3 and 4: at t = 5 it adds 26 * sin(7), about 17 degrees.
            var degrees = 1440 * Ease.Out(Math.Min(t / 4, 1)) + 26 * MathF.Sin(t * 1.4f) * Math.Clamp(t - 3, 0, 1);
            // A flat sprite fakes the turn by its width: none at 90 degrees, mirrored at 180. The
            // width is taken from Y, because taking it from X would multiply the cosines frame
            // after frame.
            if (isFlat)
                content.LocalScale = content.LocalScale with { X = content.LocalScale.Y * MathF.Cos(degrees * MathF.PI / 180) };
            else
                content.LocalRotation = Angles.ToQuaternion(new(-16, degrees, 0));
            yield return Wait.Frame;
        }
    }

    /// <summary>The more, the longer.</summary>
    Steps CountUp(int amount)
    {
        // Lasts from 1.5 to 4 seconds: 50000 coins take 2.75, and from 100000 on it grows no
        // longer.
        yield return Wait.For(Over(1.5f + 2.5f * Math.Clamp(amount / 100000f, 0, 1), share =>
        {
            rewardLabelTemplate.UpdateCoins((int)MathF.Round(amount * Ease.InOut(share)));
            ticks.PlayCoinSound(share);
        }));
        ticks.StopScoreSound();
        yield return Wait.For(rewardLabelTemplate.Node.Beat());
    }
}
