namespace Laneway;

/// <summary>Where a list must go so that one of its things reaches a place.</summary>
public static class MagneticLocateHelper
{
    /// <returns>The share of the list's way that is missing, to be added to <see cref="ScrollView.Place"/>.</returns>
    /// <param name="target">The height at which the thing is to be, in the list's units.</param>
    public static float ScrollViewLocate(ScrollView view, float target, float thing)
    {
        var way = view.Bounds.Size.Y - view.Panel.Window.Size.Y;
        return way > 0 ? (target - thing) / way : 0;
    }
}
