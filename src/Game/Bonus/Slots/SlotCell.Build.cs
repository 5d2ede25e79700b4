/*
 * Lays out a field of the slot ring and holds its clips, sparks and choice of icons and tones.
 * Build fixes what depends on the item's kind and stars, while InitUI later sets the icon, tone
 * and amount; both need the same item, or the layout will not fit the content. The light, the
 * shade and the playing of the clips are driven by the other half of the class.
 */
using static Laneway.SlotRewardType;

namespace Laneway;

public sealed partial class SlotCell
{
    public const float Size = 108;

    /// <summary>
    /// Begins and ends at 1.05, the scale that SetHighlight gives a fully lit face, so the field
    /// does not jump when the clip starts or stops.
    /// </summary>
    static readonly Clip hit = new(.45f)
    {
        Motion.Scale("Face", (0, 1.05f), (.08f, .86f), (.2f, 1.2f), (.32f, 1), (.45f, 1.05f)),
    };

    /// <summary>
    /// Ends at scale 1 and without a turn, which is how a field without light rests after Reset.
    /// </summary>
    static readonly Clip boosted = new(.4f)
    {
        Motion.Scale("Face", (0, .6f), (.18f, 1.18f), (.4f, 1)),
        Motion.Turn("Face", (0, new(0, 0, -20)), (.18f, new(0, 0, 8)), (.4f, default)),
    };

    static readonly Emitter burst = new()
    {
        Burst = 16,
        Duration = .1f,
        Life = (.3f, .6f),
        Speed = (120, 520),
        Spread = 180,
        Drag = 3,
        Size = (10, 26),
        Sizes = [1, .8f, 0],
        Mesh = Art.Bits.Star(0xFFD24A),
        Pass = Pass.Solid,
    };

    readonly ClipPlayer clips = new(realTime: true) { { "Slots_cell_hit", hit }, { "Slots_cell_boost", boosted } };
    /// <summary>
    /// Auto is off, so the stars wait until PlayHitAni plays them.
    /// </summary>
    readonly Particles sparks = new(burst) { Auto = false };
    Node face = null!;
    Sprite ground = null!;
    Sprite rewardIcon = null!;
    Label rewardNumText = null!;

    /// <summary>Why it pays more than it says: the bet.</summary>
    Label betText = null!;

    /// <summary>The frame of light.</summary>
    Sprite lightBg = null!;

    /// <summary>The shade over a field without light.</summary>
    Sprite blockBg = null!;

    /// <summary>
    /// Completes the name of the ground, "glow/" and the tone, when ResetBoost takes away the sun
    /// of a boost.
    /// </summary>
    static string ToneOf(SlotRewardType type) =>
        type switch
        {
            prop_r1 or prop_r2 => "leaf",
            prop_x3 or prop_x7 => "grape",
            gems => "coral",
            _ => "sky",
        };

    static string GetIconBySlotRewardType(SlotRewardType type) =>
        type switch
        {
            prop_r1 or prop_r2 => "icon/retry",
            prop_x3 or prop_x7 => "icon/burst",
            _ => RewardIcons.GetIconByRewardType(SlotDataManager.GetRewardTypeBySlotRewardType(type)),
        };

    public static Node Build(out SlotCell cell, SlotItemData item, Vector3 at)
    {
        // A prize is raised by 14 to leave room for its amount at -34. A prop stays in the middle
        // with a larger icon, and its text lies on top of it.
        var lift = item.IsProp ? 0 : 14;
        cell = new();
        cell.face = new("Face")
        {
            Kit.Box("day", default, new(Size)),
            Kit.Box(out cell.lightBg, "day/today", default, new(Size + 2)),
            Kit.Box(out cell.ground, "glow/sky", default, new(Size - 2)),
            Kit.Icon(out cell.rewardIcon, "coin", new(0, lift, 0), item.IsProp ? 88 : 72),
            Kit.Text(out cell.rewardNumText, new(0, lift == 0 ? 1 : -34, 0), 31, room: Size - 12),
        };
        cell.face.Add(Kit.Text(out cell.betText, new(-34, 36, 0), 30, TextStyle.Gold));
        // Stars run from the right edge to the left, 28 apart: three stand at 37, 9 and -19.
        for (var i = 0; i < item.star; i++)
            cell.face.Add(Kit.Icon("star", new(37 - i * 28, 38, 0), 34));
        // Added last, so that the shade covers the icon, the texts and the stars as well.
        cell.face.Add(Kit.Box(out cell.blockBg, "patch", default, new(Size - 2)));
        cell.blockBg.Color = Tint.Of(0x0C1F52, 0);
        // The sparks stand beside the face, not in it, so its scaling and turning leave them
        // alone. The clips find the face by its name "Face".
        return new Node("Field", at) { cell.face, new Node("Sparks") { cell.sparks }, cell.clips, cell };
    }
}
