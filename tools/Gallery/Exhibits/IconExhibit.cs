using Art;

namespace Gallery;

/// <summary>The window's icon: copy it to data/window.png.</summary>
static class IconExhibit
{
    static readonly Exhibit[] all = [new("window", Face, Width: 128, Height: 128)];

    static void Face(World world)
    {
        world.Daylight = Lights.Menu with { SkyTop = Tint.Rgb(0x2F8FE8), SkyMiddle = Tint.Rgb(0x7CC6F5), Horizon = Tint.Rgb(0xA9DDFA) };
        world.Look(new(0, 11, -26), new(0, 10.5f, 0), 14);
        world.Pose("slick", Vector3.Zero, "idle", turn: 172);
    }
}
