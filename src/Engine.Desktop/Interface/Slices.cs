namespace Engine.Desktop;

/// <summary>
/// The lines that part a stretched picture along one axis: its ends keep their size, the middle fills the rest. Without a border the
/// whole picture is one part.
/// </summary>
/// <param name="Places">On the widget, four from one end to the other.</param>
/// <param name="Texels">The same lines in the painted picture.</param>
readonly record struct Slices(Vector4 Places, Vector4 Texels)
{
    /// <param name="from">Where the box begins; its room lies before.</param>
    /// <param name="texel">The length of a painted pixel, in the measure of the places.</param>
    /// <param name="size">Of the painted box, in pixels as the room around it and the border in it.</param>
    public static Slices Of(float from, float to, float texel, int size, int room, int border)
    {
        var start = from - room * texel;
        var end = to + room * texel;
        if (border == 0)
            return new(new(start, end, end, end), new(0, size + 2 * room, 0, 0));
        // a box shorter than its two ends squeezes them
        var edge = Math.Min(border * texel, (to - from) / 2);
        return new(new(start, from + edge, to - edge, end), new(0, room + border, room + size - border, size + 2 * room));
    }
}
