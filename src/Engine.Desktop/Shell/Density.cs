using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>How fine the screen is. macOS measures windows in points of several pixels, the others in pixels.</summary>
static class Density
{
    static float Scale => GetWindowScaleDPI().Y;

    public static float DotsPerInch => 96 * Scale;

    /// <summary>How many pixels one unit has, in which windows are measured and the mouse moves.</summary>
    public static float Pixels => OperatingSystem.IsMacOS() ? Scale : 1;

    /// <summary>How many such units are as long as a single one on a common screen.</summary>
    public static float Units => OperatingSystem.IsMacOS() ? 1 : Scale;
}
