using static Art.Shorthand;

namespace Gallery;

static class FigureExhibits
{
    static readonly Exhibit[] all = [new("hero", Hero, Width: 1000, Height: 640)];

    static void Hero(World world)
    {
        world.Daylight = new() { Bend = 0, SkyTop = Rgb(0x86CDF2), SkyMiddle = Rgb(0xC4E8F6), Horizon = Rgb(0xFFF1D6) };
        world.Look(new(0, 17, -62), new(0, 6.5f, 0), 17);
        world.Pose("Models/Figures/slick", new(-10, 0, 0), "run", 0, 160);
        world.Pose("Models/Figures/slick", new(-3, 0, 0), "run", .1f, 110);
        world.Pose("Models/Figures/slick", new(4, 0, 0), "run", .1f, 8);
        world.Pose("Models/Figures/Guard", new(11, 0, 0), "chase", .1f, 190);
    }
}
