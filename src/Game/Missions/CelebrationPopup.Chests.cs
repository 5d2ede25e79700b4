/*
 * Runs the chest side of the celebration as routines that wait between steps. SetUpSlots builds
 * one entry per reward, null where the reward comes without a chest. WaitForOpening slides a slot
 * in and bobs it until the shared flags _isFingerPressed and celebrationHasStarted, which it
 * clears at its start, have both been set. Open then pays, throws the lid up, lets the content
 * rise and turn, sends the chest away and ends by showing labels and buttons.
 */
using static Laneway.CelebrationRewardOrigin;
using static Laneway.CelebrationRewardType;

namespace Laneway;

/// <summary>A chest waits, bobs, bursts open and lets out what it holds.</summary>
public sealed partial class CelebrationPopup
{
    const float Size = 29;
    const float SlideSeconds = .35f;

    /// <summary>When the lid flies up, and with it the bells ring.</summary>
    const float BurstAfter = .42f;
    static readonly Vector3 Tilt = new(-14, 22, 0);

    /// <summary>From which the content rises.</summary>
    static readonly Vector3 Mouth = Canvas.At(360, 650);

    public required Node boxParent;
    public required Node contentParent;
    public required SuperChestEffect _containerEffect;
    public required Particles sparks;

    /// <summary>Chests by reward; none for what is seen at once.</summary>
    Node?[] slots = [];

    /// <summary>
    /// Clears what an earlier showing left, sparing the effect's node because it is used again. The
    /// new array runs parallel to rewardsToUnlock, so one index serves both.
    /// </summary>
    void SetUpSlots()
    {
        foreach (var box in boxParent.Children)
            if (box != _containerEffect.Node)
                box.Destroy();
        slots = Array.ConvertAll(rewardsToUnlock, MakeBox);
    }

    /// <summary>The others wait aside, where nobody sees them.</summary>
    Node? MakeBox(CelebrationReward reward)
    {
        ChestType? look = reward.CelebrationRewardOrigin switch
        {
            CelebrationRewardOrigin.Chest => ChestType.Normal,
            SuperChest => ChestType.Gold,
            ChestMini => ChestType.View,
            _ => null,
        };
        if (look is not { } type)
            return null;
        // Starts beyond the right edge: half the width plus 260, so 620 from the middle when the
        // width is 720. WaitForOpening starts its slide from the same sum. Movement is applied to
        // the slot, tilt and size to the box inside it, so neither disturbs the other.
        var slot = new Node("Slot", at: new(Canvas.Instance.ActiveWidth / 2 + 260, 0, 0));
        boxParent.Add(slot);
        var box = ChestModelFactory.GetChestForOpen(type, slot)!;
        (box.LocalRotation, box.LocalScale) = (Angles.ToQuaternion(Tilt), new(reward.CelebrationRewardOrigin == ChestMini ? Size * .7f : Size));
        box.Get<ClipPlayer>()!.RealTime = false;
        return slot;
    }

    /// <summary>
    /// Relies on the chest being the slot's first child; anything put before it would break each
    /// clip call here.
    /// </summary>
    static ClipPlayer PlayerOf(Node slot) => slot.Children[0].Get<ClipPlayer>()!;

    Steps WaitForOpening(Node slot, CelebrationReward reward)
    {
        (_isFingerPressed, celebrationHasStarted) = (false, false);
        AudioPlayer.Found?.PlaySound("prop_box_fall_sfx", restart: true);
        PlayerOf(slot).Play("wait");
        yield return Wait.For(myTween.To(SlideSeconds, share => slot.LocalPosition = slot.LocalPosition with
        {
            X = float.Lerp(Canvas.Instance.ActiveWidth / 2 + 260, 0, Ease.BackOut(share)),
        }));
        if (reward.CelebrationRewardOrigin == SuperChest)
        {
            _containerEffect.StartEffect();
            _containerEffect.FastForwardEffect(3);
        }
        Hint(LanguageKey.CELEBRATION_POPUP_OPEN);
        canOpen = true;
        // A random start within the bob, so chests do not all move alike. The height swings 10
        // either way about every 3.1 seconds, the label 5 percent about every 1.3.
        var t = World.Random.NextSingle() * 6;
        for (; !_isFingerPressed; t += Clock.Delta)
        {
            slot.LocalPosition = new(0, 10 * MathF.Sin(2 * t), 0);
            tapToStartLabel.Node.LocalScale = new(1 + .05f * MathF.Sin(5 * t));
            yield return Wait.Frame;
        }
        // Leaves only when the celebration has started and the chest is level again, so the
        // opening never begins in mid-bob. Settle moves 120 units a second towards zero without
        // crossing it: from a height of 10 that takes about .08 seconds.
        for (; !celebrationHasStarted || slot.LocalPosition.Y != 0; slot.LocalPosition = new(0, Settle(slot.LocalPosition.Y), 0))
            yield return Wait.Frame;
        canOpen = false;
        tapToStartLabel.Node.Active = false;
        _containerEffect.StopEffect();

        float Settle(float height) => MathF.CopySign(Math.Max(0, Math.Abs(height) - 120 * Clock.Delta), height);
    }

    /// <summary>The chest feels the finger.</summary>
    void Crouch()
    {
        // Needs a current reward that has a chest; a null slot would throw here.
        PlayerOf(slots[_currentReward]!).Fade("down", .05f);
        AudioPlayer.Found?.PlaySound("ui_button", restart: true);
    }

    /// <summary>
    /// With a null slot the same steps and waits run, without the lid and without the leaving.
    /// </summary>
    Steps Open(Node? slot, CelebrationReward reward)
    {
        Describe(reward);
        // Paid before the first wait, so a routine that is cut short during the show has already
        // given the reward.
        UIScreenController.Instance.PayoutCelebrationReward(reward);
        AudioPlayer.Found?.PlaySound("pavno_Hr_ChestOpen", .5f, .5f, 1);
        if (slot is not null)
            PlayerOf(slot).Fade("up", .05f);
        yield return Wait.Seconds(BurstAfter);
        _maySetTimeScale = true;
        Flash(Mouth);
        sparks.Play();
        GlowEffect.Shine(1, 1.5f);
        var content = MakeContent(reward);
        // Started, not waited for: both move the content while this routine goes on. Rise ends
        // after .75 seconds, Turn when the content is gone.
        StartRoutine(Rise(content));
        StartRoutine(Turn(content));
        yield return Wait.Seconds(.45f);
        if (slot is not null)
            StartRoutine(Leave(slot));
        // As long as Leave takes, so the labels come once the chest has dropped out of the way.
        yield return Wait.Seconds(.7f);
        yield return Wait.For(ShowLabels());
        if (reward.rewardType == coins)
            yield return Wait.For(CountUp(reward.amount));
        if (CanDouble(reward))
            OfferDouble(reward);
        else
            ShowButtons(continueButton);
    }

    static Steps Leave(Node slot) =>
        myTween.To(.7f, share => slot.LocalPosition = new(0, -1100 * Ease.In(share), 0));

    /// <summary>Tokens have no shape of their own: they are flat and turn like coins.</summary>
    Node MakeContent(CelebrationReward reward)
    {
        // Other powerups, and each type not named here, fall through to the coins. A symbol has no
        // prefab and gets an icon instead.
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
        myTween.To(.75f, share =>
        {
            if (!content.Exists())
                return;
            // Mouth is a place on the canvas; taking off the parent's position turns it into the
            // parent's own space, where the content comes to rest at zero.
            content.LocalPosition = Vector3.Lerp(Mouth - contentParent.LocalPosition, default, Ease.Out(share));
            content.LocalScale = new(ContentSize * float.Lerp(.15f, 1, Ease.BackOut(share)));
        });

    /// <summary>Fast at first, then it only sways.</summary>
    Steps Turn(Node content)
    {
        var isFlat = content.Get<Sprite>() is not null;
        for (var t = 0f; content.Exists(); t += Clock.Delta)
        {
            // Four whole turns, slowing down over 4 seconds, so it ends facing forward. The sway
            // of up to 26 degrees fades in between seconds 3 and 4; at 3.5 it has half its
            // strength.
            var degrees = 1440 * Ease.Out(Math.Min(t / 4, 1)) + 26 * MathF.Sin(t * 1.4f) * Math.Clamp(t - 3, 0, 1);
            // A flat sprite fakes the turn by its width: half at 60 degrees, mirrored at 180. X is
            // taken from Y, not from itself, or the cosines would multiply up frame after frame.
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
        // From 1.5 seconds up to 4, reached at 100000: 20000 coins take 2 seconds.
        yield return Wait.For(myTween.To(1.5f + 2.5f * Math.Clamp(amount / 100000f, 0, 1), share =>
        {
            rewardLabelTemplate.UpdateCoins((int)MathF.Round(amount * Ease.InOut(share)));
            ticks.PlayCoinSound(share);
        }));
        ticks.StopScoreSound();
        yield return Wait.For(Beat(rewardLabelTemplate.Node));
    }
}
