/*
 * Holds one fixed set of light, sky and fog values for each place or time of day. Every property
 * is filled once, when the class is first set up, and hands out the same Daylight on each read, so
 * callers share it. An initializer names only what departs from the defaults of Daylight; a value
 * left out comes from there and not from a neighbouring property.
 */
namespace Art;

/// <summary>Sun, sky and fog of each place.</summary>
public static class Lights
{
    /// <summary>
    /// Sets nothing, so it is the plain default of Daylight: changing those defaults changes Paris
    /// and shifts the other places wherever they leave a value out.
    /// </summary>
    public static Daylight Paris { get; } = new();

    /// <summary>The sunny city seen from the station.</summary>
    public static Daylight Menu { get; } = new() { FogNear = 140, FogFar = 900, Bend = 0.5e-4f };

    /// <summary>
    /// Lowers FogMax but leaves FogNear, FogFar and Bend at their defaults.
    /// </summary>
    public static Daylight Bangkok { get; } = new()
    {
        SkyTop = Rgb(0x4A3FA8),
        SkyMiddle = Rgb(0xF0708E),
        Horizon = Rgb(0xFFBE85),
        SunDirection = new(-0.72f, 0.52f, -0.4f),
        SunColor = new(0.9f, 0.62f, 0.38f),
        SkyLight = new(0.5f, 0.46f, 0.76f),
        GroundLight = new(0.64f, 0.44f, 0.56f),
        RimColor = new(1, 0.72f, 0.45f),
        RimStrength = 0.9f,
        FogMax = 0.9f,
    };

    /// <summary>
    /// The sun's x is positive here and negative in Bangkok, so the light comes from the other
    /// side.
    /// </summary>
    public static Daylight NewYork { get; } = new()
    {
        SkyTop = Rgb(0x5FA3E6),
        SkyMiddle = Rgb(0xB9DCF2),
        Horizon = Rgb(0xFFDDB8),
        SunDirection = new(0.62f, 0.56f, -0.46f),
        SunColor = new(0.92f, 0.7f, 0.44f),
        SkyLight = new(0.46f, 0.54f, 0.8f),
        GroundLight = new(0.84f, 0.68f, 0.7f),
        RimColor = new(1, 0.86f, 0.62f),
        RimStrength = 0.7f,
        FogNear = 100,
    };

    /// <summary>
    /// Has the highest sun set here, with a y of 0.8. RimStrength and the fog values are left to
    /// the defaults.
    /// </summary>
    public static Daylight Candy { get; } = new()
    {
        SkyTop = Rgb(0x6FD0E8),
        SkyMiddle = Rgb(0xC4F0EC),
        Horizon = Rgb(0xFFE0EA),
        SunDirection = new(-0.4f, 0.8f, -0.5f),
        SunColor = new(0.74f, 0.66f, 0.5f),
        SkyLight = new(0.56f, 0.6f, 0.78f),
        GroundLight = new(0.94f, 0.78f, 0.8f),
        RimColor = new(1, 0.9f, 0.95f),
    };

    /// <summary>The elevated line after the sun has gone behind the houses.</summary>
    public static Daylight Dusk { get; } = new()
    {
        SkyTop = Rgb(0x2C2A78),
        SkyMiddle = Rgb(0xA0559E),
        Horizon = Rgb(0xFF9D6C),
        SunDirection = new(-0.82f, 0.34f, -0.46f),
        SunColor = new(1, 0.56f, 0.3f),
        SkyLight = new(0.42f, 0.4f, 0.78f),
        GroundLight = new(0.56f, 0.4f, 0.56f),
        RimColor = new(1, 0.62f, 0.4f),
        RimStrength = 1,
        Backdrop = new(0.72f, 0.6f, 0.86f),
    };

    /// <summary>The boulevard before the shops open.</summary>
    public static Daylight Morning { get; } = new()
    {
        SkyTop = Rgb(0x86C8F2),
        SkyMiddle = Rgb(0xD6EEF4),
        Horizon = Rgb(0xFFF0C4),
        SunDirection = new(0.74f, 0.42f, -0.52f),
        SunColor = new(1, 0.8f, 0.46f),
        SkyLight = new(0.52f, 0.6f, 0.8f),
        GroundLight = new(0.92f, 0.8f, 0.66f),
        RimColor = new(1, 0.94f, 0.7f),
        RimStrength = 0.8f,
        FogNear = 110,
    };

    /// <summary>The quay in the first soft light.</summary>
    public static Daylight Dawn { get; } = new()
    {
        SkyTop = Rgb(0x8FA9E6),
        SkyMiddle = Rgb(0xF4CFE0),
        Horizon = Rgb(0xFFE6C8),
        SunDirection = new(-0.5f, 0.5f, -0.7f),
        SunColor = new(0.78f, 0.62f, 0.5f),
        SkyLight = new(0.6f, 0.6f, 0.8f),
        GroundLight = new(0.84f, 0.7f, 0.74f),
        RimColor = new(1, 0.86f, 0.84f),
        RimStrength = 0.7f,
        FogNear = 90,
        FogMax = 0.94f,
    };

    /// <summary>
    /// The only one that sets Underground. SkyTop and SkyMiddle are equal, so there is no change of
    /// colour between them, and the cool rim sets edges off against the warm light. Bend is 1.8
    /// times that of Menu.
    /// </summary>
    public static Daylight Mine { get; } = new()
    {
        Underground = true,
        SkyTop = Rgb(0x1B1140),
        SkyMiddle = Rgb(0x1B1140),
        Horizon = Rgb(0x2C1C58),
        SunDirection = new(-0.45f, 0.62f, -0.62f),
        SunColor = new(1, 0.76f, 0.48f),
        SkyLight = new(0.42f, 0.38f, 0.74f),
        GroundLight = new(0.4f, 0.28f, 0.5f),
        RimColor = new(0.45f, 0.85f, 1),
        RimStrength = 1.2f,
        FogNear = 90,
        FogFar = 640,
        FogMax = 0.97f,
        Bend = 0.9e-4f,
    };
}
