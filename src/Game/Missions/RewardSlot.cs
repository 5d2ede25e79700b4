/*
 * Shows one reward as an icon with its amount, before slowly turning rays. Build fills the fields
 * of a slot that the caller has created, so it must come before Show and Leave. Show switches
 * everything on; Leave hides the parts but keeps the node active, and a later Show brings them
 * back.
 */
namespace Laneway;

/// <summary>A reward with its amount in a halo.</summary>
public sealed class RewardSlot : Component
{
    Sprite icon = null!;
    Label amount = null!;
    Node light = null!;

    /// <summary>By how much the booster raises the score.</summary>
    Label scoreLbl = null!;

    public void Show(RewardType type, int number, Vector2 place, bool isAlone)
    {
        Node.Active = light.Active = true;
        Node.LocalPosition = Canvas.At(place.X, place.Y);
        Node.LocalScale = new(isAlone ? 1.5f : 1);
        icon.Name = RewardIcons.Of(type);
        icon.Enabled = amount.Enabled = scoreLbl.Enabled = true;
        // Only the score booster has this label. Its bonus comes from the powerup's duration
        // value, cut to a whole number.
        scoreLbl.Text = type == RewardType.scorebooster ? $"+{(int)PlayerInfo.Instance.GetPowerupDuration(PropType.scorebooster)}" : "";
        amount.Text = number.Grouped();
    }

    /// <summary>Its icons are on their way.</summary>
    public void Leave() => icon.Enabled = amount.Enabled = scoreLbl.Enabled = light.Active = false;

    /// <summary>
    /// Turns 20 degrees a second by the real clock, a full circle in 18 seconds.
    /// </summary>
    protected override void Step() => light.LocalRotation = Angles.ToQuaternion(new(0, 0, (float)(Clock.RealNow * 20 % 360)));

    public static Node Build(RewardSlot slot)
    {
        var rays = Kit.Box(out var beams, "rays", default, new(330, 330));
        beams.Color = Tint.Of(0xFFE98A, .8f);
        slot.light = new("Light") { rays, Kit.Box("halo", default, new(250, 250)) };
        return new("Slot")
        {
            slot,
            slot.light,
            Kit.Icon(out slot.icon, "coin", new(0, 12, 0), 130),
            Kit.Text(out slot.scoreLbl, new(58, 62, 0), 36, TextStyle.Gold),
            Kit.Text(out slot.amount, new(0, -72, 0), 46, TextStyle.Gold, room: 190),
        };
    }
}
