namespace Engine.Desktop;

/// <summary>A colour that changes evenly across a widget.</summary>
/// <param name="Start">At the widget's own place.</param>
/// <param name="Across">What it gains with every unit to the right.</param>
/// <param name="Up">The same for every unit up.</param>
readonly record struct Wash(Vector4 Start, Vector4 Across = default, Vector4 Up = default)
{
    /// <summary>From one height to another.</summary>
    public static Wash Between(float low, Vector4 lowColor, float high, Vector4 highColor)
    {
        if (lowColor == highColor || low == high)
            return new(highColor);
        var up = (highColor - lowColor) / (high - low);
        return new(lowColor - low * up, Up: up);
    }

    /// <summary>Fades along a way from a point on; at its end nothing is left.</summary>
    /// <param name="share">What is lost with every unit along both axes.</param>
    public static Wash From(Vector2 point, Vector4 color, Vector2 share)
    {
        var loss = new Vector4(0, 0, 0, color.W);
        return new(color + loss * Vector2.Dot(point, share), -loss * share.X, -loss * share.Y);
    }

    public static Wash operator *(in Wash wash, Vector4 color) => new(wash.Start * color, wash.Across * color, wash.Up * color);

    public Vector4 At(Vector2 place) => Start + Across * place.X + Up * place.Y;
}
