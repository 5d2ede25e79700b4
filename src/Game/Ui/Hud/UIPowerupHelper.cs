namespace Laneway;

/// <summary>How long a power-up still runs.</summary>
public sealed class UIPowerupHelper : Component
{
    const float Bottom = 54;
    static readonly Vector4[] cycle = [Tint.Of(0x95C022), Tint.Of(0x547640), Tint.Of(0x95C022), Vector4.One];

    public required Node container;
    public required Sprite icon;
    public required Sprite iconBG;
    public required Sprite fill;
    public required Node sliderBG;
    public required Bar slider;
    PropType? shown;

    public void SetPowerupSlot(ActiveProp powerup, float up)
    {
        if (shown != powerup.type)
            Take(powerup.type);
        container.LocalPosition = container.LocalPosition with { Y = Bottom + up };
        slider.Value = powerup.timeLeft / PlayerInfo.Instance.GetPowerupDuration(powerup.type);
        sliderBG.Active = powerup.timeLeft >= 0;
        iconBG.Color = powerup.timeLeft >= 0 ? Vector4.One : Pulse(powerup.timeLeft);
        icon.Color = iconBG.Color;
        if (powerup.type == PropType.doubleMultiplier)
            ColourMultiplier();
    }

    public void Release()
    {
        if (shown is null)
            return;
        ReturnToNormal();
        shown = null;
        container.Active = false;
    }

    void Take(PropType type)
    {
        ReturnToNormal();
        shown = type;
        container.Active = true;
        icon.Name = Upgrades.upgrades.GetValueOrDefault(type)?.iconName ?? "";
        var tone = type switch
        {
            PropType.supershoes => "leaf",
            PropType.coinmagnet => "coral",
            PropType.doubleMultiplier => "grape",
            PropType.flypack or PropType.helmet => "sky",
            _ => "sun",
        };
        iconBG.Name = "disc/" + tone;
        fill.Name = "fill/" + tone;
    }

    /// <summary>It rests, or outlasts its time.</summary>
    static Vector4 Pulse(float time)
    {
        var light = .75f + .25f * MathF.Cos(4 * MathF.PI * time);
        return new(light, light, light, 1);
    }

    /// <summary>The number that counts double changes its colour eight times a second.</summary>
    void ColourMultiplier()
    {
        var time = (float)(Clock.Now * 8.2343 % cycle.Length);
        var from = (int)time;
        var to = ((int)time + 1) % cycle.Length;
        IngameScreen.Instance.multiplierLabel.Color = Vector4.Lerp(cycle[from], cycle[to], time - from);
    }

    void ReturnToNormal()
    {
        if (shown == PropType.doubleMultiplier)
            IngameScreen.Instance.multiplierLabel.Color = IngameScreen.Instance.MultiplierColor;
    }

    /// <param name="side">1 in the left corner, -1 mirrored in the right one.</param>
    public static Node Build(out UIPowerupHelper slot, int side)
    {
        var track = Kit.Bar(out var bar, out var fill, "sun", new(side * 76, 0, 0), new(150, 26));
        fill.FillKind = side > 0 ? FillKind.LeftToRight : FillKind.RightToLeft;
        var disc = Kit.Box(out var back, "disc/sun", default, new(72));
        var place = new Node("Slot", new(side * 57, Bottom, 0), active: false) { track, disc, Kit.Icon(out var icon, "star", default, 56) };
        slot = new()
        {
            container = place,
            icon = icon,
            iconBG = back,
            fill = fill,
            sliderBG = track,
            slider = bar,
        };
        return new("Powerup") { slot, place };
    }
}
