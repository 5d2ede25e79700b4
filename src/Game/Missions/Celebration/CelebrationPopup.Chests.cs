/*
 * Prepares the chests and lets one of them wait to be opened. SetUpSlots fills slots in step with
 * rewardsToUnlock, so one index serves both. WaitForOpening slides a chest in, allows opening
 * through canOpen, bobs it until _isFingerPressed, and then brings it to rest until
 * celebrationHasStarted.
 */
using static Laneway.CelebrationRewardOrigin;

namespace Laneway;

/// <summary>A chest comes in from aside, bobs, and waits for the finger.</summary>
public sealed partial class CelebrationPopup
{
    const float Size = 29;
    const float SlideSeconds = .35f;

    static readonly Vector3 Tilt = new(-14, 22, 0);

    public required Node boxParent;
    public required SuperChestEffect _containerEffect;

    /// <summary>Chests by reward; none for what is seen at once.</summary>
    Node?[] slots = [];

    void SetUpSlots()
    {
        // Clears out earlier chests but spares the effect's node, which is used again for gold
        // chests.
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
        // Half the width plus 260 lies beyond the edge: at a width of 720, X is 620.
        // WaitForOpening starts its slide at the same X, so change both together.
        var slot = new Node("Slot", at: new(Canvas.Instance.ActiveWidth / 2 + 260, 0, 0));
        boxParent.Add(slot);
        var box = ChestModelFactory.GetChestForOpen(type, slot)!;
        var size = reward.CelebrationRewardOrigin == ChestMini ? Size * .7f : Size;
        box.LocalRotation = Angles.ToQuaternion(Tilt);
        box.LocalScale = new(size);
        return slot;
    }

    /// <summary>
    /// Relies on the chest being the slot's first child.
    /// </summary>
    static ClipPlayer PlayerOf(Node slot) => slot.Children[0].Get<ClipPlayer>()!;

    Steps WaitForOpening(Node slot, CelebrationReward reward)
    {
        // Both flags are reset first, so that a press meant for the previous chest does not open
        // this one.
        _isFingerPressed = false;
        celebrationHasStarted = false;
        AudioPlayer.Found?.PlaySound("prop_box_fall_sfx", restart: true);
        PlayerOf(slot).Play("wait");
        yield return Wait.For(Over(SlideSeconds, share => slot.LocalPosition = slot.LocalPosition with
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
        // A random start, so that the bobbing differs from chest to chest.
        var t = World.Random.NextSingle() * 6;
        for (; !_isFingerPressed; t += Clock.RealDelta * pace)
        {
            slot.LocalPosition = new(0, 10 * MathF.Sin(2 * t), 0);
            tapToStartLabel.Node.LocalScale = new(1 + .05f * MathF.Sin(5 * t));
            yield return Wait.Frame;
        }
        // Goes on only when the start is signalled and the chest is back at height 0. The exact
        // comparison works because Settle stops at 0 instead of stepping past it; from 10 units
        // that takes about a twelfth of a second at pace 1.
        for (; !celebrationHasStarted || slot.LocalPosition.Y != 0; slot.LocalPosition = new(0, Settle(slot.LocalPosition.Y), 0))
            yield return Wait.Frame;
        canOpen = false;
        tapToStartLabel.Node.Active = false;
        _containerEffect.StopEffect();

        float Settle(float height) => MathF.CopySign(Math.Max(0, Math.Abs(height) - 120 * Clock.RealDelta * pace), height);
    }

    /// <summary>The chest feels the finger.</summary>
    void Crouch()
    {
        // Needs a reward with a chest, as the slot is null for the others.
        PlayerOf(slots[_currentReward]!).Fade("down", .05f);
        AudioPlayer.Found?.PlaySound("ui_button", restart: true);
    }
}
